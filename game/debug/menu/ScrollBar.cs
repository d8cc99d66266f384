using System.Numerics;

namespace Leaflock.Game;

/// <summary>Shows at the edge of a list which part of it is seen, and moves it. It goes while all is seen.</summary>
public sealed class ScrollBar : Component, IPointerDown, IPointerDrag
{
    private const float ShortestHandle = 0.05f;

    internal ScrollList List = null!;

    /// <summary>Lies below the list instead of beside it.</summary>
    internal bool Horizontal;
    internal Area Handle = null!;
    private Element _back = null!;
    private Area _way = null!;

    /// <summary>How much of the list is seen.</summary>
    private float Share => Along(List.Window!.Bounds.Size) / Math.Max(1, Along(List.Content.Bounds.Size));

    public void OnPointerDown(Pointer pointer) => Follow(pointer);

    public void OnPointerDrag(Pointer pointer) => Follow(pointer);

    protected override void OnInitialized() => (_back, _way) = (Owner.Get<Element>()!, Owner.Get<Area>()!);

    protected override void OnLateFrame()
    {
        float share = Share;
        _back.Enabled = Handle.Owner.Active = share < 1;
        float length = Math.Clamp(share, ShortestHandle, 1), low = Math.Clamp(Along(List.Position), 0, 1) * (1 - length);
        Handle.AnchorMin = Horizontal ? new Vector2(low, 0) : new Vector2(0, low);
        Handle.AnchorMax = Horizontal ? new Vector2(low + length, 1) : new Vector2(1, low + length);
        Handle.Size = default;
    }

    private void Follow(Pointer pointer)
    {
        Rect way = _way.ScreenBounds;
        float length = Math.Clamp(Share, ShortestHandle, 1);
        if (length >= 1)
            return;

        List.StopGliding();
        float low = Along(pointer.Place - way.Min) / Along(way.Size) - length / 2, share = Math.Clamp(low / (1 - length), 0, 1);
        List.Position = Horizontal ? List.Position with { X = share } : List.Position with { Y = share };
    }

    private float Along(Vector2 x) => Horizontal ? x.X : x.Y;
}
