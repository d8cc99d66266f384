/*
 * Checks how the main camera follows a thing and how a curtain hides a change of view. Two tests
 * move the shared kite, let game time run and read where the camera's object then stands; Follow
 * hangs the component on that object first. The fade test builds its own screen.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

public sealed class FollowTests : IDisposable
{
    private readonly GameRun _game = new();
    private readonly SceneObject _kite = new("Kite");

    public FollowTests()
    {
        _game.Open("BareStage");
        _game.Stage.Scene.Children.Add(_kite);
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_view_goes_down_only_after_a_deep_drop_and_up_no_higher_than_it_began()
    {
        CameraFollow follow = Follow(new CameraFollow { _targer = _kite, camXSmooth = 0, _isMoveVertical = true, haveDeadYZone = true, y_dead_zone = 2, haveMaxY = true, maxY = 50 });
        // A drop must exceed the dead zone of 2: at -2 the view still rests at 0, at -2.5 it goes
        // along. At 4 it stops at its first height and the dead zone counts again, so the last -1
        // leaves it at 0 although the earlier one moved it.
        foreach ((float height, float seen) in new[] { (1.5f, 0), (-2, 0), (-2.5f, -2.5f), (-1, -1), (4, 0), (-1, 0f) })
        {
            _kite.Place = new Vector2(0, height);
            _game.Run(0.1f);
            Assert.Equal(seen, follow.Owner.Place.Y);
        }
    }

    [Fact]
    public void It_glides_to_its_target_and_then_keeps_up_with_it()
    {
        CameraFollow follow = Follow(new CameraFollow());
        List<float> heights = [];
        void Note(float height) => heights.Add(height);
        // The event is static, so Note must come off again below or it would outlive this test.
        CameraFollow.OnCameraFollowMoveEnd += Note;
        _kite.Place = new Vector2(10, 5);
        follow.StartFollow(_kite, 1, horizontal: true, vertical: false);
        _game.Run(0.2f);
        Assert.InRange(follow.Owner.Place.X, 1, 12);

        _game.Run(1);
        // The camera rests 3 beyond the kite's 10; its height stays 0 because vertical is off.
        Assert.Equal(new Vector3(13, 0, -10), follow.Owner.Position);
        Assert.All(heights, static height => Assert.Equal(0, height));
        Assert.NotEmpty(heights);
        CameraFollow.OnCameraFollowMoveEnd -= Note;

        follow.StartFollow(_kite, 0, horizontal: true, vertical: true);
        _game.Run(0.1f);
        Assert.Equal(new Vector3(13, 8, -10), follow.Owner.Position);
        _kite.Destroy();
        _game.Run(0.1f);
    }

    [Fact]
    public void The_view_may_change_while_the_picture_is_covered()
    {
        Image curtain = new() { Tint = Color.Clear };
        FadeCamera fade = new() { _fadeImage = curtain };
        _game.Stage.Scene.Children.Add(new SceneObject("Screen") { Components = { new Canvas() }, Children = { new SceneObject("Curtain") { Components = { curtain, fade } } } });
        float covered = 0;
        int times = 0;
        // Keeps the alpha at the moment of the event, which falls between 0.6 and 0.75 after the
        // first Fade. Had the second call started afresh at 0.4, covered would still be 0 at 0.75.
        fade.OnFaded += () => (covered, times) = (curtain.Tint.A, times + 1);

        fade.Fade();
        _game.Run(0.4f);
        fade.Fade(); // an impatient finger
        _game.Run(0.2f);
        Assert.Equal(0, covered);
        _game.Run(0.15f);
        Assert.Equal(1, covered);
        _game.Run(0.7f);
        Assert.Equal((0, 1), (curtain.Tint.A, times));
    }

    private CameraFollow Follow(CameraFollow follow)
    {
        Camera.Main!.Owner.Components.Add(follow);
        _game.Run(0.1f);
        return follow;
    }
}
