/*
 * Turns a share of the camera's view into a world position for the owner. Three hooks can call
 * Align, and _updateType decides which of them does; other code may call it too.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Pins an object of the world to a corner of the picture.</summary>
public sealed class ObjectToCamPosAligner : Component
{
    public enum Position { LeftBottomCorner = 0, RightBottomCorner = 1, TopCenter = 2 }

    public enum UpdateType { Awake = 0, Start = 1, Update = 2 }

    internal Camera? _camera;
    internal Position _position;
    internal UpdateType _updateType;
    internal float _z = 10;

    public void Align()
    {
        // Shares run from the view's lower corner: with Min (-8, -4.5) and Size (16, 9), TopCenter
        // gives (0, 4.5).
        Vector2? share = _position switch
        {
            Position.LeftBottomCorner => Vector2.Zero,
            Position.RightBottomCorner => Vector2.UnitX,
            Position.TopCenter => new Vector2(0.5f, 1),
            _ => null,
        };
        // A value outside the enum needs no camera; a known corner without a living camera leaves
        // the object where it is.
        if (share is null)
            Owner.Position = new Vector3(0, 0, _z);
        else if (_camera.IsAlive())
            Owner.Position = new Vector3(_camera.View.Min + share.Value * _camera.View.Size, _camera.Owner.Position.Z + _z);
    }

    protected override void OnInitialized()
    {
        if (_updateType == UpdateType.Awake)
            Align();
    }

    protected override void OnFirstFrame()
    {
        // Done for each update type, since Update needs a camera as well.
        _camera = _camera.Alive() ?? Camera.Main;
        if (_updateType == UpdateType.Start)
            Align();
    }

    protected override void OnFrame()
    {
        if (_updateType == UpdateType.Update)
            Align();
    }
}
