/*
 * Sets up a kitchen with wanted pieces missing and furnishes it from the inventory by finger.
 * Begin chooses the variants and removes the records, Shapes reads which silhouettes are filled,
 * and PutUp drags one piece until another silhouette counts as completed.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Game.Scripts.AB_FurnitureTarget;
using Leaflock.Host;

namespace Leaflock.Tests.Rooms;

/// <summary>A kitchen that lacks everything it wants, and the hand that puts it up.</summary>
internal static class KitchenToFurnish
{
    /// <summary>Free places for whatever comes home from the shop, the last one on the wall.</summary>
    private static readonly Vector2[] _places =
        [HousePlan.ToWorld(10.5f, 4.5f), HousePlan.ToWorld(3.5f, 7.5f), HousePlan.ToWorld(7.5f, 7.5f), HousePlan.ToWorld(7, 0, Footprint.WallHeight)];

    internal static void Begin(GameRun game, string targets, string leads)
    {
        Variant.Choose(ConfigKey.AB_furniture_target, targets);
        Variant.Choose(ConfigKey.AB_Furniture_fix, leads);

        // Nothing of what the kitchen wants.
        ProductCollection.GetParams().savableParams.RemoveAll(static record => (Thing)record.indexIdSO is Thing.WallCupboard or Thing.JuiceBar);
    }

    /// <summary>
    /// Searches inactive objects too, so a panel that is closed at the moment is found as well.
    /// </summary>
    internal static T Part<T>(string name) where T : class => Stage.Current.Find(name)!.GetBelow<T>(alsoInactive: true)!;

    internal static List<ProductUIGOSilhouette> Shapes() => [.. Part<UIPanelFurnitureBase>("Furniture Kitchen").ProductsSilhouette];

    /// <summary>
    /// Tries the places in turn and judges success by the number of completed shapes alone: if two
    /// were filled, it stops at three. The icon's place is read again before each drag, as the
    /// panel may have shifted.
    /// </summary>
    internal static void PutUp(GameRun game)
    {
        int filled = Shapes().Count(static shape => shape.IsCompleted);
        ProductUIGO icon = UIProductCollectionPanel.Instance!.ProductUIGOs.First(static icon => icon.Owner.IsActive && icon.ProductParamSE is { index: not -1, productState: not ProductParamState.Placed });
        foreach (Vector2 place in _places)
        {
            game.Drag(game.Player.PlaceOf(icon.Owner), Camera.Main!.ToScreen(place));
            game.Run(1.2f);
            if (Shapes().Count(static shape => shape.IsCompleted) > filled)
                return;
        }

        Assert.Fail($"{icon.Owner.Name} found no place");
    }
}
