/*
 * Checks missions that depend on other missions or on what the player has: a wish to clean,
 * several jobs passed as one, and the question whether the player likes the game. The constructor
 * opens the house and blocks both the mission and the wish controller, so nothing happens but what
 * a test starts. Dirt describes a cleaning job with its own drag zone, Wants adds the person's
 * wish for such jobs, and Clean lets somebody do one.
 */
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;
using Leaflock.Tests.Wishes;

namespace Leaflock.Tests.Missions;

/// <summary>Jobs that wait in the room, and the missions that stand above them.</summary>
public sealed class JobKindsTests : IDisposable
{
    private readonly GameRun _game = new();

    public JobKindsTests()
    {
        _game.Open("HouseInside");
        MissionsController.Instance!.AddBlocker(null, "only what the test starts");
        WishController.Instance!.AddBlocker(null, "nobody lives by itself");
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Somebody_wants_to_clean_until_it_has_done_so_itself()
    {
        MissionSO crumbs = Dirt(9021, 0), puddle = Dirt(9022, 2);
        // The jobs are made before the wish starts, since their zones have to be in the room for
        // Clean to find them.
        MissionWithWishOnlyOnce first = (MissionWithWishOnlyOnce)crumbs.Instantiate(null), second = (MissionWithWishOnlyOnce)puddle.Instantiate(null);
        MisForCharClearDirt wants = Wants(crumbs, puddle);
        wants.StartMission();
        LocationPerson mama = _game.Person("Mama");
        Assert.Same(wants, mama.CurrentMission);
        Assert.True(mama.Character.CloudWish!.IsActive);

        Clean(first, "Papa");
        // Papa's cleaning pays its 3 coins but leaves Mama's wish standing. It ends when she
        // cleans the second one herself.
        Assert.Equal((true, 3), (wants.Busy, CoinsDataStore.LoadCoins()));
        Clean(second, "Mama");
        Assert.Equal((false, 6), (wants.Busy, CoinsDataStore.LoadCoins()));
        Assert.False(mama.Character.CloudWish.IsActive);
        Assert.False(wants.CanBeStarted(out _));
        Assert.False(crumbs.MissionBase!.CanBeStarted(out _));
    }

    [Fact]
    public void Nobody_waits_for_ever_to_clean()
    {
        MisForCharClearDirt wants = Wants(Dirt(9021, 0));
        wants.StartMission();
        // The wish has to give up within these 62 seconds. The dirt is still there, so it may
        // start again later.
        _game.Run(62);
        Assert.Null(_game.Person("Mama").CurrentMission);
        Assert.True(wants.CanBeStarted(out _));
    }

    [Fact]
    public void Several_missions_are_passed_as_one_and_counted_once()
    {
        MissionSO one = Job.Describe(9001), two = Job.Describe(9002), all = new()
        {
            name = "All", _indexIdSO = 9003,
            _missionBase = new Template<MissionBase>("Missions/All", () => new SceneObject("All") { Components = { new MissionPassManyMissions { _missionSOs = [one, two] } } }),
        };
        MissionBase mission = all.Instantiate(null);
        mission.StartMission();
        Job.Make(one).EndMission();
        // One of the two jobs is not enough, so the mission above them stays busy until the second
        // has ended.
        Assert.True(mission.Busy);
        Job.Make(two).EndMission();
        Assert.Equal((false, 1), (mission.Busy, all.GetPassedCount()));
        // The first answer is false, so || goes on to ask again. Asking twice must not count the
        // mission as passed another time, hence the 1 below.
        Assert.False(mission.CanBeStarted(out _) || mission.CanBeStarted(out _));
        Assert.Equal(1, all.GetPassedCount());
    }

    [Theory]
    [InlineData(0, 0, false, true)]
    [InlineData(2, 0, false, false)]
    [InlineData(2, 0, true, true)]
    [InlineData(0, 1, true, false)]
    public void Who_liked_the_game_or_has_no_house_yet_is_not_asked(int asked, int liked, bool hasThings, bool mayStart)
    {
        // On the first launch nobody needs furniture to be asked. With a counter of 2 the product
        // has to be owned, and a player who has answered well is not asked at all.
        Prefs.SetInt("RateMeLaunchCounter", asked);
        Prefs.SetInt("RateMeModule:positive", liked);
        RateMeMission mission = new() { _products = [Products.Of(hasThings ? Thing.SofaLagoon : Thing.PoufBerry)] };
        _game.Stage.Scene.Children.Add(new SceneObject("Rate") { Components = { mission } });
        Assert.Equal(mayStart, mission.CanBeStarted(out _));
    }

    private MisForCharClearDirt Wants(params MissionSO[] jobs)
    {
        MisForCharClearDirt wants = new() { _missonSOs = [.. jobs], _itemInCloud = new Template<SceneObject>("Broom", static () => new SceneObject("Broom") { Components = { new Sprite("ui/sign-broom") } }) };
        _game.Stage.Scene.Children.Add(new SceneObject("Wants") { Components = { wants } });
        // Gives the new component time to wake and the room to settle before the test starts it.
        _game.Run(1.2f);
        return wants;
    }

    private void Clean(MissionWithWishOnlyOnce job, string person)
    {
        // The zone is found by its wish, so the right dirt is cleaned even when several lie in the
        // room.
        WishDragZone zone = WishDragController.Instance!.WishDragZones.First(zone => zone.Wish == job.WishBase);
        WishDragController.Instance.LaunchWish(zone, _game.Person(person));
        _game.Run(0.5f);
        // Ends the work at once instead of waiting for its timer. The 12 seconds after it let the
        // job finish and the coins arrive.
        job.WishBase!.OverrideTimerLeft(0);
        _game.Run(12);
    }

    /// <summary>A cupboard's search stands for the broom.</summary>
    private static MissionSO Dirt(int id, float x) => new()
    {
        name = $"Dirt {id}", _indexIdSO = id,
        _missionBase = new Template<MissionBase>($"Missions/Dirt {id}", static () => new SceneObject("Dirt") { Components = { new MissionWithWishOnlyOnce(), new OnlyOnceCanBeStartedRule() } }),
        _preloadObjects = [new Template<SceneObject>($"Crumbs {id}", () =>
        {
            SceneObject crumbs = new("Crumbs", x, -7);
            WishBookcase wish = new() { _bookcase = crumbs, _searchInBookcasePos = crumbs };
            // Zone and wish have to be linked here, because Clean looks the zone up by this very
            // wish.
            WishDragZone zone = new() { _wish = wish };
            crumbs.Add(wish);
            crumbs.Add(new WishDragZoneHolder { _dragZoneType = DragZoneType.Cleaning });
            crumbs.Children.Add(new SceneObject("Zone") { Components = { zone } });
            return crumbs;
        })],
    };
}
