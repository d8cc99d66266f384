using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>The house of a family that owns more than it has put up.</summary>
internal static class InventoryGallery
{
    private static readonly Thing[] _owned =
        [Thing.ArmchairHoney, Thing.LampHoney, Thing.Palm, Thing.CuddleBall, Thing.BedMoon, Thing.RugRoad, Thing.ChairMint, Thing.SeaPicture, Thing.BigBear, Thing.HopFrog];

    public static readonly Template<SceneObject> Template = new("Scenes/InventoryGallery", static () =>
    {
        if (!ProductCollection.TryGetParam(Products.Of(_owned[0]), out _))
            foreach (Thing thing in _owned)
                ProductCollection.Add(Own(thing));
        return HouseInside.Scene.BuildTree();
    });

    /// <summary>The scene's name is none of the game's.</summary>
    internal static ProductParamSE Own(Thing thing)
    {
        ProductParamSE record = ((ProductSO)Products.Of(thing)).ParseProductSE();
        record.scenesUsedIn.Add(Scenes.None);
        return record;
    }
}
