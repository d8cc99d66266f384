namespace Leaflock.Game;

/// <summary>When the game was started. Whoever plays past midnight gets the next gift the next time.</summary>
public static class CurrentTimeObtainer
{
    public static DateTime CurrentTime { get; private set; }

    /// <summary>Once, when the game starts.</summary>
    public static void Init() => CurrentTime = Device.Now;
}
