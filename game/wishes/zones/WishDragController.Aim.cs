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
    /// farther off. Whoever stands in a circle is meant for that one, whatever lies under the finger.
    /// </summary>
    private WishDragZone? FindMeant(LocationPerson person)
    {
        Vector2 feet = person.Owner.Place;
        WishDragZone? nearest = FindNearest(feet, CatchDistance);
        if (person.MouseDrag is not { FingerPlace: var finger })
            return nearest;

        Stage.Current.Physics.At(finger, _underFinger, ~Layers.Mask(person.Owner.Layer));
        WishDragZone? certain = FindTouched(feet, finger, CircleMiddle) ?? FindWaitingConsole(person, finger)
            ?? FindTouched(feet, feet, CircleRadius) ?? FindCatching(person, finger, DragZoneType.ConsoleGame);
        if (certain is not null)
            return certain;

        // With his feet on the steps he leaves, whatever stands behind them. Beside them a thing under the finger comes first.
        if (WishExit.LeadsOut(feet))
            return null;
        if (WishExit.Under(person) is not null)
            return nearest is not null && IsOverThingOf(nearest) ? nearest : FindCatching(person, finger, DragZoneType.Regular);
        if (nearest is not null && (nearest._dragZoneType == DragZoneType.Cleaning || IsOverThingOf(nearest)))
            return nearest;
        return FindTouched(feet, finger, CircleRadius) ?? FindCatching(person, finger, DragZoneType.Regular) ?? nearest;
    }

    /// <summary>Until somebody has played, a hand leads to its circle. Who does the same needn't be exact.</summary>
    private WishDragZone? FindWaitingConsole(LocationPerson person, Vector2 finger)
    {
        if (!AB_Console.Console.IsFirstWaiting)
            return null;

        foreach (WishDragZone zone in _wishDragZones)
            if (zone._dragZoneType == DragZoneType.ConsoleGame && zone.DistanceTo(finger) < CircleRadius && zone.CanServe(person))
                return zone;
        return null;
    }

    /// <summary>
    /// The circle of a thing that catches whoever is held over its picture. Things are felt a little beyond their drawings:
    /// of two, the one behind is meant where the finger is nearer to its middle, for its size.
    /// </summary>
    private WishDragZone? FindCatching(LocationPerson person, Vector2 finger, DragZoneType type)
    {
        WishDragZone? catching = null;
        float shortest = float.MaxValue;
        foreach (Collider thing in _underFinger)
        {
            float distance = Vector2.Distance(thing.Center, finger) / thing.Bounds.Size.Length();
            if (distance > shortest)
                continue;

            shortest = distance;
            catching = FindCircle(thing.Owner, person, type) ?? catching;
        }

        return catching;
    }

    private WishDragZone? FindCircle(SceneObject catchingThing, LocationPerson person, DragZoneType type)
    {
        foreach (WishDragZone zone in _wishDragZones)
            if (zone._catchingThing == catchingThing && zone._dragZoneType == type && zone.CanServe(person))
                return zone;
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
