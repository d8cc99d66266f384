/*
 * Runs a list of states in order: the first starts on the first frame, and each completion starts
 * the next. When a state completes and the queue is empty, the house scene is opened. With three
 * states, the third completion does that.
 */
namespace Leaflock.Game;

/// <summary>Plays the parts of the story's beginning one after the other, and then opens the new house.</summary>
public sealed class StateLauncher : Component
{
    internal List<LevelStateBase> _states = [];
    private Queue<LevelStateBase> _levelStateQueue = new();

    /// <summary>
    /// Filled once: a state added to _states later would be listened to on the next enabling, but
    /// not played.
    /// </summary>
    protected override void OnInitialized() => _levelStateQueue = new Queue<LevelStateBase>(_states);

    protected override void OnEnabled()
    {
        foreach (LevelStateBase state in _states)
            state.OnStateCompleted += HandleStateCompletion;
    }

    protected override void OnFirstFrame()
    {
        if (_levelStateQueue.TryDequeue(out LevelStateBase? first))
            first.StartState();
    }

    protected override void OnDisabled()
    {
        foreach (LevelStateBase state in _states)
            state.OnStateCompleted -= HandleStateCompletion;
    }

    public void HandleStateCompletion(LevelStateBase state)
    {
        if (_levelStateQueue.TryDequeue(out LevelStateBase? next))
            next.StartState();
        else
            SceneLoader.SwitchToScene(Scenes.HouseInside);
    }
}
