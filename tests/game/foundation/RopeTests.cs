/*
 * Checks ropes and drawn lines: how a Rope2D divides its length into parts, what happens when it
 * is cut or loses its ends, and how a curve and a string find their points. Hang builds a rope
 * between two fixed bodies on an empty stage, and Put places a named object there. Since lines are
 * drawn as frames pass, most tests let a few go by before they look at the points.
 */
using System.Numerics;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Game.Pallumera;
using Leaflock.Host;

namespace Leaflock.Tests;

public sealed class RopeTests : IDisposable
{
    private readonly GameRun _game = new();

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(0.9f, 0.9f)]
    [InlineData(1.5f, 0.75f, 0.75f)]
    [InlineData(3, 0.75f, 0.75f, 1.5f)]
    public void Its_length_decides_how_many_parts_it_has(float span, float link, params float[] parts)
    {
        Rope2D rope = Hang(span);
        Body[] points = rope._pointsRigidbodies;

        Assert.Equal(parts, points.Select(static point => -point.Owner.LocalPlace.Y));
        // All links are equally long, the one to the end included. A span of 0.9 gives one link
        // and no part between; 1.5 gives two links of 0.75 with a part where they meet.
        Assert.All([.. points.Select(static point => point.Owner.Get<Spring>()!), rope._endJoint!], joint => Assert.Equal(link, joint.Length, 1e-5f));
        // The end hangs on the last part, or straight on the start if there is none.
        Assert.Equal(points.Length > 0 ? points[^1] : rope._startRigidbody, rope._endJoint!.Other);

        // Neither call may change a finished rope: its parts stay the same ones, and null doesn't
        // take the start away.
        rope.GenerateRope();
        rope.SetStartRigidbody(null);
        Assert.Equal((points, true), (rope._pointsRigidbodies, rope._startRigidbody is not null));
        _game.Player.Frames(1);
        // The line runs over the parts plus both ends.
        Assert.Equal(parts.Length + 2, rope._renderer!.Points.Count);
    }

    [Fact]
    public void A_cut_rope_takes_its_parts_along_and_can_be_tied_again()
    {
        Rope2D rope = Hang(3);
        Body part = rope._pointsRigidbodies[0];

        rope.DeleteRope();
        _game.Player.Frames(2);
        Assert.Equal((false, 0), (part.IsAlive(), rope._renderer!.Points.Count));
        rope.GenerateRope();
        Assert.Equal(2, rope._pointsRigidbodies.Length);

        // What it hung from and what hung on it may both go before it does.
        rope._pointsRigidbodies[0].Owner.Destroy();
        rope._startRigidbody!.Owner.Destroy();
        _game.Run(0.2f);
        rope._endRigidbody!.Owner.Destroy();
        _game.Run(0.2f);
        Assert.Empty(rope._renderer.Points);
        rope.DeleteRope();
        rope.GenerateRope();
        // With both ends gone there is nothing to tie, so the result is an empty array and not
        // null.
        Assert.Empty(rope._pointsRigidbodies);
    }

    [Fact]
    public void A_ball_that_is_let_go_swings_to_the_other_side_and_comes_to_rest()
    {
        _game.Player.Open(RopeGallery.Template);
        _game.Run(3);
        SceneObject ball = _game.Find("Swinging ball 2");
        Vector2 rest = ball.Place, aside = rest + new Vector2(1.5f, 0.3f);
        _game.Drag(_game.PlaceOf("Swinging ball 2"), Camera.Main!.ToScreen(aside));
        Assert.Equal(aside.X, ball.Place.X, 0.2f);
        // Let go 1.5 to the right, it must be 0.3 to the left of its rest within 3 seconds.
        _game.Until(() => ball.Place.X < rest.X - 0.3f, 3);

        _game.Run(25);
        Assert.Equal(0, Vector2.Distance(rest, ball.Place), 0.05f);
    }

    [Fact]
    public void A_path_bends_through_its_points_and_stays_until_there_are_new_ones()
    {
        Open();
        CurvedLineRenderer path = Put("Path").Add(new CurvedLineRenderer());
        path.linePositions.AddRange([new(0, 0, 0), new(3, 3, 0), new(6, 0, 0)]);
        _game.Player.Frames(2);
        // The line's own list, kept so that the checks below see whatever later frames do to it.
        List<Vector2> drawn = path.line!.Points;

        Assert.Contains(new Vector2(3, 3), drawn);
        Assert.Equal(3, drawn.Max(static point => point.Y), 0.01f); // level at its top, not a corner
        // The straight way over the three points is twice the root of 18, about 8.49; a curve
        // through them must be longer.
        Assert.Equal((57, true), (drawn.Count, path.GetLenght() > 2 * MathF.Sqrt(18)));
        path.Clear();
        // A null is no new point, so the old drawing stays even after Clear.
        path.AddManualPoint(null);
        _game.Player.Frames(2);
        Assert.Equal(57, drawn.Count);
    }

    [Fact]
    public void A_string_leads_from_its_end_over_its_children_to_its_start()
    {
        Open();
        SceneObject holder = Put("String"), gone = Put("Gone");
        holder.Children.Add(new SceneObject("a", 2, 0));
        holder.Children.Add(new SceneObject("b", 3, 0));
        TovrelRopeLine line = holder.Add(new TovrelRopeLine { isAutoGetChildren = true, list_ManualEndPoints = [new("end", 1, 0), gone], list_ManualStartPoints = [new("start", 4, 0)] });
        gone.Destroy();
        _game.Player.Frames(1);
        // End points come first, then the children, then the start points. The destroyed one
        // leaves no gap.
        Assert.Equal([1, 2, 3, 4], line.lineRenderer!.Points.Select(static point => point.X));

        line.SetEnableDisable(false);
        Assert.Empty(line.lineRenderer.Points);
    }

    private void Open() => _game.Open("BareStage");

    private SceneObject Put(string name, float y = 0)
    {
        SceneObject made = new(name, 0, y);
        _game.Stage.Scene.Children.Add(made);
        return made;
    }

    private Rope2D Hang(float span)
    {
        Open();
        // The end lies span below the others, as y points up. Both bodies are kinematic and hold
        // still, and the rope makes its parts as it is added, so the caller gets it finished.
        SceneObject end = Put("End", -span);
        Body hook = Put("Hook").Add(new Body { IsKinematic = true }), weight = end.Add(new Body { IsKinematic = true });
        return Put("Rope").Add(new Rope2D { _startRigidbody = hook, _endRigidbody = weight, _spawnPointsOnAwake = true });
    }
}
