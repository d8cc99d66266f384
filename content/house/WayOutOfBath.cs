/*
 * Builds one object with a child for each spot, where a spot is its own exit position and carries
 * a GetOutFromBath wish that the parent's TypedWishController also lists.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Where everybody else goes when somebody bathes or showers: a spot for each, round the bathroom's door.</summary>
internal static class WayOutOfBath
{
    /// <summary>
    /// In cells of the house plan, which Build turns into world positions; another pair here is
    /// enough for another spot.
    /// </summary>
    private static readonly (float X, float Y)[] _spots = [(11, 13), (12.4f, 11.6f), (13.6f, 13.6f), (12, 15), (14.4f, 12)];

    public static SceneObject Build()
    {
        SceneObject ways = new("Way out of the bath");
        TypedWishController kinds = ways.Add(new TypedWishController());
        foreach ((float x, float y) in _spots)
        {
            Vector2 place = HousePlan.ToWorld(x, y);
            SceneObject spot = new("Spot", place.X, place.Y);
            spot.Add(new WishFastExitRoom { _outPos = spot });
            kinds._typedWishes.Add(spot.Add(new TypedWish { _wishType = WishType.GetOutFromBath }));
            ways.Children.Add(spot);
        }

        return ways;
    }
}
