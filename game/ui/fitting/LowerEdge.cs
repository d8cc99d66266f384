using System.Numerics;

namespace Leaflock.Game;

/// <summary>Stands near the player: goes down with the lower edge of a window in which the camera shows more than its own view.</summary>
public sealed class LowerEdge : Component
{
    private Vector2 _place;

    protected override void OnInitialized() => _place = Owner.LocalPlace;

    protected override void OnEnabled() => Fit();

    protected override void OnFrame() => Fit();

    private void Fit()
    {
        if (Camera.Main is { } camera)
            Owner.LocalPlace = _place + new Vector2(0, camera.WholeView.Min.Y - camera.View.Min.Y);
    }
}
