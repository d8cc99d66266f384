using System.Numerics;

namespace Leaflock.Game.Oru_Tessal;

/// <summary>A camera that trails behind somebody.</summary>
public sealed class CameraFollow : Component
{
    private const float Depth = -10;

    internal SceneObject _followTo = null!;

    /// <summary>Share of the way, a second.</summary>
    internal float _followSpeed = 2;
    internal Vector2 _offset;

    protected override void OnFrame()
    {
        if (!_followTo.IsAlive())
            return;

        Vector2 place = Owner.Place, way = _followTo.Place + _offset - place;
        Owner.Position = new Vector3(place + way * Math.Clamp(Clock.Delta * _followSpeed, 0, 1), Depth);
    }
}
