/*
 * Keeps a row of sprites covering the camera's view. Each late frame first moves the tiles by the
 * camera's step and their own drift, then measures how much of the widened view they cover. If a
 * gap shows, Recycle takes the tile from one end and sets it at the other, one tile a frame. Move
 * relies on the camera place remembered from the frame before.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A layer of scenery without an end: it drifts, and what has left the picture on one side comes back on the other.</summary>
public sealed class MovableParallaxLayer : Component
{
    /// <summary>
    /// Overlap hides the seam between neighbours. Gap is the shortfall put up with before a tile is
    /// moved: a view 20 wide is left alone down to 19.99.
    /// </summary>
    private const float Overlap = 0.0001f, Gap = 0.01f;

    /// <summary>Also up and down.</summary>
    internal bool _setVerticalParallax;
    internal float _parallaxSpeedMultiplier = 1;

    /// <summary>Units a second to the right.</summary>
    internal float _speed = 1;

    /// <summary>How far beyond the picture it is filled.</summary>
    internal float _cameraSizeOffset;
    internal Camera? _camera;

    /// <summary>Side by side.</summary>
    internal Sprite[] _spriteRenderers = [];
    private Vector3 _lastCameraPos;
    private float _borderZ = -10;
    private Vector3 _cameraBoundLeft, _cameraBoundRight;

    protected override void OnFirstFrame()
    {
        _camera ??= Camera.Main!;
        // Remembered here so that the first step is not measured from zero, which would make the
        // layer jump.
        _lastCameraPos = _camera.Owner.LocalPosition;
        _borderZ = _lastCameraPos.Z;
    }

    protected override void OnLateFrame()
    {
        if (!_camera.IsAlive())
            return;

        Move(_camera.Owner.LocalPosition);
        Rect view = _camera.View;
        _cameraBoundLeft = new Vector3(view.Min.X - _cameraSizeOffset, view.Center.Y, 0);
        _cameraBoundRight = new Vector3(view.Max.X + _cameraSizeOffset, view.Center.Y, 0);
        if (_spriteRenderers.Length > 0 && Covered() < _cameraBoundRight.X - _cameraBoundLeft.X - Gap)
            Recycle();
    }

    private void Move(Vector3 camera)
    {
        Vector3 delta = new(camera.X - _lastCameraPos.X, _setVerticalParallax ? _parallaxSpeedMultiplier * (camera.Y - _lastCameraPos.Y) : 0, 0);
        // Depth sets how far the layer follows: at Z 5 with the camera at -10 the share is 0.5,
        // half the camera's step. At Z 0 only the drift remains.
        float share = -Owner.LocalPosition.Z / _borderZ;
        _lastCameraPos = camera;
        foreach (Sprite tile in _spriteRenderers)
            tile.Owner.Position += delta * share + new Vector3(_speed * Clock.Delta, 0, 0);
    }

    /// <summary>How much of the picture's width the tiles fill.</summary>
    private float Covered()
    {
        float covered = 0;
        foreach (Sprite tile in _spriteRenderers)
        {
            float left = tile.Owner.Place.X - HalfOf(tile), right = tile.Owner.Place.X + HalfOf(tile);
            // Only the part inside the bounds counts; a tile wholly outside would give a negative
            // width, hence the 0.
            covered += Math.Max(0, Math.Min(right, _cameraBoundRight.X) - Math.Max(left, _cameraBoundLeft.X));
        }

        return covered;
    }

    private void Recycle()
    {
        Sprite first = _spriteRenderers[0], last = first;
        foreach (Sprite tile in _spriteRenderers)
        {
            if (tile.Owner.Place.X < first.Owner.Place.X)
                first = tile;
            if (tile.Owner.Place.X > last.Owner.Place.X)
                last = tile;
        }

        // A gap on the right is filled with the leftmost tile, otherwise one on the left with the
        // rightmost. With tiles 4 wide and the last at 10, the new centre is 10 + 4 - 0.0001 =
        // 13.9999.
        if (last.Owner.Place.X + HalfOf(last) < _cameraBoundRight.X)
            Put(first, last.Owner.Place.X + 2 * HalfOf(first) - Overlap);
        else if (first.Owner.Place.X - HalfOf(first) > _cameraBoundLeft.X)
            Put(last, first.Owner.Place.X - 2 * HalfOf(last) + Overlap);
    }

    private static void Put(Sprite tile, float x) => tile.Owner.Position = new Vector3(x, tile.Owner.Place.Y, 0);

    private static float HalfOf(Sprite tile) => tile.Bounds.Width / 2;
}
