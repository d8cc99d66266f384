/*
 * Tests the wall that a person paints when brought to LittleWall, and how the new look is saved
 * and restored. Wall reads the tiles the bedroom shows now, and the tests compare it with the
 * Faded and Clouds paths. Games that share a PreferenceStore show what lasts from one to the next;
 * Open is then told isLater so that the jobs aren't laid out again. The last test writes paths
 * into the saved record by hand and applies them with Tiles.Set.
 */
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;
using Leaflock.Tests.Wishes;

namespace Leaflock.Tests.Missions;

/// <summary>Faded walls get new paint, and keep it.</summary>
public sealed class PaintingTests
{
    private const string Faded = "Walls/wall-little-faded", Clouds = "Walls/wall-little-clouds";

    /// <summary>
    /// The paths of all current tiles are joined, so a comparison with a single path also fails
    /// when a second look is laid beside it.
    /// </summary>
    private static string Wall => string.Join(" ", Tiles.GetCurrentRoomTilemapSO().Select(static tiles => tiles.Path));

    /// <summary>
    /// Goes through the static Instance and therefore sees the game that is open now; it throws
    /// before the house is open.
    /// </summary>
    private static RoomTilemap Tiles => RoomSetsController.Instance!.GetRoomObject(RoomType.YelvaBedroom)!.RoomTilemap!;

    [Fact]
    public void Who_is_called_away_paints_nothing_and_who_stays_paints_for_ever()
    {
        PreferenceStore kept = new();
        using (GameRun game = new(preferences: kept))
        {
            Open(game);
            Assert.Equal(Faded, Wall);
            game.Bring("Papa", "LittleWall");
            game.Run(10);
            // Carried off before the paint is finished. The 30 seconds after that would reveal a
            // job that went on without its painter, by a new wall or by coins.
            game.Carry("Papa", HousePlan.ToWorld(12.5f, 21));
            game.Run(30);
            Assert.Equal((Faded, 0), (Wall, CoinsDataStore.LoadCoins()));
        }

        using (GameRun game = new(preferences: kept))
        {
            Open(game, isLater: true);
            game.Bring("Mama", "LittleWall");
            game.Run(45);
            Assert.Equal((Clouds, 3), (Wall, CoinsDataStore.LoadCoins()));
        }

        using GameRun next = new(preferences: kept);
        Open(next, isLater: true);
        Assert.Equal(Clouds, Wall);
        Assert.DoesNotContain(WishDragController.Instance!.WishDragZones, static circle => circle.Wish is WishPaintWall { Owner.Name: "LittleWall" });
    }

    [Fact]
    public void Paint_that_is_already_on_the_wall_counts()
    {
        using GameRun game = new();
        Open(game);
        game.Bring("Papa", "LittleWall");
        game.Until(static () => Wall == Clouds, 60);
        // Broken off as soon as the new tiles show, before the job has run to its end. The pass
        // must count already, since the wall keeps its paint.
        Wishes.Hand.CircleOf(game, "LittleWall").Wish!.BreakOff();
        Assert.True(LittleWall.Mission.Value.IsPassedOnce());
        game.Run(1);
        game.Carry("Mama", HousePlan.ToWorld(5, 33));
        game.Run(1);
        Assert.Equal(default, game.Find("LittleWall/Circle").LocalScale); // its circle never comes back
    }

    [Theory]
    [InlineData(1)] // on the way
    [InlineData(10)]
    public void A_wall_that_is_finished_at_once_lets_its_painter_go(float after)
    {
        using GameRun game = new();
        Open(game);
        game.Bring("Papa", "LittleWall");
        game.Run(after);
        LocationPerson papa = LocPersonsHolder.Get(CharacterType.Papa)!;
        Assert.True(papa.Busy);
        MissionsController.Instance!.GetMission(LittleWall.Mission)!.ForceExecute();
        game.Run(4);

        // By then he may have found something else to do.
        Assert.NotEqual(Wishes.Hand.CircleOf(game, "LittleWall").Wish, papa.CurrentWish);
        // Idle or taken up by another wish are both fine, but Busy has to agree with CurrentWish;
        // a flag left over from the wall would hold him for good.
        Assert.True(!papa.Blocked && papa.Busy == (papa.CurrentWish is not null));
        game.Run(36);
        // Time enough for a painting left running to finish as well. One pass and 3 coins show
        // that the forced end was the only one.
        Assert.Equal((Clouds, 1, 3), (Wall, LittleWall.Mission.Value.GetPassedCount(), CoinsDataStore.LoadCoins()));
    }

    [Fact]
    public void A_look_that_is_gone_gives_way_to_the_first_one()
    {
        using GameRun game = new();
        Open(game);
        RoomSE record = CollectionRoom.TryGetOrCreateParam(nameof(RoomType.YelvaBedroom));
        // The first path is unknown and the second is known, so the unknown one is passed over and
        // Clouds is laid.
        record.tileSOPaths = ["Walls/of-yesterday", Clouds];
        Tiles.Set();
        Assert.Equal(Clouds, Wall);

        record.tileSOPaths = ["Walls/of-yesterday"];
        Tiles.Set();
        Assert.Equal(Faded, Wall);
        // With no known path left, Set falls back to the first look and also writes it into the
        // record, so the lost path doesn't stay in the save.
        Assert.Equal([Faded], record.tileSOPaths);

        game.Expect("NOT FOUND! </color>Floor");
        Tiles.Set([new RoomTilemapSO(), PaintedWalls.LittleClouds]); // the others are laid all the same
        Assert.Equal(Clouds, Wall);
    }

    /// <summary>
    /// Pass isLater for a store that an earlier game has used; the house then opens on what was
    /// saved there. The camera is set last because it comes with the scene.
    /// </summary>
    private static void Open(GameRun game, bool isLater = false)
    {
        if (!isLater)
            AfterStory.LeaveJobs();
        Variant.BeginUnguided(); // clean rooms would pay as well
        game.Open("HouseInside");
        game.Run(0.5f);
        Camera.Main!.Size = 12;
    }
}
