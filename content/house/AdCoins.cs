/*
 * Makes the big advertisement coin and the areas of floor where such coins may appear. Build turns
 * each entry of _places into a SpawnArea with four corner objects and registers it with one
 * AdsCoinsService. Where rewarded advertisements may not be offered, the service is still built
 * but has no areas.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Big coins in the living room and the kitchen that an advertisement pays.</summary>
internal static class AdCoins
{
    /// <summary>Corners of free floor, in cells.</summary>
    private static readonly (string Room, float X, float Y, float Wide, float Deep)[] _places = [("Living room", 16, 17.5f, 4, 2), ("Kitchen", 9, 6, 2, 1.5f)];

    public static readonly Template<AdsCoin> Coin = new("AdsCoin", static () =>
    {
        Particles trail = new()
        {
            Pictures = Effects.Drawings("sparkle", "star"), Burst = 8, PlayOnEnable = false, Life = (0.4f, 0.7f), Speed = (0.3f, 1), Size = (0.14f, 0.3f), SortingLayer = "Coins", Order = 1,
        };
        // The animator moves only this body; the trail is its sibling, so it does not inherit that
        // movement.
        SceneObject body = new("Body") { Components = { new Sprite("ui/coin") { Size = new Vector2(1.25f), SortingLayer = "Coins" } } };
        return new SceneObject("Big coin")
        {
            Components = { new BoxCollider { IsTrigger = true, Size = new Vector2(1.5f) }, new InputListener(), new AdsCoin(), new AdsCoinAnimator { _rootToAnimate = body, _coinsTrailVFX = trail } },
            Children = { body, new("Trail") { Components = { trail } } },
        };
    });

    /// <summary>None where nothing would pay them: a coin that gives nothing cheats a child.</summary>
    public static SceneObject Build()
    {
        AdsCoinsService service = new();
        SceneObject all = new("Big coins") { Components = { service } };
        if (!AdsManager.MayOffer(AdTypeFlags.Rewarded))
            return all;

        foreach ((string room, float x, float y, float wide, float deep) in _places)
        {
            // The corners go row by row, not round the edge. The living room gives (16, 17.5),
            // (20, 17.5), (16, 19.5) and (20, 19.5) in cells.
            SpawnArea area = new() { _areaPoints = [Corner(x, y), Corner(x + wide, y), Corner(x, y + deep), Corner(x + wide, y + deep)] };
            SceneObject place = new(room) { Components = { area } };
            area._areaPoints.ForEach(place.Children.Add);
            service._spawnAreas.Add(area);
            all.Children.Add(place);
        }

        return all;
    }

    private static SceneObject Corner(float x, float y)
    {
        // Turned from cells into world units, but used as a place below two parents. This holds
        // only while both parents stay at the origin.
        Vector2 place = HousePlan.ToWorld(x, y);
        return new SceneObject("Corner", place.X, place.Y);
    }
}
