/*
 * Has a randomly picked figure traced and then shows the drawing that belongs to it. Begin
 * activates the figure and listens to it: Draw keeps the chalk sounding, Reached counts points,
 * and Traced lets go of the figure, fades its drawing in and finishes the step. ShowWay needs the
 * figure, so Begin has to come first.
 */
using System.Numerics;
using Leaflock.Game.Minigame2;
using Leaflock.Game.TrickGestureSpace;

namespace Leaflock.Game.Yard;

using Point = TrickGestureSpace.Point;

/// <summary>A star is traced on the sail and stays there, to be painted.</summary>
public sealed class StarStep : YardStep
{
    private const float Appearing = 0.5f, Moved = 0.02f;

    internal TrickGestureManager _figures = null!;

    /// <summary>In the order of the figures.</summary>
    internal Sprite[] _drawings = [];
    internal MovingSound _chalk = null!;
    private TrickGesture _figure = null!;
    private Vector3 _last;

    public override void Begin()
    {
        base.Begin();
        _figures.ActiveRandomGesture();
        // Can only be read after the line above, which makes a figure the current one.
        _figure = _figures.Current!;
        _figure.pointsController.OnPointComplete += Reached;
        _figure.Pointer.OnMove += Draw;
        _figure.OnComplete += Traced;
    }

    public override void ShowWay(List<Vector2> way)
    {
        foreach (Point point in _figure.pointsController.GetAllPoints())
            if (point.Owner.Active)
                way.Add(point.Owner.Place);
    }

    private void Draw(Vector3 place)
    {
        // Tiny movements are passed over, so the chalk falls silent when the finger rests.
        if (Vector3.Distance(place, _last) < Moved)
            return;
        _last = place;
        _chalk.GoOn();
    }

    /// <summary>
    /// The sounds go 1, 2, 3, 1 and so on. The same count tells YardStory of progress, which
    /// restarts its hint timer.
    /// </summary>
    private void Reached(Point point) => Play($"SFX_star_{Done++ % 3 + 1}");

    private void Traced()
    {
        _figure.pointsController.OnPointComplete -= Reached;
        _figure.Pointer.OnMove -= Draw;
        _figure.OnComplete -= Traced;
        // The drawing is found by the figure's index, so both arrays need the same order and
        // length.
        Sprite drawing = _drawings[Array.IndexOf(_figures.trickGestures, _figure)];
        drawing.Owner.Active = true;
        drawing.FadeTo(0, Appearing).From();
        drawing.Owner.ScaleTo(0.6f, Appearing).From().Eased(Ease.BackOut);
        Play("SFX_win_line");
        Finish();
    }
}
