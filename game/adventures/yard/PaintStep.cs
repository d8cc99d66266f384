/*
 * Lets a sheet be painted in the colours of several pots until a button is pressed. Begin slides
 * the tray in, takes the first pot and listens to the sheet. Painted adds up the time spent on
 * strokes, and at 1.5 seconds the ready button pops in, whose click finishes the step. End then
 * stops the painting and puts tray and button away.
 */
using System.Numerics;
using Leaflock.Game.Oru_Tessal;

namespace Leaflock.Game.Yard;

/// <summary>The sail is painted from four pots, for as long as one likes.</summary>
public sealed class PaintStep : YardStep
{
    private const float Sliding = 0.5f, Enough = 1.5f, BetweenDrops = 0.14f, Moved = 0.02f;

    /// <summary>Seconds of painting for which a touch counts: the smallest rather dot.</summary>
    private const float Dab = 0.1f;

    internal DrawMechanic _sheet = null!;
    internal VisualElement _tray = null!;
    internal PaintPot[] _pots = [];
    internal ButtonCollider _ready = null!;
    internal MovingSound _brush = null!;
    private float _painted;
    private Vector2 _last;
    private double _nextDrop;
    private Color _color;

    public override void Begin()
    {
        base.Begin();
        _tray.Owner.Active = true;

        // Only now the window says how far below that is.
        _tray._visibleElement.LocalPlace = _tray._hidePoint.LocalPlace;
        _tray.Show(Sliding);
        Play("SFX_panel_slide");
        foreach (PaintPot pot in _pots)
            pot._button.OnClick += () => Choose(pot);
        // Take instead of Choose, so the first colour comes without the sound and punch of a tap.
        // There has to be at least one pot.
        Take(_pots[0]);
        _sheet.IsActive = true;
        _sheet.OnPainted += Painted;
        _ready.OnClick += Finish;
    }

    public override void End()
    {
        base.End();
        _sheet.IsActive = false;
        _sheet.OnPainted -= Painted;
        _tray.Hide(Sliding);
        PopOut(_ready.Owner);
        Play("SFX_wall_painted");
    }

    /// <summary>First the paint, then the sail; whoever has painted is shown how to go on.</summary>
    public override void ShowWay(List<Vector2> way)
    {
        if (_ready.Owner.Active)
        {
            way.Add(_ready.Owner.Place);
            return;
        }

        way.Add(_sheet.Owner.Place - new Vector2(1, 0));
        way.Add(_sheet.Owner.Place + new Vector2(1, 0));
    }

    private void Choose(PaintPot pot)
    {
        Take(pot);
        Play("SFX_pop_3");
        pot.Owner.PunchScale(new Vector3(0.12f, 0.12f, 0), 0.3f, 3);
    }

    private void Take(PaintPot chosen)
    {
        foreach (PaintPot pot in _pots)
            pot._look.SetReady(pot == chosen);
        // The colour is also kept here, because Painted tints the drops with it.
        _sheet.SetColor(_color = chosen._color);
    }

    private void Painted(Vector2 place)
    {
        // Distances are in the sheet's own measure. A finger that rests makes no sound and gathers
        // no painting time.
        if (Vector2.Distance(place, _last) < Moved)
            return;

        _last = place;
        Done++;
        _brush.GoOn();
        // The frame of a press counts 0.1 seconds, any other its own length, so five dabs and
        // about one second of strokes bring the button.
        _painted += Stage.Current.Input.MouseDown ? Dab : Clock.Delta;
        if (Clock.Now >= _nextDrop)
        {
            _nextDrop = Clock.Now + BetweenDrops;
            Scatter("Drops", _sheet.Owner.ToWorld(place), _color);
        }

        // The button is active as soon as PopIn is called, so it pops in only once however long
        // the painting goes on.
        if (_painted < Enough || _ready.Owner.Active)
            return;

        PopIn(_ready.Owner);
        Play("SFX_appearance_ok_button");
    }
}
