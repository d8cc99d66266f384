/*
 * Plays the raft-building scene from start to finish through simulated touches and checks which
 * story step is current after them. A test opens the scene with Enter and then calls the step
 * helpers in story order, because several of them first wait for their own step and would run into
 * that wait's limit if called early. World places become screen places in ToScreen, and Trace and
 * Put feed them to the input while advancing frames. The tests share no world: the constructor
 * opens the main menu in a new GameRun, and Dispose ends it.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.CrossingRiver;
using Leaflock.Game.Minigame2;
using Leaflock.Game.Oru_Tessal;
using Leaflock.Game.PhotoMakerCamera;
using Leaflock.Game.Yard;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>Builds the raft with one finger, as a child does, and with all that small hands do besides.</summary>
public sealed class RaftYardTests : IDisposable
{
    private readonly GameRun _run = new();

    public RaftYardTests() => _run.Open("MainMenu");

    /// <summary>
    /// Looked up anew at each use, so it follows the scene when a test opens or restarts it.
    /// </summary>
    private YardStory Story => _run.Find<YardStory>("Story");

    public void Dispose() => _run.Dispose();

    [Fact]
    public void From_the_first_log_to_the_photo_on_the_board()
    {
        Enter();
        LayLogs();
        PullSail();
        TurnCrank(1);
        TraceStar();
        Paint();
        Rub();
        TakePhoto();

        Assert.Equal(1, SpritesRepository.GetTextureCount(CollectionType.PhotoAlbum));
        Assert.Single(_run.Find<PhotoBoard>("Cork board")._cards, static card => card.Owner.IsActive);
        _run.Tap("Again");
        _run.Until(() => Current<LogsStep>());
        _run.Player.Press(Key.Escape);
        _run.Until(static () => SceneLoader.GetCurrentScene() == Scenes.HouseInside);
    }

    [Fact]
    public void A_log_whose_turn_has_not_come_flies_home()
    {
        Enter();
        _run.Until(() => Current<LogsStep>());
        SceneObject third = _run.Find("Log 3");
        Vector2 home = third.Place;
        // Log 3 is dropped on the very spot where LayLogs drops the logs, so its turn is the one
        // thing wrong with it.
        _run.Drag(_run.PlaceOf("Log 3"), ToScreen(default));
        _run.Run(1);

        Assert.Equal((true, false), (third.Active, Slots().Any(static slot => slot.IsOpened)));
        Assert.True(Vector2.Distance(home, third.Place) < 0.01f);

        // The refused log must still be usable: laid in the order 1, 2, 3 it is accepted and goes
        // inactive.
        LayLogs();
        Assert.False(third.Active);
    }

    [Fact]
    public void Whoever_does_nothing_sees_a_star_and_then_a_hand()
    {
        Enter();
        _run.Until(() => Current<LogsStep>());
        _run.Until(() => _run.Find("Star hint").LocalScale.X > 0.5f, 4);
        _run.Until(() => Story._hand.isHint, 8);

        // Hold leaves the finger down, so the check shows that the hand vanishes at the touch
        // itself and not at the release.
        _run.Player.Hold(_run.PlaceOf("Log 1"), ToScreen(default));
        Assert.False(Story._hand.isHint);
        _run.Player.LetGo(ToScreen(default));
    }

    [Fact]
    public void A_finger_that_does_as_the_hand_does_gets_on()
    {
        Enter();
        LayLogs();
        PullSail();
        FollowHand();
        _run.Until(() => Current<StarStep>());
        FollowHand();
        _run.Until(() => Current<PaintStep>());
        Paint();
        FollowHand();
        _run.Until(() => Current<PhotoStep>());
    }

    [Fact]
    public void Whoever_only_taps_is_shown_the_crank_and_gets_his_star()
    {
        Enter();
        LayLogs();
        PullSail();
        // Two rounds, because the hand must come back after a second useless tap as well.
        for (int i = 0; i < 2; i++)
        {
            _run.Tap("yard-crank");
            _run.Run(5);
            Assert.True(Story._hand.isHint);
        }

        TurnCrank(1);
        _run.Until(() => Current<StarStep>());
        // ShowWay fills the list with the points the hand would visit. Each gets a short press
        // that starts and ends on one spot, so the star has to accept separate touches without a
        // drawn line.
        List<Vector2> tips = [];
        Story.Current!.ShowWay(tips);
        foreach (Vector2 tip in tips)
            _run.Drag(ToScreen(tip), ToScreen(tip), 0.1f);
        _run.Until(() => Current<PaintStep>());
    }

    [Fact]
    public void Two_fingers_and_a_break_in_the_middle_spoil_nothing()
    {
        Enter();
        LayLogs();
        _run.Until(() => Current<SailStep>());

        _run.Run(1.2f);

        // Half up, while another finger comes down on the same handle.
        Vector2 handle = _run.PlaceOf("Cord"), half = handle + new Vector2(0, 150);
        // Finger 1 lands and lifts while finger 0 holds the cord. Letting go halfway must then
        // leave the sail step unfinished and bring the cord back to a height of about 0, from
        // where PullSail can start afresh.
        Put(TouchPhase.Began, 0, handle);
        Put(TouchPhase.Began, 1, handle);
        Put(TouchPhase.Moved, 0, half);
        _run.Run(0.2f);
        Put(TouchPhase.Ended, 1, handle);
        Put(TouchPhase.Ended, 0, half);
        _run.Run(1);
        Assert.True(Current<SailStep>());
        Assert.Equal(0, _run.Find("Cord").Place.Y, 0.1f);
        PullSail();

        // Half around, the wrong way, and the rest.
        TurnCrank(0.5f);
        Assert.True(Current<AnchorStep>());
        // Progress is read after the finger has lifted. Turning backwards may neither add to it
        // nor take from it. The strokes cover 39/72 and 63/72 of a turn, so neither is a whole
        // turn by itself, but together they are.
        float before = _run.Find<SpinningMechanic>("yard-crank").PercentageComplete;
        TurnCrank(-1);
        Assert.Equal(before, _run.Find<SpinningMechanic>("yard-crank").PercentageComplete, 0.001f);
        TurnCrank(0.8f);
        _run.Until(() => Current<StarStep>());
    }

    [Fact]
    public void A_photo_is_kept_also_where_the_album_was_damaged()
    {
        // Three stray bytes stand where the album is stored, written before the scene opens.
        // Keeping a photo must still work and leave an album of exactly one.
        _run.Stage.Files.Write(SpritesRepository.GetPath(CollectionType.PhotoAlbum), [1, 2, 3]);
        Enter();
        ShowBoard();

        Assert.True(_run.Find<PhotoBoard>("Cork board")._cards[0].Owner.IsActive);
        Assert.Single(RaftAlbum.Newest(6));
    }

    [Fact]
    public void A_full_album_gives_up_its_oldest_and_the_newest_six_hang()
    {
        // The loop includes Most, so it keeps one picture too many, with widths from 1 to Most +
        // 1. The width serves as the picture's identity in the checks below.
        for (int i = 0; i <= RaftAlbum.Most; i++)
            RaftAlbum.Keep(new PixelPicture(i + 1, 1));
        Assert.Equal(RaftAlbum.Most, SpritesRepository.GetTextureCount(CollectionType.PhotoAlbum));

        Enter();
        ShowBoard();
        PhotoCardObj[] cards = _run.Find<PhotoBoard>("Cork board")._cards;
        int[] widths = [.. cards.Select(static card => ((PixelPicture)card._sprite.Picture!).Width)];
        // ShowBoard adds a picture 512 wide, which hangs first. After it come widths Most + 1,
        // Most, Most - 1, Most - 2 and Most - 3, newest to oldest.
        Assert.Equal([512, .. Enumerable.Range(0, 5).Select(static i => RaftAlbum.Most + 1 - i)], widths);

        // A tap brings the card to the middle of the board, local place zero, and a second tap
        // sends it away again. The place is asked for anew each time because the card has moved.
        _run.Tap(_run.Player.PlaceOf(cards[1].Owner));
        _run.Run(0.6f);
        Assert.Equal(default, cards[1].Owner.LocalPlace);
        _run.Tap(_run.Player.PlaceOf(cards[1].Owner));
        _run.Run(0.6f);
        Assert.NotEqual(default, cards[1].Owner.LocalPlace);
    }

    [Fact]
    public void Whatever_shape_the_window_gets_both_boys_are_in_it_and_later_the_board_fills_it()
    {
        // The first shape returns at the end, so coming back from a very wide window is checked
        // too.
        Vector2[] shapes = [new(1500, 1000), new(1280, 800), new(1024, 768), new(2560, 1080), new(1500, 1000)];
        Enter();
        BoxCollider[] boys = [_run.Find<BoxCollider>("Oskolan"), _run.Find<BoxCollider>("Tavi")];
        foreach (Vector2 shape in shapes)
        {
            Rect view = ViewIn(shape);
            Assert.All(boys, boy => Assert.True(view.Contains(boy.Bounds.Min) && view.Contains(boy.Bounds.Max), $"{boy.Owner.Name} at {shape}"));
        }

        ShowBoard();
        foreach (Vector2 shape in shapes)
        {
            // Here the containment is the other way round: the view must lie within the cork, or a
            // bare edge would show beside the board.
            Rect view = ViewIn(shape), cork = _run.Find<Sprite>("cork-board").Bounds;
            Assert.True(cork.Contains(view.Min) && cork.Contains(view.Max), $"{cork} in {view}");
        }
    }

    private Rect ViewIn(Vector2 window)
    {
        // The frames give the camera a chance to react to the new size before its view is read.
        _run.Stage.Device.Screen = window;
        _run.Player.Frames(2);
        return Camera.Main!.View;
    }

    private void Enter()
    {
        _run.Open("RaftYard");
        _run.Run(0.1f);
    }

    private bool Current<T>() => Story.Current is T;

    private IEnumerable<RaftPartSlot> Slots() => Enumerable.Range(1, 3).Select(i => _run.Find<RaftPartSlot>($"Place {i}"));

    private void LayLogs()
    {
        _run.Until(() => Current<LogsStep>());
        // Order matters, since a log laid before its turn flies home. The target is the world's
        // origin for all three.
        for (int i = 1; i <= 3; i++)
            _run.Drag(_run.PlaceOf($"Log {i}"), ToScreen(default));
    }

    private void PullSail()
    {
        _run.Until(() => Current<SailStep>());
        _run.Run(1.2f);
        // The pull stops 7 % short of the end and must still count. If the way were 300 pixels
        // long, the finger would let go after 279.
        _run.Drag(_run.PlaceOf("Cord"), Vector2.Lerp(_run.PlaceOf("Cord"), _run.PlaceOf("Cord's end"), 0.93f)); // as a child does
        _run.Until(() => Current<AnchorStep>());
        _run.Run(0.5f);
    }

    /// <summary>Beyond each end the crank drops a step, so a little more than is asked for.</summary>
    private void TurnCrank(float turns)
    {
        Vector2 middle = _run.Find("yard-crank").Place;
        // Points lie 1/72 of a turn apart, starting at a tenth of a turn. One turn gives 80
        // points, which span 79/72, about 1.1 turns; 0.5 gives 40 points and about 0.54. A
        // negative number runs the same points the other way.
        int steps = (int)(Math.Abs(turns) * 80);
        Trace(Enumerable.Range(0, steps).Select(i => middle + Around(MathF.Tau * (0.1f + Math.Sign(turns) * i / 72f))), 1);
    }

    private void TraceStar()
    {
        _run.Until(() => Current<StarStep>());
        TrickGesture figure = _run.Find<TrickGestureManager>("Stars").Current!;
        Vector2[] points = [.. figure.pointsController.GetAllPoints().Select(static point => point.Owner.Place)];

        // Backwards, and with a break.
        Trace(points.Reverse().Take(3), 25);
        Assert.True(Current<StarStep>());
        Trace(points.Reverse().Skip(2), 25);
        _run.Until(() => Current<PaintStep>());
    }

    private void Paint()
    {
        _run.Run(0.6f);
        _run.Tap("Pot leaf");
        Vector2 sail = _run.Find("Paint").Place;

        // Out of the window and back again.
        Trace([sail, sail + new Vector2(1, 0), sail + new Vector2(30, 0), sail + new Vector2(-30, 5), sail], 8);
        DrawMechanic sheet = _run.Find<DrawMechanic>("Paint");
        PixelPicture painted = (PixelPicture)sheet.DrawSpriteRenderer.Picture!;
        // The index means column 256 of row 160 in rows of 512 pixels. That pixel must have the
        // leaf pot's colour exactly.
        Assert.Equal(Color.Hex("#6fb554"), ColorOf(painted.Pixels[256 + 160 * 512]));

        // Drawing goes on while a finger moves, so a stroke across the sheet must allocate
        // nothing.
        Assert.Equal(0, Garbage.Of(() => sheet.DrawFromPointToPoint(new Vector2(-3, -2), new Vector2(3, 2))));

        // Four strokes retrace the same circle, each almost twice around: 39 steps of 0.3 radians
        // are 11.7, or about 1.9 turns.
        for (int i = 0; i < 4; i++)
            Trace(Enumerable.Range(0, 40).Select(x => sail + Around(x * 0.3f)), 1);
        _run.Run(0.5f);
        _run.Tap("Ready");
        _run.Until(() => Current<NameStep>());
    }

    private void Rub()
    {
        Vector2 board = _run.Find("Name").Place;
        // Five separate strokes from left to right, at heights -0.4, -0.2, 0, 0.2 and 0.4, cover
        // the name board.
        for (float y = -0.4f; y <= 0.4f; y += 0.2f)
            Trace([board + new Vector2(-2, y), board + new Vector2(2, y)], 12);
        _run.Until(() => Current<PhotoStep>(), 4);
    }

    private void TakePhoto()
    {
        _run.Until(() => _run.Find("Take photo").IsActive);
        _run.Run(0.5f);
        _run.Tap("Take photo");
        _run.Until(() => _run.Find("Again").IsActive);
    }

    /// <summary>Twice, as a crank wants a little more than once around.</summary>
    private void FollowHand()
    {
        _run.Run(0.5f);
        List<Vector2> way = [];
        Story.Current!.ShowWay(way);
        // The way is doubled and each neighbouring pair is cut into 20 points. For A, B, C the
        // path is A B C A B C, which makes 5 pairs and 100 points, the last of them 95 % along the
        // final stretch.
        Trace(way.Concat(way).Zip(way.Concat(way).Skip(1), static (a, b) => Enumerable.Range(0, 20).Select(i => Vector2.Lerp(a, b, i / 20f))).SelectMany(static x => x), 1);
    }

    /// <summary>As if all the work were done.</summary>
    private void ShowBoard()
    {
        PixelPicture photo = new(512, 512);
        // Kept before it is shown, so the album already holds the photo when the board appears.
        RaftAlbum.Keep(photo);
        _run.Find<PhotoBoard>("Cork board").Show(photo);
        _run.Until(() => _run.Find("Again").IsActive);
    }

    /// <summary>
    /// Makes one stroke of one finger: Began at the first place, Moved at the others, Ended at the
    /// last. Put runs a frame of its own, so a place takes framesEach + 1 frames. Places are
    /// converted one by one as the stroke goes on, which follows a camera that moves meanwhile. An
    /// empty sequence would send a lone Ended at zero.
    /// </summary>
    private void Trace(IEnumerable<Vector2> places, int framesEach)
    {
        Vector2 last = default;
        TouchPhase phase = TouchPhase.Began;
        foreach (Vector2 place in places)
        {
            last = ToScreen(place);
            Put(phase, 0, last);
            _run.Player.Frames(framesEach);
            phase = TouchPhase.Moved;
        }

        Put(TouchPhase.Ended, 0, last);
    }

    private void Put(TouchPhase phase, int finger, Vector2 place)
    {
        // One frame passes after each event, so that events are handled one at a time.
        _run.Stage.Input.PutFinger(finger, phase, place);
        _run.Player.Frames(1);
    }

    private static Vector2 Around(float angle) => new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * 0.75f;

    private static Vector2 ToScreen(Vector2 world) => Camera.Main!.ToScreen(world);

    /// <summary>
    /// Red sits in the lowest byte and alpha in the highest: 0xFF54B56F gives red 6F, green B5,
    /// blue 54 and full alpha.
    /// </summary>
    private static Color ColorOf(uint pixel) => new((pixel & 255) / 255f, (pixel >> 8 & 255) / 255f, (pixel >> 16 & 255) / 255f, (pixel >> 24) / 255f);
}
