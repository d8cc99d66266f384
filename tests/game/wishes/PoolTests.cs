using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Wishes;

/// <summary>Somebody swims, and the player has a game of it.</summary>
public sealed class PoolTests : IDisposable
{
    private readonly GameRun _game = new();
    private readonly WishSwimInPool _pool;
    private readonly ClickGameBase _targets, _toys;

    public PoolTests()
    {
        _game.Open("OutDoors");
        WishController.Instance!.AddBlocker(null, "nobody else swims");
        _pool = _game.Find<WishSwimInPool>("BigPool");
        (_targets, _toys) = (_pool._clickGames.First(static game => game is DiveClickGame), _pool._clickGames.First(static game => game is PoolClickGame));
    }

    public enum Moment { OnTheWay, Leaping, UnderWater, Floating }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_water_moves_below_all_that_swims()
    {
        SceneObject water = _pool._pool.GetAllBelow<AnimatedUVs>()[^1].Owner;
        Vector2 before = water.Get<Surface>()!.TextureShift;
        Bring("Mama", _toys);
        _game.Until(() => _game.Find("Mama").IsBelow(_pool._pool));
        Assert.NotEqual(before, water.Get<Surface>()!.TextureShift);
        Assert.All(
            [_game.Find("Mama"), _pool._swimmingCircle, .. ((PoolClickGame)_toys)._items.Select(static toy => toy.Owner)],
            swimmer => Assert.True(_game.Stage.World.Compare(water, swimmer) < 0));
        Finish("Mama");
    }

    [Theory]
    [InlineData("Mama")]
    [InlineData("Papa")]
    [InlineData("Tavi")]
    [InlineData("Oskolan")]
    [InlineData("Welma")]
    [InlineData("Brann")]
    public void Whoever_swims_comes_up_at_the_tapped_target_and_each_one_pays(string who)
    {
        Bring(who, _targets);
        for (int turn = 0; turn < 3; turn++)
        {
            SceneObject target = _game.Find("Target");
            _game.Until(() => target.Active && target.Get<BoxCollider>()!.Enabled);
            int coins = Coins;
            Vector2 place = target.Place;
            _game.Tap("Target");
            _game.Run(0.1f);
            Assert.Equal(who == "Papa" ? place.X - 2.37f : place.X, _game.Find(who).Place.X, 0.01f);
            Assert.InRange(Coins - coins, 1, 2);
        }

        Finish(who);
    }

    [Theory]
    [InlineData("Mama")]
    [InlineData("Papa")]
    [InlineData("Tavi")]
    [InlineData("Oskolan")]
    [InlineData("Welma")]
    [InlineData("Brann")]
    public void Four_toys_light_up_and_each_counts_down_to_a_coin(string who)
    {
        FunTouchItem[] toys = [.. ((PoolClickGame)_toys)._items];
        List<int> counts = [];
        ((PoolClickGame)_toys).OnClickCountChanged += counts.Add;
        Bring(who, _toys);
        for (int turn = 0; turn < 4; turn++)
        {
            _game.Until(() => toys.Any(static toy => toy._collider.Enabled));
            int coins = Coins;
            string lit = toys.First(static toy => toy._collider.Enabled).Owner.Name;
            for (int tap = 0; tap < 6; tap++) // small fingers never stop in time
                _game.Tap(lit);
            Assert.InRange(Coins - coins, 1, 2);
        }

        Assert.Equal([4, 3, 2, 1, 0, 4, 3, 2, 1, 0, 4, 3, 2, 1, 0, 4, 3, 2, 1, 0], counts);
        Finish(who);
        Assert.DoesNotContain(toys, static toy => toy.Owner.Active);
    }

