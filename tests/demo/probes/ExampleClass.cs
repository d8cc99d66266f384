using System.Numerics;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>A thing goes to and fro without an end, turning and growing on the way.</summary>
public sealed class ExampleClass : Component
{
    internal Vector2 startPosition, endPosition;
    internal Vector3 startRotation, endRotation;
    internal Vector3 startScale = Vector3.One, endScale = Vector3.One;
    internal float duration = 2;
    internal float amplitude = 1;

    /// <summary>Seconds of the rise and the fall. They have the height to themselves as long as they last.</summary>
    internal float frequency = 1;
    private Tween? _sequence;

    public void Starts()
    {
        if (_sequence is not null)
            _sequence.IsPaused = true;
        (Owner.Place, Owner.LocalTurn, Owner.LocalScale) = (startPosition, startRotation, startScale);

        _sequence = new Sequence(Owner)
            .Then(Owner.MoveTo(endPosition, duration).Eased(Ease.QuadOut))
            .With(Owner.TurnTo(endRotation, duration, beyondFullTurn: true).Eased(Ease.QuadOut))
            .With(Owner.ScaleTo(endScale, duration).Eased(Ease.QuadOut))
            .With(Owner.MoveYTo(startPosition.Y + amplitude, frequency).Eased(Ease.SineInOut))
            .With(Owner.MoveYTo(startPosition.Y - amplitude, frequency).Eased(Ease.SineInOut))
            .Loops(-1, LoopKind.BackAndForth);
    }
}
