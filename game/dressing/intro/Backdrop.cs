namespace Leaflock.Game;

/// <summary>Something far away: it goes most of the way with the camera, and always fills the picture.</summary>
public sealed class Backdrop : Component
{
    private const float Spare = 1.06f;

    /// <summary>1 stands still on the screen.</summary>
    internal float _share = 0.9f;

    internal Sprite _picture = null!;

    protected override void OnLateFrame()
    {
        if (Camera.Main is not { } camera)
            return;

        Owner.Place = camera.Owner.Place * _share;
        Rect view = camera.View, drawing = _picture.LocalBounds;
        Owner.LocalScale = new System.Numerics.Vector3(Spare * Math.Max(1, Math.Max(view.Width / drawing.Width, view.Height / drawing.Height)));
    }
}
