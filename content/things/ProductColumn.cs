using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Scripts.BaseComponent;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>A frame at the right edge of the screen, as tall as the icons in it; they can be pushed up and down, and pulled out.</summary>
internal sealed class ProductColumn
{
    public const float Wide = 188, Margin = 6;

    public static readonly Vector2 UpperRight = Vector2.One;

    /// <param name="top">From the upper edge of the screen.</param>
    /// <param name="emptySign">What belongs there, while there is nothing.</param>
    public ProductColumn(string color, float top, string emptySign)
    {
        Items = new SceneObject("Items")
        {
            Components =
            {
                Area.At(0.5f, 1, 0, 0, 150, 0, new Vector2(0.5f, 1)), new ScrollDragDynamicChildAddedChecker(),
                new Stack { Vertical = true, Spacing = 7, FitsContent = true, Padding = new Vector4(0, 8, 0, 4) },
            },
        };
        SceneObject sign = Ui.Picture("Nothing here", emptySign, Area.At(0.5f, 0.5f, 0, 2, 96, 96));
        sign.Get<Image>()!.Tint = Color.White.Fade(0.3f);
        SceneObject list = Window("Furniture", Items, new Vector2(-26, -30), isColumn: true);
        list.Components.Add(new ScrollDragController());
        Root = new SceneObject("Column")
        {
            Components =
            {
                Area.At(1, 1, -Margin, -top, Wide, 400, UpperRight), new Image("ui/panel-" + color),
                new UIListFrame { _list = Items.Get<Area>()!, _border = 36, _leastHeight = 196, _margin = 8, _emptySign = sign },
            },
            Children = { sign, list, Ui.Picture("Frame", "panel-frame-" + color, Area.Filling()) },
        };
        List = list.Get<ScrollList>()!;
    }

    public SceneObject Root { get; }
    public SceneObject Items { get; }
    public ScrollList List { get; }

    /// <summary>Cuts off what juts out, and lets it be pushed along.</summary>
    public static SceneObject Window(string name, SceneObject items, Vector2 less, bool isColumn) => new(name)
    {
        Components =
        {
            new Area { AnchorMin = default, AnchorMax = Vector2.One, Size = less, Spot = new Vector2(0, 2) }, new Image { Tint = Color.Clear }, new Clip(),
            new ScrollList { Content = items.Get<Area>()!, Vertical = isColumn, Horizontal = !isColumn },
        },
        Children = { items },
    };
}
