/*
 * Plays the dressing room with its two boys: the guide, buying, changing places, reminders, and
 * the clothes they wear later on the raft. Enter opens the room as it is saved, and Again opens it
 * with the guide already marked as complete. Choose taps a kind and then a tile, and Worn reads
 * the skins on a boy's rig, which is how most results are judged. Saved values live in a store
 * that outlasts a single GameRun, so a test can restart the game and look for them.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Game.DressingUpScene;
using Leaflock.Host;

namespace Leaflock.Tests;

public sealed class CabinTests : IDisposable
{
    /// <summary>
    /// Handed to each run that Start makes, so a second run finds what the first has saved.
    /// </summary>
    private readonly PreferenceStore _saved = new();
    /// <summary>
    /// Not readonly, because a restart puts a new run here. Dispose then ends the latest one, so
    /// the old one must be disposed of before it is replaced.
    /// </summary>
    private GameRun _run;

    public CabinTests() => _run = Start();

    /// <summary>
    /// Looked up anew at each use, since reopening the scene leaves earlier references pointing to
    /// the old room.
    /// </summary>
    private DressingUpSceneController Room => _run.Find<DressingUpSceneController>("Dressing room");
    private CharactersChanger Boys => Room.charactersSwitcher;

    public void Dispose() => _run.Dispose();

    [Fact]
    public void A_guided_child_dresses_both_and_meets_them_so_on_the_raft_also_after_a_restart()
    {
        Enter();
        Assert.Equal(0, _run.Find("Ready").LocalScale.X);
        string[] before = Worn("Tavi");

        // Wherever the hand points: four garments, and three other kinds between them.
        for (int i = 0; i < 7; i++)
        {
            // Holds before each of the seven taps, the last included, so the guide may not count
            // as complete too early.
            Assert.False(DressingUpBase.IsTutorialCompleteBefore);
            _run.Until(() => _run.Find("Guide").IsActive, 5);
            _run.Run(0.4f);
            _run.Tap(OnScreen(_run.Find("Guide")));
        }

        _run.Run(0.5f);
        Assert.True(DressingUpBase.IsTutorialCompleteBefore);
        // Only four of the seven taps put on garments; the three others choose a kind.
        Assert.Equal(4, Worn("Tavi").Except(before).Count());
        _run.Tap("Ready");
        _run.Run(2);
        // The first "Ready" brings the second boy forward, the next one leaves for the raft.
        Assert.Equal("Oskolan", Boys.GetCurrentCharacter.Owner.Name);
        Choose(ClothTypes.hat, 0);
        (string[] tavi, string[] oskolan) = (Worn("Tavi"), Worn("Oskolan"));
        _run.Tap("Ready");

        _run.Until(static () => SceneLoader.GetCurrentScene() == Scenes.IslandWay);
        _run.Run(1);
        Assert.Equal((tavi, oskolan), (Worn("Tavi"), Worn("Oskolan")), SameClothes);

        // Ends the game and starts another on the same store, so the clothes can only come from
        // what was saved.
        _run.Dispose();
        _run = Start();
        _run.Open("IslandWay");
        _run.Run(0.5f);
        Assert.Equal((tavi, oskolan), (Worn("Tavi"), Worn("Oskolan")), SameClothes);
    }

    [Theory]
    [InlineData(7, 7, false)] // one coin too few
    [InlineData(8, 0, true)]
    [InlineData(20, 12, true)]
    public void A_hat_is_bought_once_with_coins_that_the_house_then_pays_out_no_more(int coins, int left, bool isBought)
    {
        // The balance is saved before the room opens, so the room begins with it. The hat costs 8:
        // 7 coins stay 7, 8 become 0 and 20 become 12.
        BalanceManager.SetCurrentBalance(coins);
        BalanceManager.SaveBalanceGlobal();
        Again();
        string[] before = Worn("Tavi");

        Choose(ClothTypes.hat, 2);
        Choose(ClothTypes.hat, 0);
        // The same hat again after another one. If it were charged twice, 20 coins would end at 4
        // and not at 12.
        Choose(ClothTypes.hat, 2);

        Assert.Equal((left, left), (BalanceManager.PlayerBalance, BalanceManager.GetBalanceGlobal()));
        Assert.Equal(isBought, Worn("Tavi").Contains("hat-plume"));
        Again();
        Assert.Equal(!isBought, Tiles()[2].ClothData!.IsLocked);
        // A hat takes the place of a hat, so the number of garments stays the same whether or not
        // it was bought.
        Assert.Equal(before.Length, Worn("Tavi").Length);
    }

    [Fact]
    public void Taps_while_the_boys_change_places_dress_nobody_and_break_nothing()
    {
        Again();
        string[] tavi = Worn("Tavi"), oskolan = Worn("Oskolan");
        // Measured before the boys move, so the taps during the change go to where the tiles were.
        Vector2 tile = Middle(Tiles()[0]), other = Middle(Tiles()[1]);
        _run.Tap("Ready");
        for (int i = 0; i < 6; i++)
            _run.Tap(i % 2 == 0 ? tile : other);
        Assert.Equal((tavi, oskolan), (Worn("Tavi"), Worn("Oskolan")), SameClothes);

        // Now a tap on the one in front calls the other; many do no harm.
        _run.Run(1);
        for (int i = 0; i < 5; i++)
            _run.Tap(Camera.Main!.ToScreen(_run.Find("Whose turn").Place));
        _run.Run(1);

        Assert.Equal(Boys.showPoint.Place, Boys.GetCurrentCharacter.Owner.Place);
        // Only the boy in front has the plain white tint. Two white ones, or none, would mean that
        // a change was broken off halfway.
        Assert.Single(Boys.GetAllCharacters, boy => boy.GetCharacterSkeleton.Figure.Tint == Color.White);
        // The room's own idea of the current boy has to agree with the switcher's, or the next
        // garment would go to the wrong one.
        Assert.Equal(Worn(Boys.GetCurrentCharacter.Owner.Name), Room.currentCharacter.characterSkeleton.Rig.Skins);
    }

    [Fact]
    public void Who_leaves_in_the_middle_of_the_guide_is_led_from_its_beginning_and_keeps_what_he_wears()
    {
        Enter();
        _run.Until(() => _run.Find("Guide").IsActive, 5);
        _run.Run(0.4f);
        // One step of the guide is done before leaving, so there is a garment to keep and progress
        // to lose.
        _run.Tap(OnScreen(_run.Find("Guide")));
        string[] tavi = Worn("Tavi");
        _run.Player.Press(Key.Escape);
        _run.Until(static () => SceneLoader.GetCurrentScene() == Scenes.HouseInside);

        Enter();
        _run.Until(() => _run.Find("Guide").IsActive, 5);
        Assert.Equal(tavi, Worn("Tavi"));
        // The hand is back at the first tile although that garment is already worn.
        Assert.Equal(Tiles()[0].Owner.Place, _run.Find("Guide").Place);
    }

    [Fact]
    public void Who_taps_elsewhere_than_the_guide_points_is_answered_and_loses_nothing()
    {
        Enter();
        _run.Until(() => _run.Find("Guide").IsActive, 5);
        string[] tavi = Worn("Tavi");
        _run.Tap("Kind boots");
        // The wrong tap is answered with a sound, but neither the kind nor the boy may change.
        Assert.True(AudioController.IsSoundPlaying("SFX_click_2"));
        _run.Tap(Camera.Main!.ToScreen(_run.Find("Whose turn").Place));
        _run.Run(0.5f);

        Assert.Equal(("Tavi", ClothTypes.hat), (Boys.GetCurrentCharacter.Owner.Name, Room.currentType));
        Assert.Equal(tavi, Worn("Tavi"));
        Assert.Equal((0f, Tiles()[0].Owner.Place), (_run.Find("Kind boots").Angle, _run.Find("Guide").Place));
    }

    [Fact]
    public void A_garment_that_no_longer_exists_is_left_out()
    {
        // Saved clothes are names closed by a bar, under a key of boy and kind. The unknown hat
        // must be skipped without taking the valid coat with it.
        Prefs.SetString("Tavipirateshat", "hat-of-yesterday|");
        Prefs.SetString("Tavipiratesbody", "body-coat|");

        _run.Open("IslandWay");
        _run.Run(0.5f);

        Assert.Equal(["body-coat"], Worn("Tavi"));
    }

    [Fact]
    public void Whoever_waits_is_told_again_every_ten_seconds()
    {
        Again();
        _run.Run(7);
        // Choosing starts the wait afresh. The garment is tapped 0.2 seconds before Choose
        // returns, so the first check comes after 9.7 seconds and the second after 10.2.
        Choose(ClothTypes.body, 1);
        _run.Run(9.5f);
        Assert.False(AudioController.IsSoundPlaying("qx_hb_15", StreamGroup.VOICE));
        _run.Run(0.5f);
        Assert.True(AudioController.IsSoundPlaying("qx_hb_15", StreamGroup.VOICE));
    }

    [Fact]
    public void Whoever_goes_on_dressing_up_sees_the_hand_once_a_minute()
    {
        Again();
        int seen = 0;
        // A round takes 0.5 + 0.2 + 1.5 = 2.2 seconds, too short for the reminder of waiting. In
        // 150 seconds two full minutes pass, hence two sightings.
        for (double end = _run.Stage.Clock.Now + 150; _run.Stage.Clock.Now < end;)
        {
            Choose(ClothTypes.hat, 1);
            _run.Run(1.5f);
            seen += _run.Stage.FindAll<Image>().Exists(static image => image.Owner.Name == "Hand" && image.IsRunning) ? 1 : 0;
        }

        Assert.Equal(2, seen);
    }

    [Fact]
    public void An_hour_of_dressing_leaves_nothing_behind()
    {
        int left = _run.ScenesLeft(8, _ =>
        {
            Again();
            for (int i = 0; i < 10; i++)
                Choose((ClothTypes)(i % 4), i % 2);
            // The largest number of garments of one kind. The room may hold just that many buttons
            // after ten choices, so they have to be reused and not added with each kind.
            int most = PirateClothes.Offer()[0].GetClothData.CountBy(static thing => thing.GetClothElement.GetClothType).Max(static kind => kind.Value);
            Assert.Equal(most, Room._clothElementButtons.Count);
        });
        Assert.Equal(0, left);
    }

    /// <summary>
    /// The order in which garments were put on does not count, so both sides are sorted first.
    /// </summary>
    private static bool SameClothes((string[] Tavi, string[] Oskolan) one, (string[] Tavi, string[] Oskolan) other) =>
        one.Tavi.Order().SequenceEqual(other.Tavi.Order()) && one.Oskolan.Order().SequenceEqual(other.Oskolan.Order());

    private static Vector2 Middle(Component tile) => tile.Owner.Get<Area>()!.ScreenBounds.Center;

    private static Vector2 OnScreen(SceneObject element) => element.Get<Area>()!.ScreenBounds.Center;

    private GameRun Start()
    {
        GameRun run = new(preferences: _saved);
        run.Open("MainMenu");
        return run;
    }

    private void Enter()
    {
        _run.Open("PiratesCabin");
        _run.Run(0.5f);
    }

    /// <summary>As somebody who knows the room.</summary>
    private void Again()
    {
        // Must be set before the room opens, so that it starts without the guide.
        Prefs.SetInt(DressingUpBase.TUTORIAL_COMPLETE_KEY, 1);
        Enter();
        _run.Run(1.5f);
    }

    /// <summary>
    /// Copies the skins into a new array, so a list taken earlier stays as it was when the boy
    /// changes clothes.
    /// </summary>
    private string[] Worn(string boy) => [.. _run.Find<AppereanceCharacter>(boy).characterSkeleton.Rig.Skins];

    /// <summary>
    /// Buttons that the current kind does not need are inactive, so an index counts only the
    /// visible tiles.
    /// </summary>
    private ClothElementButton[] Tiles() => [.. Room._clothElementButtons.Where(static tile => tile.Owner.IsActive)];

    private void Choose(ClothTypes kind, int tile)
    {
        _run.Tap($"Kind {kind}");
        // The tiles of the new kind need a moment to appear; measured earlier, the index could
        // point to one of the former kind.
        _run.Run(0.5f);
        _run.Tap(Middle(Tiles()[tile]));
        _run.Run(0.2f);
    }
}
