namespace Leaflock.Game;

/// <summary>Lets a motion call something, by switching this on and off.</summary>
public sealed class AnimatorEventActivator : Component
{
    public event Action? OnEnable, OnDisable;

    protected override void OnEnabled() => OnEnable?.Invoke();

    protected override void OnDisabled() => OnDisable?.Invoke();
}
