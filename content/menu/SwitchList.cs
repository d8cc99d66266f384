using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The testers' list of all remote switches.</summary>
public static class SwitchList
{
    private static readonly Template<ABTestItemDebug> Row = new("Debug/ABTestItem", static () =>
    {
        SceneObject row = new("Switch") { Components = { Area.At(0.5f, 1, 0, 0, 900, 52) } };
        SceneObject name = Ui.Text("Name", "", Area.At(0, 0.5f, 0, 0, 420, 48, new Vector2(0, 0.5f)), 24);
        Label value = new() { FontSize = 24, Tint = Ui.Ink, CatchesTouches = false };
        InputField field = new() { Label = value, OnlyDigits = false };
        row.Children.Add(name);
        row.Children.Add(new SceneObject("Value")
        {
            Components = { Area.At(1, 0.5f, 0, 0, 440, 48, new Vector2(1, 0.5f)), new Image { Tint = Ui.Milk }, field },
            Children = { new("Text") { Components = { Area.Filling(6), value } } },
        });
        row.Components.Add(new ABTestItemDebug { _textName = name.Get<Label>()!, _inputField = field });
        return row;
    });

    public static readonly Template<ABTestCanvas> Template = new("Debug/ABTestCanvas", static () =>
    {
        SceneObject rows = new("Rows") { Components = { Area.Filling(20), new Stack { Vertical = true, Spacing = 4, Align = new Vector2(0.5f, 1) } } };
        return new SceneObject("Switches")
        {
            Components = { new Canvas { Order = 100 }, new ABTestCanvas { _itemTemplate = Row, _itemParent = rows } },
            Children = { new("Back") { Components = { Area.Filling(), new Image { Tint = Color.Hex("#e9dfd0") } } }, rows },
        };
    });

    public static IEnumerable<Resource> All => [Row, Template];
}
