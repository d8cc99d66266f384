using System.Numerics;

namespace Leaflock.Game;

/// <summary>Shows at the edge of a list which part of it is seen, and moves it. It goes while all is seen.</summary>
public sealed class ScrollBar : Component, IPointerDown, IPointerDrag
{
    private const float ShortestHandle = 0.05f;

    /// <summary>One that runs from top to bottom.</summary>
    internal ScrollList List = null!;
    internal Area Handle = null!;
    private Element _back = null!;
    private Area _way = null!;

    /// <summary>How much of the list is seen.</summary>
    private float Share => List.Window!.Bounds.Height / Math.Max(1, List.Content.Bounds.Height);

    public void OnPointerDown(Pointer pointer) => Follow(pointer);

    public void OnPointerDrag(Pointer pointer) => Follow(pointer);

    protected override void OnInitialized() => (_back, _way) = (Owner.Get<Element>()!, Owner.Get<Area>()!);

    protected override void OnLateFrame()
    {
        float share = Share;
        _back.Enabled = Handle.Owner.Active = share < 1;
        float length = Math.Clamp(share, ShortestHandle, 1), low = Math.Clamp(List.Position.Y, 0, 1) * (1 - length);
        Handle.AnchorMin = new Vector2(0, low);
        Handle.AnchorMax = new Vector2(1, low + length);
        Handle.Size = default;
    }

    private void Follow(Pointer pointer)
    {
        Rect way = _way.ScreenBounds;
        float length = Math.Clamp(Share, ShortestHandle, 1);
        if (length >= 1)
            return;

        List.StopGliding();
        float low = (pointer.Place.Y - way.Min.Y) / way.Height - length / 2;
        List.Position = new Vector2(0, Math.Clamp(low / (1 - length), 0, 1));
    }
}
