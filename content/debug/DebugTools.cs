using Dravnik.Debuging;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The testers' tools over the house and the garden.</summary>
internal static class DebugTools
{
    /// <summary>Of tools over all scenes: only the pause panel covers them.</summary>
    public const int Order = 9;

    /// <summary>Of those in the house: whatever panel the game shows lies above them and can be used.</summary>
    private const int BelowPanels = -1;

    public static void Join(SceneObject scene)
    {
        scene.Children.Add(Place(Build));
        scene.Children.Add(Place(static () => new SceneObject("Log console") { Components = { new CustomConsole() } }));
        RoomTools.Join(scene);
        AllThings.Join(scene);
    }

    /// <summary>Empty until the debug mode is on.</summary>
    public static SceneObject Place(Func<SceneObject> tools) => new("Tools") { Components = { new DebugOnly { _tools = tools } } };

    /// <summary>A plain button that tells what it does.</summary>
    public static SceneObject Button(string label, Area area, Component? work = null)
    {
        SceneObject text = Ui.Text("Label", label, Area.Filling(4), 16, Ui.Milk);
        text.Get<Label>()!.SmallestSize = 12;
        SceneObject button = new(label)
        {
            Components = { area, new Image("ui/plate") { Tint = Ui.Ink.Fade(0.75f) }, new Button(), new ButtonClickSound() },
            Children = { text },
        };
        if (work is not null)
            button.Components.Add(work);
        return button;
    }

    /// <summary>For what is built anew whenever it appears: only testers find the button on it.</summary>
    public static void Add(SceneObject to, string label, Area area, UIButtonBase work)
    {
        if (Game.Buffer.DebugEnabled)
            to.Children.Add(Button(label, area, work));
    }

    private static SceneObject Build() => new("Tools on screen")
    {
        Components = { new Canvas { Order = BelowPanels } },
        Children =
        {
            Switches.Build(),
            MissionsPanel.Build(),
        },
    };
}
