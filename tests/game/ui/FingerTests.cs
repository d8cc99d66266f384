/*
 * Checks the pointing hand that shows a player what to do: the gestures themselves, and the hints
 * that aim them at things. Every test starts on a bare stage with a canvas and one button as a
 * target, set up by the constructor and ended by Dispose, since xUnit makes a new instance for
 * each case. Tests start a tutorial or hint, run time on and look at whether a hand is active and
 * where its tip lies. Waiting times are part of the checks, so a change to the hints' delays can
 * break them.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Game.Kelmo_Tutorials;
using Leaflock.Host;

namespace Leaflock.Tests;

public sealed class FingerTests : IDisposable
{
    private readonly GameRun _game = new();
    private readonly SceneObject _button = new("Target") { Components = { Area.At(0, 0, 200, 300, 100, 100), new Image() } };

    public FingerTests()
    {
        _game.Open("BareStage");
        _game.Stage.Scene.Children.Add(new SceneObject("Canvas") { Components = { new Canvas() }, Children = { _button } });
    }

    /// <summary>
    /// Hidden hands count too, so a test can tell a hand that is used again from one that was made
    /// anew.
    /// </summary>
    private IReadOnlyList<Finger> Hands => _game.Stage.Scene.GetAllBelow<Finger>(alsoInactive: true);

    private bool IsSeen => Hands.Any(static hand => hand.Owner.IsActive);

    /// <summary>
    /// Compares on the screen, with 3 units of play. Both places are read at the moment of the
    /// call, so it can be used while things are moving.
    /// </summary>
    private void AssertPointsAt(string thing)
    {
        // Not that of the picture, which lifts and bends its finger.
        Vector2 tip = _game.Find<Image>("Hand").Owner.Parent!.Get<Area>()!.ScreenBounds.Center, place = _game.PlaceOf(thing);
        Assert.True(Vector2.Distance(tip, place) < 3, $"{tip} in place of {place}, where {thing} is");
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Gestures_follow_one_another_and_repeat()
    {
        string order = "";
        int ends = 0;
        // Each gesture reports its end in every loop, the tutorial only once after the last: three
        // rounds give ABABAB and one end.
        new FingerTutorial(new Tap(Vector2.Zero).OnComplete(() => order += "A"), new Shake(Vector2.One).OnComplete(() => order += "B"))
            .SetLoops(3).OnComplete(() => ends++).Play();

        _game.Run(15);

        Assert.Equal(("ABABAB", 1), (order, ends));
        Assert.False(IsSeen);
    }

    [Fact]
    public void A_gesture_without_an_end_ends_on_request_only()
    {
        int ends = 0;
        FingerTutorial tutorial = new FingerTutorial(new Tap(Vector2.Zero).SetLoops(-1)).OnComplete(() => ends++);
        tutorial.Play();
        _game.Run(20);
        Assert.Equal(0, ends);

        // The end is reported within the call itself, as no time runs before the count is read.
        tutorial.NextStep();
        Assert.Equal(1, ends);
        Assert.False(tutorial.IsPlaying);
    }

    [Fact]
    public void A_hint_that_follows_another_keeps_its_hand()
    {
        FingerTutorial next = null!;
        // The second hint starts inside the first one's end event, so whatever the first does to
        // finish must not hide the hand the second has just taken.
        new FingerTutorial(new Tap(Vector2.Zero)).OnComplete(() => (next = new FingerTutorial(new Shake(Vector2.Zero).SetLoops(-1))).Play()).Play();

        _game.Run(3);

        Assert.True(next.IsPlaying && IsSeen);
    }

    [Fact]
    public void A_touched_hint_comes_again_with_the_same_hand()
    {
        FingerMakeClick hint = new() { _abortOnClick = true };
        _game.Stage.Scene.Add(hint);
        hint.Play(_button);
        for (int i = 0; i < 4; i++)
        {
            _game.Run(0.3f);
            // The tap lands away from the button: any touch sends the hint off, not just the right
            // one.
            _game.Tap(new Vector2(900, 600));
            _game.Run(0.1f);
            Assert.False(IsSeen);
            // The hand is gone 0.1 seconds after the tap and must be back 2.2 seconds later. Four
            // rounds show that this goes on and doesn't work just once.
            _game.Run(2.2f);
            Assert.True(IsSeen);
        }

        Assert.Single(Hands);
        hint.Stop();
        // Longer than the hint needs to return after a touch, so a return still pending when Stop
        // was called would show.
        _game.Run(5);
        Assert.False(IsSeen);
    }

    [Fact]
    public void The_view_comes_back_to_where_a_hint_leads()
    {
        _game.Open("HouseInside");
        SceneObject goal = new("Goal") { Place = Camera.Main!.Owner.Place };
        _game.Stage.Scene.Children.Add(goal);
        FingerMakeClick hint = new();
        _game.Stage.Scene.Add(hint);
        hint.Play(goal);
        for (int i = 0; i < 4; i++)
            _game.Drag(new Vector2(200, 700), new Vector2(1000, 100));
        // Makes sure that the drags did push the goal out of view; otherwise the end of the test
        // would prove nothing.
        Assert.False(Camera.Main.View.Contains(goal.Place));
        _game.Run(3);
        Assert.False(IsSeen); // it would point out of the picture
        _game.Run(7);
        Assert.True(Camera.Main.View.Contains(goal.Place));
    }

    [Fact]
    public void The_panel_comes_back_in_which_a_hint_begins()
    {
        // The palm goes into the collection before the house opens, and the hint is then aimed at
        // its entry in the panel.
        ProductCollection.Add(Products.Of(Thing.Palm).Value.ParseProductSE());
        _game.Open("HouseInside");
        _game.Run(3);
        FingerMakeClick hint = new();
        _game.Stage.Scene.Add(hint);
        hint.Play(_game.Find("Items/Palm"));
        UIProductCollectionPanel.Instance!.Hide();
        // The panel may stay hidden for a while: still away after 5 seconds, back by 10.
        _game.Run(5);
        Assert.False(UIProductCollectionPanel.Instance.IsShown);
        _game.Run(5);
        Assert.True(UIProductCollectionPanel.Instance.IsShown);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_finger_stays_on_what_to_tap(bool hangsOnIt)
    {
        FingerClickHint hint = hangsOnIt ? new FingerMakeClickLocal() : new FingerMakeClick();
        _game.Stage.Scene.Add(hint);
        hint.Play(_button);

        // Its panel springs in, and the view turns.
        _button.Get<Area>()!.SpotTo(new Vector2(700, 250), 0.3f);
        Camera.Main!.Owner.MoveTo(new Vector2(5, 3), 0.6f);
        // By 0.4 seconds the button has arrived but the camera is still on its way, so a place
        // remembered from the start of the hint would be wrong on both counts.
        _game.Run(0.4f);

        AssertPointsAt("Target");
    }

    [Fact]
    public void A_drag_takes_hold_where_each_thing_is_by_then_and_ends_where_the_goal_is()
    {
        SceneObject first = new("First", 3, 1), second = new("Second", -4, 2);
        _game.Stage.Scene.Children.Add(first);
        _game.Stage.Scene.Children.Add(second);
        FingerDragNDrop hint = new() { _dragTime = 1 };
        _game.Stage.Scene.Add(hint);
        hint.Play([first, second], _button, loopsCount: 2);

        first.MoveTo(new Vector2(-3, -2), 8);
        second.MoveTo(new Vector2(4, -1), 8);
        _button.Get<Area>()!.SpotTo(new Vector2(900, 600), 8);
        Camera.Main!.Owner.MoveTo(new Vector2(1, 1), 8);
        // With L for the length of the press, one drag takes L to press, 1 second to move and L to
        // lift. The checks fall at L/2, half way through the press, and at 1.5 L + 1, half way
        // through the lift. Two loops over two things make four drags.
        foreach (string thing in new[] { "First", "Second", "First", "Second" })
        {
            _game.Run(FingerUtils.TAP_DOWN_ANIM_LENGTH / 2);
            AssertPointsAt(thing);
            _game.Run(FingerUtils.TAP_DOWN_ANIM_LENGTH + 1);
            AssertPointsAt("Target");
            _game.Run(FingerUtils.TAP_DOWN_ANIM_LENGTH / 2);
        }
    }

    [Theory]
    [InlineData(60, 60, false)]
    [InlineData(160, 60, false)]
    [InlineData(640, 60, true)]
    [InlineData(1220, 60, false)]
    [InlineData(1220, 400, true)]
    public void The_whole_hand_is_seen_at_the_edges_too(float x, float y, bool hangsOnIt)
    {
        _button.Get<Area>()!.Spot = new Vector2(x, y);
        FingerClickHint hint = hangsOnIt ? new FingerMakeClickLocal() : new FingerMakeClick();
        _game.Stage.Scene.Add(hint);
        hint.Play(_button);
        _game.Run(0.1f);

        Rect hand = _game.Find<Image>("Hand").Area.ScreenBounds;

        // The screen is 1280 by 800. The whole picture of the hand has to fit, not just its tip,
        // even for a target 60 from an edge.
        Assert.True(hand.Min.X >= 0 && hand.Min.Y >= 0 && hand.Max.X <= 1280 && hand.Max.Y <= 800, hand.ToString());
    }

    [Fact]
    public void A_new_scene_gets_a_new_hand()
    {
        // This endless hint is never stopped, so the next scene opens while its hand is still in
        // use.
        new FingerTutorial(new Tap(Vector2.Zero).SetLoops(-1)).Play();
        _game.Open("MainMenu");
        new FingerTutorial(new Tap(Vector2.Zero).SetLoops(-1)).Play();
        _game.Run(0.1f);

        Assert.True(IsSeen);
    }

    /// <summary>
    /// The longer side picks the axis and its sign the direction: for (-3, 2), 3 beats 2, so it
    /// goes sideways, and the minus makes it left.
    /// </summary>
    [Theory]
    [InlineData(2, 2, "Swipe_Right_Stationary")] // a tie counts as sideways
    [InlineData(-3, 2, "Swipe_Left_Stationary")]
    [InlineData(1, 2, "Swipe_Up_Stationary")]
    [InlineData(1, -2, "Swipe_Down_Stationary")]
    public void A_stroke_is_shown_by_its_longer_side(float x, float y, string motion) =>
        Assert.Equal(motion, new Swipe(Vector2.Zero, new Vector2(x, y)).Animation);

    [Fact]
    public void The_hand_knows_every_motion_that_gestures_ask_for()
    {
        FingerSkeleton hand = FingerManager.GetAvaliableFinger().skeleton;
        // Motions are looked up by the names of the enum values, so a value added or renamed
        // without a matching motion in the skeleton fails here.
        IEnumerable<string> wanted = Enum.GetNames<FingerAnimations>().Where(static name => name != "None")
            .Concat(Enum.GetNames<RotationType>().Select(static name => "Twist_" + name));

        Assert.All(wanted, name => Assert.True(hand.Has(name), name));
    }
}
