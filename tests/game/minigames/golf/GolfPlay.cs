using System.Numerics;
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Game.MiniGolf;
using Leaflock.Host;

namespace Leaflock.Tests.Minigames;

/// <summary>Plays mini golf with a finger, well or badly.</summary>
internal static class GolfPlay
{
    /// <summary>Against a friend without a level.</summary>
    public static MiniGame_Golf StartGolf(this GameRun game, float? level = null) => (MiniGame_Golf)game.Player.StartDuel(MiniGameType.MiniGolf, level);

    public static MiniGolfBall GolfBall(this GameRun game) => game.Stage.Find<MiniGolfBall>(alsoInactive: true)!;

    /// <summary>When a person may take the ball.</summary>
    public static void UntilTurn(this GameRun game, bool first) =>
        game.Until(() => game.GolfBall() is { Blocked: false, Owner.IsActive: true } && IsAtTee(game, first) && !game.Stage.Input.Touches.Any());

    /// <summary>The turn's only shot.</summary>
    /// <param name="isGood">Into the hole, or too short.</param>
    public static void Shoot(this GameRun game, bool first, bool isGood)
    {
        game.UntilTurn(first);
        MiniGolfBall ball = game.GolfBall();
        game.DragInWorld(ball.Owner.Place, ball.Owner.Place - Way(game.Course(), first) * (isGood ? 3 : 0.5f));
        game.Until(() => ball.Blocked is false || !ball.Owner.IsActive || !IsAtTee(game, first) && ball.Owner.Get<Body>()!.Velocity == default);
    }

    public static void DragInWorld(this GameRun game, Vector2 from, Vector2 to, float seconds = 0.3f) =>
        game.Drag(Camera.Main!.ToScreen(from), Camera.Main.ToScreen(to), seconds);

    public static MiniGolfLevel Course(this GameRun game) => game.Stage.Find<MiniGolfLevel>()!;

    /// <summary>In which a good shot starts.</summary>
    public static Vector2 Way(MiniGolfLevel course, bool first) =>
        Vector2.Normalize((first ? course.playerPoint1 : course.playerPoint2).Place - course.HitVector(first));

    private static bool IsAtTee(GameRun game, bool first) =>
        game.Course() is { } course && game.GolfBall().Owner.Place == (first ? course.playerPoint1 : course.playerPoint2).Place;
}
