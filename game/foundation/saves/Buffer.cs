namespace Leaflock.Game;

/// <summary>What scenes hand to one another. Nothing of it is saved.</summary>
public static class Buffer
{
    public const int CoinsRewardAmountForPassedMission = 3;

    public static event Action? OnDebugEnabled;

    /// <summary>Where the player goes back to from the supermarket and from mini-games.</summary>
    public static Scenes LastGameScene { get; set; } = Scenes.HouseInside;

    public static bool DebugEnabled { get; set; }

    /// <summary>The one picked in the panel, for the scene that plays it.</summary>
    public static MiniGameSO? MiniGameSO { get; set; }

    public static bool IsNewAppLaunch { get; set; } = true;

    /// <summary>Until then the first launch shows no advertising between scenes.</summary>
    public static bool IsMissionShopWINmisPassedAndAdsAllowed { get; set; }

    /// <summary>Its values exist from the start of the game.</summary>
    public static void Init() { }

    public static void EnableDebug()
    {
        Log.Write("<color=red>EnableDebug</color>");
        DebugEnabled = true;
        OnDebugEnabled?.Invoke();
    }
}
