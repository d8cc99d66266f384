/*
 * Raises a sail as far as a cord is pulled. OnFrame turns the handle's way between two points into
 * a share, lets the sail follow it smoothly through Hoist, and finishes the step when the cord is
 * no longer active and the sail is nearly up. This runs only while the cord's line is active,
 * which Begin switches on and End off.
 */
using System.Numerics;
using Leaflock.Game.Oru_Tessal;

namespace Leaflock.Game.Yard;

/// <summary>A cord is pulled, and the sail goes up with its pennants.</summary>
public sealed class SailStep : YardStep
{
    private const float Quickness = 7, Folded = 0.06f, Rope = 0.5f;

    internal SliderMechanic _cord = null!;
    internal SceneObject _sail = null!;

    /// <summary>Lies on the sail's upper edge.</summary>
    internal SceneObject _beam = null!;
    internal float _sailHeight;

    /// <summary>Ends of the pennants; they go up with the beam.</summary>
    internal (SceneObject Point, SceneObject At)[] _tied = [];

    /// <summary>From the mast to the handle.</summary>
    internal Line _cordLine = null!;
    internal Vector2 _mastTop;
    private float _share = Folded;
    private double _nextRope;

    public override void Begin()
    {
        base.Begin();
        _cordLine.Owner.Active = true;
        _cord.OnComplete += Pulled;
        _cord.PulsateHandle().Delay(0.5f);
    }

    public override void End()
    {
        base.End();
        _cordLine.Owner.Active = false;
    }

    public override void ShowWay(List<Vector2> way)
    {
        way.Add(_cord.Owner.Place);
        way.Add(_cord._to.Place);
    }

    /// <summary>
    /// Folds the sail without waiting for Begin.
    /// </summary>
    protected override void OnFirstFrame() => Hoist(Folded);

    protected override void OnFrame()
    {
        // Stands before the return below, so the pennants stay tied even when the cord's line is
        // off.
        foreach ((SceneObject point, SceneObject at) in _tied)
            point.Place = at.Place;
        if (!_cordLine.Owner.Active || Clock.Delta <= 0)
            return;

        _cordLine.Points.Clear();
        _cordLine.Points.Add(_mastTop);
        _cordLine.Points.Add(_cord.Owner.Place);
        Vector2 way = _cord._to.Place - _cord._from.Place;
        // Only the part along the cord's way counts. From (0, 0) to (0, -4), a handle at (0.5, -1)
        // gives 4 / 16 = 0.25. The sail never wants to be lower than folded.
        float pulled = Vector2.Dot(_cord.Owner.Place - _cord._from.Place, way) / way.LengthSquared(), wanted = Math.Max(Folded, pulled);
        // Sounds only while the sail lags behind on its way up, and at most twice a second.
        if (wanted - _share > 0.02f && Clock.Now >= _nextRope)
        {
            _nextRope = Clock.Now + Rope;
            Play($"SFX_rope_{Dice.Range(1, 5)}");
        }

        // Closes a part of the gap each frame, 14% at 0.02 seconds. The limit of 1 keeps a long
        // frame from overshooting.
        Hoist(_share + (wanted - _share) * Math.Min(1, Quickness * Clock.Delta));
        // The share only creeps towards its goal, so the last bit is set outright before the step
        // is done.
        if (!_cord.IsActive && _share > 0.985f)
        {
            Hoist(1);
            Finish();
        }
    }

    /// <summary>
    /// Does not finish the step, because the sail may still be on its way up; OnFrame does that.
    /// </summary>
    private void Pulled() => Play("SFX_sail_up");

    private void Hoist(float share)
    {
        _share = share;
        _sail.LocalScale = new Vector3(1, share, 1);
        // Counts from the sail's own place, which must be its lower edge: at a height of 3 and a
        // share of 0.5 the beam lies 1.5 above it.
        _beam.LocalPlace = _sail.LocalPlace + new Vector2(0, _sailHeight * share);
    }
}
