/*
 * Tests pushing and zooming the view of the house with fingers and the wheel. Open loads the house
 * for each test, touches are given in pixels of the screen, and the results are read from the
 * camera's place and its Size, where a smaller Size means nearer. Tests in which something is
 * carried, or many fingers are at work, end with AssertCanPush, because a hold that isn't released
 * would show only at the next push. Some limits are soft: the view may pass them for a while and
 * then springs back, so such tests look twice.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.View;

public sealed class PushingTests
{
    /// <summary>
    /// A place on the screen where a finger grabs the house itself. The pushes below rely on
    /// nothing else lying there, except where a test puts a ball under the finger.
    /// </summary>
    private static readonly Vector2 _lawn = new(250, 60);

    [Fact]
    public void The_grabbed_point_stays_under_the_finger()
    {
        using GameRun game = Open();
        // The point of the world under the finger at the start must be the one under it at the
        // goal, to within 0.02 units.
        Vector2 grabbed = Camera.Main!.ToWorld(_lawn), goal = _lawn + new Vector2(200, 20);
        game.Player.Hold(_lawn, goal);
        Assert.True(Vector2.Distance(grabbed, Camera.Main.ToWorld(goal)) < 0.02f);
        Assert.True(CameraObserve.Instance!.IsScrollingNow);

        game.Player.LetGo(goal);
        game.Run(0.1f);
        Assert.False(CameraObserve.Instance.IsScrollingNow);
    }

    [Theory]
    [InlineData(0.2f, true)]
    [InlineData(0.4f, false)]
    public void Only_a_quick_push_glides_on(float seconds, bool glides)
    {
        using GameRun game = Open();
        // The way is the same 250 pixels in both rows, so only the speed differs: 1250 pixels a
        // second glide on, 625 don't.
        game.Drag(_lawn, _lawn + new Vector2(250, 0), seconds);
        // Taken as the finger leaves. A push to the right moves the camera to the left, so a glide
        // makes its X smaller still and the difference positive.
        float left = Camera.Main!.Owner.Place.X;
        game.Run(1);
        Assert.Equal(glides, left - Camera.Main.Owner.Place.X > 0.05f);
    }

    [Fact]
    public void At_the_edge_it_springs_back_a_little()
    {
        using GameRun game = Open();
        for (int i = 0; i < 4; i++)
            game.Drag(_lawn, _lawn + new Vector2(900, 0), 0.5f);
        CameraObserve view = CameraObserve.Instance!;
        Assert.Equal(view.CamPosMin.X, Camera.Main!.Owner.Place.X, 0.2f);
        game.Run(2);
        // During the push the camera may go as far as CamPosMin, but it comes to rest one unit
        // inside it.
        Assert.Equal(view.CamPosMin.X + 1, Camera.Main.Owner.Place.X, 0.01f);
    }

    /// <summary>
    /// Fingers that part bring the view nearer, down to 4; fingers that close take it away, up to
    /// 12. While they are down it may go about one further, to 3 or 13, which the first comparison
    /// allows.
    /// </summary>
    [Theory]
    [InlineData(100, 900, 4)]
    [InlineData(900, 100, 12)]
    public void Two_fingers_zoom_and_beyond_the_limit_it_springs_back(float from, float to, float size)
    {
        using GameRun game = Open();
        game.Pinch(new Vector2(640, 400), from, to);
        Assert.Equal(size, Camera.Main!.Size, 1.01f);
        game.Run(1);
        Assert.Equal(size, Camera.Main.Size, 0.001f);
    }

    /// <summary>
    /// The wheel goes to the outer limits, 3 and 13, one beyond those at which a pinch comes to
    /// rest, and stays there while it turns.
    /// </summary>
    [Theory]
    [InlineData(1, 3)]
    [InlineData(-1, 13)]
    public void A_wheel_that_turns_on_and_on_holds_the_view_still_at_its_limit(int turn, float size)
    {
        using GameRun game = Open();
        for (int i = 0; i < 30; i++)
        {
            game.Stage.Input.PutWheel(new Vector2(900, 400), turn);
            game.Run(0.1f);
            // The first sixteen turns are for getting there. From then on the size must not
            // tremble, as it would if each turn were followed by a spring back.
            if (i > 15)
                Assert.Equal(size, Camera.Main!.Size, 0.001f);
        }

        // And a turn back is felt at once.
        game.Stage.Input.PutWheel(new Vector2(900, 400), -turn);
        game.Run(0.2f);
        Assert.True(Math.Abs(Camera.Main!.Size - size) > 0.3f);
    }

    /// <summary>
    /// The number is the distance in pixels from the middle of the button. On the button itself the
    /// wheel does nothing; 60 pixels beside it the view must already zoom.
    /// </summary>
    [Theory]
    [InlineData("Open games", 0, false)]
    [InlineData("Open games", 60, true)]
    [InlineData("Open games", 120, true)]
    [InlineData("Pause", -100, true)]
    public void A_wheel_zooms_close_beside_a_button_but_not_on_it(string button, float right, bool zooms)
    {
        using GameRun game = Open();
        float before = Camera.Main!.Size;
        game.Stage.Input.PutWheel(game.PlaceOf(button) + new Vector2(right, 0), 1);
        game.Run(0.5f);
        Assert.Equal(zooms, Math.Abs(Camera.Main.Size - before) > 0.3f);
    }

    [Fact]
    public void A_house_smaller_than_the_window_rests_in_its_middle()
    {
        using GameRun game = Open();
        game.Stage.Device.Screen = new Vector2(3000, 800);
        // Zooms out until the wide window shows more than the whole width of the house. The camera
        // then has no room to either side and must stand at X 0.5, even after quick pushes that
        // would glide elsewhere.
        game.Pinch(new Vector2(640, 400), 600, 200);
        game.Run(1);
        for (int i = 0; i < 20; i++)
        {
            game.Drag(_lawn, _lawn + new Vector2(i % 2 == 0 ? 300 : -300, 0), 0.1f);
            Assert.Equal(0.5f, Camera.Main!.Owner.Place.X, 0.001f);
        }
    }

    [Fact]
    public void What_vanishes_in_the_hand_doesnt_hold_the_house()
    {
        using GameRun game = Open();
        SceneObject ball = DragTests.Ball(Camera.Main!.ToWorld(_lawn));
        game.Stage.Scene.Children.Add(ball);
        game.Run(0.1f);
        game.Player.Hold(_lawn, _lawn + new Vector2(50, 0));
        Assert.False(CameraObserve.Instance!.Enabled);
        // The ball goes before the finger does, so it can't give the view free by being let go.
        // Pushing has to work again all the same.
        ball.Destroy();
        game.Player.LetGo(_lawn);
        game.Run(0.1f);
        AssertCanPush(game);
    }

    [Fact]
    public void While_one_hand_still_carries_something_the_house_stands()
    {
        using GameRun game = Open();
        Input input = game.Stage.Input;
        Vector2 left = new(500, 400), right = new(780, 400);
        SceneObject[] balls = [DragTests.Ball(Camera.Main!.ToWorld(left)), DragTests.Ball(Camera.Main.ToWorld(right))];
        foreach (SceneObject ball in balls)
            game.Stage.Scene.Children.Add(ball);
        game.Run(0.1f);
        input.PutFinger(0, TouchPhase.Began, left);
        input.PutFinger(1, TouchPhase.Began, right);
        game.Run(0.1f);
        input.PutFinger(0, TouchPhase.Ended, left);
        // The first ball is down and half a second has passed, so a view wrongly set free by it
        // would show in the moves that follow.
        game.Run(0.5f);

        Vector2 before = Camera.Main.Owner.Place;
        for (int i = 1; i <= 20; i++)
        {
            input.PutFinger(1, TouchPhase.Moved, right - new Vector2(10 * i, 0));
            game.Run(1 / 60f);
        }

        Assert.Equal(before, Camera.Main.Owner.Place);
        input.PutFinger(1, TouchPhase.Ended, left);
        game.Run(0.1f);
        AssertCanPush(game);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void Whatever_many_fingers_do_the_house_can_be_pushed_afterwards(int seed)
    {
        using GameRun game = Open();
        // A fixed seed gives the same play in each run, so a failing row can be repeated.
        Random dice = new(seed);
        bool[] isDown = new bool[4];
        for (int i = 0; i < 3000; i++)
        {
            Vector2 place = new(dice.Next(1280), dice.Next(800));
            int finger = dice.Next(4);
            // One step in twelve puts the chosen finger down or lifts it. Otherwise a finger that
            // is down jumps to the new place, and for one that is up the wheel turns in one case
            // of forty, by -3 to 3, as the upper bound is left out.
            if (dice.Next(12) == 0)
                isDown[finger] = Put(finger, !isDown[finger], place);
            else if (isDown[finger])
                game.Stage.Input.PutFinger(finger, TouchPhase.Moved, place);
            else if (dice.Next(40) == 0)
                game.Stage.Input.PutWheel(place, dice.Next(-3, 4));

            game.Run(1 / 60f);
            Camera view = Camera.Main!;
            Assert.InRange(view.Size, 2.99f, 13.01f);
            Assert.True(float.IsFinite(view.Owner.Place.X + view.Owner.Place.Y));
        }

        // Lifts what the dice left down; a finger still on the screen would keep the view from
        // coming to rest between 4 and 12.
        for (int finger = 0; finger < 4; finger++)
            if (isDown[finger])
                Put(finger, false, _lawn);
        game.Run(1.5f);
        Assert.InRange(Camera.Main!.Size, 4 - 0.001f, 12.001f);
        Assert.False(TouchZoomController.Instance!.InPinching);
        AssertCanPush(game);

        bool Put(int finger, bool down, Vector2 place)
        {
            game.Stage.Input.PutFinger(finger, down ? TouchPhase.Began : TouchPhase.Ended, place);
            return down;
        }
    }

    private static void AssertCanPush(GameRun game)
    {
        // From wherever it stands there is room to the middle.
        Camera.Main!.Size = 5;
        game.Run(0.1f);
        // Pushes towards the middle, where there is room: a camera at X above 0 has to go left, so
        // the finger goes right.
        float way = Camera.Main.Owner.Place.X > 0 ? 300 : -300;
        // If the place is taken, the loop below tries others in steps of 50 pixels against the
        // coming push, which keeps room on the screen for its 300 pixels.
        Vector2 sky = new(640, 790), before = Camera.Main.Owner.Place;

        // Somebody may have been put there, or a panel have come up.
        while (game.Stage.Input.IsOverInterface(sky) || game.Stage.Physics.At(Camera.Main.ToWorld(sky))?.Owner.Get<MouseDrag>() is not null)
            sky.X -= way / 6;
        game.Drag(sky, sky + new Vector2(way, 0), 0.5f);
        Assert.True(Vector2.Distance(before, Camera.Main.Owner.Place) > 1);
    }

    /// <summary>
    /// The caller owns the game and has to dispose of it.
    /// </summary>
    private static GameRun Open()
    {
        GameRun game = new();
        game.Open("HouseInside");
        game.Run(0.5f);
        return game;
    }
}
