/*
 * Checks when a furniture set counts as complete, which set is offered next, and under which keys
 * rooms and sets are saved. The first test needs a scene, built by TestRoom.Furnish with a room
 * controller and the panel that celebrates; the other two work on the collections alone.
 * Collections and preferences are reached through static members, so what one step stores the next
 * one reads, and the order of steps matters.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Rooms;

/// <summary>Sets of furniture: which one comes next, and the moment in which one is complete.</summary>
public sealed class RoomSetTests : IDisposable
{
    private readonly GameRun _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_set_is_celebrated_once_when_all_its_things_stand_in_its_room()
    {
        RoomSetSO set = new() { _indexIdSO = 7, _productSOs = [TestRoom.Ball, TestRoom.Book], PackImageSprite = Pictures.Get("set-hall") };
        RoomSetSO next = new() { _indexIdSO = 8, _productSOs = [TestRoom.Shelf], PackImageSprite = set.PackImageSprite };
        // The set without things stands first: it must neither be celebrated nor keep the next one
        // from being reached.
        RoomSetController room = new() { _roomType = RoomType.Hall, _roomSetSOs = [new RoomSetSO(), set, next] };
        _game.Furnish(TestRoom.Static("Ball 1", TestRoom.Ball), TestRoom.Static("Book 1", TestRoom.Book), TestRoom.Static("Shelf 1", TestRoom.Shelf),
            () => new SceneObject("Hall") { Components = { room } }, () => new SceneObject("Screen") { Components = { new Canvas() }, Children = { Panels.PackCollected.BuildTree() } });
        _game.Run(0.1f);
        ProductGO[] things = [.. RoomDecorController.Instance!.ProductGOs];

        // The array is taken to follow the order given to Furnish: ball, book, shelf. With the
        // book in the kitchen, the hall has one of two things.
        things[0].ProductParamSE.roomType = RoomType.Hall;
        things[1].ProductParamSE.roomType = things[2].ProductParamSE.roomType = RoomType.Kitchen;
        room.Refresh();
        Assert.False(UIPackCollectedPanel.Instance!.IsShown);

        things[1].ProductParamSE.roomType = RoomType.Hall;
        room.Refresh();
        Assert.True(UIPackCollectedPanel.Instance.IsShown);
        _game.Until(() => !UIPackCollectedPanel.Instance.IsShown);
        room.Refresh();
        Assert.False(UIPackCollectedPanel.Instance.IsShown);
        Assert.Equal(1, set.GetMeFullyCollectedCounts());

        // The panel is still on its way out.
        things[2].ProductParamSE.roomType = RoomType.Hall;
        room.Refresh();
        _game.Run(2);
        // A panel opened again while it leaves must end with its stars at full size, not at a
        // scale left over from the closing.
        Assert.All(UIPackCollectedPanel.Instance._stars, static star => Assert.Equal(Vector3.One, star.LocalScale));
    }

    [Fact]
    public void The_last_marked_set_that_is_not_complete_comes_next()
    {
        RoomSetSO[] sets = [Set(1, TestRoom.Ball), Set(2, TestRoom.Ball), Set(3, TestRoom.Book), Set(4, TestRoom.Shelf)];
        RoomSetsController next = new() { _roomSetSequenceSO = new RoomSetSequenceSO { _roomSetSOs = [.. sets] } };
        Assert.Equal(sets[0], next.GetLastUnlockedRoomSetSo());
        Assert.Empty(CollectionRoomSet.GetParams().savableParams); // asking stores nothing

        sets[1].SetMeNextUnlockedTarget();
        sets[2].SetMeNextUnlockedTarget();
        Assert.Equal(sets[2], next.GetLastUnlockedRoomSetSo());

        ProductCollection.Add(TestRoom.Book.Value.ParseProductSE());
        // The book completes set 3, so the choice falls back to 2, the last marked one still open,
        // and not on to the unmarked 4.
        Assert.Equal(sets[1], next.GetLastUnlockedRoomSetSo());
    }

    [Fact]
    public void Rooms_and_sets_are_saved_under_their_own_names()
    {
        CollectionRoom.Clear();
        RoomSE hall = CollectionRoom.TryGetOrCreateParam("Hall");
        (hall.unlocked, hall.tileSOPaths) = (true, ["Tiles/Oak"]);
        CollectionRoom.AddOrUpdate(hall);
        Assert.Same(hall, CollectionRoom.TryGetOrCreateParam("Hall"));
        CollectionRoom.Save();
        Set(5, TestRoom.Ball).SetUnlockRoom();
        CollectionRoomSet.Save();

        // Compared as text, so a renamed or moved field fails here. The hall was made by name
        // alone, hence the id of -1.
        Assert.Equal("""{"savableParams":[{"index":1,"roomName":"Hall","indexIdSO":-1,"unlocked":true,"tileSOPaths":["Tiles/Oak"]}]}""", Saved("RoomSE"));
        Assert.Equal("""{"savableParams":[{"index":1,"indexIdSO":5,"meNextTarget":false,"unlocked":true,"meFullyCollected":0}]}""", Saved("CollectionRoomSet"));
        Assert.Equal("Hall", JsonData.Load<CollectionParamsSE<RoomSE>>("RoomSE").savableParams[0].roomName);
    }

    /// <summary>
    /// Strips line breaks, pairs of spaces and the space after a colon, so that indented JSON
    /// compares as one line.
    /// </summary>
    private static string Saved(string key) => Prefs.GetString(key).Replace("\n", "").Replace("  ", "").Replace(": ", ":");

    private static RoomSetSO Set(int id, ProductSO product) => new() { _indexIdSO = id, _productSOs = [product] };
}
