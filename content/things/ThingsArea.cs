using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>All furniture, in every form that can be loaded.</summary>
internal static class ThingsArea
{
    public static Resource[] All => [.. Products.All];
}
