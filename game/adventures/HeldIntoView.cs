using System.Numerics;

namespace Leaflock.Game;

/// <summary>Something that is held before the camera, wherever that looks: as large as fits into the window.</summary>
public sealed class HeldIntoView : Component
{
    internal Vector2 _size;

    protected override void OnEnabled() => Fit();

    protected override void OnLateFrame() => Fit();

    private void Fit()
    {
        if (Camera.Main is not { } camera || _size.X <= 0 || _size.Y <= 0)
            return;

        Rect view = camera.View;
        Owner.Place = view.Center;
        Owner.LocalScale = new Vector3(Math.Min(view.Width / _size.X, view.Height / _size.Y));
    }
}
