/*
 * Tries the small reusable mechanics one by one in a gallery scene: matching, dragging, growing
 * again, scenery, camera, arcs and smoothed lines. The constructor opens the gallery, and the
 * tests find their things in it by name. Carry is the whole way from finger down to finger up;
 * tests that must look while the finger is still down put the finger themselves. Things have world
 * places and fingers have screen places, so Camera.Main.ToScreen stands between the two.
 */
using System.Numerics;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Game.Oru_Tessal.Mechanics;
using Leaflock.Game.Oru_Tessal.Utility;
using Leaflock.Host;
using IslandCamera = Leaflock.Game.IslandWay.Utility.CameraController;
using NumberItem = Leaflock.Game.Oru_Tessal.MatchItem;

namespace Leaflock.Tests;

public sealed class KitTests : IDisposable
{
    private readonly GameRun _run = new();

    public KitTests()
    {
        _run.Open("MainMenu");
        _run.Player.Open(KitGallery.Template);
        _run.Run(0.2f);
    }

    public void Dispose() => _run.Dispose();

    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    public void Food_stays_in_its_own_bowl_and_flies_home_from_the_other(int bowl, bool stays)
    {
        SceneObject food = _run.Find("Food 0");
        Vector2 home = food.Place;
        int matches = 0;
        food.Get<NumberItem>()!.OnMatched += () => matches++;

        Carry(food, _run.Find($"Bowl {bowl}").Place);
        // The match counts as soon as the food is let go, while its place is checked half a second
        // later, after the flight home.
        Assert.Equal(stays ? 1 : 0, matches);
        _run.Run(0.5f);
        Assert.Equal(stays ? _run.Find($"Bowl {bowl}").Place : home, food.Place, Near);
    }

    [Fact]
    public void A_thing_taken_on_its_way_home_stays_with_the_finger()
    {
        SceneObject food = _run.Find("Food 0");
        Carry(food, new Vector2(0, 2));
        _run.Run(0.1f);
        // The food is caught at the place it has at this moment of its flight. If the flight went
        // on, the food would move during the second that follows.
        Vector2 caught = Camera.Main!.ToScreen(food.Place);
        _run.Stage.Input.PutFinger(0, TouchPhase.Began, caught);
        _run.Player.Frames(1);
        Vector2 held = food.Place;
        _run.Run(1);
        Assert.Equal(held, food.Place, Near);
    }

    /// <summary>
    /// The two distances lie on either side of the reach within which a piece goes to its slot,
    /// which ends between 0.89 and 0.91.
    /// </summary>
    [Theory]
    [InlineData(0.89f, true)]
    [InlineData(0.91f, false)]
    public void A_piece_settles_where_it_belongs_when_it_is_near_enough(float beside, bool settles)
    {
        SceneObject piece = _run.Find("map-piece-5"), slot = _run.Find("map-slot-5");
        Vector2 home = piece.Place;
        Sprite tip = _run.Find<Sprite>("map-glow-5");
        int done = 0;
        piece.Get<Puzzle>()!.OnPuzzleMatched += () => done++;
        _run.Stage.Input.PutFinger(0, TouchPhase.Began, Camera.Main!.ToScreen(piece.Place));
        _run.Run(0.4f);
        Assert.InRange(tip.Tint.A, 0.2f, 1);

        _run.Stage.Input.PutFinger(0, TouchPhase.Moved, Camera.Main.ToScreen(slot.Place + new Vector2(0, beside)));
        _run.Run(2);
        _run.Stage.Input.PutFinger(0, TouchPhase.Ended, Camera.Main.ToScreen(slot.Place + new Vector2(0, beside)));
        _run.Run(0.5f);

        Assert.Equal((settles ? 1 : 0, 0f), (done, tip.Tint.A));
        Assert.Equal(settles ? slot.Place : home, piece.Place, Near);
        Assert.Equal(!settles, piece.Get<Puzzle>()!.IsActive);
    }

    [Fact]
    public void A_magnet_takes_the_piece_out_of_the_hand_once()
    {
        SceneObject piece = _run.Find("map-piece-5");
        Puzzle puzzle = piece.Get<Puzzle>()!;
        puzzle.magnetToTarget = true;
        int ends = 0;
        puzzle.onDragEnd += () => ends++;
        Vector2 slot = _run.Find("map-slot-5").Place;
        // Three units are too far for a dropped piece to settle, so the magnet has to bring it in.
        // Carry lifts the finger only afterwards, and that must not end the drag a second time.
        Carry(piece, slot + new Vector2(-3, 0), 1);
        _run.Run(0.5f);
        Assert.Equal((1, slot), (ends, piece.Place));
    }

    [Fact]
    public void Another_apple_grows_at_home_wherever_the_last_one_went()
    {
        SceneObject apple = _run.Find("fruit-apple");
        Vector2 home = apple.Place;
        Carry(apple, new Vector2(0, 2));
        Assert.Equal(home, apple.Place);
        // Back home at once but small: the apple grows anew instead of flying back.
        Assert.InRange(apple.LocalScale.X, 0, 0.5f);

        // Not ripe yet.
        Carry(apple, new Vector2(0, 2), 0.1f);
        Assert.Equal(home, apple.Place);
        _run.Run(0.6f);
        Assert.Equal(1, apple.LocalScale.X, 0.001f);
        // This finger stays down, since a drop would put the apple back home, as above, and hide
        // whether it had followed.
        _run.Stage.Input.PutFinger(0, TouchPhase.Began, Camera.Main!.ToScreen(home));
        _run.Stage.Input.PutFinger(0, TouchPhase.Moved, Camera.Main.ToScreen(Vector2.Zero));
        _run.Run(1);
        Assert.NotEqual(home, apple.Place);
    }

