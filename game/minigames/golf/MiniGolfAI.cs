/*
 * Plays a shot by calling the ball's drag methods directly, as a finger would, with short waits
 * between aiming and release. InitAILevel must have set the ball and the course before MakeHit
 * runs.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game.MiniGolf;

/// <summary>The computer knows the right pull of every course, but its hand trembles: the easier, the more.</summary>
public sealed class MiniGolfAI : Component
{
    private const float TimeToAim = 0.1f, TimeToPull = 0.2f;
    private const int SteadyLevel = 20;

    private MiniGolfBall _ball = null!;
    private MiniGolfLevel _miniGolfLevel = null!;
    private int _aiDifficulty;

    public void SetAIDifficulty(int level) => _aiDifficulty = level;

    public void InitAILevel(MiniGolfBall ball, MiniGolfLevel course) => (_ball, _miniGolfLevel) = (ball, course);

    public void MakeHit() => Run(Hit());

    private IEnumerator Hit()
    {
        yield return Wait.Seconds(TimeToAim);
        _ball.OnDragStartInteractable(_miniGolfLevel._aiHitVector);
        yield return Wait.Seconds(TimeToPull);
        Vector2 tremble = new(Dice.Range(-1f, 1f), Dice.Range(-1f, 1f));
        // At level 20 the offset vanishes; at level 5 it is scaled by 15 / 20, so up to 0.75 on
        // each axis.
        _ball.OnDragEndInteractable(_miniGolfLevel._aiHitVector + tremble * (SteadyLevel - _aiDifficulty) / SteadyLevel);
    }
}
