/*
 * Checks the components that turn a thing's place into its sorting order: by nearness, by the two
 * pivots at its foot, or straight from its depth. Things are put into the bare stage with a
 * SortingGroup, a sorter runs for a while or is called directly, and the orders or the sorted list
 * are compared. Higher orders are drawn later and so cover lower ones.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

public sealed class LayerTests : IDisposable
{
    private readonly GameRun _game = new();

    public LayerTests() => _game.Open("BareStage");

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_nearest_is_drawn_last_and_a_lost_one_leaves_no_gap()
    {
        LayerSorter sorter = new();
        Add(new SceneObject("Sorter") { Components = { sorter } });
        // 7 and 10 share no divisor, so i * 7 % 10 gives each depth from 0 to 9 once, in mixed
        // order. Depth 0 then gets order 90 and depth 9 gets 0.
        SceneObject[] cards = [.. Enumerable.Range(0, 10).Select(i => Add(new SceneObject("Card") { LocalPosition = new Vector3(0, 0, i * 7 % 10), Components = { new SortingGroup(), new LayerElement() } }))];
        _game.Run(0.1f);
        Assert.All(cards, static card => Assert.Equal(90 - 10 * (int)card.Position.Z, card.Get<SortingGroup>()!.Order));

        cards.Single(static card => card.Position.Z == 9).Destroy();
        _game.Run(0.1f);
        // With the farthest card gone the next one moves down from 10 to 0.
        Assert.Equal(0, cards.Single(static card => card.Position.Z == 8).Get<SortingGroup>()!.Order);

        sorter.ReturnAndDisable();
        // Runs on after the return, so a sorter still at work would show by overwriting the zeros.
        _game.Run(0.1f);
        Assert.All(cards.Where(static card => card.IsAlive()), static card => Assert.Equal(0, card.Get<SortingGroup>()!.Order));
    }

    /// <summary>
    /// covers means that the other thing ends last in the list and hides the first. The last two
    /// rows mirror each other in x yet expect opposite winners, so left and right are not
    /// interchangeable in this rule.
    /// </summary>
    [Theory]
    [InlineData(-1, 0, 1, 0, -0.5f, -1, 1.5f, -1, true)] // lower and to the right
    [InlineData(-1, 0, 1, 0, -1.5f, -1, 0.5f, -1, true)] // lower and to the left
    [InlineData(-1, 0, 1, 0, -2, -1, 2, -1, true)] // lower and wider
    [InlineData(-1, 0, 1, 0, -1, -1, 1, -1, true)] // straight below
    [InlineData(-1, 1, 1, 0, 0, 0.5f, 2, -1, false)] // lower, but a slanted one that goes on behind
    [InlineData(-1, 0, 1, 1, -2, -1, 0, 0.5f, true)] // the same the other way round
    public void Whoever_stands_before_another_covers_it(float left, float leftUp, float right, float rightUp, float otherLeft, float otherLeftUp, float otherRight, float otherRightUp, bool covers)
    {
        IsoLayerElement first = Thing(new Vector2(left, leftUp), new Vector2(right, rightUp));
        IsoLayerElement other = Thing(new Vector2(otherLeft, otherLeftUp), new Vector2(otherRight, otherRightUp));
        IsoLayerSorter sorter = new();
        // Both input orders are tried, so a sort that merely leaves the list as it was fails one
        // of them.
        foreach (IsoLayerElement[] order in new[] { new[] { first, other }, [other, first] })
        {
            List<IsoLayerElement> list = [.. order];
            sorter.SortByPivot(list);
            Assert.Same(covers ? other : first, list[1]);
        }
    }

    [Fact]
    public void Rules_that_contradict_one_another_still_give_every_thing_a_place()
    {
        Add(new SceneObject("Sorter") { Components = { new IsoLayerSorter() } });
        // The fixed seed repeats the same run. The pivots are random, so a left one may even lie
        // to the right of its partner, and the covering rules can run in circles.
        Random dice = new(5);
        IsoLayerElement[] things = [.. Enumerable.Range(0, 100).Select(_ => Thing(Somewhere(), Somewhere()))];
        for (int i = 0; i < 60; i++)
        {
            things[i]._pivotLeft!.Place = Somewhere();
            _game.Run(1 / 60f);
            // The sorted orders must be 0, 10 up to 990: no two things share a place and none is
            // left out.
            Assert.Equal(Enumerable.Range(0, 100).Select(static x => x * 10), things.Select(static x => x.SortingGroup!.Order).Order());
        }

        Assert.Equal(0, _game.GarbageOf(1));

        Vector2 Somewhere() => new((float)dice.NextDouble() * 10, (float)dice.NextDouble() * 10);
    }

    [Fact]
    public void Depth_gives_a_group_its_turn()
    {
        SortingGroup group = new();
        SceneObject thing = Add(new SceneObject("Thing") { LocalPosition = new Vector3(0, 0, 1.5f), Components = { group, new LayersAutoSorter { _defaulOrderPlus = 10, _sortInUpdate = true } } });
        _game.Run(0.1f);
        Assert.Equal(160, group.Order);

        thing.Position = new Vector3(0, 0, -0.257f);
        _game.Run(0.1f);
        // The order is the depth times 100 plus 10: 1.5 gives 160. For -0.257 the fraction of
        // -25.7 is cut towards zero, which gives -15 where rounding would give -16.
        Assert.Equal(-15, group.Order);
    }

    private IsoLayerElement Thing(Vector2 left, Vector2 right)
    {
        IsoLayerElement element = new();
        Add(new SceneObject("Thing") { Components = { new SortingGroup(), element } });
        (element._pivotLeft!.Place, element._pivotRight!.Place) = (left, right);
        return element;
    }

    private SceneObject Add(SceneObject thing)
    {
        _game.Stage.Scene.Children.Add(thing);
        return thing;
    }
}
