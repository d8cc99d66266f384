using System.Numerics;

namespace Leaflock.Game.MiniGolf;

/// <summary>A course. Each player's tee is the other one's hole.</summary>
public sealed class MiniGolfLevel : Component
{
    public SceneObject playerPoint1 { get; init; } = null!;

    public SceneObject playerPoint2 { get; init; } = null!;

    /// <summary>Where the computer lets go of the ball, in the world.</summary>
    public Vector2 _aiHitVector { get; init; }

    /// <summary>Where player 1 would let go of it for a hole.</summary>
    internal Vector2 _firstHitVector;

    internal Vector2 HitVector(bool firstPlayer) => firstPlayer ? _firstHitVector : _aiHitVector;

    public void ShowLevelToPlyer(bool firstPlayer, MiniGolfBall ball)
    {
        (SceneObject tee, SceneObject hole) = firstPlayer ? (playerPoint1, playerPoint2) : (playerPoint2, playerPoint1);
        ball.Owner.Active = true;
        ball.SetPosition(tee.Place);
        ball.SetPlayerColor(firstPlayer);
        ball.SetTarget(hole);
        tee.Active = false;
        hole.Active = true;
    }
}
