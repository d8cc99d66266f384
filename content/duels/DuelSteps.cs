using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>From the countdown to the end: what a duel goes through.</summary>
internal static class DuelSteps
{
    /// <summary>Puts the steps on one object, below which lie the marks they need.</summary>
    public static MiniGameStateMachine Lead(MiniGameStateMachine machine, params SceneObject[] marks)
    {
        SceneObject steps = new("Steps") { Components = { machine } };
        foreach (MiniGameStateBase state in machine._allStates)
            steps.Add(state);
        foreach (SceneObject mark in marks)
            steps.Children.Add(mark);
        return machine;
    }

    /// <summary>Each on an object of its own, where turns are players too.</summary>
    public static SceneObject[] Apart(MiniGameStateMachine machine) =>
        [.. machine._allStates.Select(static state => new SceneObject(state.GetType().Name) { Components = { state } })];
}
