using System.Numerics;

namespace Leaflock.Game;

/// <summary>Finds a seat for somebody who eats at a table or watches television.</summary>
public static class SeatSearch
{
    /// <summary>The first free one whose seat lies in the zone, in the order in which they came into the house.</summary>
    public static bool TryToFindSittingPosition(this TriangleZoneVisualiser zone, LocationPerson person, out ISittingPosition? found)
    {
        found = null;
        foreach (WishBase wish in WishController.Instance.Alive()?.Wishes ?? [])
        {
            if (wish is not ISittingPosition { IsSittingPositionBussy: false } seat
                || !zone.IsPositionInTriangle(seat.GetPointToSit(person.Character.CharacterType)))
                continue;

            found = seat;
            return true;
        }

        return false;
    }

    /// <summary>A further place of the seat whose way in doesn't lie behind it, as seen from the table or the television.</summary>
    /// <param name="held">The place that the borrower has until now; it is given back before the choice.</param>
    public static bool TryTakeCustomPoint(this ISittingPosition seat, Vector2 reference, CharacterType who, ref SitingPosition? held)
    {
        if (!seat.TryGetCustomPoints(out SitingPosition[] places))
            return false;

        foreach (SitingPosition place in places)
        {
            if (place.Busy)
                continue;

            held?.SetBusy(false);
            held = null;
            if (Vector2.Distance(place.GetWayPoint(), reference) > Vector2.Distance(place.GetPointToSit(who), reference))
            {
                Log.Write("- Get Custom Points fail-");
                continue;
            }

            held = place;
            held.SetBusy(true);
            return true;
        }

        return false;
    }
}
