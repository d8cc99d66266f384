using System.Numerics;

namespace Leaflock.Host;

public enum FillKind { None, Right, Left, Up, Down, Round }

/// <summary>A picture in the interface: whole, stretched between its borders, or filled up to an amount.</summary>
public sealed class Image : Element
{
    /// <summary>Pixels of the interface in one unit of a picture.</summary>
    private const float PixelsPerUnit = 100;

    public Image() { }

    public Image(string picture) => Picture = Pictures.Get(picture);

    /// <summary>None fills the rectangle with the tint.</summary>
    public Picture? Picture { get; set; }

    /// <summary>Keeps the picture's proportions within the rectangle.</summary>
    public bool KeepAspect { get; set; }

    /// <summary>Keeps the proportions and leaves no gap: what juts out stays visible. For backgrounds.</summary>
    public bool Covers { get; set; }

    /// <summary>Round fills clockwise from the top.</summary>
    public FillKind Fill { get; set; }

    public float FillAmount { get; set; } = 1;

    /// <summary>A hole for the spotlight, in pixels of the canvas; without a size there is none.</summary>
    public Rect Hole { get; set; }

    /// <summary>Its opaque part is what is cut out; none cuts the whole rectangle.</summary>
    public Picture? HoleShape { get; set; }

    /// <summary>A bright stripe that crosses the picture, unless it is stretched between borders.</summary>
    public Shine Shine { get; set; }

    /// <summary>Touches pass where the picture is (nearly) transparent, and through the hole.</summary>
    public bool OnlyOpaqueCatches { get; set; }

    protected internal override bool Catches(Vector2 screen)
    {
        if (!base.Catches(screen))
            return false;
        if (!OnlyOpaqueCatches || Area.Canvas is not { } canvas)
            return true;
        if (HasHole && Hole.Contains(canvas.FromScreen(screen)))
            return false;

        Rect shown = Shape();
        Vector2 place = (Owner.ToLocal(canvas.ScreenToPlane(screen)) - shown.Min) / shown.Size;
        return Picture is not PixelPicture pixels || IsOpaque(pixels, place);
    }

    protected internal override void Draw(DrawList list)
    {
        Color color = Shown(Tint);
        if (color.A <= 0 || Fill != FillKind.None && FillAmount <= 0)
            return;

        Rect shape = Shape();
        if (HasHole)
            CutHole(list);
        if (Fill == FillKind.None || FillAmount >= 1)
            DrawWhole(list, shape, color);
        else if (Fill == FillKind.Round)
            DrawRound(list, shape, color);
        else
            DrawPart(list, shape, color);
        if (HasHole)
            list.Mask(MaskStep.None);
    }

    private bool HasHole => Hole.Width > 0 && Hole.Height > 0;

    private static bool IsOpaque(PixelPicture picture, Vector2 place)
    {
        int x = (int)(place.X * picture.Width), y = (int)((1 - place.Y) * picture.Height);
        return x >= 0 && y >= 0 && x < picture.Width && y < picture.Height && picture.Pixels[y * picture.Width + x] >> 24 > 25;
    }

    /// <summary>Where the picture lies around the pivot.</summary>
    private Rect Shape()
    {
        Rect room = Area.Bounds;
        if (!KeepAspect && !Covers || Picture is not { Bounds: { Width: > 0, Height: > 0 } own })
            return room;

        Vector2 scale = room.Size / own.Size;
        return Rect.Around(room.Center, own.Size * (Covers ? Math.Max(scale.X, scale.Y) : Math.Min(scale.X, scale.Y)));
    }

    private void DrawWhole(DrawList list, Rect shape, Color color)
    {
        Matrix3x2 place = Owner.Flat;
        int first = list.CornerCount;
        Draw(list, Picture, shape, place, color);
        Recolor(list, first);
        if (Shine.Strength > 0 && Picture is { Bounds: { Width: > 0, Height: > 0 } own } picture && picture.Slices == default)
            list.Shine(picture, Fit(own, shape) * place, Shine with { Strength = Shine.Strength * color.A });
    }

    private void DrawRound(DrawList list, Rect shape, Color color)
    {
        int first = list.CornerCount;
        RoundFill.Draw(list, Picture, shape, FillAmount, Owner.Flat, color);
        Recolor(list, first);
    }

    /// <summary>Between its borders a picture is drawn shorter and keeps its round ends; any other one is cut.</summary>
    private void DrawPart(DrawList list, Rect shape, Color color)
    {
        Vector2 gone = shape.Size * (1 - Math.Clamp(FillAmount, 0, 1));
        Rect part = Fill switch
        {
            FillKind.Right => shape with { Size = shape.Size with { X = shape.Width - gone.X } },
            FillKind.Up => shape with { Size = shape.Size with { Y = shape.Height - gone.Y } },
            FillKind.Left => Rect.Between(shape.Min + new Vector2(gone.X, 0), shape.Max),
            _ => Rect.Between(shape.Min + new Vector2(0, gone.Y), shape.Max),
        };
        if (Picture is { } picture && picture.Slices != default)
        {
            DrawWhole(list, part, color);
            return;
        }

        list.Clip(Area.ToScreen(part));
        DrawWhole(list, shape, color);
        list.Unclip();
    }

    private void CutHole(DrawList list)
    {
        list.Mask(MaskStep.Clear);
        list.Mask(MaskStep.Write);
        Draw(list, HoleShape, Hole, Area.Canvas?.Owner.Flat ?? Matrix3x2.Identity, Color.White);
        list.Mask(MaskStep.Outside);
    }

    private static void Draw(DrawList list, Picture? picture, Rect shape, in Matrix3x2 place, Color color)
    {
        if (picture is null)
            list.Fill(shape, place, color);
        else if (picture.Slices == default && picture.Bounds is { Width: > 0, Height: > 0 } own)
            list.Picture(picture, Fit(own, shape) * place, color);
        else
            list.Picture(picture, new Rect(shape.Min / PixelsPerUnit, shape.Size / PixelsPerUnit), Matrix3x2.CreateScale(PixelsPerUnit) * place, color);
    }

    /// <summary>From a picture's own space to the rectangle that it fills.</summary>
    private static Matrix3x2 Fit(Rect own, Rect shape)
    {
        Vector2 scale = shape.Size / own.Size;
        return new Matrix3x2(scale.X, 0, 0, scale.Y, shape.Min.X - own.Min.X * scale.X, shape.Min.Y - own.Min.Y * scale.Y);
    }
}
