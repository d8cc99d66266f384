using System.Numerics;
using Leaflock.Host;

namespace Leaflock.Tests;

public sealed class InputTests
{
    private readonly Stage _stage = new();

    [Fact]
    public void A_tap_between_two_frames_arrives_in_two_and_loses_no_move()
    {
        _stage.Input.PutFinger(3, TouchPhase.Began, new Vector2(10, 10));
        _stage.Input.PutFinger(3, TouchPhase.Moved, new Vector2(12, 10));
        _stage.Input.PutFinger(3, TouchPhase.Moved, new Vector2(15, 14));
        _stage.Input.PutFinger(3, TouchPhase.Ended, new Vector2(20, 20));
        _stage.Input.PutFinger(3, TouchPhase.Began, new Vector2(50, 50));

        Assert.Equal(new Touch(3, TouchPhase.Began, new Vector2(10, 10), default), Assert.Single(NextTouches()));
        Assert.Equal(new Touch(3, TouchPhase.Ended, new Vector2(20, 20), new Vector2(10, 10)), Assert.Single(NextTouches()));
        Assert.Equal(new Touch(3, TouchPhase.Began, new Vector2(50, 50), default), Assert.Single(NextTouches()));
        Assert.Equal(TouchPhase.Still, Assert.Single(NextTouches()).Phase);
    }

    [Fact]
    public void The_left_button_is_the_first_finger_and_the_mouse()
    {
        _stage.Input.PutMouse(new Vector2(5, 5), held: false);
        Assert.Empty(NextTouches());
        Assert.Equal(new Vector2(5, 5), _stage.Input.MousePlace);

        _stage.Input.PutMouse(new Vector2(6, 5), held: true);
        _stage.Input.PutMouse(new Vector2(6, 5), held: false);
        Assert.Equal((0, TouchPhase.Began), NextTouches().Select(static t => (t.Finger, t.Phase)).Single());
        Assert.Equal((true, true, false), (_stage.Input.MouseDown, _stage.Input.MouseHeld, _stage.Input.MouseUp));
        Assert.Equal(TouchPhase.Ended, NextTouches().Single().Phase);
        Assert.Equal((false, false, true), (_stage.Input.MouseDown, _stage.Input.MouseHeld, _stage.Input.MouseUp));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void The_wheel_spreads_or_closes_two_fingers_over_several_frames(int steps)
    {
        _stage.Input.PutWheel(new Vector2(400, 300), steps);
        _stage.Frame(0);
        List<float> distances = [];
        while (NextTouches() is { Count: 2 } fingers)
            distances.Add(fingers[1].Place.X - fingers[0].Place.X);

        Assert.True(distances.Count >= 4);
        Assert.Equal(distances.Order(), steps > 0 ? distances : Enumerable.Reverse(distances));
        Assert.Equal(40, Math.Abs(distances[^1] - distances[0]), 4f);
        Assert.Empty(_stage.Input.Touches);
    }

    [Fact]
    public void A_key_that_goes_down_and_up_between_frames_is_still_pressed_once()
    {
        _stage.Input.PutKey(Key.A, down: true);
        _stage.Input.PutKey(Key.A, down: false);
        _stage.Frame(0);
        Assert.Equal((true, true), (_stage.Input.Pressed(Key.A), _stage.Input.Held(Key.A)));
        _stage.Frame(0);
        Assert.Equal((false, false), (_stage.Input.Pressed(Key.A), _stage.Input.Held(Key.A)));
    }

    private IReadOnlyList<Touch> NextTouches()
    {
        _stage.Frame(0);
        return _stage.Input.Touches;
    }
}
