namespace Leaflock.Game;

/// <summary>Coins in the house that an advertisement pays. Only declared: there are none.</summary>
public abstract class AdsCoinsService : Component
{
    public abstract void SpawnCoins();
}