    [Theory]
    [InlineData(Moment.OnTheWay)]
    [InlineData(Moment.Leaping)]
    [InlineData(Moment.UnderWater)]
    [InlineData(Moment.Floating)]
    public void Whoever_is_called_out_stands_dressed_beside_the_pool_and_forgets_the_game(Moment moment)
    {
        Bring("Tavi", moment == Moment.Floating ? _toys : _targets);
        if (moment != Moment.OnTheWay)
            _game.Until(() => _game.Find("Tavi").Parent == _pool._pool);
        _game.Run(moment switch { Moment.UnderWater => 4, Moment.Floating => 8, Moment.Leaping => 0.6f, _ => 0 });
        Vector2 place = _game.Find("Tavi").Place;
        _pool.BreakOff();
        if (moment == Moment.OnTheWay)
            Assert.Equal(0, Vector2.Distance(place, _game.Find("Tavi").Place), 0.1f);
        CheckOut("Tavi", isBeside: moment != Moment.OnTheWay);

        // The next one's game is nothing to the first.
        Bring("Mama", _toys);
        _game.Run(0.1f);
        _pool.BreakOff();
        _game.Run(0.5f);
        Assert.False(_game.Find<Animator>("Tavi").GetBool("ActionLoop"));
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(2, 0.5f)] // towards the trees
    [InlineData(-1, -1)]
    public void Who_is_put_down_in_the_middle_of_the_water_swims(float x, float y)
    {
        _game.Bring("Mama", _pool._pool.Place + Leaflock.Content.HousePlan.ToWorld(x, y));
        _game.Run(0.2f);
        Assert.True(_pool.IsInUseNow);
    }

    [Fact]
    public void Nobody_is_dragged_off_half_dressed_but_a_swimmer_is()
    {
        Bring("Tavi", _toys);
        _game.Until(() => _game.Find("Tavi").Parent == _pool._pool);
        _game.Bring("Tavi", Terrace);
        Assert.True(_pool.IsInUseNow);

        _game.Run(7);
        _game.Bring("Tavi", Terrace);
        Assert.False(_pool.IsInUseNow);
        Assert.InRange(Vector2.Distance(Terrace, _game.Find("Tavi").Place), 0, 2.1f);
        _game.Run(1);
        CheckOut("Tavi", isBeside: false);
    }

    [Fact]
    public void Who_has_no_place_in_the_pool_is_sent_away_free()
    {
        _pool._activityParams.RemoveAll(static entry => entry.CharacterType == CharacterType.Welma);
        Bring("Welma", _toys);
        _game.Run(1);
        LocationPerson welma = _game.Person("Welma");
        Assert.False(_pool.IsInUseNow || welma.Busy || welma.Blocked);
    }

    [Fact]
    public void The_garden_can_be_left_in_the_middle_of_a_dive()
    {
        Bring("Tavi", _targets);
        _game.Until(() => _game.Find("Target").Active);
        _game.Open("HouseInside");
        _game.Run(1);
        Assert.Equal(1, _game.Find<Animator>("Tavi").Speed);
        Assert.Equal("tee-sun", Worn("Tavi"));
    }

    private static Vector2 Terrace => Leaflock.Content.HousePlan.ToWorld(15, 13);

    /// <summary>What is paid, and what still lies about.</summary>
    private int Coins => CoinsDataStore.LoadCoins() + Prefs.GetInt("COINS_OWED");

    private void Bring(string who, ClickGameBase game)
    {
        _pool._clickGames = [game];
        _game.Bring(who, "BigPool");
    }

    private void Finish(string who)
    {
        _pool.OverrideTimerLeft(0);
        _game.Until(() => !_pool.IsInUseNow);
        CheckOut(who);
    }

    private void CheckOut(string who, bool isBeside = true)
    {
        _game.Run(0.6f);
        LocationPerson person = _game.Person(who);
        Assert.False(person.Busy || person.Blocked);
        Assert.True(_game.Stage.Floor.Nearest(person.Owner.Place, 0.02f, out _));
        if (isBeside)
            Assert.InRange(Vector2.Distance(person.Owner.Place, _pool._wayPoint.Place), 0, 0.5f);
        Assert.Equal(1, _game.Find<Animator>(who).Speed);
        Assert.Equal(default, _game.Find<Figure>(who).Owner.LocalPosition);
        Assert.True(_pool._swimmingCircle.Active);
        Assert.DoesNotContain("trunks", Worn(who), StringComparison.Ordinal);
        Assert.DoesNotContain("swimsuit", Worn(who), StringComparison.Ordinal);
    }

    private string Worn(string who) =>
        _game.Person(who).Character.CharacterSkinController.ClothParams.First(static item => item.itemType == ItemType.Dress).itemSkin;
}
