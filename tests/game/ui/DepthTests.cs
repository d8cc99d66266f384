/*
 * Checks the drawing order that the isometric sorters give to things in a scene. The first two
 * tests fill a scene, run the game a little so that the orders get worked out, and then read them
 * from the sorters. The last one skips the drawing and hands a ring of dependencies straight to
 * TopologicalSort.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.View;

public sealed class DepthTests
{
    /// <summary>
    /// Margin around a piece's edges: a person nearer than this to an edge counts as neither before
    /// nor behind on that axis.
    /// </summary>
    private const float Body = 0.3f;

    [Fact]
    public void Wherever_somebody_stands_things_before_cover_and_things_behind_dont()
    {
        using GameRun game = new();
        game.Player.Open(new Template<SceneObject>("Scenes/Empty house", static () =>
        {
            SceneObject house = new("House") { Children = { new("Camera", 1, -5) { Components = { new Camera { Size = 16 } } }, SceneParts.Depth() } };
            foreach (PlanPiece piece in HousePlan.All)
                house.Children.Add(HouseInside.Piece(piece));
            house.Children.Add(Crowd.Person(1, default));
            return house;
        }));
        game.Run(0.1f);

        PlanPiece[] pieces = [.. HousePlan.All.Where(static piece => piece.Layer == PlanLayer.Object)];
        IsoSpriteSorting person = game.Find<IsoSpriteSorting>("Person 1");
        // Paired by position alone, so the unmovable sorters must be found in the order in which
        // the plan lists its objects. Zip would drop a surplus on either side without a word.
        Dictionary<PlanPiece, IsoSpriteSorting> things = pieces.Zip(
            game.Stage.FindAll<IsoSpriteSorting>().Where(static sorter => !sorter.isMovable)).ToDictionary();
        List<string> faults = [];
        for (float x = 0.5f; x < 30; x += 0.5f)
        {
            for (float y = 0.5f; y < 21; y += 0.5f)
            {
                person.Owner.Place = HousePlan.ToWorld(x, y);
                // One short step lets the sorters take in the new place before their orders are
                // read.
                game.Run(1 / 60f);
                foreach ((PlanPiece piece, IsoSpriteSorting thing) in things)
                {
                    // With a piece at X 4 that is 2 wide, a person is behind up to x 3.7 and
                    // before from 6.3; y works alike. Both at once, or neither, gives no clear
                    // answer, so such spots are skipped.
                    bool isBehind = x <= piece.X - Body || y <= piece.Y - Body;
                    bool isBefore = x >= piece.X + piece.Wide + Body || y >= piece.Y + piece.Deep + Body;
                    if (isBehind == isBefore || !person.TheBounds.Intersects(thing.TheBounds))
                        continue;
                    // The > binds tighter than the !=, so a person before a thing needs the higher
                    // order, and one behind it must not have it.
                    if (isBefore != person.SortingGroupRendererSortingOrder > thing.SortingGroupRendererSortingOrder)
                        faults.Add($"{x},{y} {(isBefore ? "before" : "behind")} {piece.Art} {piece.X},{piece.Y}");
                }
            }
        }

        Assert.Empty(faults);
    }

    [Fact]
    public void Crossing_lines_on_the_floor_get_some_order()
    {
        using GameRun game = new();
        game.Stage.Scene.Children.Add(SceneParts.Depth());
        Random dice = new(7);
        for (int i = 0; i < 60; i++)
        {
            float slope = (float)dice.NextDouble() * 4 - 2;
            game.Stage.Scene.Children.Add(new SceneObject("Rug")
            {
                Components =
                {
                    new IsoSpriteSorting
                    {
                        renderBelowAll = true, isMovable = true, sortType = IsoSpriteSorting.SortType.Line,
                        SorterPositionOffset = new Vector3(-1, -slope, 0), SorterPositionOffset2 = new Vector3(1, slope, 0),
                    },
                },
            });
        }

        game.Run(0.1f);
        // Sixty different orders from -61 to -2. Sorted before comparing, so it doesn't matter
        // which rug gets which, only that no two share one.
        Assert.Equal(Enumerable.Range(-61, 60), game.Stage.FindAll<IsoSpriteSorting>().Select(static x => x.SortingGroupRendererSortingOrder).Order());
    }

    [Fact]
    public void Three_that_lie_in_a_circle_are_parted_where_they_are_farthest_apart()
    {
        using GameRun game = new();
        // The gaps are 1 (0 to 1), 4 (1 to 5) and 5 (5 to 0). With the last link cut, each line
        // comes after the one it depends on: 5, 1, 0.
        IsoSpriteSorting[] circle = [Line(0), Line(1), Line(5)];
        circle[0].movingDependencies.Add(circle[1]);
        circle[1].movingDependencies.Add(circle[2]);
        circle[2].movingDependencies.Add(circle[0]);

        // From 5 back to 0 is the longest way, so 5 no longer has to wait for 0.
        Assert.Equal([circle[2], circle[1], circle[0]], TopologicalSort.Sort([], [.. circle], []));

        IsoSpriteSorting Line(float x)
        {
            IsoSpriteSorting line = new() { isMovable = true, sortType = IsoSpriteSorting.SortType.Line };
            game.Stage.Scene.Children.Add(new SceneObject("Thing", x) { Components = { line } });
            line.isMovable = false;
            line.RememberPlace();
            return line;
        }
    }
}
