/*
 * Waits while the thing may be dragged but nobody carries it, then makes _target swell and shrink
 * for a while. OnFrame runs the timer and calls Pulse; the end of the pulsing and the start of a
 * drag both lead to ResetHint, which restores the size and starts the wait again. A _sequence that
 * isn't null keeps a second pulse from starting.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>What nobody drags begins to pulse after a while.</summary>
public sealed class MouseDragNoActionTutorial : Component
{
    private const float PulseSeconds = 0.35f;
    private const int Pulses = 6;

    internal MouseDrag? _mouseDrag;
    internal float _delay = 3;
    internal SceneObject? _target;
    internal float _multiplyer = 1.1f;
    private float _timer;
    private Vector2 _defScale;
    private Tween? _sequence;

    protected override void OnConfigure() => _mouseDrag ??= Owner.Get<MouseDrag>();

    protected override void OnInitialized() => _target ??= Owner;

    protected override void OnEnabled()
    {
        if (_mouseDrag is not null)
            _mouseDrag.OnDragStart += HandleStart;
    }

    /// <summary>
    /// This size is the base of each pulse and what ResetHint goes back to.
    /// </summary>
    protected override void OnFirstFrame() => _defScale = new Vector2(_target!.LocalScale.X, _target.LocalScale.Y);

    protected override void OnFrame()
    {
        // Without a MouseDrag the pattern fails too. The timer then stands still; it isn't reset.
        if (_mouseDrag is not { IsDragEnabled: true, IsDraggingNow: false })
            return;

        // A press anywhere restarts the wait, not just one on this thing.
        if (Stage.Current.Input.MouseHeld)
            _timer = 0;
        else if (_timer > _delay && _sequence is null)
            Pulse();
        else
            _timer += Clock.Delta;
    }

    protected override void OnDisabled()
    {
        if (_mouseDrag is not null)
            _mouseDrag.OnDragStart -= HandleStart;
    }

    private void HandleStart(MouseDrag drag) => ResetHint();

    private void Pulse()
    {
        _target!.LocalScale = new Vector3(_defScale, 0);
        // A size of 2 with a factor of 1.1 swells to 2.2.
        _sequence = _target.ScaleTo(new Vector3(_defScale * _multiplyer, 0), PulseSeconds)
            .Loops(Pulses, LoopKind.BackAndForth).OnComplete(ResetHint);
    }

    private void ResetHint()
    {
        _target!.LocalScale = new Vector3(_defScale, 0);
        _sequence = null;
        _timer = 0;
    }
}
