/*
 * Plays the glitter gallery and checks its sparks, its attention-seeking panel, its colour
 * gradient and its visibility bars. The constructor opens the bare stage before the gallery, since
 * that brings the services. The tests then find things by their names in the template, let time or
 * frames pass and compare what is seen.
 */
using System.Numerics;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>What glitters, runs in colours and calls for attention.</summary>
public sealed class GlitterTests : IDisposable
{
    private readonly GameRun _game = new();

    public GlitterTests()
    {
        _game.Open("BareStage"); // brings the services
        _game.Player.Open(GlitterGallery.Template);
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Two_sparks_run_two_laps_and_go_out()
    {
        Particles first = _game.Find<Particles>("First spark"), second = _game.Find<Particles>("Second spark");
        _game.Tap("Sparkle");
        _game.Run(1);
        // Two points opposite each other about a centre c are c + d and c - d, so their sum less
        // 2c is zero wherever on the lap they are.
        Assert.Equal(0, (first.Owner.Place + second.Owner.Place - 2 * _game.Find("Frame").Place).Length(), 0.01f); // opposite each other
        _game.Run(2.9f);
        Assert.True(first.IsGoing && second.IsGoing);
        _game.Run(0.9f);
        Assert.False(first.IsGoing || second.IsGoing);
    }

    [Fact]
    public void A_panel_calls_for_attention_only_after_a_while()
    {
        // With the quick mode off the real waiting time counts: after Show the sparkles must still
        // be dark at 25 seconds and light up in the stretch that follows.
        _game.Find<PanelParticles>("Games panel")._fastDebug = false;
        UIPanelWithButton panel = _game.Find<UIPanelWithButton>("Games panel");
        SceneObject sparkles = panel.Owner.Find("Sparkles")!, button = panel.Owner.Find("Games")!;
        _game.Run(3);
        panel.Hide();
        _game.Run(1);
        panel.Show();
        _game.Run(25);
        Assert.False(sparkles.Active);
        _game.Until(() => sparkles.Active, 12);
        _game.Run(0.3f);
        Assert.NotEqual(0, button.Angle);

        _game.Until(() => !sparkles.Active, 11);
        // The button must come back exactly to its angle and scale, or the tilt would add up from
        // one call to the next.
        Assert.Equal((0, Vector3.One), (button.Angle, button.LocalScale));
    }

    [Theory]
    [InlineData(TextGradient.Type.Vertical, 0, "0000ff 0000ff ff0000 ff0000")]
    [InlineData(TextGradient.Type.Horizontal, 0, "0000ff ff0000 ff0000 0000ff")]
    [InlineData(TextGradient.Type.Horizontal, 1, "0000ff 0000ff 0000ff 0000ff")]
    public void Colours_run_from_one_side_to_the_other(TextGradient.Type type, float offset, string corners)
    {
        Image image = _game.Find<Image>("Patch");
        TextGradient colours = _game.Find<TextGradient>("Patch");
        (colours.GradientType, colours.Offset, colours.gradient) = (type, offset, new Gradient((0, new Color(1, 0, 0)), (1, new Color(0, 0, 1))));
        // With its siblings off, the patch is the last thing drawn, so the last four vertices are
        // its corners.
        foreach (SceneObject other in image.Owner.Parent!.Children)
            other.Active = other == image.Owner;
        DrawList list = new();
        list.Fill(_game.Stage);

        // The mask drops the alpha. Red sits in the lowest byte, so 0000ff is red, the gradient's
        // start, and ff0000 is blue. Corners 0 and 1 share a side in the vertical case, 0 and 3 in
        // the horizontal one; an offset of 1 leaves the whole patch red.
        Assert.Equal(corners, string.Join(' ', list.Vertices[^4..].ToArray().Select(static corner => (corner.Color & 0xffffff).ToString("x6"))));
    }

    [Fact]
    public void Two_bars_share_their_width_by_what_is_still_on_the_screen()
    {
        Area picture = _game.Find<Area>("Picture to drag"), gone = _game.Find<Area>("Gone"), seen = _game.Find<Area>("Seen");
        _game.Player.Frames(2);
        Assert.Equal((300, 300), (gone.Bounds.Width, seen.Bounds.Width));

        picture.Spot = new Vector2(-1280, 190); // its middle on the left edge
        _game.Player.Frames(2);
        Assert.Equal((150, 150, 100), (gone.Bounds.Width, seen.Bounds.Width, seen.Bounds.Height));
        // The bars' spots lie 150 apart, just one bar's width, so they meet without a gap.
        Assert.Equal((-75, 75), (gone.Spot.X, seen.Spot.X));

        // The message is announced before the frame that raises it; afterwards the component is
        // switched off, as its picture is gone for good.
        _game.Expect("Camera or image is null.");
        picture.Owner.Get<Image>()!.Destroy();
        _game.Player.Frames(1);
        _game.Find<ImageVisibility>("Seen").Enabled = false;
    }
}
