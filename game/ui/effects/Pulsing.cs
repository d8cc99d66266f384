/*
 * Repeats a delay followed by a group of beats for as long as the component is enabled.
 * StartPulsing settles the start scale, builds the beat and puts it into an endless sequence;
 * OnDisabled writes the start scale back and stops it. Listeners hear of the beats through the two
 * events.
 */
using System.Numerics;

namespace Leaflock.Game.PebbleCottage;

/// <summary>Lets a thing beat as long as it is there.</summary>
public sealed class Pulsing : Component
{
    /// <summary>
    /// Counts half beats: 6 of 0.3 seconds are three full beats in 1.8 seconds, or 2.8 with the
    /// delay. An even number ends at the start scale.
    /// </summary>
    internal int _loopsCount = 6;
    internal float _duration = 0.3f;
    internal float _strength = 0.1f;
    internal float _delay = 1;

    /// <summary>Takes the place of the scale that the thing has; a negative depth says that it isn't set.</summary>
    internal Vector3 _startCustomScale = new(-1);

    internal bool _pulsingEnabled = true;
    private Vector2 _startScale = Vector2.One;
    private Sequence? _sequence;

    public event Action? OnStartPulsation;
    public event Action? OnStepCompletePulsation;

    public void StartPulsing()
    {
        _sequence.KillIfValid();
        Vector3 start = _startCustomScale.Z >= 0 ? _startCustomScale : Owner.LocalScale;
        _startScale = new Vector2(start.X, start.Y);
        Owner.LocalScale = new Vector3(_startScale, 0);

        // The strength is added, not multiplied: 0.1 takes a scale of 2 to 2.1.
        Tween beat = Owner.ScaleTo(new Vector3(_startScale + new Vector2(_strength), 0), _duration)
            .Loops(_loopsCount, LoopKind.BackAndForth)
            .OnStart(() => OnStartPulsation?.Invoke()).OnLoop(TellStep).OnComplete(TellStep);
        _sequence = new Sequence(Owner).Wait(_delay).Then(beat);
        _sequence.Loops(-1);
    }

    public void Stop() => _sequence.KillIfValid();

    protected override void OnEnabled()
    {
        if (_pulsingEnabled)
            StartPulsing();
    }

    protected override void OnDisabled()
    {
        Owner.LocalScale = new Vector3(_startScale, 0);
        Stop();
    }

    private void TellStep() => OnStepCompletePulsation?.Invoke();
}
