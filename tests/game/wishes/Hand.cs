using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Wishes;

/// <summary>A finger that carries people so that their feet come down where it wants them.</summary>
internal static class Hand
{
    public static void Bring(this GameRun game, string person, string thing) =>
        game.Bring(person, CircleOf(game, thing).Owner.Place);

    public static void Bring(this GameRun game, string person, Vector2 place)
    {
        (Vector2 from, Vector2 to) = Way(game, person, place);
        game.Drag(from, to);
    }

    /// <summary>Without letting go.</summary>
    public static void Carry(this GameRun game, string person, Vector2 place)
    {
        (Vector2 from, Vector2 to) = Way(game, person, place);
        game.Player.Hold(from, to);
    }

    public static WishDragZone CircleOf(GameRun game, string thing) => game.Find<WishDragZone>(thing);

    public static LocationPerson Person(this GameRun game, string name) => game.Find(name).Get<LocationPerson>()!;

    /// <summary>The person does it at once, from wherever it is.</summary>
    public static void StartWith(this WishBase wish, LocationPerson person) =>
        wish.StartWish(person, new WishCustomParam(WishStartType.Regular, WishExecutionType.WithPerson));

    /// <summary>As if the player had put somebody down there.</summary>
    public static WishBase Use(this GameRun game, string person, string thing)
    {
        WishDragZone circle = CircleOf(game, thing);
        game.Person(person).Movement.PlaceNavOnNearest(circle.Owner.Place + new Vector2(0.3f, -0.3f));
        WishDragController.Instance!.LaunchWish(circle, game.Person(person));
        return circle.Wish!;
    }

    /// <summary>So that somebody can be put down anywhere without taking up what waits there.</summary>
    public static void TakeActivitiesAway(this GameRun game, string butFor = "")
    {
        foreach (WishDragZone circle in WishDragController.Instance!.WishDragZones.ToArray())
            if (circle.Owner.Parent!.Name != butFor)
                circle.Owner.Active = false;
    }

    private static (Vector2 From, Vector2 To) Way(GameRun game, string person, Vector2 place)
    {
        Camera camera = Camera.Main!;
        Vector2 from = game.PlaceOf(person);
        return (from, from + camera.ToScreen(place) - camera.ToScreen(game.Find(person).Place));
    }
}