    [Fact]
    public void Scenery_fills_the_picture_wherever_the_camera_goes()
    {
        Sprite[] tiles = _run.Find<MovableParallaxLayer>("Woods")._spriteRenderers;
        for (int i = 0; i < 12; i++)
        {
            // Even rounds ask for x = -15 and odd ones for 15, so from the second round on the
            // camera crosses 30 units.
            IslandCamera.AskMove(new Vector2(i % 2 * 30 - 15, 0), 1, linear: true);
            _run.Run(4);
            Rect view = Camera.Main!.View;
            // Some tile has to reach over the left edge of the view, and in the next line over the
            // right one, give or take 0.02.
            Assert.Contains(tiles, tile => tile.Bounds.Min.X <= view.Min.X + 0.02f && tile.Bounds.Max.X >= view.Min.X);
            Assert.Contains(tiles, tile => tile.Bounds.Max.X >= view.Max.X - 0.02f && tile.Bounds.Min.X <= view.Max.X);
        }
    }

    [Fact]
    public void The_camera_follows_until_a_script_moves_it()
    {
        IslandCamera camera = _run.Find<IslandCamera>("Camera");
        (camera._target, camera._offSet) = (_run.Find("Bowl 0"), new Vector2(1, 0));
        _run.Run(2);
        Assert.Equal(_run.Find("Bowl 0").Place.X + 1, camera.Owner.Place.X, 0.01f);
        Assert.Equal(0, camera.Owner.Place.Y);

        int arrived = 0;
        IslandCamera.AskMove(new Vector2(2, 1), 0.5f, () => arrived++);
        IslandCamera.AskSize(2, 0.5f);
        _run.Run(2);
        // Compared without tolerance: a scripted move ends exactly on its goal and calls back
        // once.
        Assert.Equal((1, new Vector2(2, 1), 2f), (arrived, camera.Owner.Place, Camera.Main!.Size));

        (camera._borders, camera._minVector2, camera._maxVector2) = (true, new Vector2(-2), new Vector2(2));
        IslandCamera.AskFollow(true);
        _run.Player.Frames(2);
        Assert.Equal(new Vector2(-2), camera.Owner.Place);
    }

    [Fact]
    public void What_is_asked_for_at_a_place_is_not_the_asker_itself()
    {
        Collider food = _run.Find<Collider>("Food 0"), bowl = _run.Find<Collider>("Bowl 0");
        Assert.Null(food.RaycastOneHit(default));
        food.Owner.Place = bowl.Owner.Place;
        _run.Find("fruit-apple").Place = bowl.Owner.Place;
        Assert.Equal("fruit-apple", food.RaycastOneHit(default)!.Value.Collider.Owner.Name);
        // With a limit of 1 only the apple is looked at, and it has no MatchSlot; a limit of 2
        // reaches the bowl as well.
        Assert.Null(food.RaycastManyHitsOneComponent<Game.Oru_Tessal.MatchSlot>(default, 1));
        Assert.Equal("Bowl 0", food.RaycastManyHitsOneComponent<Game.Oru_Tessal.MatchSlot>(default, 2)!.Owner.Name);
    }

    [Fact]
    public void A_bow_leads_past_a_point_beside_the_goal()
    {
        SceneObject star = _run.Find("Star");
        star.Place = default;
        star.MoveArc(new Vector2(4, 0), 1, 0, 0);
        float lowest = 0;
        // The lowest point is gathered frame by frame, because the place after the flight tells
        // nothing of the bow. A straight way would leave it at 0.
        for (int i = 0; i < 70; i++)
        {
            _run.Player.Frames(1);
            lowest = Math.Min(lowest, star.Place.Y);
        }

        Assert.InRange(lowest, -1.3f, -0.9f);
        Assert.Equal(new Vector2(4, 0), star.Place, Near);
    }

    [Fact]
    public void A_smooth_line_holds_every_given_point()
    {
        Assert.Single(LineSmoother.SmoothLine([new Vector2(3, 4)], 1));
        Vector2[] straight = LineSmoother.SmoothLine([default, new Vector2(10, 0)], 1);
        Assert.Equal(11, straight.Length);
        Assert.All(straight, static (point, i) => Assert.Equal(new Vector2(i, 0), point, Near));

        Vector3[] bends = [default, new(1.9f, 0, 0.5f), new(5, 3, 4)];
        Vector3[] line = LineSmoother.SmoothLine(bends, 1);
        // IndexOf compares exactly, so the given points must be in the line unchanged. The first
        // stretch is about 1.96 long and gets no point between its ends at step 1, which puts the
        // second bend at index 1.
        Assert.Equal([0, 1, line.Length - 1], bends.Select(point => Array.IndexOf(line, point)));
        Assert.All(line[2..^1], static point => Assert.InRange(point.Z, 0.6f, 3.9f));
    }

    private static bool Near(Vector2 a, Vector2 b) => Vector2.Distance(a, b) < 0.03f;

    /// <summary>
    /// Moves the finger in one jump and lets go after four times the given seconds, at least 0.4;
    /// the default of 0.3 holds for 1.2 seconds. The goal on the screen is worked out once at the
    /// start, so the camera has to stand still meanwhile.
    /// </summary>
    private void Carry(SceneObject thing, Vector2 to, float seconds = 0.3f)
    {
        Vector2 from = Camera.Main!.ToScreen(thing.Place), goal = Camera.Main.ToScreen(to);
        _run.Stage.Input.PutFinger(0, TouchPhase.Began, from);
        _run.Player.Frames(1);
        _run.Stage.Input.PutFinger(0, TouchPhase.Moved, goal);
        _run.Run(Math.Max(seconds, 0.1f) * 4);
        _run.Stage.Input.PutFinger(0, TouchPhase.Ended, goal);
        _run.Player.Frames(1);
    }
}
