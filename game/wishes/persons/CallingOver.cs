using System.Numerics;

namespace Leaflock.Game;

/// <summary>Where somebody is needed and nobody is about, one comes: in a narrow window the others may all be out of sight.</summary>
internal static class CallingOver
{
    /// <summary>From the thing to whoever comes: he has to be seen to be carried there.</summary>
    private const float Aside = 3, BodyHeight = 1;

    /// <summary>The nearest who has time, unless one of them is on his way.</summary>
    public static void CallTo(this IEnumerable<LocationPerson> people, Vector2 thing)
    {
        LocationPerson[] all = [.. people];
        if (Camera.Main is not { } camera || Array.Exists(all, static person => person is { Busy: false, IsRestingNow: true, Movement.IsWalking: true }))
            return;

        Vector2 place = FloorExtensions.Sides.Select(side => thing + side * Aside)
            .FirstOrDefault(place => InterfacePlaces.IsInReach(camera.ToScreen(place + new Vector2(0, BodyHeight))), thing);
        all.Where(static person => person.HasTime).MinBy(person => Vector2.Distance(person.Owner.Place, thing))?.ComeTo(place);
    }
}
