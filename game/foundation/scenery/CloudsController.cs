using System.Numerics;

namespace Leaflock.Game;

/// <summary>Clouds drift across the sky, now and then one more, each at a height and pace of its own.</summary>
public sealed class CloudsController : Component
{
    internal List<Cloud> _clouds = [];
    internal float _minScale = 0.8f, _maxScale = 1.5f;

    /// <summary>Written down with the others, but the pace of a flight comes from its duration.</summary>
    internal float _minSpeed = 0.8f, _maxSpeed = 1.5f;

    internal float _minDelay = 0.8f, _maxDelay = 1.5f;
    internal float _minDuration = 3, _maxDuration = 8;
    internal float _probabilityRight;

    // The corners of the sky, outside the picture: a cloud slows down towards its goal.
    internal SceneObject? _borderLT, _borderLB, _borderRT, _borderRB;

    private float _untilNext;

    protected override void OnConfigure()
    {
        if (_clouds.Count == 0)
            Owner.GetAllBelow(alsoInactive: true, _clouds);
    }

    protected override void OnFrame()
    {
        _untilNext -= Clock.Delta;
        if (_untilNext > 0)
            return;

        Launch();
        _untilNext = Dice.Range(_minDelay, _maxDelay);
    }

    private void Launch()
    {
        Cloud? cloud = _clouds.Find(static cloud => cloud.IsAlive() && cloud.Free);
        if (cloud is null || !_borderLT.IsAlive() || !_borderLB.IsAlive() || !_borderRT.IsAlive() || !_borderRB.IsAlive())
            return;

        bool toRight = Dice.Share() < _probabilityRight;
        (SceneObject top, SceneObject start, SceneObject end) = toRight ? (_borderLT, _borderLB, _borderRB) : (_borderRT, _borderRB, _borderLB);
        float height = Dice.Range(start.Place.Y, top.Place.Y);
        cloud.StartFly(
            new Vector2(start.Place.X, height), new Vector2(end.Place.X, height),
            Dice.Range(_minScale, _maxScale), Dice.Range(_minDuration, _maxDuration));
    }
}
