/*
 * Wraps a Slider for a caller who hands in the value each frame and takes back the current one. A
 * finger changes the slider between two calls, and _isMoved remembers this until the next Show.
 */
using System.Numerics;

namespace Leaflock.Host;

/// <summary>A value between two ends on a plain way.</summary>
internal sealed class OverlaySlider : OverlayPiece
{
    private readonly Image _way = new();
    private readonly Image _knob = new() { CatchesTouches = false };
    private readonly Area _knobPlace = new();
    private readonly Area _room = Area.Filling();
    private readonly Slider _slider = new();
    private bool _isMoved;

    public float Show(float value, float least, float most, OverlayStyle style)
    {
        (_slider.Min, _slider.Max) = (least, most);
        // After a finger's move the caller still hands in the old value, which would undo the
        // move. Setting silently keeps OnChanged, and so _isMoved, for fingers alone.
        if (!_isMoved)
            _slider.Set(value, silently: true);
        _isMoved = false;

        (_way.Picture, _way.Tint, _knob.Picture, _knob.Tint) = (style.Plate, style.Ground, style.Plate, style.Ink);
        _knobPlace.Size = new Vector2(Place.Height * 0.8f);
        // At a height of 40 the way is 40 shorter, so the centre of the knob, 32 wide, stops 20
        // before either edge.
        _room.Size = new Vector2(-Place.Height, 0);
        return _slider.Value;
    }

    protected internal override void OnConfigure()
    {
        base.OnConfigure();
        PressedScale = 1;
        Owner.Add(_way);

        // The knob stays within the ends.
        SceneObject way = new("Way") { Components = { _room } };
        Owner.Children.Add(way);
        way.Children.Add(new SceneObject("Knob") { Components = { _knobPlace, _knob } });
        _slider.Knob = _knobPlace;
        _slider.OnChanged += _ => _isMoved = true;
        Owner.Add(_slider);
    }
}
