/*
 * Checks how the Swipe component tells strokes, taps and holds apart. The constructor puts one on
 * a bare stage and has each of its static events write a word into _heard. Tests move finger 0
 * through Put and then compare the words in the order they came, so an event too many fails as
 * surely as one that is missing.
 */
using System.Numerics;
using Leaflock.Demo;
using Leaflock.Host;
using Swipe = Leaflock.Game.Scripts.Beach.Race.Swipe;

namespace Leaflock.Tests;

public sealed class StrokeTests : IDisposable
{
    private static readonly Vector2 _start = new(400, 300);

    private readonly GameRun _run = new();
    private readonly List<string> _heard = [];

    public StrokeTests()
    {
        _run.Open("MainMenu");
        _run.Player.Open(BareStage.Template);
        _run.Stage.Scene.Children.Add(new SceneObject("Road") { Components = { new Swipe() } });
        Swipe.OnSwipeLeft += () => _heard.Add("left");
        Swipe.OnSwipeRight += () => _heard.Add("right");
        Swipe.OnSwipeUp += () => _heard.Add("up");
        Swipe.OnSwipeDown += () => _heard.Add("down");
        Swipe.OnMouseClickUpFast += _ => _heard.Add("tap");
        Swipe.OnMouseClickUpLong += _ => _heard.Add("long tap");
        Swipe.OnHoldLongBeforeSwipe += _ => _heard.Add("held");
    }

    public void Dispose() => _run.Dispose();

    /// <summary>
    /// Offsets are in screen units from the start, with up positive. 10 sideways is too short for a
    /// stroke and 20 is enough; when both ways are equally long, as with 20 and 20, the vertical
    /// one wins.
    /// </summary>
    [Theory]
    [InlineData(20, 5, "right")]
    [InlineData(20, 25, "up")]
    [InlineData(20, 20, "up")] // right between both
    [InlineData(20, -25, "down")]
    [InlineData(10, 0, "")]
    [InlineData(-20, 5, "left")]
    [InlineData(-20, 25, "up")]
    [InlineData(-20, -25, "down")]
    [InlineData(5, 30, "up")]
    [InlineData(-5, 30, "up")]
    [InlineData(5, -30, "down")]
    [InlineData(-5, -30, "down")]
    [InlineData(0, 5, "")]
    public void A_stroke_goes_where_it_mostly_leads(float x, float y, string direction)
    {
        Put(TouchPhase.Began, default);
        Put(TouchPhase.Moved, new Vector2(x, y));

        // One stroke a press, however far it goes on.
        if (direction != "")
            Put(TouchPhase.Moved, new Vector2(-x, -y) * 20);
        // Left out for the short moves, since twenty times as far would be a real stroke.
        Assert.Equal(direction == "" ? [] : [direction], _heard);
    }

    /// <summary>
    /// Holding is reported while the finger still rests, hence before the long tap that follows on
    /// release. After a stroke the release is no tap at all.
    /// </summary>
    [Theory]
    [InlineData(0.2f, 0, "tap")]
    [InlineData(0.5f, 0, "held,long tap")]
    [InlineData(0.1f, 300, "right")]
    public void A_finger_that_comes_up_where_it_went_down_has_tapped(float seconds, float x, string heard)
    {
        Put(TouchPhase.Began, default);
        _run.Run(seconds);
        Put(TouchPhase.Moved, new Vector2(x, 0));
        Put(TouchPhase.Ended, new Vector2(x, 0));
        Assert.Equal(heard, string.Join(',', _heard));
    }

    [Fact]
    public void Another_stroke_counts_from_where_it_is_watched_for_again()
    {
        Put(TouchPhase.Began, default);
        Put(TouchPhase.Moved, new Vector2(100, 0));
        // Watching begins again after 0.1 s, with the finger resting at 100. Going to 80 is then
        // 20 to the left, though it is still far to the right of where the press began.
        _run.Find<Swipe>("Road").StartWatchingSwipe(0.1f);
        _run.Run(0.2f);
        Put(TouchPhase.Moved, new Vector2(80, 0));
        Assert.Equal(["right", "left"], _heard);
    }

    /// <summary>
    /// The way is counted from _start, not from the last position. The two frames let the touch be
    /// handled before the next one replaces it.
    /// </summary>
    private void Put(TouchPhase phase, Vector2 way)
    {
        _run.Stage.Input.PutFinger(0, phase, _start + way);
        _run.Player.Frames(2);
    }
}
