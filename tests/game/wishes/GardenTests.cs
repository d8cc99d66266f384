using System.Numerics;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Wishes;

/// <summary>What grows in the garden, what is cut there, and what is grilled.</summary>
public sealed class GardenTests : IDisposable
{
    private readonly GameRun _game = new();

    public GardenTests()
    {
        _game.Open("MainMenu");
        Open();
    }

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData("BerryBush", "water-bush")]
    [InlineData("AppleTree", "water-tree")]
    public void Who_waters_a_plant_does_nothing_else_until_the_end_and_no_dance_after_it(string thing, string motion)
    {
        WishWaterPlace wish = _game.Find<WishWaterPlace>(thing);
        Figure figure = _game.Find<Figure>("Welma");
        wish.StartWith(_game.Person("Welma"));
        _game.Run(1);
        for (int second = 1; second < 23; second++)
        {
            Assert.Equal(motion, figure.Rig!.Playing(0));
            _game.Run(1);
        }

        _game.Until(() => !wish.IsInUseNow);
        for (int second = 0; second < 5; second++)
        {
            _game.Run(1);
            Assert.Equal("idle", figure.Rig!.Playing(0));
        }
    }

    [Fact]
    public void Flowers_come_one_after_the_other_with_water_or_with_a_tap()
    {
        WishWaterTheFlower bed = _game.Find<WishWaterTheFlower>("FlowerBed");
        foreach (FlowerAnimator? flower in bed._flowers)
            flower!.ResetAnimation();
        bed.StartOnClick();
        Assert.Equal(1, Grown());

        bed.StartWith(_game.Person("Mama"));
        _game.Until(() => _game.Find<Figure>("Mama").Rig!.Playing(1) == "water");
        List<int> seen = [];
        for (int i = 0; i < 4; i++)
        {
            _game.Run(i == 0 ? 1.9f : 2.5f);
            seen.Add(Grown());
        }

        Assert.Equal([1, 2, 3, 4], seen);

        int Grown() => bed._flowers.Count(static flower => flower!.Growthed);
    }

    [Fact]
    public void Only_the_parents_grill()
    {
        WishBarbecue barbecue = _game.Find<WishBarbecue>("Barbecue");
        barbecue.StartWith(_game.Person("Papa"));
        _game.Until(() => barbecue._meat.Owner.Active);
        Assert.Equal((barbecue._meatSprites[0], false), (barbecue._meat.Picture, barbecue._grillSprite.Enabled));
        _game.Run(0.6f);
        Assert.Equal(barbecue._meatSprites[^1], barbecue._meat.Picture);
        _game.Run(0.5f);
        Assert.False(barbecue._meat.Owner.Active);
        _game.Until(() => !barbecue.IsInUseNow);
        Assert.True(barbecue._grillSprite.Enabled);

        int coins = _game.Stage.FindAll<SceneCoin>().Count;
        LocationPerson child = _game.Person("Oskolan");
        child.Movement.PlaceNavOnNearest(barbecue._standPos.Place);
        barbecue.StartWith(_game.Person("Oskolan"));
        _game.Run(1);
        Assert.True(barbecue.IsInUseNow);
        _game.Run(4);
        Assert.Equal((false, false, true), (barbecue.IsInUseNow, child.Busy, _game.Stage.FindAll<SceneCoin>().Count <= coins));
    }

    [Fact]
    public void A_tree_that_was_cut_down_is_a_stump_for_ever_and_one_that_wasnt_stands()
    {
        WishCutTree[] trees = Trees();
        trees[0].StartOnClick();
        trees[0].StartWith(_game.Person("Papa"));
        _game.Until(() => LooksLike(trees[0], 1));
        Assert.InRange(trees[0].GetLeftTime, 8, 12.5f); // the way there takes its time too
        trees[0].SetAbortWish(null);
        Assert.Equal("", Prefs.GetString("TreeDataContainerKey"));

        // However often somebody was called away before.
        trees[0].StartWith(_game.Person("Papa"));
        _game.Until(() => trees[0].GetLeftTime < 2);
        trees[0].SetAbortWish(null);
        Assert.True(LooksLike(trees[0], 1));

        trees[1].StartWith(_game.Person("Mama"));
        trees[1].OverrideTimerLeft(0);
        _game.Until(() => !trees[1].IsInUseNow);
        Assert.True(LooksLike(trees[1], ^1));

        // Not only when the garden is left: the game may be killed before.
        Assert.Contains("SavedTreePosition", Prefs.GetString("TreeDataContainerKey"));
        for (int visit = 0; visit < 2; visit++)
        {
            Open();
            Assert.Equal([false, true, false, false], Trees().Select(static tree => LooksLike(tree, ^1)));
            Assert.Equal([false, true, false, false], Trees().Select(static tree => tree.Owner.Get<WishDragZone>()!.Blocked)); // nobody saws at a stump
        }
    }

    [Fact]
    public void Whoever_is_put_down_on_a_trees_crown_is_nearest_to_that_tree()
    {
        Vector2 crownToFeet = new(0, -1.6f); // the finger holds the person's middle
        foreach (WishBase tree in _game.Stage.FindAll<WishBase>().Where(static wish => wish is WishCutTree or WishWaterTree))
        {
            Rect picture = tree.Owner.Parent!.Find("MainImg")!.Get<Sprite>()!.Bounds;
            Vector2 feet = new Vector2(picture.Center.X, picture.Max.Y) + crownToFeet;
            Assert.Same(tree, WishDragController.Instance!.WishDragZones.MinBy(zone => Vector2.Distance(zone.Owner.Place, feet))!.Wish);
        }
    }

    private static bool LooksLike(WishCutTree tree, Index state) =>
        tree._treeBehaviour!._treeSpriteRenderer.Picture == tree._treeBehaviour._statesVisualSprites[state];

    private WishCutTree[] Trees() => [.. _game.Stage.FindAll<WishCutTree>().OrderByDescending(static tree => tree.Owner.Place.Y)];

    private void Open()
    {
        _game.Player.Open(FurnishedGarden.Template);
        WishController.Instance!.AddBlocker(null, "nobody comes by chance");
        _game.Run(0.2f);
    }
}
