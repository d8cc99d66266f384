/*
 * Checks how things are picked up, carried and let go with a finger. Most tests get a room with
 * one ball from Open, turn world places into screen points with Screen, and play the finger
 * through GameRun's player or its raw input. Time is then run on, because the glide home and the
 * drawing order need some to settle. Results are read from the thing's place, its drag state and
 * the events it raised.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.View;

public sealed class DragTests
{
    /// <summary>
    /// The two places lie about 4.24 apart, so a distance above 2 from home proves that a thing was
    /// really carried off.
    /// </summary>
    private static readonly Vector2 _home = new(1, 1);
    private static readonly Vector2 _away = new(4, -2);

    public static SceneObject Ball(Vector2 place) =>
        new("Ball", place.X, place.Y) { Components = { new CircleCollider { Radius = 0.5f, IsTrigger = true }, new MouseDrag() } };

    [Fact]
    public void It_follows_the_finger_and_glides_home()
    {
        using GameRun game = Open(out MouseDrag ball);
        List<string> told = [];
        ball.OnDragStart += _ => told.Add("start");
        ball.OnDragEnd += (_, hits) => told.Add($"end over {string.Join(' ', hits.Select(static hit => hit.Owner.Name))}");
        ball.OnReturnedBack += _ => told.Add("home");

        // The finger stays down after this, so the state in the middle of a drag can be looked at
        // before LetGo.
        game.Player.Hold(Screen(_home), Screen(_away));
        game.Run(1);
        game.Stage.Input.PutFinger(0, TouchPhase.Moved, Screen(_away));
        game.Run(0.1f);
        // While carried, the ball hangs one unit to the left of the finger: at (3, -2) for a
        // finger at (4, -2).
        Assert.True(Vector2.Distance(_away + new Vector2(-1, 0), ball.Owner.Place) < 0.01f);
        Assert.Equal((true, ball), (ball.IsDraggingNow, MouseDrag.curSelected));

        game.Player.LetGo(Screen(_away));
        game.Run(0.7f);
        Assert.True(Vector2.Distance(_home, ball.Owner.Place) < 0.02f);
        // The dragged ball is itself among the hits that OnDragEnd reports, so a listener looking
        // for a goal has to expect it there.
        Assert.Equal(["start", "end over Ball", "home"], told);
        Assert.Null(MouseDrag.curSelected);
    }

    [Fact]
    public void A_listener_may_let_it_stay_where_it_was_dropped()
    {
        using GameRun game = Open(out MouseDrag ball);
        // SetStay is called from within the end event, so the choice must still count after the
        // drop has been announced.
        ball.OnDragEnd += static (drag, _) => drag.SetStay(true);
        game.Drag(Screen(_home), Screen(_away));
        Vector2 dropped = ball.Owner.Place;
        game.Run(1);
        Assert.Equal(dropped, ball.Owner.Place);
        Assert.True(Vector2.Distance(dropped, _home) > 2);
    }

    [Fact]
    public void Taken_away_in_mid_air_it_goes_home_without_a_drop()
    {
        using GameRun game = Open(out MouseDrag ball);
        bool dropped = false;
        ball.OnDragEnd += (_, _) => dropped = true;
        game.Player.Hold(Screen(_home), Screen(_away));
        // The finger is still down here. Without the mouse-up events OnDragEnd must stay silent,
        // yet the way home is taken all the same.
        ball.SetEnableDisableDrag(false, isUseMouseUpEvents: false);
        game.Run(1);
        Assert.True(Vector2.Distance(_home, ball.Owner.Place) < 0.02f);
        Assert.False(dropped);
    }

    [Theory]
    [InlineData(false, 2)]
    [InlineData(true, 1)]
    public void Of_two_on_one_spot_both_or_only_the_upper_one_is_taken(bool onlyUpper, int taken)
    {
        using GameRun game = Open(out MouseDrag ball);
        SceneObject other = Ball(_home);
        game.Stage.Scene.Children.Add(other);
        // Both get the same setting, so the result doesn't hang on which of the two lies on top.
        other.Get<MouseDrag>()!.isCastOnlyUpperCollider = ball.isCastOnlyUpperCollider = onlyUpper;
        game.Run(0.1f);
        game.Player.Hold(Screen(_home), Screen(_away));
        Assert.Equal(taken, game.Stage.FindAll<MouseDrag>().Count(static drag => drag.IsDraggingNow));
    }

    [Theory]
    [InlineData(0.5f, true)]
    [InlineData(0, false)]
    public void Some_things_come_along_only_after_a_rest(float rest, bool comes)
    {
        using GameRun game = Open(out MouseDrag ball);
        // The ball lies on the same spot and would answer the finger too.
        ball.Owner.Destroy();
        game.Stage.Scene.Children.Add(SceneParts.Touches());
        MouseDragCommonInput slow = new() { isStay = true };
        game.Stage.Scene.Children.Add(new SceneObject("Slow", _home.X, _home.Y)
        {
            Components = { new CircleCollider { Radius = 0.5f, IsTrigger = true }, slow, new InputListener() },
        });
        game.Run(0.1f);
        // The finger is put down by hand first, so that it rests for 0.52 or 0.02 seconds before
        // Hold moves it.
        game.Stage.Input.PutFinger(0, TouchPhase.Began, Screen(_home));
        game.Run(rest + 0.02f);
        game.Player.Hold(Screen(_home), Screen(_away));
        game.Player.LetGo(Screen(_away));
        game.Run(0.1f);
        // With isStay set, a thing that came along is still far from home after the release; one
        // that didn't has not left it.
        Assert.Equal(comes, Vector2.Distance(_home, slow.Owner.Place) > 2);
        Assert.False(slow.IsDraggingNow);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_is_carried_is_drawn_over_everything_until_it_is_let_go(bool tellsItsEnd)
    {
        using GameRun game = Open(out MouseDrag ball);
        ball.Owner.Destroy();
        SceneObject carried = Ball(_home);
        carried.Components.Add(new IsoSpriteSorting { isMovable = true });
        carried.Components.Add(new MouseDragSortingOrder());
        carried.Components.Add(new Sprite("box"));
        game.Stage.Scene.Children.Add(SceneParts.Depth());
        game.Stage.Scene.Children.Add(carried);
        game.Run(0.1f);
        // The test adds no SortingGroup itself; one comes with the other components, and it is
        // looked up after they have had time to run.
        SortingGroup group = carried.Get<SortingGroup>()!;

        game.Player.Hold(Screen(_home), Screen(_away));
        Assert.Equal(1000, group.Order);
        // Dragging is switched off instead of letting go. The order must fall back from 1000 to 0
        // whether or not the end is announced.
        carried.Get<MouseDrag>()!.SetEnableDisableDrag(false, tellsItsEnd);
        game.Run(0.1f);
        Assert.Equal(0, group.Order);
    }

    /// <summary>
    /// Goes through the main camera, so a scene with one must be open.
    /// </summary>
    private static Vector2 Screen(Vector2 world) => Camera.Main!.ToScreen(world);

    /// <summary>
    /// The ball is built outside the template, so the test holds the very object that lies in the
    /// room. The caller has to dispose the game.
    /// </summary>
    private static GameRun Open(out MouseDrag ball)
    {
        GameRun game = new();
        SceneObject thing = Ball(_home);
        game.Player.Open(new Template<SceneObject>("Scenes/Ball", () => new SceneObject("Room") { Children = { new("Camera") { Components = { new Camera() } }, thing } }));
        game.Run(0.1f);
        ball = thing.Get<MouseDrag>()!;
        return game;
    }
}
