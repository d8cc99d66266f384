using System.Numerics;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>Where people can walk, and how they get there. Two rooms joined by a door at y 3 to 5.</summary>
public sealed class FloorTests
{
    private readonly Stage _stage = new(seed: 1);
    private readonly SceneObject _person = new("person", 1, 1) { Components = { new Walker { Speed = 2 } } };

    public FloorTests()
    {
        Room(0, 0, 8, 8);
        Room(9, 0, 17, 8);
        Room(7, 3, 10, 5);
        _stage.Scene.Children.Add(_person);
    }

    private Walker Walker => _person.Get<Walker>()!;

    [Fact]
    public void A_way_leads_through_the_door_and_keeps_its_distance()
    {
        FloorPath path = new();
        Assert.True(_stage.Floor.Path(new Vector2(1, 1), new Vector2(16, 1), path));

        Assert.True(path.IsComplete);
        Assert.Equal([new(1, 1), new(7.8f, 3.2f), new(9.2f, 3.2f), new(16, 1)], path.Corners.Select(static c => new Vector2(MathF.Round(c.X, 2), MathF.Round(c.Y, 2))));
        Assert.Equal(15.69f, path.Length, 0.02f);
    }

    [Fact]
    public void What_is_left_is_never_0_before_arrival_and_exactly_0_then()
    {
        Assert.True(Walker.GoTo(new Vector2(16, 1)));
        float before = Walker.Remaining;
        Assert.Equal(15.69f, before, 0.02f);
        for (int frame = 0; frame < 468; frame++)
        {
            _stage.Frame(1 / 60.0);
            Assert.InRange(Walker.Remaining, 0.0001f, before);
            before = Walker.Remaining;
        }

        _stage.Frames(10);
        Assert.Equal((0, new Vector2(16, 1), default), (Walker.Remaining, _person.Place, Walker.Velocity));
    }

    [Fact]
    public void A_cupboard_in_the_door_ends_the_way_at_the_nearest_point_until_it_is_gone()
    {
        Walker.GoTo(new Vector2(16, 4));
        _stage.Frames(60);
        SceneObject cupboard = new("cupboard", 8.5f, 4) { Components = { new FloorBlock { Outline = Box(-1, -2, 1, 2) } } };
        _stage.Scene.Children.Add(cupboard);
        _stage.Frames(600);

        Assert.Equal(0, Walker.Remaining);
        Assert.Equal(7.8f, _person.Place.X, 0.02f); // beside the cupboard, at the wall

        cupboard.Place = new Vector2(4, 20);
        _stage.Frames(1);
        Walker.GoTo(new Vector2(16, 4));
        _stage.Frames(600);
        Assert.Equal(new Vector2(16, 4), _person.Place);
    }

    [Fact]
    public void Whoever_stands_in_furniture_steps_out_and_a_goal_within_it_is_walked_up_to()
    {
        _stage.Scene.Children.Add(new SceneObject("sofa", 4, 4) { LocalScale = new Vector3(-1, 1, 1), Components = { new FloorBlock { Outline = Box(-1, -1, 1, 1) } } });
        _person.Place = new Vector2(4.5f, 4);
        _stage.Frames(1);
        Assert.False(Walker.IsOnFloor);
        Assert.True(Walker.GoTo(new Vector2(3.5f, 4)));
        _stage.Frames(600);

        Assert.Equal(new Vector2(2.8f, 4), _person.Place, static (a, b) => Vector2.Distance(a, b) < 0.01f);
        Assert.True(Walker.IsOnFloor);
        Assert.False(Walker.GoTo(new Vector2(100, 100)));
        Assert.Equal(float.PositiveInfinity, Walker.Remaining);
    }

    [Fact]
    public void In_any_room_full_of_furniture_ways_never_cross_it()
    {
        Random dice = new(5);
        FloorPath path = new();
        for (int layout = 0; layout < 40; layout++)
        {
            SceneObject furniture = new("furniture");
            for (int i = 0; i < 12; i++)
                furniture.Children.Add(new SceneObject("piece", dice.Next(17), dice.Next(9)) { Angle = dice.Next(360), Components = { new FloorBlock { Outline = Box(-0.6f, -0.4f, 0.6f, 0.4f) } } });
            _stage.Scene.Children.Add(furniture);
            _stage.Floor.Bake();
            for (int i = 0; i < 20; i++)
                if (_stage.Floor.Path(new Vector2(dice.Next(17), dice.Next(9)), new Vector2(dice.Next(17), dice.Next(9)), path))
                    AssertOnFloor(path);
            furniture.Active = false;
        }
    }

    private void AssertOnFloor(FloorPath path)
    {
        for (int i = 2; i < path.Corners.Count; i++)
            for (float share = 0; share <= 1; share += 0.05f)
                Assert.True(_stage.Floor.Nearest(Vector2.Lerp(path.Corners[i - 1], path.Corners[i], share), 0.01f, out _));
    }

    private void Room(float left, float bottom, float right, float top) =>
        _stage.Scene.Children.Add(new SceneObject("room") { Components = { new FloorArea { Outline = Box(left, bottom, right, top) } } });

    private static Vector2[] Box(float left, float bottom, float right, float top) =>
        [new(left, bottom), new(right, bottom), new(right, top), new(left, top)];
}
