using System.Collections;
using System.Numerics;
using Leaflock.Game.Kelmo_Tutorials;

namespace Leaflock.Game;

/// <summary>The knob of a strip: it comes along with the finger that took it, and slides back when it is let go too early.</summary>
public sealed class TyingLine : Component, IPointerDown, IPointerDrag, IPointerUp
{
    private const float Return = 0.15f, Reach = 1.4f, HintDelay = 3;

    /// <summary>Of its way. From here on the knob jumps to the end.</summary>
    private const float Enough = 0.93f;

    internal Slider _slider = null!;

    /// <summary>As wide as the knob's way.</summary>
    internal Area _way = null!;
    internal SceneObject _end = null!;
    internal SoundClip? _takeSound;
    private Pointer? _finger;
    private float _offset;
    private readonly HintTimer _timer = new();
    private Routine? _waiting;
    private FingerTutorial? _hand;

    protected override void OnInitialized() => Owner.Add(_timer);

    protected override void OnEnabled() => _waiting = Run(IeHint());

    protected override void OnDisabled()
    {
        _finger = null;
        _slider.Set(0, silently: true);
        EndHint();
    }

    public void OnPointerDown(Pointer pointer)
    {
        if (_finger is not null)
            return;

        EndHint();
        float offset = _slider.Value - ShareAt(pointer), width = _slider.Knob!.Bounds.Width / _way.Bounds.Width;
        SceneObject knob = _slider.Knob.Owner;
        knob.KillTweens(complete: true);
        if (Math.Abs(offset) > Reach * width)
        {
            // Here is where to begin.
            knob.PunchScale(new Vector3(0.25f), 0.4f, 5);
            _waiting = Run(IeHint());
            return;
        }

        (_finger, _offset) = (pointer, offset);
        _slider.Owner.KillTweens();
        AudioController.PlayOnce(_takeSound);
    }

    public void OnPointerDrag(Pointer pointer)
    {
        if (pointer != _finger)
            return;

        float share = ShareAt(pointer) + _offset;
        _slider.Value = share < Enough ? share : 1;
    }

    public void OnPointerUp(Pointer pointer)
    {
        if (pointer != _finger)
            return;

        _finger = null;
        _waiting = Run(IeHint());
        if (_slider.Value > 0)
            _slider.Owner.Value(() => _slider.Value, value => _slider.Value = value, 0, Return);
    }

    /// <summary>Whoever hesitates is shown how it goes.</summary>
    private IEnumerator IeHint()
    {
        yield return _timer.Await(HintDelay);
        _hand = new FingerTutorial(new DragNDrop(_slider.Knob!.Owner, _end, 1).SetLoops(-1));
        _hand.Play();
    }

    private void EndHint()
    {
        Stop(_waiting);
        _hand?.Stop();
    }

    private float ShareAt(Pointer pointer)
    {
        Vector2 place = _way.Owner.ToLocal(_way.Canvas!.Owner.ToWorld(_way.Canvas.FromScreen(pointer.Place)));
        return (place.X - _way.Bounds.Min.X) / _way.Bounds.Width;
    }
}
