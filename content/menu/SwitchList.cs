/*
 * Builds the panel in which testers edit switches, from two templates: one row with a name and an
 * input field, and the canvas around it. The canvas component gets the row's template and the
 * object that is to hold the rows. That same object is placed in a scrolled list, so rows added to
 * it appear there.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The testers' list of all remote switches. A value counts once its field is left.</summary>
public static class SwitchList
{
    private const float Width = 540, Value = 190;

    private static readonly Template<ABTestItemDebug> Row = new("Debug/ABTestItem", static () =>
    {
        // Name and value share the row's width: the name takes 540 - 190 - 24 = 326 and ends at
        // 334, the value begins at 350, which leaves 16 between them.
        SceneObject name = Ui.Text("Name", "", Area.At(0, 0.5f, 8, 0, Width - Value - 24, 48, new Vector2(0, 0.5f)), 26);
        name.Get<Label>()!.Horizontal = TextPlace.Left;
        Label value = new() { FontSize = 26, Horizontal = TextPlace.Left, Wraps = false, Tint = Ui.Ink, CatchesTouches = false };
        InputField field = new() { Label = value };
        SceneObject place = new("Value")
        {
            Components = { Area.At(1, 0.5f, 0, 0, Value, 50, new Vector2(1, 0.5f)), new Image("ui/tile") { Tint = Color.Hex("#fff3dc") }, new Clip(), field },
            Children = { new("Text") { Components = { Area.Filling(16), value } } },
        };
        return new SceneObject("Switch")
        {
            Components = { Area.At(0.5f, 1, 0, 0, Width, 56), new ABTestItemDebug { _textName = name.Get<Label>()!, _inputField = field } },
            Children = { name, place },
        };
    });

    public static readonly Template<ABTestCanvas> Template = new("Debug/ABTestCanvas", static () =>
    {
        // It begins with no height, and the stack fits it to its rows.
        SceneObject rows = new("Rows")
        {
            Components = { Area.At(0.5f, 1, 0, 0, Width, 0, new Vector2(0.5f, 1)), new Stack { Vertical = true, Spacing = 6, FitsContent = true } },
        };
        // The view comes before its panel because the close button needs view.Destroy, so the
        // curtain and the panel are added as children afterwards.
        SceneObject view = new("Switches") { Components = { new Canvas { Order = DebugTools.Order }, new ABTestCanvas { _itemTemplate = Row, _itemParent = rows } } };
        SceneObject list = ToolPanel.Scrolled("List", rows, out Label header);
        header.Text = "A/B tests";
        view.Children.Add(Ui.Curtain());
        view.Children.Add(ToolPanel.Build("Panel", "apricot", list, ToolPanel.Corner("Close", "button-close", isLeft: false, view.Destroy)));
        return view;
    });

    public static IEnumerable<Resource> All => [Row, Template];
}
