using System.Numerics;

namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

// How coins are earned: somebody who has time is put to something.
public sealed partial class RoomHand
{
    private const float LeastWay = 3;

    /// <summary>When nobody in sight stands near anything to do.</summary>
    private const int Elsewhere = 3;

    /// <summary>As a share of the picture that no panel covers: both ends of the way have to be seen well.</summary>
    private const float MostOfPicture = 0.7f;

    /// <summary>Best what somebody thinks of himself, or what pays most: cleaning. First here, then where the view can go.</summary>
    private IEnumerable<HandStep> FindWork()
    {
        Vector2 here = Camera.Main!.Owner.Place;
        (LocationPerson Person, WishDragZone Circle)[] work =
        [
            .. from person in LocPersonsHolder.GetAll().Where(static person => person.IsAlive() && person.HasTime)
               let wished = WishOf(person)
               from circle in WishDragController.Instance.Alive()?.WishDragZones ?? []
               where Fits(person, wished, circle)
               orderby circle.Owner.GetAbove<ProductGO>() != wished || wished is null, person.Busy || person.Movement.IsWalking, circle._dragZoneType != DragZoneType.Cleaning, circle.DistanceTo(here)
               select (person, circle),
        ];
        yield return new HandStep(null, () => work.Select(static one => Lead(one.Person, one.Circle)).FirstOrDefault(static way => way is not null));

        Vector2 room = (Camera.Main.View.Size - 2 * Aside()) * MostOfPicture;
        foreach ((LocationPerson person, WishDragZone circle) in work
            .Where(one => Vector2.Abs(one.Person.Body.Place - one.Circle.Owner.Place) is var way && way.X < room.X && way.Y < room.Y)
            .OrderBy(one => Vector2.Distance(one.Person.Owner.Place, here)).DistinctBy(static one => one.Person).Take(Elsewhere))
            yield return new HandStep((person.Body.Place + circle.Owner.Place) / 2 + Aside(), () => Lead(person, circle));
    }

    private static (SceneObject What, SceneObject? Goal)? Lead(LocationPerson person, WishDragZone circle) =>
        person.IsAlive() && circle.IsAlive() && person.IsWithinReach && circle.Owner.IsReachable() ? (person.Body, circle.Owner) : null;

    /// <summary>Not at his feet: he has to be seen to be carried.</summary>
    private static bool Fits(LocationPerson person, ProductGO? wished, WishDragZone circle) =>
        circle.IsAlive() && circle is { Blocked: false, Owner.IsActive: true, _dragZoneType: not DragZoneType.ConsoleGame, Wish: { Blocked: false, IsInUseNow: false } wish }
        && (wished is not null && circle.Owner.GetAbove<ProductGO>() == wished || circle.DistanceTo(person.Owner.Place) > LeastWay) && wish.CanBeStarted(person, out _);

    private static ProductGO? WishOf(LocationPerson person) =>
        person.Character.CloudWish is { IsActive: true, CloudWishTwoPointFocus.Target2: { } thing } ? thing.Alive()?.Get<ProductGO>() : null;
}
