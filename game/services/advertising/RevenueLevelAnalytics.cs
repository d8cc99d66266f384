namespace Leaflock.Game;

/// <summary>For a service that wants to know how much single players earn. There is none.</summary>
public static class RevenueLevelAnalytics
{
    public static void Init() { }

    public static void Collect(AdImpression impression) { }
}
