namespace Leaflock.Game.Yard;

/// <summary>When the last of its particles is gone, it can be used again.</summary>
public sealed class BackToPool : Component
{
    protected override void OnInitialized() => Owner.Get<Particles>()!.OnStopped += () => Owner.Active = false;
}
