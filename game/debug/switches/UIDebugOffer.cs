namespace Leaflock.Game;

/// <summary>Stands for an offer that testers don't get to see.</summary>
public sealed class UIDebugOffer : Component
{
    protected override void OnInitialized() => Owner.Active = false;
}
