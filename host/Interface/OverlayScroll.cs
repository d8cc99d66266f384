/*
 * Keeps a pushed content in step with a caller who hands in the position each frame. ScrollList
 * moves the content between the calls, and Show returns where it lies now. Controls asked for
 * inside go through Sheet, which makes them children of the content, so they move with it.
 */
using System.Numerics;

namespace Leaflock.Host;

/// <summary>A window on a larger content that a finger or a wheel pushes.</summary>
internal sealed class OverlayScroll : OverlayPiece
{
    private const float BarWidth = 6;
    private static readonly Vector2 UpperLeft = new(0, 1);

    private readonly Image _ground = new();
    private readonly Area _content = new() { AnchorMin = UpperLeft, AnchorMax = UpperLeft, Pivot = UpperLeft };
    private readonly Image _bar = new() { CatchesTouches = false };
    private readonly Area _barPlace = new() { AnchorMin = Vector2.One, AnchorMax = Vector2.One, Pivot = Vector2.One };
    private Vector2 _told;

    public OverlaySheet Sheet { get; private set; } = null!;

    public Vector2 Show(Vector2 content, Vector2 position, OverlayStyle style)
    {
        (_ground.Picture, _ground.Tint, _bar.Tint) = (style.Plate, style.Ground, style.Ink);
        _content.Size = content;
        // Only a position other than the last one returned moves the content. If 40 was returned
        // and a finger has since pushed to 55, a caller still giving 40 gets 55 back.
        if (position != _told)
            _content.Spot = new Vector2(-position.X, position.Y);
        _told = new Vector2(-_content.Spot.X, _content.Spot.Y);

        float share = Math.Min(1, Place.Height / Math.Max(1, content.Y));
        _bar.Owner.Active = share < 1;
        // A window 300 high on a content of 1200 has a share of 0.25: the bar is 75 high and,
        // pushed by 400, lies 100 down.
        _barPlace.Size = new Vector2(BarWidth, Place.Height * share);
        _barPlace.Spot = new Vector2(0, -Math.Clamp(_told.Y * share, 0, Place.Height * (1 - share)));
        return _told;
    }

    protected internal override void OnConfigure()
    {
        base.OnConfigure();
        PressedScale = 1;
        Owner.Add(_ground);
        Owner.Add(new Clip());
        SceneObject content = new("Content") { Components = { _content } };
        Owner.Children.Add(content);
        Part(Owner, _bar, _barPlace);
        Sheet = new OverlaySheet(content);
        Owner.Add(new ScrollList { Content = _content, Horizontal = true });
    }
}
