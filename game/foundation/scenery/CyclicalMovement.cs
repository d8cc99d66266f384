using System.Numerics;

namespace Leaflock.Game;

/// <summary>Sways about a place for ever, like a twig in a light wind.</summary>
public sealed class CyclicalMovement : Component
{
    internal bool _isOn = true;
    internal bool _useLocal = true;

    /// <summary>The middle of the way.</summary>
    internal Vector3 _ofSetPosition;

    /// <summary>How far it goes to either side.</summary>
    internal Vector3 _deltaVector;

    /// <summary>Where in its course it begins, in seconds, so that neighbours don't move in step.</summary>
    internal float _timeOffSet;

    /// <summary>Written down with the others; the sway has a pace of its own.</summary>
    internal float _speed = 1;

    internal float _time;

    public void StartMove() => _isOn = true;

    public void Stop() => _isOn = false;

    protected override void OnFirstFrame() => _time = _timeOffSet;

    protected override void OnFrame()
    {
        if (!_isOn)
            return;

        _time += Clock.Delta;
        Vector3 place = _ofSetPosition + _deltaVector * MathF.Sin(_time);
        if (_useLocal)
            Owner.LocalPosition = place;
        else
            Owner.Position = place;
    }
}
