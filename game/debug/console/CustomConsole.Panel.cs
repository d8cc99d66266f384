/*
 * Builds the console's panel out of scene objects and writes the collected text into it.
 * BuildPanel is the root: it puts together the list, the button and the switch, and OnInitialized
 * hangs the result under the console's owner. BuildList also sets _textUi, so the panel must be
 * built before ShowText runs. ShowText copies _builder under the lock on _logs, then sizes the
 * list's content to the text, from which the two bars take their handles.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Dravnik.Debuging;

public sealed partial class CustomConsole
{
    /// <summary>
    /// Turns an alpha counted up to 255 into the share that Fade takes: 55 / Full is about 0.22.
    /// </summary>
    private const float Full = 255;
    private const float FontSize = 14;
    private const float BarWidth = 20;
    private const float Margin = 3;
    private static readonly Color Ink = Color.Hex("#4a3358");
    private static readonly Color Ground = Color.Hex("#fffaf0");
    private static readonly Color Handle = Color.Hex("#646464");
    /// <summary>
    /// Anchor and pivot of the content alike, so that it grows to the right and downwards from this
    /// corner when ShowText enlarges it.
    /// </summary>
    private static readonly Vector2 UpperLeft = new(0, 1);

    private SceneObject BuildPanel()
    {
        SceneObject panel = new("Panel")
        {
            Components = { Area.Filling(30), new Image { Tint = Ground.Fade(0.93f) } },
            Children = { BuildList(), BuildClearButton(), BuildCollapseToggle() },
        };
        return new SceneObject("Canvas")
        {
            Components = { new Canvas { Order = 10000, Reference = new Vector2(743, 464) }, Area.Filling() },
            Children = { panel },
        };
    }

    private SceneObject BuildList()
    {
        // Without wrapping a long line widens the text instead of breaking, which is why the list
        // also scrolls sideways.
        _textUi = new Label
        {
            FontSize = FontSize, Tint = Color.Black, Wraps = false, CatchesTouches = false, Horizontal = TextPlace.Left, Vertical = 1,
        };
        Area content = new() { AnchorMin = UpperLeft, AnchorMax = UpperLeft, Pivot = UpperLeft, Size = default };
        // The anchors span the whole view, so Size is a difference from it: 2 narrower and 3
        // lower. With the pivot in the lower left corner that comes off the right and the top.
        Area window = new() { AnchorMin = default, AnchorMax = Vector2.One, Pivot = default, Size = new Vector2(-2, -Margin) };
        SceneObject viewport = new("Viewport")
        {
            Components = { window, new Clip() },
            Children = { new("Content") { Components = { content }, Children = { new("Text") { Components = { Area.Filling(Margin), _textUi } } } } },
        };
        // Both bars get this same list, and each moves one axis of its Position.
        ScrollList list = new() { Content = content, Window = window, Horizontal = true };
        return new SceneObject("Scroll View")
        {
            Components = { Area.Filling(30), new Image { Tint = Color.White.Fade(55 / Full) }, list },
            Children = { viewport, BuildBar(list, "Horizontal", "Sliding Area Horizontal"), BuildBar(list, "Vertical", "Scrollbar VertSliding Area Verticalical") },
        };
    }

    private static SceneObject BuildBar(ScrollList list, string along, string way)
    {
        // The word picks the direction as well as the objects' names. Anything but "Horizontal"
        // makes an upright bar.
        bool isHorizontal = along == "Horizontal";
        Area handle = Area.Filling();
        return new SceneObject("Scrollbar " + along)
        {
            Components =
            {
                new Area
                {
                    // The bars don't meet in the corner: under a view 400 wide the horizontal one
                    // runs from 0 to 380, while the upright one, pushed out by the margin, covers
                    // 383 to 403.
                    AnchorMin = isHorizontal ? default : new Vector2(1, 0), AnchorMax = isHorizontal ? new Vector2(1, 0) : Vector2.One,
                    Pivot = isHorizontal ? default : new Vector2(1, 0), Spot = isHorizontal ? new Vector2(0, -Margin) : new Vector2(Margin, 0),
                    Size = isHorizontal ? new Vector2(-BarWidth, BarWidth) : new Vector2(BarWidth, -BarWidth),
                },
                new Image { Tint = Color.White.Fade(100 / Full) },
                new ScrollBar { List = list, Handle = handle, Horizontal = isHorizontal },
            },
            Children =
            {
                new(way)
                {
                    // The ScrollBar moves this handle by its anchors in each late frame. Its image
                    // lets touches through, so that they reach the bar, which works out the
                    // position itself.
                    Components = { Area.Filling() },
                    Children = { new("Handle " + along) { Components = { handle, new Image("ui/bar-fill-stone") { Tint = Handle, CatchesTouches = false } } } },
                },
            },
        };
    }

    private SceneObject BuildClearButton()
    {
        Button button = new();
        button.OnClick += ClearLog;

        // In tall windows the switch beside it would lie on it.
        float share = Device.Screen.X > Device.Screen.Y ? 0.8f : 0.7f;
        // Reaches from 50 left of the chosen point to 15 right of it, and from 30 to 5 below the
        // edge: 65 by 25.
        return new SceneObject("ClearButton")
        {
            Components = { OnTopEdge(share, -50, -30, 15, -5), new Image { Tint = Color.Black.Fade(115 / Full) }, button },
            Children = { Text("Text", "ClearLog", Area.Filling(3), Color.White, TextPlace.Center) },
        };
    }

    private SceneObject BuildCollapseToggle()
    {
        SceneObject mark = new("Checkmark") { Components = { Area.At(0.5f, 0.5f, 0, 0, 10, 10), new Image { Tint = Color.Black, CatchesTouches = false } } };
        Toggle toggle = new() { Mark = mark };
        // Takes over the present value before the handler is attached, so building the panel
        // doesn't set Collapse again. Later changes go through its setter, which composes the text
        // anew.
        toggle.Set(Collapse, silently: true);
        toggle.OnChanged += on => Collapse = on;
        // Box, mark and caption let touches through, so the clear image has to take them for the
        // whole area of 155 by 23.5.
        return new SceneObject("CollapseTogle")
        {
            Components = { OnTopEdge(0.95f, -50, -30, 105, -6.5f), new Image { Tint = Color.Clear }, toggle },
            Children =
            {
                new("Background") { Components = { Area.At(0, 0.5f, 10, 0, 20, 20), new Image { Tint = Color.White, CatchesTouches = false } }, Children = { mark } },
                Text("Lable", "Collapse", Area.At(0, 0.5f, 24, 0, 58, 20, new Vector2(0, 0.5f)), Color.Black, TextPlace.Left),
            },
        };
    }

    /// <summary>Its edges count from a point on the panel's upper edge.</summary>
    private static Area OnTopEdge(float share, float left, float bottom, float right, float top) => new()
    {
        AnchorMin = new Vector2(share, 1), AnchorMax = new Vector2(share, 1), Pivot = default,
        Spot = new Vector2(left, bottom), Size = new Vector2(right - left, top - bottom),
    };

    /// <summary>
    /// The caption lets touches through to the button or switch on which it lies.
    /// </summary>
    private static SceneObject Text(string name, string text, Area area, Color color, TextPlace place) => new(name)
    {
        Components = { area, new Label { Text = text, FontSize = FontSize, SmallestSize = 8, Tint = color, Horizontal = place, CatchesTouches = false } },
    };

    private void ShowText()
    {
        lock (_logs)
        {
            // Lowered under the lock that Take holds while it appends. A line from another thread
            // is then either in the text copied below or raises the flag again afterwards; lowered
            // outside the lock, it could wipe out the news of a line not yet shown.
            _hasNews = false;

            // The game's font has no such brackets.
            _textUi!.Text = _builder.ToString().Replace('【', '[').Replace('】', ']');
        }

        // The last line and the longest one can be pushed clear of the bars.
        _textUi.Owner.Parent!.Get<Area>()!.Size = _textUi.TextSize + new Vector2(2 * Margin + BarWidth);
    }
}
