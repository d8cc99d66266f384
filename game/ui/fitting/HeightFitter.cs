using System.Numerics;

namespace Leaflock.Game;

/// <summary>A picture that goes on to the upper or lower edge of a window in which the camera shows more than its own view.</summary>
public sealed class HeightFitter : Component
{
    /// <summary>Half the height of that view, in the units in which the picture lies.</summary>
    internal float _half = 4;

    internal bool _up, _down;
    private Sprite _sprite = null!;
    private Vector2 _place;
    private float _more;

    protected override void OnInitialized() => (_sprite, _place) = (Owner.Get<Sprite>()!, Owner.LocalPlace);

    protected override void OnEnabled() => Fit();

    protected override void OnFrame() => Fit();

    private void Fit()
    {
        if (Camera.Main is not { } camera)
            return;

        Vector3 scale = Owner.LocalScale;
        float more = _half * (1 / camera.Part.Height - 1) / scale.Y;
        if (more == _more)
            return;

        _more = more;
        Rect own = _sprite.Picture!.Bounds;
        float up = _up ? more : 0, down = _down ? more : 0;

        // A picture with a size of its own lies around its place.
        Vector2 middle = own.Center + new Vector2(0, (up - down) / 2);
        _sprite.Size = more > 0 ? own.Size + new Vector2(0, up + down) : null;
        Owner.LocalPlace = more > 0 ? _place + middle * new Vector2(scale.X, scale.Y) : _place;
    }
}
