/*
 * Puts fingers on the screen, runs frames and checks where the dragged things end up. Put turns a
 * place in the scene into a screen point and hands it to PutPixel, which sends the touch and runs
 * one frame, so that the phases reach the game one after another. Add and Icons build the things
 * and run the game briefly, so these are ready before the first touch. Began has to hit a thing
 * where it lies, and Moved and Ended must then use the same finger number. The game is new for
 * each case and opens the bare scene first.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.ToolIC;
using Leaflock.Host;

namespace Leaflock.Tests.View;

/// <summary>Things and icons that stick to the finger which pressed them.</summary>
public sealed class CarryingPiecesTests : IDisposable
{
    private static readonly Vector2 _home = new(1, 1);
    private static readonly Vector2 _away = new(4, -2);
    private readonly GameRun _game = new();

    public CarryingPiecesTests() => _game.Open("BareStage");

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_piece_eases_to_the_finger_sticks_to_it_and_eases_home()
    {
        DragNDrop2D piece = Add(new DragNDrop2D { Offset = Vector2.UnitX }, _home);
        List<string> told = Listen(piece);
        Put(0, TouchPhase.Began, _home);
        // From x = 1 the piece heads for 4 + 1 = 5, the finger plus the offset. After a quarter of
        // a second it must be on its way, and after another 0.4 seconds it has arrived.
        Put(0, TouchPhase.Moved, _away);
        _game.Run(0.25f);
        Assert.InRange(piece.Owner.Place.X, 2, 4.5f);
        _game.Run(0.4f);
        Assert.Equal(_away + Vector2.UnitX, piece.Owner.Place, Near);
        // Having arrived, the piece follows within the single frame that Put runs, without easing.
        Put(0, TouchPhase.Moved, _home);
        Assert.Equal(_home + Vector2.UnitX, piece.Owner.Place, Near);
        Put(0, TouchPhase.Ended, _home);
        _game.Run(0.7f);
        Assert.Equal(_home, piece.Owner.Place, Near);
        // The release is told before the end of the drag.
        Assert.Equal(["begin", "up", "end"], told);
    }

    [Theory]
    [InlineData(0.2f)] // still on its way to the finger
    [InlineData(1)]
    public void A_piece_switched_off_in_the_hand_lies_at_home_and_can_be_taken_again(float when)
    {
        DragNDrop2D piece = Add(new DragNDrop2D(), _home), other = Add(new DragNDrop2D(), new Vector2(-3, 0));
        Put(0, TouchPhase.Began, _home);
        Put(0, TouchPhase.Moved, _away);
        _game.Run(when);
        // Switching off in the middle ends the drag. When the piece comes back it lies at home,
        // although the finger is still down and far away.
        piece.Owner.Active = false;
        _game.Run(0.2f);
        piece.Owner.Active = true;
        Assert.Equal(_home, piece.Owner.Place, Near);
        Put(0, TouchPhase.Ended, _away);

        // The other piece comes first, because a held piece keeps others from being taken: if the
        // switched-off one still counted as held, IsDragged would be false here.
        foreach (DragNDrop2D taken in new[] { other, piece })
        {
            Vector2 at = taken.Owner.Place;
            Put(0, TouchPhase.Began, at);
            Assert.True(taken.IsDragged);
            _game.Run(0.6f);
            Put(0, TouchPhase.Ended, at);
        }
    }

    [Fact]
    public void Only_one_piece_follows_and_one_sent_to_its_target_ends_that()
    {
        // A duration of 0 lets the other piece arrive at once. The first one doesn't return home
        // by itself, so its last place shows whether it was still following.
        DragNDrop2D piece = Add(new DragNDrop2D { BackToDefaultPosition = false }, _home), other = Add(new DragNDrop2D { m_MovementAnimation = new MovementAnimation { Duration = 0 } }, new Vector2(-3, 0));
        Put(0, TouchPhase.Began, _home);
        _game.Run(0.6f);
        Put(1, TouchPhase.Began, new Vector2(-3, 0));
        // While finger 0 holds the first piece, finger 1 can't take the second.
        Assert.False(other.IsDragged);

        other.TargetPosition!.Place = new Vector2(-3, 3);
        List<string> told = Listen(other);
        other.MoveToTarget();
        _game.Run(0.1f);
        Assert.Equal(new Vector2(-3, 3), other.Owner.Place, Near);
        Assert.Equal(["target"], told);
        // MoveToTarget of the other piece has ended the following. Otherwise the first piece would
        // go to _away now and stay there.
        Put(0, TouchPhase.Moved, _away);
        Put(0, TouchPhase.Ended, _away);
        _game.Run(1);
        Assert.Equal(_home, piece.Owner.Place, Near); // it stays where it stopped following
    }

    [Fact]
    public void A_sprite_follows_one_finger_and_its_owner_sends_it_back()
    {
        MoveSprite sprite = Add(new MoveSprite { _positionOutFingerY = 0.5f }, _home);
        sprite.Owner.Position = new Vector3(_home, 3);
        // Release and return are connected here, by the user of the sprite.
        sprite.OnTouchUp += sprite.MoveBack;
        Put(0, TouchPhase.Began, _home);
        Put(1, TouchPhase.Began, _home);
        Put(0, TouchPhase.Moved, _away);
        Put(1, TouchPhase.Moved, new Vector2(-4, 0));
        Put(1, TouchPhase.Ended, new Vector2(-4, 0));
        _game.Run(0.2f);
        // The finger's -2 plus 0.5 makes -1.5, and the depth of 3 has become 0. The second finger
        // moved elsewhere and was lifted, which changed nothing.
        Assert.Equal(new Vector3(4, -1.5f, 0), sprite.Owner.Position, static (a, b) => Vector3.Distance(a, b) < 0.01f);
        Put(0, TouchPhase.Ended, _away);
        _game.Run(1.1f);
        Assert.Equal(_home, sprite.Owner.Place, Near);
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(60, true)]
    [InlineData(60, false)] // what lies behind the eye can't be pointed at
    public void In_a_deep_scene_it_keeps_its_distance(float lens, bool isBefore)
    {
        Camera camera = Camera.Main!;
        (camera.Lens, camera.Owner.Position) = (lens, new Vector3(0, 0, -10));
        MoveParalaxSprite sprite = Add(new MoveParalaxSprite(), default);
        int begun = 0;
        void Count() => begun++;
        MoveParalaxSprite.OnStartDrag += Count;
        // This screen point is worked out for a place at depth 5. The sprite gets to (2, 1, 5) if
        // it is moved within its own depth.
        Vector2 finger = camera.ToScreen(new Vector3(2, 1, 5));
        _game.Stage.Input.PutFinger(0, TouchPhase.Began, camera.ToScreen(default(Vector2)));
        _game.Player.Frames(1);
        // The eye is at -10, so 5 lies before it and -12 behind it. A sprite behind the eye must
        // stay where it is.
        float depth = isBefore ? 5 : -12;
        // The depth changes between press and drag, so the drag has to go by the present depth and
        // not by that of the press.
        sprite.Owner.Position = new Vector3(0, 0, depth);
        _game.Stage.Input.PutFinger(0, TouchPhase.Moved, finger);
        _game.Player.Frames(1);
        // The event is static, so the handler is taken off before the assertions, which may throw.
        MoveParalaxSprite.OnStartDrag -= Count;
        Assert.Equal(isBefore ? new Vector3(2, 1, 5) : new Vector3(0, 0, depth), sprite.Owner.Position, static (a, b) => Vector3.Distance(a, b) < 0.01f);
        Assert.Equal(1, begun);
    }

    [Fact]
    public void An_icon_lies_on_top_while_it_is_held_and_flies_back_into_its_row()
    {
        (SceneObject row, MoveUIWithSorting icon) = Icons();
        Vector2 at = _game.PlaceOf("Icon 0");
        PutPixel(0, TouchPhase.Began, at);
        PutPixel(0, TouchPhase.Moved, at + new Vector2(0, -200));
        // A second finger taps on the held icon, which must not end the drag of the first.
        PutPixel(1, TouchPhase.Began, at + new Vector2(0, -200));
        PutPixel(1, TouchPhase.Ended, at + new Vector2(0, -200));
        // Index 2 is the last of the three siblings, the place of what lies on top. The icon began
        // at 0 and must be back there after its flight.
        Assert.Equal((2, true), (icon.Owner.Index, icon.IsDrag));
        Assert.Equal(at + new Vector2(0, -200), _game.PlaceOf("Icon 0"), static (a, b) => Vector2.Distance(a, b) < 1);

        PutPixel(0, TouchPhase.Ended, at);
        _game.Run(0.8f);
        Assert.Equal((0, false, false), (icon.Owner.Index, icon.IsDrag, icon.IsReturn));
        Assert.Equal(at, _game.PlaceOf("Icon 0"), static (a, b) => Vector2.Distance(a, b) < 1);
        // Three children, as at the start: the drag has left nothing over in the row.
        Assert.Equal(3, row.Children.Count);
    }

    [Fact]
    public void An_icon_that_flies_back_can_be_put_there_at_once()
    {
        (_, MoveUIWithSorting icon) = Icons();
        Vector2 at = _game.PlaceOf("Icon 0");
        PutPixel(0, TouchPhase.Began, at);
        PutPixel(0, TouchPhase.Moved, at + new Vector2(0, -200));
        PutPixel(0, TouchPhase.Ended, at);
        _game.Run(0.1f);
        // Cuts the flight short after 0.1 seconds. The place is then compared exactly, not within
        // a pixel as after a full flight.
        icon.ReturnInStartPosFast();
        _game.Run(0.1f);
        Assert.Equal(at, _game.PlaceOf("Icon 0"));
        Assert.Equal((false, false), (icon.IsDrag, icon.IsReturn));
    }

    [Theory]
    [InlineData(0)] // its picture is still hidden
    [InlineData(5)]
    public void An_icon_whose_panel_closes_in_the_middle_can_be_taken_again(int frames)
    {
        (SceneObject row, MoveUIWithSorting icon) = Icons();
        Vector2 at = _game.PlaceOf("Icon 0");
        // The handler reads the parameter itself and not a copy. That is why frames is set to 1
        // further down: left at 0, it would make the second press close the panel again.
        icon.OnTapDown += () =>
        {
            if (frames == 0)
                row.Active = false;
        };
        PutPixel(0, TouchPhase.Began, at);
        // Five steps of 30 pixels carry the icon 150 away before the panel closes. With 0 the
        // panel has closed during the press, and this loop does nothing.
        for (int i = 1; i <= frames; i++)
            PutPixel(0, TouchPhase.Moved, at - new Vector2(0, 30 * i));
        row.Active = false;
        PutPixel(0, TouchPhase.Ended, at);
        row.Active = true;
        frames = 1;
        Assert.Equal((0, false, true), (icon.Owner.Index, icon.IsDrag, icon.Owner.Get<Image>()!.Enabled));
        Assert.Equal(at, _game.PlaceOf("Icon 0"));

        PutPixel(0, TouchPhase.Began, at);
        PutPixel(0, TouchPhase.Moved, at - new Vector2(0, 50));
        Assert.True(icon.IsDrag);
    }

    /// <summary>
    /// The numbers fit a view from -5 to 5. The strip takes a tenth of it, 1, and so ends at -4;
    /// half the height of the thing, 0.5, makes that -3.5. At -3.4 the lower edge is at -3.9, so
    /// nothing is moved. The edge without the strip and a strip in the corner set no limit.
    /// </summary>
    [Theory]
    [InlineData(BannerPosition.BottomCenter, -4.9f, -3.5f)]
    [InlineData(BannerPosition.BottomCenter, -3.4f, -3.4f)] // its lower edge lies above the strip
    [InlineData(BannerPosition.BottomCenter, 4.9f, 4.9f)]
    [InlineData(BannerPosition.TopCenter, 4.9f, 3.5f)]
    [InlineData(BannerPosition.TopCenter, -4.9f, -4.9f)]
    [InlineData(BannerPosition.TopLeft, 4.9f, 4.9f)]
    public void Nothing_is_dragged_under_the_strip(BannerPosition position, float y, float expected)
    {
        AdsManager.current = new Strip { Position = position, RectInPixels = new Rect(0, 1, 300, Device.Screen.Y / 10) };
        MoveSprite sprite = new() { _dragClamper = new DragClamp() };
        MouseDrag drag = new() { dragDelta = default };
        // Two ways of dragging must give the same places, each with its own clamp. The sprite's
        // clamp is one object in two roles, as its field and as a component beside it.
        foreach (Component[] parts in new Component[][] { [sprite, sprite._dragClamper], [drag, new MouseDragClamp()] })
        {
            SceneObject thing = new("Thing", _home.X, _home.Y) { Components = { new Sprite { Size = Vector2.One }, new CircleCollider { IsTrigger = true } } };
            foreach (Component part in parts)
                thing.Components.Add(part);
            _game.Stage.Scene.Children.Add(thing);
            _game.Run(0.1f);
            Put(0, TouchPhase.Began, _home);
            Put(0, TouchPhase.Moved, new Vector2(2, y));
            Assert.Equal(new Vector2(2, expected), thing.Place, Near);
            Put(0, TouchPhase.Ended, _home);
            // Both things start at _home, so the first has to be gone before the second is pressed
            // there.
            thing.Destroy();
        }
    }

    /// <summary>
    /// Serves Assert.Equal as its comparer, so places less than 0.02 apart count as equal.
    /// </summary>
    private static bool Near(Vector2 a, Vector2 b) => Vector2.Distance(a, b) < 0.02f;

    /// <summary>
    /// Notes events from this call on and keeps their order, so it has to come before the touches
    /// whose events are wanted.
    /// </summary>
    private static List<string> Listen(DragNDrop2D piece)
    {
        List<string> told = [];
        piece.OnBeginDrag += _ => told.Add("begin");
        piece.OnPointerUpEvent += _ => told.Add("up");
        piece.OnEndDrag += _ => told.Add("end");
        piece.OnMovementToTargetComplete += _ => told.Add("target");
        return told;
    }

    /// <summary>
    /// The trigger collider goes in before the part, and 0.05 seconds of game time let both start.
    /// The part is returned because its Owner leads to the thing in the scene.
    /// </summary>
    private T Add<T>(T part, Vector2 place) where T : Component
    {
        _game.Stage.Scene.Children.Add(new SceneObject("Thing", place.X, place.Y) { Components = { new CircleCollider { IsTrigger = true }, part } });
        _game.Run(0.05f);
        return part;
    }

    /// <summary>
    /// Returns the first icon, whose index in the row is 0. The tests compare with that number to
    /// see whether it is back in its place.
    /// </summary>
    private (SceneObject Row, MoveUIWithSorting Icon) Icons()
    {
        SceneObject row = new("Row") { Components = { Area.Filling() } };
        for (int i = 0; i < 3; i++)
            row.Children.Add(new SceneObject($"Icon {i}") { Components = { Area.At(0.5f, 0.5f, i * 150, 100, 100, 100), new Image(), new MoveUIWithSorting() } });
        _game.Stage.Scene.Children.Add(new SceneObject("Screen") { Components = { new Canvas() }, Children = { row } });
        _game.Run(0.05f);
        return (row, row.Children[0].Get<MoveUIWithSorting>()!);
    }

    /// <summary>
    /// Needs a main camera, which the bare scene provides.
    /// </summary>
    private void Put(int finger, TouchPhase phase, Vector2 place) => PutPixel(finger, phase, Camera.Main!.ToScreen(place));

    private void PutPixel(int finger, TouchPhase phase, Vector2 place)
    {
        _game.Stage.Input.PutFinger(finger, phase, place);
        // One frame after each touch, so a phase has been handled before the next one is put.
        _game.Player.Frames(1);
    }

    /// <summary>A strip that is simply there.</summary>
    private sealed class Strip : IMediationManager, IBannerView
    {
        /// <summary>
        /// Listeners may register with these events, but nothing is ever raised.
        /// </summary>
        public event Action OnLoaded { add { } remove { } }
        public event Action<AdError> OnFailed { add { } remove { } }
        public event Action<AdImpression> OnImpression { add { } remove { } }

        /// <summary>
        /// Dragging has no use for these ads, so asking for one throws and fails the test.
        /// </summary>
        public IFullscreenAd Interstitial => throw new NotSupportedException();
        public IFullscreenAd Rewarded => throw new NotSupportedException();
        public bool ShowsOnReturn { set { } }
        public BannerPosition Position { get; set; }
        public bool IsReady => true;
        public bool Active { get; set; } = true;
        public Rect RectInPixels { get; init; }

        /// <summary>
        /// The strip is its own banner, whatever size is asked for.
        /// </summary>
        public IBannerView GetBanner(BannerSize size) => this;
    }
}
