/*
 * Puts cleanable spots into kitchens and bathrooms. Join looks up the type of each room in _spots
 * and hangs one holder object into the room; Build makes that holder with its gleam and one child
 * for each table entry, and Spot gives each child its dirty and clean pictures. Rooms of a type
 * without an entry stay as they are. Join doesn't look for earlier spots, so call it once for a
 * scene.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Where rooms can be dirty. Clean, nothing is seen of it but a gleam.</summary>
internal static class DirtySpots
{
    private const float Worktop = 1.75f;

    /// <summary>
    /// Only Pivot and Layer of a place are read here, so its name stays empty. Art completes two
    /// picture names: "wall-left" leads to dirt-wall-left and clean-wall-left.
    /// </summary>
    private static readonly Dictionary<RoomType, (CleaningSpriteTypeInRoom Type, string Art, PlanPiece Place)[]> _spots = new()
    {
        // Below the window, where small hands reach.
        [RoomType.Kitchen] =
        [
            (CleaningSpriteTypeInRoom.wall, "wall", new("", 10.3f, 1, 2, 0, PlanLayer.Wall)), (CleaningSpriteTypeInRoom.floor, "floor", new("", 10.4f, 3.4f, 2, 2, PlanLayer.Floor)),
            (CleaningSpriteTypeInRoom.bar, "bar", new("", 3, 1, 1, 1)),
        ],
        [RoomType.Bathroom] =
        [
            (CleaningSpriteTypeInRoom.wall, "wall-left", new("", 0, 13.2f, 0, 2, PlanLayer.Wall)), (CleaningSpriteTypeInRoom.floor, "floor", new("", 6, 10, 2, 2, PlanLayer.Floor)),
        ],
    };

    /// <summary>Gives the rooms of a scene their spots.</summary>
    public static void Join(SceneObject scene)
    {
        foreach (RoomObject room in scene.GetAllBelow<RoomObject>())
            if (_spots.TryGetValue(room.Owner.Get<RoomSetController>()!.RoomType, out var spots))
                room.Owner.Children.Add(Build(spots));
    }

    private static SceneObject Build((CleaningSpriteTypeInRoom Type, string Art, PlanPiece Place)[] spots)
    {
        // Sparkles makes a new object on each call, so the changes on the next line touch no other
        // effect.
        Particles gleam = Effects.Sparkles(5, new Vector2(0.7f, 0.5f));
        (gleam.PlayOnEnable, gleam.Duration) = (false, 0);
        SceneObject all = new("Dirty spots") { Components = { new CleaningSpriteHolder { _pFXDefault = gleam } }, Children = { new("Gleam") { Components = { gleam } } } };
        foreach ((CleaningSpriteTypeInRoom type, string art, PlanPiece place) in spots)
            all.Children.Add(Spot(type, art, place));
        return all;
    }

    private static SceneObject Spot(CleaningSpriteTypeInRoom type, string art, PlanPiece place)
    {
        SceneObject spot = new($"Dirt at the {type}", place.Pivot.X, place.Pivot.Y)
        {
            Components =
            {
                new Sprite { SortingLayer = place.Layer.ToString(), Order = 1 },
                new CleaningSprite { _cleaningSpriteType = type, _dirt = Pictures.Get("dirt-" + art), _clean = Pictures.Get("clean-" + art) },
            },
        };
        if (type != CleaningSpriteTypeInRoom.bar)
            return spot;

        // The bar spot belongs to a piece of furniture, the sink, so it leaves the layer of its
        // plan entry and gets SpotOnFurniture with the product and a place.
        spot.Get<Sprite>()!.SortingLayer = SortingLayers.Default;
        spot.Add(new SpotOnFurniture { _productSO = Products.Of(Thing.Sink), _place = HousePlan.ToWorld(0.9f, 0.2f, Worktop) });
        return spot;
    }
}
