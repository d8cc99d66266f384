using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The story's beginning.</summary>
internal static class DressingArea
{
    public static Resource[] All => [CutScene.Scene];
}
