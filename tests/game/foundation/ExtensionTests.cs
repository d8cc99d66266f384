/*
 * Pins down small helpers at the values where they could go either way: ends of lists, full turns,
 * zeros and borders. The first tests call plain functions on numbers and lists. The last two need
 * a running game, since scrolling and visibility depend on the screen and a camera. These set up
 * the scene, let a frame pass and then read the positions.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Pallumera;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>Helpers whose edges the rest of the game leans on.</summary>
public sealed class ExtensionTests
{
    [Fact]
    public void The_next_state_follows_until_the_last()
    {
        using GameRun run = new();
        string[] states = ["shop", "build", "play"];
        // Going round is the default, so the state after the last is the first; with circle off
        // the last has none and gives null.
        Assert.Equal(("build", null, "shop"), (states.NextThan("shop"), states.NextThan("play", circle: false), states.NextThan("play")));
        Assert.Equal("play", states.PreviousThan("shop"));

        run.Expect("Єлемент обязательно должен біть в массиве");
        Assert.Throws<NotImplementedException>(() => states.NextThan("sleep"));
    }

    /// <summary>
    /// Wrapping brings an angle near zero, with 180 itself kept positive. Unwrapping leaves
    /// positive angles alone, even 540, and lifts negative ones: -400 gives 360 - 40 = 320, and
    /// -360 gives 360, not 0.
    /// </summary>
    [Theory]
    [InlineData(540, 180, 540)]
    [InlineData(190, -170, 190)]
    [InlineData(-400, -40, 320)]
    [InlineData(-360, 0, 360)]
    public void Angles_wrap(float angle, float wrapped, float unwrapped) =>
        Assert.Equal((wrapped, unwrapped), (angle.WrapAngle(), angle.UnwrapAngle()));

    [Fact]
    public void Sizes_and_signs()
    {
        // A zero can't be inverted and becomes 1.
        Assert.Equal(new Vector3(0.5f, 1, -0.25f), new Vector3(2, 0, -4).Inverse());
        Assert.Equal(new Vector2(-1, 0.5f), new Vector2(-4, 2).NormalizeBox());
        // It is z that doesn't count: 4 across and 3 up give 5, and the 12 between the z values is
        // ignored.
        Assert.Equal(5, new Vector3(0, 3, 5).GetDistanceNoY(new Vector3(4, 0, -7)));
        Assert.Equal([2, 2, 1], new List<int> { 1, 2, 3, 4, 5 }.ChunkBy(2).Select(static x => x.Count));
        // Unlike the Except of LINQ, this one keeps the repeated "a".
        Assert.Equal(["a", "a", "c"], Extensions.Except(["a", "b", "a", "c"], new List<string> { "b" }));

        // The fourth entry pushes out the oldest, so the queue never holds more than three.
        LimitedQueue<int> queue = new(3);
        for (int i = 1; i <= 4; i++)
            queue.Enqueue(i);
        Assert.Equal([2, 3, 4], queue);
    }

    [Fact]
    public void A_list_brings_an_entry_to_its_middle()
    {
        using GameRun run = new();
        Area content = Area.At(0, 0, 0, 0, 200, 1000, Vector2.Zero), entry = Area.At(0.5f, 1, 0, -300, 100, 100), last = Area.At(0.5f, 0, 0, 50, 100, 100);
        ScrollList list = new() { Content = content };
        run.Stage.Scene.Children.Add(new SceneObject("Canvas")
        {
            Components = { new Canvas() },
            Children =
            {
                new("List")
                {
                    Components = { Area.At(0.5f, 0.5f, 0, 0, 200, 200), list },
                    Children = { new("Content") { Components = { content }, Children = { new("Entry") { Components = { entry } }, new("Last") { Components = { last } } } } },
                },
            },
        });
        run.Player.Frames(1);

        list.Position = Vector2.One;
        list.ScrollToCeneter(entry);
        Assert.Equal(list.Owner.Get<Area>()!.ScreenBounds.Center.Y, entry.ScreenBounds.Center.Y, 0.5f);
        // The last entry's middle lies 50 above the end of the content, but centring it in a
        // window 200 high would take 100. The list must stop at its end, position 0, instead of
        // scrolling past it.
        list.ScrollToCenterDuration(last, 0.5f);
        run.Run(0.6f);
        Assert.Equal(0, list.Position.Y, 0.001f);
    }

    [Fact]
    public void Pinned_things_keep_to_their_corner()
    {
        using GameRun run = new();
        run.Stage.Device.Screen = new Vector2(1000, 500);
        run.Stage.Scene.Children.Add(new SceneObject("Camera") { LocalPosition = new Vector3(0, 0, -10), Components = { new Camera() } });
        SceneObject sun = new("Sun")
        {
            Components = { new ObjectToCamPosAligner { _position = ObjectToCamPosAligner.Position.TopCenter, _updateType = ObjectToCamPosAligner.UpdateType.Start } },
        };
        run.Stage.Scene.Children.Add(sun);
        run.Player.Frames(1);

        // The camera sees 5 units up from its middle, and the thing is put at that height while
        // its depth stays 0, not the camera's -10.
        Assert.Equal(new Vector3(0, 5, 0), sun.Position);
        Assert.False(sun.IsVisible()); // the edge doesn't count
        sun.SetY(4.9f);
        Assert.True(sun.IsVisible());
    }
}
