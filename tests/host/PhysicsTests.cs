using System.Numerics;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>What a finger meets, what pushes what, and who is told of it.</summary>
public sealed class PhysicsTests
{
    private static readonly Picture _square = new("square", new Rect(-0.5f, -0.5f, 1, 1));
    private readonly Stage _stage = new(seed: 1);
    private readonly List<string> _notes = [];

    [Fact]
    public void A_touch_meets_the_topmost_drawn_first()
    {
        Put("young but under", new BoxCollider(), new Sprite { Picture = _square, Order = -1 });
        SceneObject top = Put("top", new BoxCollider(), new Sprite { Picture = _square, Order = 5 });
        Put("middle", new BoxCollider(), new Sprite { Picture = _square });
        SceneObject group = Put("group", new SortingGroup { Order = 3 });
        group.Children.Add(new SceneObject("zone") { Components = { new BoxCollider() } });
        group.Children.Add(new SceneObject("in group") { Components = { new BoxCollider(), new Sprite { Picture = _square, Order = 100 } } });

        Assert.Equal("top, in group, zone, middle, young but under", At(default));

        top.Active = false;
        Assert.Equal("in group", _stage.Physics.At(default)?.Owner.Name);
        group.Destroy();
        Assert.Equal("middle, young but under", At(default));
    }

    [Theory]
    [InlineData(0, 0, true)]
    [InlineData(1.9f, 0, true)] // the parent is twice as wide
    [InlineData(0, 0.6f, false)]
    public void Outlines_follow_every_parent(float x, float y, bool hit)
    {
        SceneObject parent = Put("parent");
        SceneObject child = new("child") { Components = { new BoxCollider { Size = new Vector2(1, 2) } } };
        parent.Children.Add(child);
        Assert.True(child.Get<Collider>()!.Contains(new Vector2(0.4f, 0.9f)));
        parent.LocalScale = new Vector3(1, 2, 1);
        parent.Angle = 90;
        parent.Place = new Vector2(0, 0);

        Assert.Equal(hit, _stage.Physics.At(new Vector2(x, y)) is not null);
    }

    [Fact]
    public void A_bay_in_an_outline_is_no_part_of_it()
    {
        Put("sofa", new PolygonCollider { Outline = [new(-2, -1), new(2, -1), new(2, 1), new(1, 1), new(1, 0), new(-1, 0), new(-1, 1), new(-2, 1)] });

        Assert.Null(_stage.Physics.At(new Vector2(0, 0.5f)));
        Assert.NotNull(_stage.Physics.At(new Vector2(-1.5f, 0.5f)));
    }

    [Theory]
    [InlineData(0, 3, true)] // on its way
    [InlineData(4.9f, 3, true)] // at its very edge
    [InlineData(6.2f, 3, false)]
    [InlineData(0, -2, false)] // behind
    [InlineData(0, 0.2f, true)] // where it begins
    [InlineData(0, 6.2f, false)] // beyond its end
    public void A_box_meets_what_lies_on_its_way(float x, float y, bool isMet)
    {
        Put("box", new BoxCollider()).Place = new Vector2(x, y);
        Put("ball", new CircleCollider { Radius = 0.5f }).Place = new Vector2(x, y);
        List<Collider> met = [];

        _stage.Physics.Box(default, new Vector2(10, 0.1f), 0, new Vector2(0, 2), 5, met);

        Assert.Equal(isMet ? 2 : 0, met.Count);
    }

    [Theory]
    [InlineData(0.9f, 0, 1, 0, 0.1f)]
    [InlineData(0.2f, -0.7f, 0, -1, 0.3f)]
    [InlineData(1.2f, 0, 0, 0, 0)]
    public void Two_that_overlap_know_the_shortest_way_apart(float x, float y, float wayX, float wayY, float depth)
    {
        Collider wall = Put("wall", new BoxCollider()).Get<Collider>()!;
        SceneObject box = Put("box", new BoxCollider()), ball = Put("ball", new CircleCollider { Radius = 0.5f });
        box.Place = ball.Place = new Vector2(x, y);
        foreach (SceneObject thing in new[] { box, ball })
        {
            Overlap overlap = _stage.Physics.Overlap(thing.Get<Collider>()!, wall) ?? default;
            Assert.Equal((wayX, wayY, depth), (MathF.Round(overlap.Direction.X, 3), MathF.Round(overlap.Direction.Y, 3), MathF.Round(overlap.Depth, 3)));
        }
    }

    [Fact]
    public void A_ray_meets_the_nearest_and_what_it_starts_in()
    {
        Put("far", new CircleCollider { Radius = 1 }).Place = new Vector2(10, 0);
        Put("near", new BoxCollider()).Place = new Vector2(5, 0);
        Hit hit = _stage.Physics.Ray(default, Vector2.UnitX)!.Value;
        Assert.Equal(("near", 4.5f, -Vector2.UnitX), (hit.Collider.Owner.Name, hit.Distance, hit.Normal));

        Put("start", new BoxCollider());
        List<Hit> all = [];
        _stage.Physics.Ray(default, Vector2.UnitX, 20, all);
        Assert.Equal([("start", 0), ("near", 4.5f), ("far", 9)], all.Select(static h => (h.Collider.Owner.Name, h.Distance)));
        Assert.Null(_stage.Physics.Ray(default, Vector2.UnitY, 20, Layers.Mask("Elsewhere")));
    }

