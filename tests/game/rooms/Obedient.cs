using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Rooms;

/// <summary>Watches the hand on the screen, and does the same. Knows nothing else of the game.</summary>
internal sealed class Obedient(GameRun game)
{
    private const int LongestLook = 260, ShortestLook = 10, WholeGesture = 20, Glance = 6;
    private const float Jump = 120, TapSize = 30;

    private double _lastHand;

    /// <summary>The longest time without a hand.</summary>
    public double Alone { get; private set; }

    private Vector2? Hand =>
        game.Stage.FindAll<Image>().Find(static image => image.Owner.Name == "Hand" && image.IsRunning)?.Owner.Parent!.Get<Area>()!.ScreenBounds.Center;

    public void Play()
    {
        List<Vector2> way = [];
        while (way.Count < LongestLook && Hand is { } tip)
        {
            // A hand that jumps begins anew.
            if (way.Count > 0 && Vector2.Distance(way[^1], tip) > Jump)
            {
                if (way.Count > WholeGesture)
                    break;
                way.Clear();
            }

            way.Add(tip);
            game.Player.Frames(1);
        }

        if (way.Count < ShortestLook)
        {
            game.Player.Frames(Glance);
            Alone = Math.Max(Alone, game.Stage.Clock.Now - _lastHand);
            return;
        }

        if (Vector2.Distance(way[0], way[^1]) < TapSize)
            game.Tap(way[0]);
        else
            game.Drag(way[0], way[^1], 0.7f);
        _lastHand = game.Stage.Clock.Now;
    }
}
