/*
 * Checks the cutting of outlines into triangles, the mesh a surface gets from them, and the way a
 * dragged ball is pushed out of a rock. The tests use _game, which is new for each case, because
 * the test framework creates the class anew and disposes of it afterwards.
 */
using System.Numerics;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>Areas that follow an outline.</summary>
public sealed class AreaTests : IDisposable
{
    private readonly GameRun _game = new();

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// Three indices make a triangle, n points make n - 2 of them, and the outline's direction of
    /// turning is kept. Their order is compared too. The doubled point yields 1 1 3, a triangle
    /// without area.
    /// </summary>
    [Theory]
    [InlineData("0 0, 1 0, 1 1, 0 1", "0 1 2 0 2 3")]
    [InlineData("0 0, 0 1, 1 1, 1 0", "3 0 1 1 2 3")]
    [InlineData("0 0, 0 2, 2 2, 1 1, 2 0", "1 2 3 0 1 3 0 3 4")] // with a bay
    [InlineData("0 0, 0 1, 0 1, 1 1, 1 0", "3 4 0 1 1 3 0 1 3")] // one point twice
    [InlineData("0 0, 1 1", "")]
    public void Outlines_are_cut_into_triangles(string outline, string triangles) =>
        Assert.Equal(triangles, string.Join(' ', Triangulator.Triangulate(Points(outline))));

    [Fact]
    public void An_area_is_cut_anew_when_it_is_switched_on_again()
    {
        _game.Open("BareStage");
        PolygonCollider outline = new() { Outline = Points("0 0, 0 2, 4 2, 4 0"), Enabled = false };
        Surface area = new();
        // The outline is 4 wide, stretched to 2 and moved by 0.5: 4 / 4 * 2 + 0.5 = 2.5. A size of
        // 0 leaves y at 0.
        ColliderToMeshGeneratorUV mesh = new() { _uvMaxSizeX = 2, _uvMaxSizeY = 0, _uvOffSet = new Vector2(0.5f, 0) };
        _game.Stage.Scene.Children.Add(new SceneObject("Pond") { Components = { outline, area, mesh } });
        Assert.Equal([new(0.5f, 0), new(0.5f, 0), new(2.5f, 0), new(2.5f, 0)], area.Mesh!.TexturePlaces);

        // A new outline alone changes nothing. Switching the generator off and on cuts again, and
        // two points give no mesh.
        outline.Outline = Points("0 0, 1 1");
        Assert.NotNull(area.Mesh);
        (mesh.Enabled, mesh.Enabled) = (false, true);
        Assert.Null(area.Mesh);
        _game.Player.Frames(1);
    }

    [Fact]
    public void A_ball_dragged_into_the_rock_is_put_back_beside_it()
    {
        _game.Player.Open(AreaGallery.Template);
        SceneObject ball = _game.Find("Ball");
        Collider rock = _game.Find("Rock").Get<Collider>()!, own = ball.Get<Collider>()!;
        _game.Drag("Ball", "Rock");
        _game.Run(0.2f);

        // No overlap counts as depth 0. The distance below rules out a ball thrown far away.
        Assert.InRange(_game.Stage.Physics.Overlap(own, rock)?.Depth ?? 0, 0, 0.02f);
        Assert.True(Vector2.Distance(ball.Place, rock.Center) < 2.5f);
    }

    private static Vector2[] Points(string text) =>
        [.. text.Split(", ").Select(static point => point.Split(' ')).Select(static point => new Vector2(int.Parse(point[0]), int.Parse(point[1])))];
}
