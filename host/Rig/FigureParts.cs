using System.Numerics;

namespace Leaflock.Host;

/// <summary>Draws people. Each layer is outlined as one shape: first all its outlines, then all its pieces.</summary>
internal static class FigureParts
{
    private const float Unit = 0.01f;

    // Shared by all who wear the same, so that the window keeps their pixels once.
    private static Dictionary<(string Symbol, RigColours Colours, bool Outline), FigurePart>? _all;

    /// <param name="place">From world units around the feet, y up, to where the person stands.</param>
    public static void Draw(DrawList list, Rig rig, in Matrix3x2 place, Color tint)
    {
        tint *= new Color(rig.Tint.X, rig.Tint.Y, rig.Tint.Z, rig.Tint.W);
        ReadOnlySpan<RigPart> parts = rig.Parts;
        for (int start = 0, end; start < parts.Length; start = end)
        {
            for (end = start; end < parts.Length && parts[end].Layer == parts[start].Layer; end++)
                if (!parts[end].Flat)
                    list.Picture(Get(parts[end], outline: true), Upright(parts[end].Transform) * place, tint);
            for (int i = start; i < end; i++)
                list.Picture(Get(parts[i], outline: false), Upright(parts[i].Transform) * place, tint);
        }
    }

    /// <summary>The pieces that a person may soon show and how far they are stretched, for drawing them ahead.</summary>
    public static void Collect(Rig rig, bool turns, Action<Picture, float> take)
    {
        foreach (RigPart part in rig.Looks(turns))
        {
            float stretch = part.Transform.Stretch();
            take(Get(part, outline: false), stretch);
            if (!part.Flat)
                take(Get(part, outline: true), stretch);
        }
    }

    /// <summary>From a person's own units with y down to those of the world.</summary>
    public static Matrix3x2 Upright(in Matrix3x2 part) =>
        new(part.M11, -part.M12, -part.M21, part.M22, part.M31 * Unit, -part.M32 * Unit);

    /// <summary>About what a person covers around the feet.</summary>
    public static Rect Bounds(Rig rig)
    {
        const float LargestPart = 0.5f;
        Vector2 min = default, max = default;
        foreach (RigPart part in rig.Parts)
        {
            Vector2 joint = new(part.Transform.M31 * Unit, -part.Transform.M32 * Unit);
            (min, max) = (Vector2.Min(min, joint), Vector2.Max(max, joint));
        }

        return Rect.Between(min, max).Grow(LargestPart);
    }

    private static FigurePart Get(in RigPart part, bool outline)
    {
        _all ??= [];
        if (!_all.TryGetValue((part.Symbol, part.Colours, outline), out FigurePart? found))
            _all[(part.Symbol, part.Colours, outline)] = found = new FigurePart(part.Symbol, part.Colours, outline);
        return found;
    }
}
