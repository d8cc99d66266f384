using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What a game with advertising shows. The shipped one has none.</summary>
internal static class AdvertisingArea
{
    public static Resource[] All => [PlayCard.Template, PaperStrip.Template];
}
