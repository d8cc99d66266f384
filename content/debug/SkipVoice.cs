using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>
/// Over every scene: no tester wants to hear each line again. As it is always there, it also notices who
/// has found the hidden menu.
/// </summary>
internal static class SkipVoice
{
    public static readonly Template<CanvasDefugSkipVoice> Template = new("CanvasDefugSkipVoice", static () =>
    {
        SceneObject button = DebugTools.Button("Skip voice", ToolPanel.OverScenes(312, 62));
        SceneObject canvas = new("Screen") { Active = false, Components = { new Canvas { Order = DebugTools.Order }, new OffHiddenMenu() }, Children = { button } };
        CanvasDefugSkipVoice skip = new() { _button = canvas };
        button.Get<Button>()!.OnClick += skip.Skip;
        return new SceneObject("CanvasDefugSkipVoice") { Components = { skip, new DebugMenuActivatorByEnterHidden() }, Children = { canvas } };
    });
}
