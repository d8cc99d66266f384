/*
 * Plays the opening story as a player would, from the menu until free play begins. The loop asks
 * Step where the story stands, lets Act do what that step calls for, and runs the game for half a
 * second. Disturb may interfere once in each step, depending on the Way under test. Kill replaces
 * _game with a new one that knows only the saved file, so no object of the old game may be used
 * after it; _seen, _hasSpentAll and _coinsLeft belong to the test and live on.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Game.Kelmo_Tutorials;
using Leaflock.Game.Scripts.AB_FurnitureTarget;
using Leaflock.Host;

namespace Leaflock.Tests.Missions;

/// <summary>From the play button to free play, by taps and drags alone.</summary>
public sealed class StoryTests : IDisposable
{
    /// <summary>In seconds.</summary>
    private const float Longest = 7 * 60;

    /// <summary>
    /// Act and AwaitHandOnSofa hold the purse against this to tell whether the bed can be paid for.
    /// </summary>
    private const int PriceOfBed = 10;

    /// <summary>
    /// The first two are the boys who must be there at the end of the story, and the tests slice
    /// them off by position, so the order matters.
    /// </summary>
    private static readonly CharacterType[] _children = [CharacterType.Tavi, CharacterType.Oskolan, CharacterType.Welma, CharacterType.Brann];
    /// <summary>
    /// Kept apart from _steps because a game killed in the first of these comes back past the
    /// second.
    /// </summary>
    private static readonly string[] _watched = [nameof(CutSceneState), nameof(ShowHouseIntroState)];
    /// <summary>
    /// Spelled as Step returns them and listed in the order in which the story must reach them. A
    /// number is the mission's id, so the first entry reads LevelStateCompleteMissionAuto1.
    /// </summary>
    private static readonly string[] _steps =
    [
        nameof(LevelStateCompleteMissionAuto) + 1, nameof(LevelStateCompleteMissionAuto) + 2, nameof(FirstObjectsInstallFromRoomSetForceState), nameof(UnlockRoomState),
        nameof(ShoppingMissionsStartState), "Shop", "Shop, bought", nameof(LevelStateInstallShopMisForBoysRoom), nameof(LevelStateCompleteMissionAuto) + 8,
    ];

    /// <summary>
    /// Straight leaves everything to Act; each other value has its own arm in Disturb.
    /// </summary>
    public enum Way
    {
        Straight,
        KilledInEveryStep,
        LeavesShopWithoutBed,
        GivesBedBackAndBuysAnother,
        SpendsAllCoinsBefore,
        HasTheRoomFurnished,
    }

    /// <summary>
    /// The save passes from one game to the next through this file. Each test has a folder of its
    /// own, so no test finds the progress of another.
    /// </summary>
    private readonly string _file = Path.Combine(Directory.CreateTempSubdirectory("leaflock-").FullName, "preferences.json");
    /// <summary>
    /// Steps met so far. Add returns false for a step already in it, which limits Disturb to one
    /// turn in each. Nothing may be removed, since the test also compares the order in which the
    /// steps are listed.
    /// </summary>
    private readonly HashSet<string> _seen = [];
    private bool _hasSpentAll;
    /// <summary>
    /// What the purse should hold when the story ends; the first test raises it before the second
    /// check, once rooms have been paid.
    /// </summary>
    private int _coinsLeft = 2;
    private GameRun _game;

    public StoryTests() => _game = Begin();

    /// <summary>
    /// False as well when there is no GameLoopBehaviour at all.
    /// </summary>
    private static bool IsFree => Stage.Current.Find<GameLoopBehaviour>() is { IsActiveNow: true };

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(Way.Straight)]
    [InlineData(Way.KilledInEveryStep)]
    [InlineData(Way.LeavesShopWithoutBed)]
    [InlineData(Way.GivesBedBackAndBuysAnother)]
    [InlineData(Way.SpendsAllCoinsBefore)]
    [InlineData(Way.HasTheRoomFurnished)]
    public void A_new_family_moves_in_and_its_boys_get_a_bed(Way way)
    {
        // Counts only the half seconds of this loop, not the time that Act and Disturb run on
        // their own, and stops a story that makes no progress.
        for (float played = 0; !IsFree; played += 0.5f)
        {
            Assert.True(played < Longest, $"The story stands still: {Step}");
            string step = Step;
            // Between two steps the name is empty and Act is called without noting it. On the
            // first meeting of a step Disturb has its turn, and Act follows only if nothing was
            // disturbed; from then on Act is called each round.
            if (step == "" || !_seen.Add(step) || !Disturb(way, step))
                Act();
            _game.Run(0.5f);
        }

        // A killed game is followed by others, so the last clock can't tell the whole time and
        // isn't judged. Such a run is also expected to miss the second watched step. Names in
        // neither list, such as Menu, are left out of the comparison.
        bool isKilled = way == Way.KilledInEveryStep;
        Assert.True(isKilled || _game.Stage.Clock.Now < Longest);

        // Whoever comes back finds himself in the new house: the flat is left behind.
        Assert.Equal(isKilled ? [_watched[0], .. _steps] : [.. _watched, .. _steps], _seen.Where(step => _watched.Contains(step) || _steps.Contains(step)));
        AssertMovedIn();
        Assert.All(_children[..2], static boy => Assert.True(LocPersonsHolder.Get(boy)!.Owner.IsActive));
        Assert.All(LocPersonsHolder.GetAll().Where(static person => person.Owner.IsActive), static person => Assert.True(person.IsoSpriteSorting!.registered)); // or furniture hides them

        // The next time the house opens at once, and everybody is there.
        _game.Run(8);
        Kill();
        _game.Tap("Play");
        _game.Until(static () => SceneLoader.GetCurrentScene() != Scenes.MainMenu && !SceneLoaderBase.IsLoadingLevel(), 3);
        Assert.True(IsFree);

        // Rooms are paid once play is free: those that had nothing to clean, and a furnished one.
        int done = _game.Stage.FindAll<UIPanelCleaningController>(alsoInactive: true).Count(static panel => Jobs.All.All(job => job.Value.RoomType != panel.RoomType));
        // Three rooms without a job, for example, would bring 30 coins: 2 become 32, or 42 if the
        // boys' room was furnished as well.
        _coinsLeft += 10 * (way == Way.HasTheRoomFurnished ? done + 1 : done);
        AssertMovedIn();
        Assert.All(LocPersonsHolder.GetAll(), static person => Assert.True(person is { Blocked: false, Owner.IsActive: true }));
    }

    [Fact]
    public void Who_is_called_away_while_unpacking_finds_the_other_boxes_left()
    {
        // Goes through 5, 4 and 3 closed boxes, each time in a game restored from the save of the
        // one before. The count at the start of a round proves that the boxes opened earlier
        // stayed open.
        for (int left = 5; left > 2; left--)
        {
            // Waits for a box to be pointed out. Act is held back in the unpacking step, as it
            // would open a box before they are counted.
            for (; !Stage.Current.FindAll<Dirt>().Exists(static box => box.IsPointedOut); _game.Run(0.5f))
                if (Step != nameof(LevelStateCompleteMissionAuto) + "2")
                    Act();
            Assert.Equal(left, Closed());
            for (; Closed() == left; _game.Run(0.5f))
                Act();
            Kill();
        }

        static int Closed() => Stage.Current.FindAll<MovingBox>().Count(static box => !box.Done);
    }

    /// <summary>The circles stand there from the first minute, and call people away from everything.</summary>
    [Fact]
    public void Whoever_taps_all_circles_on_the_way_gets_there_as_well()
    {
        foreach (ConfigKey variant in new[] { ConfigKey.AB_targets_click, ConfigKey.AB_find_task, ConfigKey.AB_furniture_target, ConfigKey.AB_Furniture_fix })
            Variant.Choose(variant, "2");
        _game.Open("HouseInside");
        HashSet<WishBase> begun = [];
        // The event is static and so reports wishes of the whole game. Without one in this set,
        // the taps on circles would have had no effect and the test would prove nothing.
        WishBase.OnSStarted += wish => begun.Add(wish);
        for (float played = 0; !IsFree; played += 0.5f)
        {
            Assert.True(played < Longest, $"The story stands still: {Step}");
            Act();
            // Comes right after the story's own action, so that a circle can call away somebody
            // who is needed for it.
            TapCircle();
            _game.Run(0.5f);
        }

        Assert.NotEmpty(begun);
        Assert.All(_children[..2], static boy => Assert.True(LocPersonsHolder.Get(boy) is { Blocked: false, Owner.IsActive: true }));
    }

    [Fact]
    public void Children_who_are_not_there_yet_are_neither_chosen_nor_waited_for()
    {
        _game.Open("HouseInside");
        _game.Run(1);
        Assert.All(_children, static child => Assert.False(LocPersonsHolder.Get(child)!.Owner.IsActive));
        // With both parents busy and the children inactive nobody is left, and both searches must
        // say so instead of returning an absent child.
        LocPersonsHolder.Get(CharacterType.Mama)!.Busy = LocPersonsHolder.Get(CharacterType.Papa)!.Busy = true;
        Assert.False(LocPersonsHolder.GetFree(out _));
        Assert.False(LocPersonsHolder.GetFreeOrBusyAuto(out _));
    }

    [Fact]
    public void Who_is_needed_for_the_story_stays_there_but_answers_a_tap()
    {
        _game.Open("HouseInside");
        _game.Until(static () => Step == nameof(LevelStateCompleteMissionAuto) + "2");
        _game.Run(4);
        LocationPerson mama = LocPersonsHolder.Get(CharacterType.Mama)!;
        // She is held by the story but not acting yet, so what the next assertion sees comes from
        // the tap.
        Assert.Equal((true, false), (mama.Blocked, mama.Character.CharacterAnimations.IsActing));

        Vector2 place = mama.Owner.Place;
        _game.Tap("Mama");
        _game.Run(0.1f);
        Assert.True(mama.Character.CharacterAnimations.IsActing);
        Assert.Equal(place, mama.Owner.Place);
    }

    [Fact]
    public void Nobody_is_put_behind_the_padlock_until_it_springs_open()
    {
        _game.Open("HouseInside");
        _game.Run(1);
        // A point in the locked room. The floor must leave it out now and take it in within a
        // second of the unlocking.
        Vector2 middle = HousePlan.ToWorld(18, 4.5f);
        Assert.False(_game.Stage.Floor.Contains(middle));
        RoomSetsController.Instance!.GetRoomObject(RoomType.QXRoom)!.SetUnlockRoom(immediate: false);
        _game.Run(1);
        Assert.True(_game.Stage.Floor.Contains(middle));
    }

    /// <summary>
    /// The key that Act, Disturb and _steps share. Menu and shop are told by their scene before any
    /// state is looked at; in the house the active state gives the name.
    /// </summary>
    private static string Step
    {
        get
        {
            if (SceneLoader.GetCurrentScene() == Scenes.MainMenu)
                return "Menu";
            if (SceneLoader.GetCurrentScene() == Scenes.Supermarket_Base)
                return Owns(Thing.BedMoon) ? "Shop, bought" : "Shop";
            LevelStateBase? now = Stage.Current.FindAll<LevelStateBase>().Find(static state => state.IsActiveNow);
            // Null adds nothing to a joined string: with no active state the result is empty, a
            // state of another type gives its bare name, and only LevelStateCompleteMissionAuto
            // adds its mission's id.
            return now?.GetType().Name + (now as LevelStateCompleteMissionAuto)?.MissionSO?.IndexIdSO;
        }
    }

    /// <summary>
    /// Asks the saved collection, not the scene, so a bed counts as owned in the shop, before it
    /// stands in a room.
    /// </summary>
    private static bool Owns(Thing thing) => ProductCollection.GetParams().savableParams.Exists(record => record.indexIdSO == (int)thing);

    /// <summary>In each step once, before anything is done in it.</summary>
    private bool Disturb(Way way, string step)
    {
        // True means that something was done, and the caller then leaves Act out for this round.
        switch (way, step)
        {
            case (Way.KilledInEveryStep, _):
                Kill();
                return true;
            case (Way.LeavesShopWithoutBed, "Shop"):
                _game.Tap("Home");
                return true;
            case (Way.GivesBedBackAndBuysAnother, "Shop, bought"):
                GiveBedBack();
                return true;
            case (Way.SpendsAllCoinsBefore, nameof(ShoppingMissionsStartState)):
                CoinsDataStore.RemoveCoins(CoinsDataStore.LoadCoins());
                // Moves the view until the seat is out of reach, which the assertion confirms, so
                // the hand has to lead the player back to it.
                _game.Drag(new Vector2(900, 700), new Vector2(100, 100));
                Assert.False(Stage.Current.Find<WishSitOnSofa>()!._sitPos.IsReachable());
                // Assigns and returns in one: the flag sends Act to the sofa for coins and keeps
                // AssertMovedIn from checking the total.
                return _hasSpentAll = true;
            case (Way.HasTheRoomFurnished, nameof(LevelStateInstallShopMisForBoysRoom)):
                FurnishBoysRoom();
                return true;
            default:
                return false;
        }
    }

    /// <summary>No hand sends anybody to the shop who can't pay there.</summary>
    private void AwaitHandOnSofa()
    {
        SceneObject seat = Stage.Current.Find<WishSitOnSofa>()!._sitPos;
        // Over at once if the purse already holds the price. Otherwise it waits up to 15 seconds
        // for a finger within 0.1 of the seat.
        _game.Until(() => CoinsDataStore.LoadCoins() >= PriceOfBed || Stage.Current.Find<Finger>() is { } hand && Vector2.Distance(hand.Owner.Place, seat.Place) < 0.1f, 15);
    }

    /// <summary>As a child does who likes the race car better.</summary>
    private void GiveBedBack()
    {
        // The list and the hand must be back once the bed is returned, before another one is
        // picked. The test still expects BedMoon in the room at the end, as on every way.
        _game.Run(2);
        _game.Tap("Wanted BedMoon");
        _game.Run(2);
        Assert.True(_game.Find<UIPanelProducts>("Shopping list").IsShown);
        Assert.NotNull(Stage.Current.Find<Finger>());
        _game.Tap("Goods/RaceCar");
        _game.Run(2);
        _game.Tap("RopeButton/OK");
    }

    /// <summary>By a tester's tool, while a hand still shows where the bed belongs.</summary>
    private void FurnishBoysRoom()
    {
        // Debugging has to be on before the buttons are looked for, and the game gets 3 seconds to
        // show them; a set that isn't found would throw at the press.
        Prefs.SetInt("DEBUGMODE", 1);
        Leaflock.Game.Buffer.EnableDebug();
        _game.Run(3);
        Stage.Current.FindAll<DebugRoomSOItem>().Find(static set => set._roomSetSO?.RoomType == RoomType.QXRoom)!.ButtonPressed();
    }

    /// <summary>What a child does who taps what shines and drags what a hand points at.</summary>
    private void Act()
    {
        // Takes at most one case in a call. A step that fits none is simply waited out by the
        // caller, which runs the game and asks again.
        switch (Step)
        {
            case "Menu":
                _game.Tap("Play");
                break;
            case "Shop" when Stage.Current.Find<ShoppingState>() is { IsActiveNow: true }:
                _game.Tap("BedMoon");
                break;
            case "Shop, bought":
                _game.Tap("RopeButton/OK");
                break;
            case nameof(LevelStateCompleteMissionAuto) + "2" when Stage.Current.FindAll<Dirt>().Find(static box => !box.Done && box.Owner.Name.StartsWith("moving-box", StringComparison.Ordinal)) is { } box:
                _game.Tap(_game.Player.PlaceOf(box.Owner));
                break;
            // Stands before the panel's case: a piece that waits for its OK is confirmed before
            // the next one is dragged out.
            case nameof(FirstObjectsInstallFromRoomSetForceState) when MoveButtonOnRope.Instance!._animator.GetBool("IsShowed"):
                _game.Tap("RopeButton/OK");
                break;
            case nameof(FirstObjectsInstallFromRoomSetForceState) when UIProductCollectionPanel.Instance is { IsShown: true } panel:
                _game.Run(1);
                // Drops the piece at 40 percent of the width and half the height: (400, 400) on a
                // screen of 1000 by 800.
                _game.Drag(_game.Player.PlaceOf(panel.ProductUIGOs.First(static icon => icon.Owner.Active).Owner), _game.Stage.Device.Screen * new Vector2(0.4f, 0.5f));
                _game.Run(1);
                break;
            // Has to stand before the Cart case, which belongs to the same step and would send a
            // player without money to the shop.
            case nameof(ShoppingMissionsStartState) when _hasSpentAll && CoinsDataStore.LoadCoins() < PriceOfBed:
                AwaitHandOnSofa();
                // Picks somebody who can be dragged: not blocked, not already on the sofa and
                // within reach. First throws if there is nobody.
                SceneObject body = LocPersonsHolder.GetAll().First(static person => person is { Blocked: false, CurrentWish: not WishSitOnSofa } && person.Body.IsReachable()).Body;
                _game.Drag(_game.Player.PlaceOf(body), _game.PlaceOf("SofaLagoon"));
                // Leaves time for the sitting to pay. If the purse is still short, the next call
                // comes back to this case.
                _game.Run(37);
                break;
            case nameof(ShoppingMissionsStartState) when Stage.Current.Find<ShopSceneButtonGO>() is not null:
                _game.Tap("Cart");
                break;
            case nameof(LevelStateInstallShopMisForBoysRoom) when UIProductCollectionPanel.Instance is { IsShown: true }:
                _game.Run(1);
                _game.Drag(_game.PlaceOf("Inventory/BedMoon"), _game.Stage.Device.Screen * new Vector2(0.4f, 0.5f));
                _game.Run(3);
                break;
        }
    }

    private void TapCircle()
    {
        // Only circles that are unblocked, at full size and not covered by the interface can be
        // hit by a tap. A missing controller gives an empty list, so nothing is tapped in scenes
        // without one.
        Vector2[] shown = [.. (WishDragController.Instance.Alive()?.WishDragZones ?? []).Where(static zone => zone is { Blocked: false, Owner.LocalScale.X: 1 })
            .Select(static zone => Camera.Main!.ToScreen(zone.Owner.Place)).Where(place => !_game.Stage.Input.IsOverInterface(place))];
        if (shown.Length > 0)
            _game.Tap(Utils.GetRandomElement(shown));
    }

    /// <summary>Only what is on the disk by now is left.</summary>
    private void Kill()
    {
        // The file is read before Dispose and written back after it, so whatever Dispose might
        // still save is lost, as in a real kill. If there is no file yet, an empty one takes its
        // place.
        _game.Run(1);
        byte[] saved = File.Exists(_file) ? File.ReadAllBytes(_file) : [];
        _game.Dispose();
        File.WriteAllBytes(_file, saved);
        _game = Begin();
    }

    /// <summary>
    /// Called by the constructor and by Kill. The store is new each time but reads the same file,
    /// so that file alone decides whether the story starts over or goes on.
    /// </summary>
    private GameRun Begin()
    {
        GameRun game = new(preferences: new PreferenceStore(_file), fromBeginning: true);
        game.Open("MainMenu");
        game.Run(1);
        return game;
    }

    private void AssertMovedIn()
    {
        // Once the purse was emptied, the total depends on how often somebody sat on the sofa, so
        // it isn't checked.
        if (!_hasSpentAll)
            Assert.Equal(_coinsLeft, CoinsDataStore.LoadCoins());
        Assert.False(RoomSetsController.Instance!.GetRoomObject(RoomType.QXRoom)!.Locked);
        // Fails for two beds as well as for none, which matters when the room was furnished by
        // other means than the shop.
        ProductGO bed = Assert.Single(RoomDecorController.Instance!.ProductGOs, static piece => piece.ProductSO!.IndexIdSO == (int)Thing.BedMoon);
        // The bed has to stand where the plan puts it, give or take 0.02, whatever point the
        // player dropped it on.
        Assert.Equal(0, Vector2.Distance(FurniturePlan.Stand(Thing.BedMoon, 13, 0).Pivot, bed.Owner.Place), 0.02f);
    }
}
