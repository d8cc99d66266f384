namespace Leaflock.Game;

/// <summary>What is remembered about rating the game.</summary>
public static class RateMeConstants
{
    /// <summary>There as long as somebody is on the way to the rating scene.</summary>
    public const string KeyForShow = "KeyForRateMeShow";

    public const string PositiveResultKey = RateMeModule.prefPositiveCountKey;
    public const string RateMeLaunchCounterKey = "RateMeLaunchCounter";

    /// <summary>Where the player was when the star was tapped, as a number of <see cref="Scenes"/>.</summary>
    public const string CurrentActiveSceneKey = "CurrentActiveSceneKey";
}
