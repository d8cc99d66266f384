using System.Numerics;

namespace Leaflock.Game;

/// <summary>Something that is held before the camera, wherever that looks: as large as fits into the window.</summary>
public sealed class HeldIntoView : Component
{
    private const float Coming = 0.5f, First = 0.8f;

    internal Vector2 _size;
    private float _share = 1;

    /// <summary>It comes nearer and swings into its place.</summary>
    protected override void OnEnabled()
    {
        _share = First;
        Owner.Value(() => _share, share => _share = share, 1, Coming).Eased(Ease.BackOut);
        Fit();
    }

    protected override void OnLateFrame() => Fit();

    private void Fit()
    {
        if (Camera.Main is not { } camera || _size.X <= 0 || _size.Y <= 0)
            return;

        Rect view = camera.View;
        Owner.Place = view.Center;
        Owner.LocalScale = new Vector3(_share * Math.Min(view.Width / _size.X, view.Height / _size.Y));
    }
}
