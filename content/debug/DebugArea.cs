using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Testers' tools. Players never see any of them.</summary>
internal static class DebugArea
{
    public static Resource[] All =>
    [
        SkipVoice.Template, NextScenes.Asset,
        .. RoomTools.All,
        MissionsPanel.Row, MissionsPanel.Configuration, MissionsPanel.Step,
        .. SceneJumper.All,
        VariantsButton.Template,
    ];
}
