/*
 * Plays fingers on a round pad and compares what its SwipeManager tells, word by word, with a
 * list. Open builds the pad and has the start, the end and the way of a swipe written into that
 * list in the order they are raised. Put then sets one finger to a place in the world and runs a
 * frame, so that each phase has a frame of its own.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

public sealed class SwipeTests
{
    [Theory]
    [InlineData(CheckMode.Horizontal, 1.1f, 2, "Right_Swipe")]
    [InlineData(CheckMode.Horizontal, 0.9f, 2, "")]
    [InlineData(CheckMode.Vertical, 2, -1.1f, "Down_Swipe")]
    [InlineData(CheckMode.All, -2, 1.5f, "Left_Swipe")]
    [InlineData(CheckMode.All, -2, 2, "Up_Swipe")] // between the two it counts as upright
    public void A_finger_that_goes_far_enough_swipes_once(CheckMode mode, float x, float y, string expected)
    {
        using GameRun game = Open(mode, out _, out List<string> told);
        Put(game, 0, TouchPhase.Began, default);
        // Five equal steps: 1.1 goes by 0.22 a frame and passes the needed length of 1 only at the
        // last. The jump back to the start after it is just as long, yet must not tell a second
        // swipe.
        for (int i = 1; i <= 5; i++)
            Put(game, 0, TouchPhase.Moved, new Vector2(x, y) * i / 5);
        Put(game, 0, TouchPhase.Moved, default);
        Put(game, 0, TouchPhase.Ended, default);

        Assert.Equal(["start", .. expected.Split(' ', StringSplitOptions.RemoveEmptyEntries), "up"], told);
    }

    [Fact]
    public void A_second_finger_elsewhere_on_it_is_no_swipe_of_the_first()
    {
        using GameRun game = Open(CheckMode.All, out _, out List<string> told);
        Put(game, 0, TouchPhase.Began, new Vector2(-0.9f, 0));
        Put(game, 1, TouchPhase.Began, new Vector2(0.9f, 0));
        // The fingers are 1.8 apart, more than the length of 1: taken for the way of one finger,
        // they would make a swipe to the right.
        game.Run(0.2f);
        Assert.Equal(["start", "start"], told);
    }

    [Fact]
    public void Switched_off_it_tells_only_of_the_end()
    {
        using GameRun game = Open(CheckMode.All, out SwipeManager swipes, out List<string> told);
        swipes.SetTouchActive(false);
        Put(game, 0, TouchPhase.Began, default);
        Put(game, 0, TouchPhase.Moved, new Vector2(0, 2));
        swipes.SetTouchActive(true); // its way began while nobody looked
        game.Run(0.1f);
        Put(game, 0, TouchPhase.Ended, new Vector2(0, 2));
        Assert.Equal(["up"], told);
    }

    private static GameRun Open(CheckMode mode, out SwipeManager swipes, out List<string> told)
    {
        GameRun game = new();
        game.Open("BareStage");
        // A lambda can't capture an out parameter, so the handlers write to the same list through
        // this local.
        List<string> heard = told = [];
        swipes = new SwipeManager { checkMode = mode, needSwipeLegth = 1 };
        swipes.OnTouchStart += () => heard.Add("start");
        swipes.OnTouchUp += () => heard.Add("up");
        swipes.OnSwipe += way => heard.Add($"{way}");
        game.Stage.Scene.Children.Add(new SceneObject("Pad") { Components = { new CircleCollider { Radius = 1, IsTrigger = true }, swipes } });
        game.Run(0.1f);
        return game;
    }

    private static void Put(GameRun game, int finger, TouchPhase phase, Vector2 place)
    {
        game.Stage.Input.PutFinger(finger, phase, Camera.Main!.ToScreen(place));
        game.Player.Frames(1);
    }
}
