using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>"Do you like our house?" Nothing in the shipped game leads there.</summary>
internal static class RatingArea
{
    public static Resource[] All => [RateMeScene.Scene, RateMeFakeLauncher.Scene, RateMeCanvas.Template];
}
