/*
 * Makes one coin for each SpawnArea at the start and scatters the free ones when SpawnCoins is
 * called. A tap travels from the coin's event to HandleClickOnCoin, which asks for an
 * advertisement and hands over the credit as a callback. Coins are reused: a tapped one is free
 * for the next SpawnCoins.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Big coins that wait in the house while the family plays. An advertisement pays them.</summary>
public sealed class AdsCoinsService : Component
{
    private const int AdsCoinsMinAmount = 6, AdsCoinsMaxAmount = 15;
    private const string AdsCoinPrefabPath = "AdsCoin";

    /// <summary>One coin for each.</summary>
    internal List<SpawnArea> _spawnAreas = [];
    private readonly List<AdsCoin> _coins = [];
    private ITemplate<AdsCoin>? _prefab;

    protected override void OnInitialized()
    {
        _prefab = Resources.Template<AdsCoin>(AdsCoinPrefabPath);
        SceneObject container = new("AdsCoins_Container");
        Stage.Current.Scene.Children.Add(container);
        foreach (SpawnArea area in _spawnAreas)
            if (_prefab?.Spawn(container) is { } coin)
                _coins.Add(coin);
    }

    protected override void OnEnabled() => _coins.ForEach(coin => coin.OnMouseUpAsButtonClick += HandleClickOnCoin);

    protected override void OnDisabled() => _coins.ForEach(coin => coin.OnMouseUpAsButtonClick -= HandleClickOnCoin);

    public void SpawnCoins()
    {
        // Spawn clears IsFree, so the next area finds another coin. Coins still waiting stay put,
        // and once none is free the remaining areas get nothing.
        foreach (SpawnArea area in _spawnAreas)
            _coins.Find(static coin => coin.IsFree)?.Spawn(area.GenerateRandomPointInArea(), Dice.Range(AdsCoinsMinAmount, AdsCoinsMaxAmount));
    }

    private static void HandleClickOnCoin(int amount) => AdsHandler.Instance?.TryToShowAds(() => CoinsSystem.Credit(amount));
}

/// <summary>Four corners between which a coin can wait.</summary>
public sealed class SpawnArea : Component
{
    internal List<SceneObject> _areaPoints = [];

    public Vector3 GenerateRandomPointInArea()
    {
        float along = Dice.Share(), across = Dice.Share();
        // Points 0 and 1 form one edge, 2 and 3 the opposite one in the same direction, so four
        // are needed. Shares of 0.5 and 0.5 give the mean of the four corners.
        return Vector3.Lerp(Between(0, 1), Between(2, 3), across);

        Vector3 Between(int from, int to) => Vector3.Lerp(_areaPoints[from].Position, _areaPoints[to].Position, along);
    }
}
