using System.Numerics;

namespace Leaflock.Game;

// Which circle is meant by whoever is held over the room.
public sealed partial class WishDragController
{
    /// <summary>Of a circle as it is drawn.</summary>
    private const float CircleRadius = 0.6f;

    /// <summary>Nobody comes so near to the middle of a circle by chance: a hand has led him there.</summary>
    private const float CircleMiddle = 0.2f;

    /// <summary>The finger has to be nearer than the feet: towards the edge of a circle it may be on what stands before it.</summary>
    private const float FingerWeight = 1.5f;

    private readonly List<Collider> _underFinger = [];

    /// <summary>
    /// The nearest one, unless the finger says otherwise: it may hold the person over a console or a bed, whose circle lies
    /// farther off, or have been led to the middle of another circle.
    /// </summary>
    private WishDragZone? FindMeant(LocationPerson person)
    {
        Vector2 feet = person.Owner.Place;
        WishDragZone? nearest = FindNearest(feet, CatchDistance);
        if (person.MouseDrag is not { FingerPlace: var finger })
            return nearest;

        Stage.Current.Physics.At(finger, _underFinger, ~Layers.Mask(person.Owner.Layer));
        if ((FindCatching(person, finger, DragZoneType.ConsoleGame) ?? FindTouched(feet, finger, CircleMiddle)) is { } certain)
            return certain;
        if (WishExit.Under(person) is not null)
            return nearest is not null && IsOverThingOf(nearest) ? nearest : FindCatching(person, finger, DragZoneType.Regular);
        if (nearest is not null && (nearest._dragZoneType == DragZoneType.Cleaning || IsOverThingOf(nearest)))
            return nearest;
        return FindTouched(feet, finger, CircleRadius) ?? FindCatching(person, finger, DragZoneType.Regular) ?? nearest;
    }

    /// <summary>
    /// The circle of a thing that catches whoever is held over its picture. What stands before that thing, and is felt a
    /// little beyond its own drawing, hides it only where the finger is nearer to the middle of the other.
    /// </summary>
    private WishDragZone? FindCatching(LocationPerson person, Vector2 finger, DragZoneType type)
    {
        float shortest = float.MaxValue;
        foreach (Collider thing in _underFinger)
        {
            float distance = Vector2.Distance(thing.Center, finger);
            foreach (WishDragZone zone in _wishDragZones)
                if (zone._catchingThing == thing.Owner && zone._dragZoneType == type)
                    return distance <= shortest && zone.CanServe(person) ? zone : null;
            shortest = Math.Min(shortest, distance);
        }

        return null;
    }

    /// <summary>Small things beside a bed would lose to it: the bed is felt far above its pillows.</summary>
    private bool IsOverThingOf(WishDragZone zone)
    {
        if (zone is not { _catchingThing: null, Wish.ProductHolder.ProductGO.Owner: { } thing })
            return false;

        foreach (Collider touched in _underFinger)
            if (touched.Owner == thing)
                return true;
        return false;
    }

    /// <summary>The circle in which the person stands, or to whose middle the finger was led.</summary>
    private WishDragZone? FindTouched(Vector2 feet, Vector2 finger, float within)
    {
        WishDragZone? touched = null;
        foreach (WishDragZone zone in _wishDragZones)
        {
            float distance = Math.Min(zone.DistanceOnGround(feet), FingerWeight * zone.DistanceOnGround(finger));
            if (!zone.Blocked && distance < within)
                (touched, within) = (zone, distance);
        }

        return touched;
    }
}
