namespace Leaflock.Game;

/// <summary>For an advertisement on the way out of the game. There is none.</summary>
public static class LastPageAd
{
    public static void Init() { }
}
