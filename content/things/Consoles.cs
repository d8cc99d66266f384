using Leaflock.Game;
using Leaflock.Game.AB_Console;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The game consoles, each with the game that it opens.</summary>
internal static class Consoles
{
    private const int CirclesAreTapped = 2;

    /// <summary>Hardly beyond its circle: nobody is to lose the house who only wanted to put somebody down.</summary>
    private const float CatchDistance = 0.8f;

    public static readonly ThingUse[] All =
    [
        new(static thing => Console(thing, Scenes.IslandWay), Thing.ConsoleIsland) { IsWished = false },
        new(static thing => Console(thing, Scenes.GolfMiniGame), Thing.ConsoleGolf) { IsWished = false },
    ];

    private static void Console(ThingMaker thing, Scenes scene)
    {
        // Nobody goes there by himself: the scene would change under the player's finger.
        thing.Sounding("console").Activity(0, 1.2f, static _ => new WishConsole(), isSoughtOut: false);
        WishDragZone circle = thing.Root.GetBelow<WishDragZone>(alsoInactive: true)!;
        circle._dragZoneType = circle._dragZoneTypeParams[0].dragZoneType = DragZoneType.ConsoleGame;
        circle._catchDistance = CatchDistance;

        // Where circles can't be tapped, the hand doesn't tap them either.
        bool isTapped = GameRemoteConfig.GetValue(ConfigKey.AB_targets_click) == CirclesAreTapped;
        thing.Root.Add(new FingerDragNDrop { _abortOnClick = true, _dragTime = 1.2f });
        thing.Root.Add(new FingerMakeClick { _abortOnClick = true });
        thing.Root.Add(new ConsoleFinger { stateFinger = isTapped ? StateFinger.DragAndClick : StateFinger.Drag });
        thing.Root.Add(new Game.AB_Console.Console { sceneMiniGame = scene });
    }
}
