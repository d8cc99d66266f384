using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>From the countdown to the end: what a duel goes through.</summary>
internal static class DuelSteps
{
    /// <summary>Puts the steps, and the marks they need, below one object.</summary>
    public static MiniGameStateMachine Lead(MiniGameStateMachine machine, params SceneObject[] marks)
    {
        SceneObject steps = new("Steps") { Components = { machine } };
        foreach (SceneObject below in Apart(machine).Concat(marks))
            steps.Children.Add(below);
        return machine;
    }

    /// <summary>Each on an object of its own: what one of them has blocked, no other one sets free.</summary>
    public static SceneObject[] Apart(MiniGameStateMachine machine) =>
        [.. machine._allStates.Select(static state => new SceneObject(state.GetType().Name) { Components = { state } })];
}
