using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>A line of text at the lower edge, over everything: how much of a download is done.</summary>
public static class ServiceLine
{
    public static readonly Template<SceneObject> Template = new("ServiceMessage", static () =>
    {
        SceneObject text = Ui.Text("Text", "", Area.Filling(8), 26, Ui.Milk);
        Label label = text.Get<Label>()!;
        label.Outline = Ui.Ink;
        return new SceneObject("ServiceMessage")
        {
            Components = { Area.At(0.5f, 0, 0, 0, 1000, 64, new(0.5f, 0)), new Game.Linker.ServiceMessage { message = label } },
            Children = { text },
        };
    });
}
