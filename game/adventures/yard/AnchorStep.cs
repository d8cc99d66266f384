/*
 * Raises an anchor as far as a crank has been turned. From Begin on, the crank reports its share
 * to Turned, which stores it and counts clicks, while OnFrame draws the anchor after it and
 * redraws the chain. When the crank is complete, Up finishes the step.
 */
using System.Numerics;
using Leaflock.Game.Oru_Tessal;

namespace Leaflock.Game.Yard;

/// <summary>A crank is turned, and the anchor comes out of its puddle.</summary>
public sealed class AnchorStep : YardStep
{
    private const int Clicks = 8, HintsAround = 6;
    private const float Quickness = 8, Patience = 0.6f;

    internal SpinningMechanic _crank = null!;
    internal SceneObject _anchor = null!;

    /// <summary>The crank's drawing: it rattles when it is turned the wrong way.</summary>
    internal SceneObject _wheel = null!;
    internal float _lift = 1.3f;
    internal float _handleRadius = 0.75f;

    /// <summary>From the crank to the anchor's ring.</summary>
    internal Line _chain = null!;
    internal Vector2 _ring;
    private Vector2 _low;
    private float _turned;
    private float _stuck;
    private Vector2 _finger;

    public override void Begin()
    {
        base.Begin();
        _low = _anchor.LocalPlace;
        _crank.OnProcess += Turned;
        _crank.OnComplete += Up;
    }

    /// <summary>Once around, from where the handle is.</summary>
    public override void ShowWay(List<Vector2> way)
    {
        // Seven points 60 degrees apart, the last on top of the first, so the way closes.
        for (int i = 0; i <= HintsAround; i++)
        {
            float angle = float.DegreesToRadians(_crank._valve.Angle + 90 + i * 360f / HintsAround);
            way.Add(_crank._valve.Place + new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * _handleRadius);
        }
    }

    protected override void OnFrame()
    {
        if (!_anchor.Active || Clock.Delta <= 0)
            return;

        Vector2 wanted = _low + new Vector2(0, _lift * Math.Min(1, _turned));
        // Covers a part of the remaining way each frame, 40 percent at 0.05 seconds; the cap at 1
        // keeps a long frame from overshooting.
        if (_low != default)
            _anchor.LocalPlace += (wanted - _anchor.LocalPlace) * Math.Min(1, Quickness * Clock.Delta);
        _chain.Points.Clear();
        _chain.Points.Add(_crank._valve.Place);
        _chain.Points.Add(_anchor.ToWorld(_ring));
    }

    private void Turned(float share)
    {
        // Must come before _turned is overwritten, since it compares the new share with the last.
        RattleIfStuck(share);
        _turned = share;
        // A share of 0.3 makes 2.4, so 2 clicks. Turning back neither lowers Done nor sounds a
        // click.
        if ((int)(share * Clicks) <= Done)
            return;

        Done = (int)(share * Clicks);
        Play($"SFX_crank_{Dice.Range(1, 5)}");
    }

    private void RattleIfStuck(float share)
    {
        Vector2 finger = Stage.Current.Input.MousePlace;
        // Progress clears the time, a moving finger without progress adds to it, and a resting one
        // leaves it as it is.
        if (share > _turned)
            _stuck = 0;
        else if (finger != _finger)
            _stuck += Clock.Delta;
        _finger = finger;
        if (_stuck < Patience)
            return;

        _stuck = 0;
        _wheel.PunchTurn(6, Patience / 3, 4);
        Play("SFX_shift_1");
    }

    private void Up()
    {
        Play("SFX_anchor_up");
        Finish();
    }
}
