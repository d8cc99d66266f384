using System.Numerics;

namespace Leaflock.Game;

/// <summary>Where somebody is needed and nobody is about, one comes: in a narrow window the others may all be out of sight.</summary>
internal static class CallingOver
{
    /// <summary>From the thing to whoever comes: he has to be seen to be carried there.</summary>
    private const float Aside = 3;
    private const int Places = 12;

    /// <summary>The nearest who has time, unless one of them is on his way.</summary>
    public static void CallTo(this IEnumerable<LocationPerson> people, Vector2 thing)
    {
        LocationPerson[] all = [.. people];
        if (Array.Exists(all, static person => person is { Busy: false, IsRestingNow: true, Movement.IsOnItsWay: true })
            || all.Where(static person => person.HasTime).MinBy(person => Vector2.Distance(person.Owner.Place, thing)) is not { } next)
            return;

        Vector2 body = next.Body.Place - next.Owner.Place;
        next.ComeTo(Enumerable.Range(0, Places).Select(i => thing + Aside * Direction(i * MathF.Tau / Places)).Where(place => IsOpen(place, place + body))
            .OrderBy(place => Vector2.Distance(place, next.Owner.Place)).FirstOrDefault(thing));
    }

    private static Vector2 Direction(float angle) => new(MathF.Cos(angle), MathF.Sin(angle));

    /// <summary>On the floor, where a finger would get hold of him and not of a wardrobe.</summary>
    private static bool IsOpen(Vector2 feet, Vector2 body)
    {
        List<Collider> things = [];
        Stage.Current.Physics.Near(body, LocationPerson.FingerWidth, things);
        return things.TrueForAll(static thing => thing.Owner.Layer is LocationPerson.GroundLayer or GridArea.Layer)
            && Stage.Current.Floor.Contains(feet) && !WishExit.LeadsOut(feet) && InterfacePlaces.IsInReach(Camera.Main!.ToScreen(body));
    }
}
