/*
 * Fills the lawn with money and keeps the list in which the fingers and the computer look for a
 * piece. IeSpawn counts the active pieces and, below _maxMoneyCount, calls Spawn, which gets a
 * piece, finds a place and rolls it out. Pieces put away stay in the list, and once it is long
 * enough GetMoney reuses them. DestroyAllMoney empties it.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game.MoneyGrabber;

/// <summary>Lets money roll out of the burst piggy bank as long as there is room on the lawn.</summary>
public sealed class MoneyGrabberSpawner : Component
{
    private const int PiecesForEachPlace = 3;
    /// <summary>
    /// Compared with a squared distance, so it stands for a gap of 0.00001.
    /// </summary>
    private const float SamePlace = 1e-10f;
    private const float ShakeDegrees = 3, ShakeTime = 0.3f;

    internal float _loopUpdateTime = 0.5f;
    internal float _spawnCooldown = 1;
    internal float _deltaTimeRange = 0.5f;
    internal List<SceneObject> _spawnPoints_coin = [];
    internal List<SceneObject> _spawnPoints_baks = [];
    internal int _maxMoneyCount;
    internal List<ITemplate<Money>> _moneyToSpawn_coin = [];
    internal ITemplate<Money>? _moneyToSpawn_baks;
    internal float _chanseToSpawnBaks = 0.25f;
    internal SceneObject? _piggyBank;
    internal SoundData? _spawnSound;
    private Vector2 _lastSpawnPosition;
    private List<Money>? _spawnedMoney;

    /// <summary>A copy, in the order in which they were made; also what is put away.</summary>
    public List<Money> SpawnedMoney => [.. _spawnedMoney ?? []];

    private List<Money> All => _spawnedMoney ??= [];

    public void StartSpawnMoney()
    {
        StopSpawner();
        Run(IeSpawn());
    }

    public void StopSpawner() => StopAll();

    public void DestroyAllMoney()
    {
        foreach (Money money in All)
            money.Owner.Destroy();
        _spawnedMoney = [];
    }

    /// <summary>
    /// The pieces stay in the list for reuse, unlike in DestroyAllMoney.
    /// </summary>
    public void HideAllMoney()
    {
        foreach (Money money in All)
            money.Hide();
    }

    public Money? GetMoneyOnField() => FirstOnField(static _ => true);

    /// <summary>Only what lies there and isn't just being collected or torn.</summary>
    public Money? FirstOnField(Predicate<Money> suits) => All.Find(money => money.Owner.IsActive && !money.Blocked && suits(money));

    public int ActiveMoneyCount()
    {
        int count = 0;
        foreach (Money money in All)
            if (money.Owner.IsActive)
                count++;
        return count;
    }

    public Money GetMoney()
    {
        // With a maximum of 5, new pieces are made until the list holds 16. IeSpawn asks only
        // while fewer than 5 are active, which leaves at least 12 to choose from.
        if (All.Count > PiecesForEachPlace * _maxMoneyCount)
        {
            List<Money> free = All.FindAll(static money => !money.Owner.IsActive && !money.Blocked);
            return free[Dice.Range(0, free.Count)];
        }

        // A note needs luck, a place and a template; if one is lacking, it becomes a coin.
        bool isNote = Dice.Share() < _chanseToSpawnBaks && _spawnPoints_baks.Count > 0 && _moneyToSpawn_baks is not null;
        Money made = (isNote ? _moneyToSpawn_baks! : _moneyToSpawn_coin[Dice.Range(0, _moneyToSpawn_coin.Count)]).Spawn(Owner);
        All.Add(made);
        return made;
    }

    /// <summary>
    /// The piece is already in the list, so it must be left out of its own check. With a maximum of
    /// 5, others are avoided while the list holds fewer than 15.
    /// </summary>
    public Vector2 FindPositionToSpawn(Money money)
    {
        // The longer they play, the more they have to look for: from then on pieces may lie on one another.
        List<Money> active = All.Count < PiecesForEachPlace * _maxMoneyCount ? All.FindAll(other => other != money && other.Owner.IsActive) : [];
        return _lastSpawnPosition = TryFindePositin(money.IsCircle, active);
    }

    /// <summary>
    /// The first random try may hit the last place again; the shuffled search after it skips that
    /// place. If no point is free, the last place is used, taken or not.
    /// </summary>
    public Vector2 TryFindePositin(bool isCoin, List<Money> active)
    {
        List<SceneObject> points = isCoin ? _spawnPoints_coin : _spawnPoints_baks;
        Vector2 proposed = points[Dice.Range(0, points.Count)].Place;
        if (!MoneyCross(active, proposed))
            return proposed;

        foreach (SceneObject point in points.ShuffleIE())
            if (Vector2.DistanceSquared(point.Place, _lastSpawnPosition) >= SamePlace && !MoneyCross(active, point.Place))
                return point.Place;
        return _lastSpawnPosition;
    }

    public static bool MoneyCross(List<Money> active, Vector2 point) => active.Exists(money => money.PointOnMe(point));

    protected override void OnDisabled() => StopAll();

    private IEnumerator IeSpawn()
    {
        while (true)
        {
            yield return MonoExtensions.GetWait(_loopUpdateTime);
            if (ActiveMoneyCount() >= _maxMoneyCount)
                continue;

            Spawn();
            // The wait at the top of the loop is taken off here: with the defaults, pieces come
            // about 1 to 1.5 seconds apart. A full lawn is checked again every 0.5 seconds.
            yield return Wait.Seconds(_spawnCooldown + Dice.Range(0, _deltaTimeRange) - _loopUpdateTime);
        }
    }

    private void Spawn()
    {
        Money money = GetMoney();
        // Init must come before RollFrom, which reckons the picture's start from the piece's final
        // place.
        money.Init(FindPositionToSpawn(money));
        AudioLauncher.PlaySound(_spawnSound);
        if (_piggyBank is null)
            return;

        money.RollFrom(_piggyBank.Place);
        // A shake still under way is ended and straightened first, or the tilt would carry over
        // into the next.
        _piggyBank.KillTweens();
        _piggyBank.Angle = 0;
        _piggyBank.PunchTurn(ShakeDegrees, ShakeTime);
    }
}
