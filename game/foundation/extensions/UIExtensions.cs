using System.Numerics;

namespace Leaflock.Game;

/// <summary>Brings an entry of a list to its middle.</summary>
public static class UIExtensions
{
    /// <summary>The upright rectangle around an area, in another object's space. Empty for none.</summary>
    public static Rect TransformBoundsTo(this Area? source, SceneObject target)
    {
        if (!source.IsAlive())
            return default;

        Rect own = source.Bounds;
        Vector2 a = ToTarget(own.Min), b = ToTarget(own.Max), c = ToTarget(new Vector2(own.Min.X, own.Max.Y)), d = ToTarget(new Vector2(own.Max.X, own.Min.Y));
        return Rect.Between(Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)));

        Vector2 ToTarget(Vector2 corner) => target.ToLocal(source.Owner.ToWorld(corner));
    }

    /// <summary>A distance as a share of what the list can scroll: axis 0 across, 1 up.</summary>
    public static float NormalizeScrollDistance(this ScrollList scroll, int axis, float distance)
    {
        Area view = View(scroll);
        Vector2 hidden = scroll.Content.TransformBoundsTo(view.Owner).Size - view.Bounds.Size;
        float length = axis switch
        {
            0 => hidden.X,
            1 => hidden.Y,
            2 => 0, // lists have no depth
            _ => throw new IndexOutOfRangeException("Invalid Vector3 index!"),
        };

        // Where all can be seen there is nothing to scroll.
        return length == 0 ? 0 : distance / length;
    }

    /// <summary>Not along a list that can be pushed: who does so with a long stroke and ends above it wants nothing out of it.</summary>
    internal static bool IsLeftBy(this ScrollList scroll, Vector2 finger)
    {
        Rect window = View(scroll).ScreenBounds, all = scroll.Content.ScreenBounds;
        bool isBeside = finger.X < window.Min.X || finger.X > window.Max.X, isOverOrUnder = finger.Y < window.Min.Y || finger.Y > window.Max.Y;
        return (isBeside && !(scroll.Horizontal && all.Width > window.Width)) || (isOverOrUnder && !(scroll.Vertical && all.Height > window.Height));
    }

    public static void ScrollToCeneter(this ScrollList scroll, Area target)
    {
        scroll.StopGliding();
        scroll.Position = scroll.Position with { Y = PositionOf(scroll, target) };
    }

    public static Tween ScrollToCenterDuration(this ScrollList scroll, Area target, float duration)
    {
        scroll.StopGliding();
        return scroll.Owner.Value(() => scroll.Position.Y, y => scroll.Position = scroll.Position with { Y = y }, PositionOf(scroll, target), duration);
    }

    private static Area View(ScrollList scroll) => scroll.Window ?? scroll.Owner.Get<Area>()!;

    private static float PositionOf(ScrollList scroll, Area target)
    {
        Area view = View(scroll);
        float below = view.Bounds.Center.Y - target.TransformBoundsTo(view.Owner).Center.Y;
        return Math.Clamp(scroll.Position.Y - scroll.NormalizeScrollDistance(1, below), 0, 1);
    }
}
