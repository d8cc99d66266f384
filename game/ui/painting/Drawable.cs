using System.Numerics;

namespace Leaflock.Game;

/// <summary>A picture on which a finger, or something that the finger moves, paints or rubs.</summary>
public sealed class Drawable : Component
{
    public enum DrawPointType { MousePos = 0, TransformPos = 1 }

    public Camera? RaycastCamera;
    internal int _drawingLayers = Layers.All;
    public DrawableMarker? DrawableMarker;

    /// <summary>Whoever presses beside it paints nothing until the next press.</summary>
    internal SceneObject? _hitTarget;

    /// <summary>In pixels of the picture.</summary>
    internal int _drawRadius = 10;

    /// <summary>What lies over it keeps the brush away.</summary>
    internal bool _castOnlyUpper;
    internal DrawPointType _drawPointType;
    private readonly List<Collider> _hits = [];
    private Sprite? _drawableSprite;
    private PixelPicture? _drawableTexture;
    private PaintedPixels? _marked;

    /// <summary>Zero stands for none.</summary>
    private Vector2 _previousDragPosition;
    private bool mouse_was_previously_held_down;
    private bool no_drawing_on_current_drag;
    private SceneObject? _drawPoint;

    /// <summary>The share of all pixels that have been changed.</summary>
    public float GetPercentage() => _marked?.Percentage ?? 0;

    public void SetFullAlpha(byte alpha)
    {
        if (_drawableTexture is null)
            return;

        foreach (ref uint pixel in _drawableTexture.Pixels.AsSpan())
            pixel = pixel & 0xffffff | (uint)alpha << 24;
        _drawableTexture.Apply();
    }

    /// <summary>From now on this paints instead of the finger, but only while one is down.</summary>
    public void SetTargetPosition(SceneObject drawPoint) => (_drawPoint, _drawPointType) = (drawPoint, DrawPointType.TransformPos);

    protected override void OnInitialized()
    {
        _drawableSprite = Owner.Get<Sprite>();
        if (_drawableSprite?.Picture is not { } picture)
            return;

        _drawableSprite.Picture = _drawableTexture = Stage.Current.World.CopyOf(picture);
        _marked = new PaintedPixels(_drawableTexture);
    }

    protected override void OnLateFrame()
    {
        bool isHeld = Stage.Current.Input.MouseHeld;
        if (!isHeld)
            (no_drawing_on_current_drag, _previousDragPosition) = (false, default);
        else if (!no_drawing_on_current_drag && _drawPointType == DrawPointType.MousePos)
            FollowFinger();
        else if (!no_drawing_on_current_drag && _drawPoint.IsAlive() && IsOver(_drawPoint.Place, _drawingLayers))
            Paint(_drawPoint.Place);
        if (_drawPointType == DrawPointType.MousePos)
            mouse_was_previously_held_down = isHeld;
    }

    protected override void OnDisabled() => _previousDragPosition = default;

    private void FollowFinger()
    {
        RaycastCamera = RaycastCamera.Alive() ?? Camera.Main;
        if (RaycastCamera is null)
            return;

        Vector2 screen = Stage.Current.Input.MousePlace, point = RaycastCamera.ToWorld(screen);
        if (_castOnlyUpper ? IsOver(point, _drawingLayers) : Camera.Main is { } main && IsOver(main.ToWorld(screen), Layers.All))
        {
            Paint(point);
            return;
        }

        _previousDragPosition = default;
        no_drawing_on_current_drag |= !mouse_was_previously_held_down;
    }

    private bool IsOver(Vector2 point, int layers)
    {
        Physics physics = Stage.Current.Physics;
        if (_castOnlyUpper)
            return physics.At(point, layers) is { } topmost && topmost.Owner == _hitTarget;

        physics.At(point, _hits, layers);
        foreach (Collider hit in _hits)
            if (hit.Owner == _hitTarget)
                return true;
        return false;
    }

    private void Paint(Vector2 point)
    {
        if (_marked is null || !DrawableMarker.IsAlive() || ToPixel(point) is not { } pixel)
            return;

        _marked.Stroke(_previousDragPosition == default ? pixel : _previousDragPosition, pixel, _drawRadius, DrawableMarker);
        _previousDragPosition = pixel;
    }

    /// <summary>None when the picture is squeezed to nothing.</summary>
    private Vector2? ToPixel(Vector2 point)
    {
        // Its own width, not that in the world: a sheet may be turned, mirrored or lie in something that is.
        float width = _drawableSprite!.LocalBounds.Width;
        if (width <= 0 || Owner.Flat.GetDeterminant() == 0)
            return null;

        Vector2 local = Owner.ToLocal(point) * (_drawableTexture!.Width / width);
        return new Vector2(MathF.Round(_drawableTexture.Width / 2f + local.X), MathF.Round(_drawableTexture.Height / 2f + local.Y));
    }
}
