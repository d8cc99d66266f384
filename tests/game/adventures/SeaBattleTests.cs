using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.SeaBattle;
using Leaflock.Host;

namespace Leaflock.Tests;

public sealed class SeaBattleTests : IDisposable
{
    private readonly GameRun _run = new();

    public SeaBattleTests() => _run.Open("MainMenu");

    private static GameViewGenerator Game => GameViewGenerator.Instance!;
    private static Rifle Cannon => Game.playerRifle;
    private static bool IsHeld => Stage.Current.Clock.Scale == 0;

    public void Dispose() => _run.Dispose();

    [Theory]
    [InlineData(0.18f)]
    [InlineData(0.25f)]
    [InlineData(0.4f)]
    [InlineData(0.55f)]
    [InlineData(0.75f)]
    [InlineData(0.95f)]
    public void Fruit_flies_to_the_finger_at_every_depth_and_in_every_lane(float way)
    {
        BeAlone();
        List<string> missed = [];
        foreach (float boat in new[] { -3, 0, 3 })
        {
            Game.playerTransform.Place = new Vector2(boat, 0);
            foreach (float x in new[] { -4.4f, -3, -1.5f, 0, 1.5f, 3, 4.4f })
            {
                Monster sock = Rise(way, x);
                Rect body = Cannon._fingers.OnScreen(sock);
                if (body.Center.X < 40 || body.Center.X > 1240)
                    continue;

                // At its belly, its left and its right cheek.
                foreach (Vector2 part in new[] { new Vector2(0.5f, 0.4f), new Vector2(0.25f, 0.7f), new Vector2(0.75f, 0.7f) })
                {
                    sock = Rise(way, x);
                    Shoot(body.Min + part * body.Size);
                    if (sock.IsAlive)
                        missed.Add($"boat {boat}, sock {x}, {part}");
                }
            }
        }

        Assert.Empty(missed);
    }

    [Theory]
    [InlineData(640, 330)]
    [InlineData(150, 350)]
    [InlineData(1130, 350)]
    [InlineData(400, 450)]
    [InlineData(900, 520)]
    [InlineData(100, 500)]
    public void A_miss_splashes_where_the_finger_was(float x, float fromAbove)
    {
        BeAlone();
        Vector2 finger = new(x, 800 - fromAbove);
        ProjectileFuit fruit = Cannon.TryGetCannonBall()!;
        _run.Tap(finger);
        _run.Until(() => fruit.isExplode && fruit.IsLaunched, 3);

        Assert.True(fruit.splash.IsGoing);
        Vector2 splash = Cannon.mainCamera.ToScreen(fruit.Owner.Position);
        Assert.True(Vector2.Distance(finger, splash) < 60, $"{finger} became {splash}");
    }

    private void Begin()
    {
        _run.Open("SeaBattle");
        _run.Until(static () => IsHeld, 5);
        Vector2 hint = Game.hinter.ScreenBounds.Center;
        _run.Tap(hint);
        Assert.False(IsHeld);
    }

    /// <summary>No rows, and the boat rests.</summary>
    private void BeAlone()
    {
        Begin();
        foreach (ObstaclesLine line in Game.obstaclesLines)
            line.holder.Active = false;
        Game.playerTransform.KillTweens();
        Game.Owner.Active = false;
        _run.Run(2.5f);
    }

    private Monster Rise(float way, float x)
    {
        Monster sock = Game.allMonsters[0];
        sock.Owner.SetParent(null);
        sock.Spawn(Vector3.Lerp(Game.obstacleLinesMovePoint.Position, Game.obstacleLinesSpawnPoint.Position, way) + new Vector3(x, 0, 0), 0, 1, 0);
        _run.Until(() => sock.IsInteractible, 2);
        return sock;
    }

    private void Shoot(Vector2 place)
    {
        _run.Until(static () => Cannon.CanShot, 2);
        _run.Tap(place);
        _run.Run(0.3f);
        _run.Until(static () => Array.TrueForAll(Cannon.fruits, static fruit => !fruit.IsLaunched), 4);
    }
}
