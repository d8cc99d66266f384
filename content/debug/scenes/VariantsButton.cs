/*
 * Builds the template under ABTestDebugger.Path: a small button on the debug canvas, whose press
 * calls SwitchView on the viewer that holds both the button and the SwitchList template.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The tester's button for the list of variants, over every scene.</summary>
internal static class VariantsButton
{
    public static readonly Template<ABTestDebugger> Template = new(ABTestDebugger.Path, static () =>
    {
        // Starts at 250, since the scene jumper's button ends at 172 + 74 = 246.
        SceneObject button = DebugTools.Button("AB test", ToolPanel.OverScenes(250, 58));
        ABTestDebugger viewer = new() { _openViewButton = button, _view = SwitchList.Template };
        button.Get<Button>()!.OnClick += viewer.SwitchView;
        return new SceneObject("ABTestDebugger")
        {
            Components = { new Canvas { Order = DebugTools.Order }, new OffHiddenMenu(), viewer },
            Children = { button },
        };
    });
}
