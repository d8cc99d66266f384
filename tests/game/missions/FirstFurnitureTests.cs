/*
 * Plays the opening story through its four furniture choices, with detours such as trying several
 * colours, using the booster or closing the game midway. Open starts a run on a given store and
 * clears the moving boxes, and Reopen closes it and starts another on the same store, so what was
 * saved carries over. For each step AwaitChoice waits for the right icons and Choose settles on a
 * piece. AssertFurnished then compares coins, records and the pieces standing in the room.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Missions;

/// <summary>The story's first furniture, chosen with taps and drags alone.</summary>
public sealed class FirstFurnitureTests
{
    /// <summary>
    /// Rows follow the order of the story. AwaitChoice recognises a step by the first entry of its
    /// row, the booster installs that first entry, and the other ways end with the second.
    /// </summary>
    private static readonly Thing[][] _choices =
    [
        [Thing.SofaLagoon, Thing.SofaBerry, Thing.SofaLeaf], [Thing.ArmchairCoral, Thing.ArmchairHoney, Thing.ArmchairLilac],
        [Thing.TableOak, Thing.TableMint, Thing.TableCoral], [Thing.TvWood, Thing.TvMilk],
    ];

    public enum Way
    {
        Straight,
        TryingAll,
        SameTwice,
        ByBooster,
        BoosterWhileHeld,
        TriedIsPutAway,

        // The game is closed and opened again.
        QuitBetween,
        QuitWhileChoosing,
        QuitWhileHeld,
        QuitRightAfterOk,
    }

    [Theory]
    [InlineData(Way.Straight)]
    [InlineData(Way.TryingAll)]
    [InlineData(Way.SameTwice)]
    [InlineData(Way.ByBooster)]
    [InlineData(Way.BoosterWhileHeld)]
    [InlineData(Way.TriedIsPutAway)]
    [InlineData(Way.QuitBetween)]
    [InlineData(Way.QuitWhileChoosing)]
    [InlineData(Way.QuitWhileHeld)]
    [InlineData(Way.QuitRightAfterOk)]
    public void Whatever_happens_the_hall_gets_one_piece_of_each_kind_and_the_player_12_coins(Way way)
    {
        PreferenceStore kept = new();
        // The variable changes with each Reopen, which a using declaration would not allow, so the
        // finally block closes whichever run is current.
        GameRun game = Open(kept);
        try
        {
            for (int step = 0; step < _choices.Length; step++)
            {
                AwaitChoice(game, step);
                // Nothing has been confirmed yet, so after reopening the same step has to offer
                // its full choice again.
                if (way is Way.QuitWhileChoosing or Way.QuitWhileHeld)
                {
                    Vector2 to = Floor(game);
                    game.Player.Hold(IconOf(game, 0), to);
                    // Letting go leaves the piece tried out in the room. For QuitWhileHeld the
                    // game closes with it still in the hand.
                    if (way == Way.QuitWhileChoosing)
                        game.Player.LetGo(to);
                    game.Run(2);
                    game = Reopen(game, kept);
                    AwaitChoice(game, step);
                }

                Choose(game, way);
                if (way is Way.QuitBetween or Way.QuitRightAfterOk)
                {
                    // After 0.02 seconds the game closes almost together with the OK, so the
                    // choice has to survive before its rewards are over.
                    game.Run(way == Way.QuitBetween ? 3 : 0.02f);
                    game = Reopen(game, kept);
                }
            }

            AwaitFreePlay(game);
            AssertFurnished(way);
            // Another opening shows that the furniture and the 12 coins were saved, and that
            // loading does not add them a second time.
            game = Reopen(game, kept);
            AwaitFreePlay(game);
            AssertFurnished(way);
        }
        finally
        {
            game.Dispose();
        }
    }

    [Fact]
    public void Whoever_owned_the_furniture_before_keeps_it_once()
    {
        PreferenceStore kept = new();
        using (GameRun before = new(preferences: kept))
        {
            before.Open("HouseInside");
            before.Run(0.5f);
            // The player keeps the furniture but loses the record of this mission, so the sofa
            // choice comes up again for somebody who owns one.
            MissionCollection.GetParams().savableParams.RemoveAll(static record => record.indexIdSO == 3);
            MissionCollection.Save();
        }

        using GameRun game = Open(kept);
        AwaitChoice(game, 0);
        Choose(game, Way.Straight); // the second colour
        AwaitFreePlay(game);
        // The earlier sofa stays as a single record that is not placed, and the new colour takes
        // its place in the room.
        Assert.Equal(
            [(Thing.SofaLagoon, ProductParamState.NotPlaced), (Thing.SofaBerry, ProductParamState.Placed)],
            Records(0).Select(static record => ((Thing)record.indexIdSO, record.productState)));
        Assert.True(UIProductCollectionPanel.Instance!.GetItem(Records(0)[0])!.Owner.Active);
    }

    /// <summary>The hand would take hold of something out of the window.</summary>
    [Fact]
    public void What_is_put_away_comes_back_for_whoever_waits()
    {
        using GameRun game = Open(new PreferenceStore());
        AwaitChoice(game, 0);
        // Nobody chooses anything after this, so the panel has to come back by itself within 12
        // seconds.
        UIProductCollectionPanel.Instance!.Hide();
        game.Run(1);
        game.Until(static () => UIProductCollectionPanel.Instance!.IsShown, 12);
    }

    private static void Choose(GameRun game, Way way)
    {
        switch (way)
        {
            case Way.ByBooster:
                game.Tap("Finish now");
                // The booster ends the mission without an OK, so both booster ways return before
                // the shared ending below.
                return;
            case Way.BoosterWhileHeld:
                game.Player.Hold(IconOf(game, 1), Floor(game));
                Mission.ForceExecute(); // there is only one mouse
                game.Player.LetGo(Floor(game));
                return;
            case Way.TryingAll:
                // With three icons this tries number 2 and waits just 0.2 seconds, so the next
                // drag follows closely. The television has two icons, and the loop is skipped.
                for (int i = Icons.Count - 1; i > 1; i--)
                    Try(game, i, wait: i == 2 ? 0.2f : 1.5f);
                Try(game, 0);
                break;
            case Way.SameTwice:
                Try(game, 1);
                break;
            case Way.TriedIsPutAway:
                Try(game, 0);
                // The last entry is the piece that Try has just put up.
                Trash.Instance!.DeleteItem(RoomDecorController.Instance!.ProductGOs[^1]);
                game.Run(1);
                break;
        }

        // The ways without a booster end here with the second icon, which AssertFurnished relies
        // on. For SameTwice it is the second try of the same piece.
        Try(game, 1);
        game.Tap("OK");
    }

    /// <summary>
    /// Single throws unless exactly one of these missions is busy.
    /// </summary>
    private static MissionInstallProductFirstTime Mission => Stage.Current.FindAll<MissionInstallProductFirstTime>().Single(static mission => mission.Busy);

    /// <summary>
    /// Hidden icons are left out, so a number given to Try or IconOf counts the visible ones.
    /// </summary>
    private static List<ProductUIGO> Icons => [.. UIProductCollectionPanel.Instance!.ProductUIGOs.Where(static icon => icon.Owner.Active)];

    private static void Try(GameRun game, int icon, float wait = 2)
    {
        game.Drag(IconOf(game, icon), Floor(game));
        game.Run(wait);
    }

    private static Vector2 IconOf(GameRun game, int number) => game.Player.PlaceOf(Icons[number].Owner);

    /// <summary>Somewhere on the left: the ghost draws it to itself from anywhere.</summary>
    private static Vector2 Floor(GameRun game) => game.Stage.Device.Screen * new Vector2(0.3f, 0.4f);

    private static void AwaitChoice(GameRun game, int step)
    {
        // The panel may still show the step before, so being shown is not enough: an icon of this
        // step's row has to be there.
        game.Until(() => UIProductCollectionPanel.Instance!.IsShown && Icons.Any(icon => icon.ProductSO!.IndexIdSO == (int)_choices[step][0]));
        game.Run(1);
        Assert.Equal(_choices[step].Length, Icons.Count);
    }

    private static void AwaitFreePlay(GameRun game)
    {
        game.Until(static () => WishController.Instance!.IsLaunched);
        game.Run(10); // the last coin waits for a tap before it comes by itself
    }

    /// <summary>
    /// Looks for any colour of the kind, so a tried piece left behind in another colour would show
    /// up as a second record.
    /// </summary>
    private static List<ProductParamSE> Records(int step) =>
        ProductCollection.GetParams().savableParams.FindAll(record => _choices[step].Contains((Thing)record.indexIdSO));

    private static void AssertFurnished(Way way)
    {
        // Four steps at 3 coins each.
        Assert.Equal(12, CoinsDataStore.LoadCoins());
        for (int step = 0; step < _choices.Length; step++)
        {
            ProductParamSE record = Assert.Single(Records(step));
            // BoosterWhileHeld expects the second entry too: the piece in the hand counts, not the
            // first one the booster would otherwise install.
            Assert.Equal(_choices[step][way == Way.ByBooster ? 0 : 1], (Thing)record.indexIdSO);
            // The saved index ties the piece in the room to its own record, which the product's
            // number alone would not do.
            ProductGO piece = Assert.Single(RoomDecorController.Instance!.ProductGOs, piece => piece.ProductParamSE.index == record.index);
            Assert.Equal(0, Vector2.Distance(FurniturePlan.Chosen[step].Pivot, piece.Owner.Place), 0.02f);
        }
    }

    private static GameRun Open(PreferenceStore kept)
    {
        GameRun game = new(preferences: kept, fromBeginning: true);
        game.Open("HouseInside");
        game.Until(static () => MissionCollection.TryGetOrCreateParam(1).passedCount > 0); // the parents have arrived
        game.Run(2.5f);
        foreach (string box in (string[])["heart", "star", "sun", "flower", "ball"])
            if (game.Stage.FindAll<MovingBox>().Any(other => other.Owner.Name.EndsWith(box, StringComparison.Ordinal)))
                game.Tap("moving-box-" + box);
        return game;
    }

    private static GameRun Reopen(GameRun game, PreferenceStore kept)
    {
        // The old run is closed first, so that two games never work on the same store at once.
        game.Dispose();
        return Open(kept);
    }
}
