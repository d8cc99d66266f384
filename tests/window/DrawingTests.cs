using System.Numerics;
using Leaflock.Host;
using SkiaSharp;

namespace Leaflock.Tests;

/// <summary>What the player sees on the screen, pixel by pixel.</summary>
public sealed class DrawingTests(HiddenWindow window) : IClassFixture<HiddenWindow>
{
    [WindowFact]
    public void Masks_cut_and_colours_mix()
    {
        Stage stage = window.NewStage();
        Add(stage, -1, 1, new Sprite { Picture = Square("#ff0000", 1) });
        Add(stage, -1, -1, new Sprite { Picture = Square("#ffffff80", 1) });
        Add(stage, 1, 1, new Sprite { Picture = Square("#0000ff", 2), Masking = MaskUse.Inside });
        Add(stage, 1, 1, new SpriteMask { Picture = Square("#ffffff", 1) });
        Add(stage, 1, -1, new Sprite { Picture = Square("#ffff00", 2), Masking = MaskUse.Outside });
        Add(stage, 1, -1, new SpriteMask { Picture = Square("#ffffff", 1) });
        using SKBitmap shot = window.Show(stage);

        Assert.Equal(
            ["#ffff0000", "#ff808080", "#ff0000ff", "#ff000000", "#ff000000", "#ffffff00"],
            new[] { (-1f, 1f), (-1, -1), (1, 1), (1.8f, 1), (1, -1), (1.8f, -1) }.Select(place => At(shot, place.Item1, place.Item2)));
    }

    [WindowFact]
    public void A_photo_stands_upright_and_keeps_its_transparency()
    {
        Stage stage = window.NewStage();
        stage.World.MainCamera!.Background = Color.Clear;
        Add(stage, 0, 1, new Sprite { Picture = Square("#ff000080", 2) });
        stage.Frame(0);
        PixelPicture photo = stage.World.Photograph(stage.World.MainCamera, 40, 40);

        Assert.Equal((0x800000ffu, 0u), (photo.Pixels[(10 * 40) + 20], photo.Pixels[(30 * 40) + 20]));
    }

    [WindowFact]
    public void A_painted_picture_changes_when_it_is_applied()
    {
        Stage stage = window.NewStage();
        PixelPicture canvas = Square("#ff0000", 1);
        Add(stage, 0, 0, new Sprite { Picture = canvas });
        stage.Frame(0);
        Array.Fill(canvas.Pixels, 0xff00ff00);
        canvas.Apply();
        using SKBitmap shot = window.Show(stage);

        Assert.Equal("#ff00ff00", At(shot, 0, 0));
    }

    [WindowFact]
    public void Of_a_painted_picture_only_what_was_applied_is_shown()
    {
        Stage stage = window.NewStage();
        PixelPicture canvas = Square("#ff0000", 2);
        Add(stage, 0, 0, new Sprite { Picture = canvas });
        stage.Frame(0);
        Array.Fill(canvas.Pixels, 0xff00ff00);
        canvas.Apply(0, 0, 100, 60);
        canvas.Apply(60, 40, 500, 20);
        using (SKBitmap shot = window.Show(stage))
            Assert.Equal(["#ff00ff00", "#ff00ff00", "#ffff0000"], new[] { (-0.9f, 0.9f), (0.9f, 0.45f), (0, -0.5f) }.Select(place => At(shot, place.Item1, place.Item2)));

        canvas.Apply(0, 100, 200, 100);
        using SKBitmap last = window.Show(stage);
        Assert.Equal("#ff00ff00", At(last, 0, -0.5f));
    }

    [WindowFact]
    public void A_texture_repeats_over_an_area_and_moves_without_end()
    {
        Stage stage = window.NewStage();
        PixelPicture halves = new(100, 100) { Repeats = true };
        for (int i = 0; i < halves.Pixels.Length; i++)
            halves.Pixels[i] = i % 100 < 50 ? 0xff0000ff : 0xffff0000;
        halves.Apply();
        Surface area = new() { Texture = halves, Mesh = new Mesh([new(-1, -1), new(-1, 1), new(1, 1), new(1, -1)], [0, 1, 2, 0, 2, 3], [new(0, 0), new(0, 1), new(2, 1), new(2, 0)]) };
        Add(stage, 0, 0, area);
        using (SKBitmap shot = window.Show(stage))
            Assert.Equal(["#ffff0000", "#ff0000ff", "#ffff0000", "#ff0000ff"], new[] { -0.75f, -0.25f, 0.25f, 0.75f }.Select(x => At(shot, x, 0)));

        area.TextureShift = new Vector2(1000.5f, 0);
        using SKBitmap moved = window.Show(stage);
        Assert.Equal("#ff0000ff", At(moved, -0.75f, 0));
    }

    private static void Add(Stage stage, float x, float y, Component component) =>
        stage.Scene.Children.Add(new SceneObject("Thing", x, y) { Components = { component } });

    private static PixelPicture Square(string colour, int units)
    {
        PixelPicture picture = new(units * 100, units * 100);
        Color color = Color.Hex(colour);
        Array.Fill(picture.Pixels, (uint)(color.A * 255) << 24 | (uint)(color.B * 255) << 16 | (uint)(color.G * 255) << 8 | (uint)(color.R * 255));
        picture.Apply();
        return picture;
    }

    private static string At(SKBitmap shot, float x, float y) =>
        shot.GetPixel((HiddenWindow.Size / 2) + (int)(x * 100), (HiddenWindow.Size / 2) - (int)(y * 100)).ToString();
}
