using System.Numerics;
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Game.CustomProducts;
using Leaflock.Host;

namespace Leaflock.Tests.Wishes;

/// <summary>Playground and toys: who plays, who only tries, and what a tap does.</summary>
public sealed class PlayTests : IDisposable
{
    private readonly GameRun _game = new();

    public PlayTests() => _game.Open("MainMenu");

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData("Papa", "try-big")]
    [InlineData("Welma", "try-small")]
    [InlineData("Tavi", "swing")]
    public void Who_is_too_big_or_too_small_for_the_swing_tries_on_the_floor_and_gives_up(string who, string motion)
    {
        Open(FurnishedGarden.Template);
        WishSwing_1 swing = _game.Find<WishSwing_1>("Swing");
        bool isGivenUp = false;
        swing.OnAborted += _ => isGivenUp = true;
        swing.StartWith(_game.Person(who));
        _game.Until(() => _game.Find<Figure>(who).Rig!.Playing(0) == motion);
        _game.Run(1.5f);

        bool plays = motion == "swing";
        Assert.Equal(plays, swing.IsInUseNow);
        Assert.Equal(!plays, isGivenUp);
        Assert.Equal(plays ? "Round" : ProductSwing.IDLE, swing._swing._animator.Graph!.State);
    }

    [Fact]
    public void A_boy_keeps_swinging_when_somebody_taps_his_swing()
    {
        Open(FurnishedGarden.Template);
        WishSwing_1 swing = _game.Find<WishSwing_1>("Swing");
        swing.StartOnClick();
        _game.Run(0.2f);
        swing.StartWith(_game.Person("Tavi")); // ends what the tap began
        _game.Until(() => swing._swing._animator.Graph!.State == "Round");
        swing.StartOnClick();
        _game.Run(2);
        Assert.Equal("Round", swing._swing._animator.Graph!.State);
    }

    [Theory]
    [InlineData("Papa")]
    [InlineData("Mama")]
    [InlineData("Tavi")]
    [InlineData("Oskolan")]
    [InlineData("Welma")]
    [InlineData("Brann")]
    public void Whoever_rides_on_the_indoor_swing_holds_both_ropes_and_fits_below_its_bar(string who)
    {
        const float Rope = 0.3f, Fist = 0.1f, Skull = 0.8f;
        Open(PlayRooms.Template);
        WishRideOnSwing swing = _game.Find<WishRideOnSwing>("RoomSwing");
        Figure figure = _game.Find<Figure>(who);
        swing.StartWith(_game.Person(who));
        _game.Until(() => figure.Rig!.Playing(0) == "swing");
        _game.Run(1);
        for (int i = 0; i < 8; i++)
        {
            _game.Run(0.3f);
            Assert.InRange(MathF.Abs(From("handF").X), Rope - Fist, Rope + Fist);
            Assert.InRange(MathF.Abs(From("handB").X), Rope - Fist, Rope + Fist);
            Assert.True(From("head").Y < -Skull);
        }

        // The bar's middle is where the swing turns.
        Vector2 From(string name)
        {
            figure.Rig!.TryBone(name, out Matrix3x2 bone);
            Matrix3x2.Invert(swing._swing.Flat, out Matrix3x2 back);
            return Vector2.Transform(Vector2.Transform(new Vector2(bone.M31, -bone.M32) / 100, figure.Owner.Flat), back);
        }
    }

    [Fact]
    public void Whoever_stands_beside_the_parasol_is_reached_by_a_finger()
    {
        Open(FurnishedGarden.Template);
        _game.Bring("Welma", "Swing");
        Assert.True(_game.Find<WishSwing_1>("Swing").IsInUseNow);
    }

    [Theory]
    [InlineData("Slide")]
    [InlineData("TubeSlide")]
    public void Whose_time_is_up_half_way_down_comes_out_at_the_foot(string slide)
    {
        Open(FurnishedGarden.Template);
        WishSlideDown wish = _game.Find<WishSlideDown>(slide);
        LocationPerson tavi = _game.Person("Tavi");
        wish.StartWith(tavi);
        _game.Until(() => tavi.Owner.Parent == wish._goParent);
        _game.Run(0.5f);
        wish.OverrideTimerLeft(0);
        _game.Run(1);
        Assert.True(wish.IsInUseNow);

        _game.Run(1.5f);
        Assert.False(wish.IsInUseNow);
        Assert.True(tavi.Owner.Place.X > _game.Find(slide).Place.X + 1);
    }

    [Fact]
    public void The_traffic_light_goes_through_its_colours()
    {
        Open(PlayRooms.Template);
        ClickableWishTrafficLights lights = _game.Find<ClickableWishTrafficLights>("TrafficLight");
        string seen = "";
        for (int tap = 0; tap < 5; tap++)
        {
            lights.StartOnClick();
            seen += lights._redLight.Enabled ? "r" : lights._yellowLight.Enabled ? "y" : lights._greenLight.Enabled ? "g" : "-";
        }

        Assert.Equal("ryg-r", seen);
    }

    [Theory]
    [InlineData("HopFrog")]
    [InlineData("FireEngine")]
    [InlineData("Globe")]
    [InlineData("ShelfPlane")]
    [InlineData("PlanetLine")]
    [InlineData("RollingBall")]
    [InlineData("RoomSlide")]
    public void A_toy_tapped_again_and_again_is_in_the_end_as_it_was(string toy)
    {
        Open(PlayRooms.Template);
        _game.Run(0.5f);
        ProductEditor editor = _game.Find<ProductEditor>(toy);
        string before = Look(toy);
        editor.StartEdit();
        _game.Run(0.27f);
        Assert.NotEqual(before, Look(toy));

        editor.StartEdit();
        _game.Run(0.15f);
        editor.StartEdit();
        _game.Run(7);
        Assert.Equal(before, Look(toy));
    }

    [Fact]
    public void A_ball_that_is_away_belongs_where_it_lay_whatever_happens()
    {
        Open(PlayRooms.Template);
        SceneObject ball = _game.Find("RollingBall");
        Vector2 home = ball.Place;
        _game.Find<ClickableWishBallMove>("RollingBall").Action();
        _game.Run(1);
        Assert.True(Vector2.Distance(home, ball.Place) > 0.5f);
        ball.Active = false;
        Assert.Equal(home, ball.Place);
    }

    [Theory]
    [InlineData("Good", 2.5f)]
    [InlineData("Short", 0)] // its course ends half-way
    [InlineData("Slow", 2.5f)]
    [InlineData("Still", -2.5f)]
    public void A_ball_flies_as_its_course_is_drawn(string name, float end)
    {
        _game.Player.Open(BallGallery.Template);
        BallMovement ball = _game.Find<BallMovement>(name);
        int arrivals = 0;
        ball.OnMoveComplete += () => arrivals++;
        ball.MoveToPoint(new Vector2(0, 9));
        ball.MoveToPoint(ball.Owner.Place with { X = 2.5f });
        Assert.False(ball.InMove);
        _game.Run(6);
        Assert.Equal(end, ball.Owner.Place.X, 0.2f);
        Assert.Equal((1, false), (arrivals, ball.InMove));
    }

    private void Open(ITemplate<SceneObject> scene)
    {
        _game.Player.Open(scene);
        WishController.Instance!.AddBlocker(null, "nobody else plays");
        _game.Run(0.2f);
    }

    private string Look(string toy) => string.Join("; ", _game.Find(toy).GetAllBelow<Sprite>().Where(static sprite => sprite.IsRunning).Select(static sprite =>
        $"{sprite.Picture?.Path} {sprite.Owner.Place.X:0.00} {sprite.Owner.Place.Y:0.00} {sprite.Owner.WorldScale.Y:0.00}"));
}
