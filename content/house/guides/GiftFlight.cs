/*
 * Builds the layer on which a gift flies in and lets go of coins. The gift's animator rests in
 * Away at scale 0, the trigger of GiftFlyController starts Fly, and an event within Fly is meant
 * for CoinsFlyController. Both controllers share that animator and the goal, where the gift ends
 * and the coins begin.
 */
using System.Numerics;
using Leaflock.Game.Scripts.AB_FurnitureTarget;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>A gift with wings that brings the coins of a room to the counter.</summary>
internal static class GiftFlight
{
    private const float Beat = 1 / 12f, Length = 1;

    /// <summary>Below the counter: what it brings is seen to fly up there.</summary>
    private static readonly Vector2 _goal = new(-330, -200), _counter = new(-281, -67);

    private static readonly Template<SceneObject> _coin = new("UI/FlyingCoin", static () => Ui.Picture("Coin", "coin", Area.At(0.5f, 0.5f, 0, 0, 40, 40)));

    public static Resource[] All => [_coin];

    /// <summary>Lies over all panels.</summary>
    public static SceneObject Build()
    {
        SceneObject goal = Place("Goal", _goal), counter = Place("Counter", _counter);
        Animator wings = new() { Graph = Flying() };
        SceneObject gift = new("Flying gift") { Components = { Area.At(0.5f, 0.5f, 0, 0, 200, 121), new Image("ui/gift-flying") { CatchesTouches = false }, wings } };
        return new SceneObject("Gifts")
        {
            Components =
            {
                Area.Filling(),
                new GiftFlyController { giftMainGO = gift, animatorGift = wings, endPosGift = goal.Get<Area>()!, startPosGift = Place("Start", default).Get<Area>()! },
                new CoinsFlyController { startPointCircleArea = goal.Get<Area>()!, endPoint = counter.Get<Area>()!, coinPrefabs = [_coin], _bringer = wings },
            },
            Children = { goal, counter, gift },
        };
    }

    /// <summary>
    /// The spot counts from the upper right corner, so negative numbers lead into the screen.
    /// </summary>
    private static SceneObject Place(string name, Vector2 spot) => new(name) { Components = { Area.At(1, 1, spot.X, spot.Y, 80, 80) } };

    private static StateTable Flying()
    {
        string[] looks = ["ui/gift-flying", "ui/gift-flying-down"];
        // Ends at scale 0, the same as Away, so the gift doesn't jump when the state changes back.
        Curve size = Curve.Resting((0, 0.4f), (0.15f, 1), (0.75f, 1), (Length, 0));
        // Length / Beat gives 12 pictures, at 0, 1/12 and so on to 11/12; even ones show the first
        // look and odd ones the second.
        Track flight = new("")
        {
            ScaleX = size, ScaleY = size, Turn = Curve.Resting((0, 8), (0.35f, -8), (Length, 4)),
            Pictures = [.. Enumerable.Range(0, (int)(Length / Beat)).Select(i => (i * Beat, looks[i % 2]))],
        };
        // The event at 0.7 comes before the gift starts to shrink at 0.75. Fly also leads to
        // itself, so a trigger during a flight has a change to follow.
        return new StateTable(
            [new Motion("Away", 0, new Track("") { ScaleX = Moves.Still(0), ScaleY = Moves.Still(0) }), new Motion("Fly", Length, flight) { Events = [(0.7f, CoinsFlyController.Event)] }],
            new Change("Away", "Fly", GiftFlyController.Trigger), new Change("Fly", "Fly", GiftFlyController.Trigger), new Change("Fly", "Away"));
    }
}
