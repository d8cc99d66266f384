namespace Leaflock.Game;

/// <summary>The counter of coins on the screen.</summary>
public class CoinsSystem : Component
{
    public static CoinsSystem? Instance { get; private set; }

    public void AddCoins(int countCoins, bool playSound) { }

    protected override void OnInitialized() => Instance = this;
}
