using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The furniture shop with the goods of every room.</summary>
internal static class ShopArea
{
    public static Resource[] All => [Supermarket.Scene, .. ShopLevels.All];
}
