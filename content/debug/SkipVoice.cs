using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>
/// At the upper edge of every scene: no tester wants to hear each line again. As it is always there, it also notices who
/// has found the hidden menu.
/// </summary>
internal static class SkipVoice
{
    public static readonly Template<CanvasDefugSkipVoice> Template = new("CanvasDefugSkipVoice", static () =>
    {
        SceneObject button = DebugTools.Button("Skip voice", Area.At(0.5f, 1, 270, -32, 90, 48));
        SceneObject canvas = new("Screen") { Active = false, Components = { new Canvas { Order = DebugTools.Order }, new OffHiddenMenu() }, Children = { button } };
        CanvasDefugSkipVoice skip = new() { _button = canvas };
        button.Get<Button>()!.OnClick += skip.Skip;
        return new SceneObject("CanvasDefugSkipVoice") { Components = { skip, new DebugMenuActivatorByEnterHidden() }, Children = { canvas } };
    });
}
