using System.Numerics;

namespace Leaflock.Game;

/// <summary>In the water a figure sinks until its own ring of waves lies where the person is. It gets there in one leap.</summary>
public sealed class CharacterAfloat : Component
{
    private const string Waterline = "water";

    /// <summary>As the motion leaps: it crouches first, and splashes at the end.</summary>
    private const float Crouch = 0.4f, Leap = 0.5f;

    private const float Height = 0.2f;

    internal Figure _figure = null!;
    private Vector2 _edge, _sunk;
    private float _time;
    private bool _isIn;

    protected override void OnConfigure() => _figure ??= Owner.GetBelow<Figure>(alsoInactive: true)!;

    protected override void OnLateFrame()
    {
        if (!_isIn)
            return;

        _time += Clock.Delta;
        float way = Math.Clamp((_time - Crouch) / Leap, 0, 1);
        _figure.Owner.Place = Vector2.Lerp(_edge, Owner.Place + _sunk, way) + new Vector2(0, 4 * Height * way * (1 - way));
    }

    protected override void OnDisabled() => GetOut();

    /// <summary>The person is in the water already; the eye sees it leap there.</summary>
    public void LeapFrom(Vector2 edge)
    {
        Sink(0);
        (_edge, _time) = (edge, 0);
        _figure.Owner.Place = edge;
    }

    /// <param name="depth">How far above the person's place the water reaches.</param>
    public void Sink(float depth)
    {
        // Figures count in pixels with y down.
        float waterline = _figure.Rig?.TryBone(Waterline, out Matrix3x2 bone) == true ? bone.M32 / 100 : 0;
        (_sunk, _time, _isIn) = (new Vector2(0, waterline + depth), Crouch + Leap, true);
    }

    public void GetOut()
    {
        if (!_isIn)
            return;

        _isIn = false;
        if (_figure.IsAlive())
            _figure.Owner.LocalPosition = Vector3.Zero;
    }
}
