namespace Leaflock.Game;

/// <summary>Holds something back until the family lives by itself: in the middle of the story it would be in the way.</summary>
public sealed class WakesInFreePlay : Component
{
    internal SceneObject _asleep = null!;

    protected override void OnConfigure() => _asleep.Active = false;

    protected override void OnEnabled() => GameLoopBehaviour.OnLaunchStateGameLoopBehaviour += Wake;

    protected override void OnDisabled() => GameLoopBehaviour.OnLaunchStateGameLoopBehaviour -= Wake;

    private void Wake() => _asleep.Active = true;
}
