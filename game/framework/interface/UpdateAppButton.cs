namespace Leaflock.Game;

/// <summary>A button that this version of the game doesn't show.</summary>
public sealed class UpdateAppButton : Component
{
    protected override void OnInitialized() => Owner.Active = false;
}