    [Theory]
    [InlineData(true, true)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void Movers_hear_of_the_triggers_they_enter_and_leave(bool kinematic, bool otherMoves)
    {
        SceneObject zone = Put("zone", new BoxCollider { IsTrigger = true }, new Teller(_notes));
        if (otherMoves)
            zone.Add(new Body { IsKinematic = true });
        SceneObject mover = Put("mover", new BoxCollider(), new Teller(_notes), new Body { IsKinematic = kinematic, Gravity = 0 });
        mover.Place = new Vector2(3, 0);
        Step();
        mover.Place = new Vector2(0.5f, 0);
        Step(2);
        mover.Active = false;
        Step();

        Assert.Equal(["enter zone-mover", "stay zone-mover", "exit zone-mover"], _notes.Where(static note => note.Contains("zone-")));
        Assert.Equal(["enter mover-zone", "stay mover-zone"], _notes.Where(static note => note.Contains("mover-")));
    }

    [Fact]
    public void Layers_that_have_nothing_to_do_with_each_other_never_meet()
    {
        _stage.Physics.SetCollision("Ghost", "Wall", collide: false);
        Put("wall", new BoxCollider { IsTrigger = true }, new Teller(_notes)).Layer = "Wall";
        Put("ghost", new BoxCollider(), new Body { IsKinematic = true }).Layer = "Ghost";
        Step(2);

        Assert.Empty(_notes);
    }

    [Fact]
    public void A_ball_falls_jumps_off_the_floor_and_comes_to_rest_on_it()
    {
        Put("floor", new BoxCollider { Size = new Vector2(20, 1) }).Place = new Vector2(0, -0.5f);
        SceneObject ball = Put("ball", new CircleCollider { Radius = 0.25f, Bounce = 0.8f }, new Body(), new Teller(_notes));
        ball.Place = new Vector2(0, 4);
        float highest = 0;
        for (int i = 0; i < 90; i++)
        {
            Step();
            if (_notes.Count > 0)
                highest = Math.Max(highest, ball.Place.Y);
        }

        Assert.Equal("bump ball-floor", _notes[0]);
        Assert.InRange(highest, 2, 3.2f);

        Step(1000);
        Assert.InRange(ball.Place.Y, 0.2f, 0.3f);
    }

    [Fact]
    public void A_kinematic_racket_pushes_and_a_spring_brings_back()
    {
        _stage.Physics.Gravity = default;
        SceneObject ball = Put("ball", new CircleCollider(), new Body { Mass = 2 });
        SceneObject racket = Put("racket", new BoxCollider(), new Body { IsKinematic = true });
        racket.Place = new Vector2(-2, 0);
        for (int i = 0; i < 20; i++)
        {
            racket.Place += new Vector2(0.1f, 0);
            Step();
        }

        Assert.True(ball.Place.X > 0.9f);

        racket.Destroy();
        Spring band = ball.Add(new Spring { Target = new Vector2(-3, 2) });
        Step(100);
        Assert.True(Vector2.Distance(ball.Place, band.Target) < 0.01f, ball.Place.ToString());
    }

    [Fact]
    public void A_ball_shot_into_the_depth_hits_what_stands_there()
    {
        Put("water", new DepthZone { Size = new Vector3(50, 1, 50) }).Position = new Vector3(0, -3, 10);
        Put("rock", new DepthZone { Radius = 1 }).Position = new Vector3(0, 0, 10);
        DepthBall ball = new() { Radius = 0.1f, Mass = 2, Gravity = 0.1f };
        ball.OnEntered += zone => _notes.Add(zone.Owner.Name);
        Put("fruit", ball);
        ball.Push(new Vector3(0, 0, 200)); // 2 units a step
        Step(10);
        Assert.Equal(["rock"], _notes);

        ball.Velocity = new Vector3(0, -10, 0);
        Step(100);
        Assert.Equal(["rock", "water"], _notes);
    }

    private SceneObject Put(string name, params Component[] components)
    {
        SceneObject made = new(name);
        foreach (Component component in components)
            made.Components.Add(component);
        _stage.Scene.Children.Add(made);
        return made;
    }

    private void Step(int times = 1) => _stage.Frames(times, Clock.PhysicsStep);

    private string At(Vector2 point)
    {
        List<Collider> hits = [];
        _stage.Physics.At(point, hits);
        return string.Join(", ", hits.Select(static hit => hit.Owner.Name));
    }

    private sealed class Teller(List<string> notes) : Component
    {
        protected internal override void OnTriggerEnter(Collider other) => Tell("enter", other);
        protected internal override void OnTriggerStay(Collider other) => Tell("stay", other);
        protected internal override void OnTriggerExit(Collider other) => Tell("exit", other);
        protected internal override void OnCollisionEnter(Collider other) => Tell("bump", other);

        private void Tell(string what, Collider other) => notes.Add($"{what} {Owner.Name}-{other.Owner.Name}");
    }
}
