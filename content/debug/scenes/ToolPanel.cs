using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The frame of the testers' larger tools, in the middle of any window.</summary>
internal static class ToolPanel
{
    private const float Width = 640, Height = 580;

    /// <summary>
    /// For the buttons over all scenes. Here no scene has anything to press or to read, and they stay free of what hangs at
    /// the right in tall windows too.
    /// </summary>
    public static Area OverScenes(float left, float width) => Area.At(0, 1, left, -123, width, 46, new Vector2(0, 0.5f));

    public static SceneObject Build(string name, string color, params SceneObject[] children)
    {
        SceneObject panel = new(name) { Components = { Ui.Framed(Area.At(0.5f, 0.5f, 0, -10, Width, Height)), new Image("ui/panel-" + color) } };
        foreach (SceneObject child in children)
            panel.Children.Add(child);
        return panel;
    }

    /// <summary>A round button on the frame's upper corner.</summary>
    public static SceneObject Corner(string name, string picture, bool isLeft, Action press) =>
        Ui.Button(name, picture, Area.At(isLeft ? 0 : 1, 1, isLeft ? 22 : -22, -22, 84, 89), press);

    /// <summary>A heading, and below it two columns that scroll.</summary>
    public static SceneObject List(string name, out Label header, out SceneObject content)
    {
        Grid grid = new() { Cell = new Vector2(256, 72), Spacing = new Vector2(14), Columns = 2, FitsContent = true };
        content = new SceneObject("Content") { Components = { Area.At(0.5f, 1, 0, 0, 526, 0, new Vector2(0.5f, 1)), grid } };
        return Scrolled(name, content, out header);
    }

    public static SceneObject Scrolled(string name, SceneObject content, out Label header)
    {
        SceneObject heading = Ui.Text("Header", "", Area.At(0.5f, 1, 0, -62, 420, 52), 36);
        header = heading.Get<Label>()!;
        return new SceneObject(name)
        {
            Components = { Area.Filling() },
            Children =
            {
                heading,
                new("Window")
                {
                    Components = { Area.At(0.5f, 0, 0, 44, 560, Height - 146, new Vector2(0.5f, 0)), new Clip(), new ScrollList { Content = content.Get<Area>()! } },
                    Children = { content },
                },
            },
        };
    }
}
