/*
 * Takes coins from a pool for three errands: SpawnCoins drops one that holds several and sends out
 * single coins when it is collected, one SpawnCoinsFromPanel flies paying coins to a place, and
 * the other flies coins that only show a payment. Money not yet in the purse stands as a debt in
 * CoinsDataStore: _toCome covers coins waiting for take-off, after which the SceneCoin carries its
 * own share.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Lets coins drop where something was achieved, and sends them to the counter.</summary>
public sealed class CoinsController : Component
{
    private const string SettingsLoadPath = "CoinAnimations/CoinAnimationSettingsHolderSO";
    private const string PoolName = "Coins";
    private const float Depth = -1;

    internal CoinAnimationSettingsSO[] _coinAnimations = [];
    private Pool? _pool;

    /// <summary>Coins that were promised and aren't in the air yet.</summary>
    private int _toCome;

    public static CoinsController? Instance { get; private set; }

    protected override void OnInitialized()
    {
        Instance = this;
        if (_coinAnimations.Length > 0)
            return;

        if (Resources.Asset<CoinAnimationSettingsHolderSO>(SettingsLoadPath) is { } holder)
            _coinAnimations = holder.coinAnimations;
        else
            Log.Error("не удалось загрузить настройки", this);
    }

    /// <summary>
    /// Until then TakeAt returns null, and SpawnCoins credits its coins directly instead of
    /// dropping one.
    /// </summary>
    protected override void OnFirstFrame() => _pool = PoolManager.GetPoolByName(PoolName);

    protected override void OnDestroyed()
    {
        if (_toCome == 0)
            return;

        // The debt goes as the purse is filled; left standing, PayOwed would pay the same coins
        // again.
        CoinsDataStore.Owe(-_toCome);
        CoinsDataStore.AddCoins(_toCome);
    }

    /// <summary>One coin that holds several.</summary>
    public void SpawnCoins(Vector2 pos, int count, bool immediatelyPickUp) => Run(IeSpawnCoins(pos, count, immediatelyPickUp));

    /// <summary>Flies coins from one place to another; each adds something when it arrives.</summary>
    public void SpawnCoinsFromPanel(int count, int coinsInside, Vector2 spawnPosition, Vector2 targetPosition)
    {
        // Five coins with 2 inside make 10 owed at once; each take-off hands 2 of them over to its
        // coin.
        _toCome += count * coinsInside;
        CoinsDataStore.Owe(count * coinsInside);
        for (int i = 0; i < count; i++)
            this.DelayedCall(Dice.Share(), () =>
            {
                // Without a free coin the promise stays in _toCome and is paid in OnDestroyed.
                if (TakeAt(spawnPosition) is not { } coin)
                    return;

                _toCome -= coinsInside;
                CoinsDataStore.Owe(-coinsInside);
                coin.MoveToVector3Target(targetPosition, GetRandomCoinAnimationSettingsSO(), tryAddCoinsOnEnd: true);
                // Must follow the start of the flight: SetCoinsInside corrects the debt only if
                // the coin already owes something, and MoveToVector3Target makes it owe the count
                // left from its last use.
                coin.SetCoinsInside(coinsInside);
            });
    }

    /// <summary>Flies coins from the counter to something that is paid for.</summary>
    public void SpawnCoinsFromPanel(int count, SceneObject target)
    {
        // Only a show: MoveToTransTarget adds no debt and credits nothing on arrival.
        for (int i = 0; i < count; i++)
            this.DelayedCall(Dice.Share(), () =>
            {
                if (CoinsSystem.Instance.Alive() is { } counter)
                    TakeAt(counter.GetWorldPosition())?.MoveToTransTarget(target, GetRandomCoinAnimationSettingsSO());
            });
    }

    public void OnCoinCollected(SceneCoin coin)
    {
        // The coin will be used again, and IeSpawnCoins subscribes at each drop; a handler left
        // here would answer the next collection twice.
        coin.OnMouseUpAsButtonClick -= OnCoinCollected;
        for (int i = 0; i < coin.countInside; i++)
            GetSceneCoinFromPool(coin.Owner.Place)?.MoveToPanel(GetRandomCoinAnimationSettingsSO());
    }

    public SceneCoin? GetSceneCoinFromPool(Vector2 pos) => TakeAt(pos + new Vector2(Dice.Range(-1f, 1f), Dice.Range(-1f, 1f)));

    public CoinAnimationSettingsSO? GetRandomCoinAnimationSettingsSO() =>
        _coinAnimations.Length > 0 ? Utils.GetRandomElement(_coinAnimations) : null;

    private IEnumerator IeSpawnCoins(Vector2 pos, int count, bool immediatelyPickUp)
    {
        if (GetSceneCoinFromPool(pos) is not { } coin)
        {
            // Earned is earned, also where none can lie about.
            CoinsSystem.Credit(count);
            yield break;
        }

        coin.Drop(count, immediatelyPickUp);
        // Still in time, since the coin collects itself after 0.75 at the soonest.
        coin.OnMouseUpAsButtonClick += OnCoinCollected;
        yield return Wait.Seconds(0.2f);
    }

    private SceneCoin? TakeAt(Vector2 place)
    {
        if (_pool?.GetPooledObject() is not { } free)
            return null;

        free.Active = true;
        free.Position = new Vector3(place, Depth);
        return free.Get<SceneCoin>();
    }
}
