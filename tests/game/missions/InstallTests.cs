/*
 * Follows three missions that ask for a bed, an armchair and a pouf, once with drags and taps and
 * once with the booster. Open loads the same furnishing scene on a kept store, so the second run
 * shows what was saved. Free play has to wait until the last piece stands, and in the next game it
 * begins right away.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Missions;

/// <summary>Missions that ask for a piece of furniture in a certain place.</summary>
public sealed class InstallTests
{
    private static readonly Thing[] _wanted = [Thing.BedRocket, Thing.ArmchairHoney, Thing.PoufBerry];

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Each_piece_flies_to_its_place_and_stands_there_in_the_next_game_too(bool byBooster)
    {
        PreferenceStore kept = new();
        using (GameRun game = Open(kept))
        {
            Assert.False(WishController.Instance!.IsLaunched);
            game.Run(4);
            if (byBooster)
                game.Tap("Finish now");
            else
                game.Drag(IconOf(game, Thing.BedRocket), game.Stage.Device.Screen * 0.3f);
            game.Until(static () => UISelectVariationsPanel.Instance!.IsShown);
            game.Run(2);

            Assert.Equal(1, Records(Thing.BedRocket)[0].TryGetCustomParam<MissionInstalFromPanelProdCustomParamSE>().count);
            // Both places are read before the first tap, because the panel may close once a
            // variation is chosen.
            Vector2 second = game.Player.PlaceOf(UISelectVariationsPanel.Instance!.Owner.Children[1]), third = game.Player.PlaceOf(UISelectVariationsPanel.Instance.Owner.Children[2]);
            if (byBooster)
                game.Tap("Finish now");
            else
                game.Tap(second);
            // The choice has been made by now, so this tap must not change the armchair or add
            // another.
            game.Tap(third); // too late
            game.Until(() => UIProductCollectionPanel.Instance!.GetItem(Products.Of(Thing.PoufBerry)) is { Owner.Active: true });
            game.Run(1);

            game.Drag(IconOf(game, Thing.PoufBerry), game.Stage.Device.Screen * 0.3f);
            game.Until(static () => WishController.Instance!.IsLaunched);
            game.Run(1);
        }

        using GameRun next = Open(kept);
        Assert.True(WishController.Instance!.IsLaunched);
        // The booster takes the first variation, the coral armchair, where the tap on the second
        // gives the honey one. The loop below therefore leaves honey out.
        if (byBooster)
            _ = Assert.Single(Records(Thing.ArmchairCoral)); // the first of them
        foreach (Thing thing in _wanted.Where(thing => !byBooster || thing != Thing.ArmchairHoney))
        {
            Assert.Equal(ProductParamState.Placed, Assert.Single(Records(thing)).productState);
            _ = Assert.Single(RoomDecorController.Instance!.ProductGOs, piece => piece.ProductSO!.IndexIdSO == (int)thing);
        }
    }

    /// <summary>
    /// Counts records that belong to no particular scene, so pieces listed for another scene do not
    /// disturb Single.
    /// </summary>
    private static List<ProductParamSE> Records(Thing thing) => ProductCollection.GetParams().savableParams.FindAll(record =>
        record.indexIdSO == (int)thing && record.sceneUsedIn == Scenes.None);

    private static Vector2 IconOf(GameRun game, Thing thing) => game.Player.PlaceOf(UIProductCollectionPanel.Instance!.GetItem(Products.Of(thing))!.Owner);

    private static GameRun Open(PreferenceStore kept)
    {
        GameRun game = new(preferences: kept);
        game.Open("MainMenu");
        game.Player.Open(InstallGallery.Template);
        game.Run(0.5f);
        return game;
    }
}
