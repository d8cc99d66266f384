using System.Numerics;

namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

// How coins are earned: somebody who has time is put to something.
public sealed partial class RoomHand
{
    /// <summary>Whoever is taken there from nearer is hardly seen to be carried.</summary>
    internal const float LeastWay = 2.5f;

    /// <summary>Where the middle of such a way may lie in the picture, as shares of its size: where panels cover the rest.</summary>
    private static readonly Vector2[] _spots = [default, new(-0.2f, 0), new(0, -0.2f), new(-0.2f, -0.2f), new(0.2f, -0.2f), new(-0.2f, 0.2f)];

    /// <summary>All sit or stand behind something: one of them comes to where there is something to do.</summary>
    private protected override void Prepare()
    {
        if (IsFreePlay && ListWork().Select(static one => one.Circle.Owner.Place).Where(static place => InterfacePlaces.IsInReach(Camera.Main!.ToScreen(place))).Take(1).ToArray() is [var place])
            LocPersonsHolder.GetAll().CallTo(place);
    }

    /// <summary>
    /// Best what somebody thinks of himself, or what pays most: cleaning, and at its end the clean room. First what is soon done:
    /// whoever leaves the house before has worked for nothing.
    /// </summary>
    private (LocationPerson Person, WishDragZone Circle)[] ListWork()
    {
        Vector2 here = Camera.Main!.Owner.Place;
        return
        [
            .. from person in LocPersonsHolder.GetAll().Where(static person => person.IsAlive() && person.HasTime)
               let wished = WishOf(person)
               from circle in WishDragController.Instance.Alive()?.WishDragZones ?? []
               where Fits(person, circle)
               orderby circle.Owner.GetAbove<ProductGO>() != wished || wished is null, person.Busy || person.Movement.IsOnItsWay, circle._dragZoneType != DragZoneType.Cleaning,
                   circle.Wish!.WishExecutionType == WishExecutionType.Auto, CountJobsBeside(circle), circle.DistanceTo(here)
               select (person, circle),
        ];
    }

    private int CountJobsBeside(WishDragZone circle) => circle._dragZoneType == DragZoneType.Cleaning ? _jobs.GetLivesDragZonesInRoom(circle.RoomType).Count : 0;

    /// <summary>First here, then where the view can go.</summary>
    private IEnumerable<HandStep> FindWork()
    {
        Vector2 here = Camera.Main!.Owner.Place;
        (LocationPerson Person, WishDragZone Circle)[] work = ListWork();
        yield return new HandStep(null, FindInSight);

        // Nobody in sight stands near anything to do. Whoever is looked for first may be covered there, by a panel or a ring: then the next.
        foreach (var own in work.Where(static one => one.Person.StandsFree).GroupBy(static one => one.Person).OrderBy(own => Vector2.Distance(own.Key.Owner.Place, here)))
            if (own.Select(static one => FindView(one.Person.Body.Place, one.Circle.Owner.Place)).FirstOrDefault(static view => view is not null) is { } view)
                yield return new HandStep(view, FindInSight);

        (SceneObject, SceneObject?)? FindInSight() => work.Select(static one => Lead(one.Person, one.Circle)).FirstOrDefault(static way => way is not null);
    }

    /// <summary>From where a finger reaches both.</summary>
    private static Vector2? FindView(Vector2 one, Vector2 other)
    {
        foreach (Vector2 spot in _spots)
        {
            Vector2 view = (one + other) / 2 - spot * Camera.Main!.View.Size;
            if (InterfacePlaces.IsInReach(FromView(view, GameLoopBehaviour.ViewSize, one)) && InterfacePlaces.IsInReach(FromView(view, GameLoopBehaviour.ViewSize, other)))
                return view;
        }

        return null;
    }

    private static (SceneObject What, SceneObject? Goal)? Lead(LocationPerson person, WishDragZone circle) =>
        person.IsAlive() && circle.IsAlive() && person.IsWithinReach && InterfacePlaces.IsInReach(Camera.Main!.ToScreen(circle.Owner.Place)) ? (person.Body, circle.Owner) : null;

    private static bool Fits(LocationPerson person, WishDragZone circle) =>
        circle.IsAlive() && circle is { Blocked: false, Owner.IsActive: true, _dragZoneType: not DragZoneType.ConsoleGame, Wish: { Blocked: false, IsInUseNow: false } wish }
        && circle.DistanceTo(person.Owner.Place) > LeastWay && wish.CanBeStarted(person, out _);

    private static ProductGO? WishOf(LocationPerson person) =>
        person.Character.CloudWish is { IsActive: true, CloudWishTwoPointFocus.Target2: { } thing } ? thing.Alive()?.Get<ProductGO>() : null;
}
