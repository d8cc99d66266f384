using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The story's beginning, and what dressing rooms have in common.</summary>
internal static class DressingArea
{
    public static Resource[] All => [CutScene.Scene, DressingTile.Template];
}
