/*
 * Keeps the river supplied from two pools, one of logs and one of chests. StartSpawn runs IeSpawn,
 * which sets up the run in Begin and then calls SendNext round after round; that sends a log when
 * the last one has drifted far enough, or perhaps a chest while it is on its way. Distances are
 * measured from _firstPlace for logs and from _specialPlace for chests, against gaps drawn anew
 * after each sending. Send gets a free item through SpawnItem and gives it the scale of its lane.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game.TaviOsko.Pirates.IslandWay;

/// <summary>Sends logs and chests down the river, never two too close to each other.</summary>
public sealed class ItemsSpawner : Component
{
    private const int InFront = 2, SameSpotsAllowed = 2;
    private const float NearShare = 0.8f, FarAway = 999;

    internal MoveLine[] lines = [];
    internal SceneObject hidePoint = null!;
    internal float minDistBetweenObstacles, maxDistBetweenObstacles;
    internal float minDistBetweenSpecialItems, maxDistBetweenSpecialItems;

    /// <summary>In each frame in which there is room for one.</summary>
    internal float specialItemChance;
    internal float minDistToObstaclesForSpecialItem;
    internal float passedProgressToShowPirates = 0.8f;
    internal int piratesCountOnLevel = 1;
    internal int piratesCounter;

    /// <summary>More than the river ever holds.</summary>
    internal RiverItem[] obstaclesPool = [], specialItemsPool = [];
    internal bool newObjectsAllowed;
    private readonly List<RiverItem> _free = [];
    private RiverItem? _obstacle, _special;
    private MoveLine _firstLine = null!, _specialLine = null!;
    private Vector2 _firstPlace, _specialPlace;
    private float _gap, _specialGap;
    private int _sameSpots;
    private Routine? _spawning;

    public void StartSpawn()
    {
        newObjectsAllowed = true;
        // Two loops would work on the same gaps and last items, so the earlier one ends first.
        Stop(_spawning);
        _spawning = Run(IeSpawn());
    }

    /// <summary>
    /// Ends the loop and leaves alone what is already on the river.
    /// </summary>
    public void StopSpawn() => Stop(_spawning);

    /// <summary>None when all are on the river.</summary>
    public RiverItem? SpawnItem(Vector2 position, int sortingOrder, RiverItem[] pool)
    {
        // One list serves both pools and is filled afresh for each draw, so nothing may hold on to
        // it.
        _free.Clear();
        foreach (RiverItem item in pool)
            if (!item.IsSummoned)
                _free.Add(item);
        if (_free.Count == 0)
        {
            Log.Warn("Nothing is left to send down the river", this);
            return null;
        }

        RiverItem chosen = Utils.GetRandomElement(_free);
        UpdateItem(chosen, sortingOrder, position);
        return chosen;
    }

    public void UpdateItem(RiverItem item, int sortingOrder, Vector2 position)
    {
        item.Owner.Active = true;
        item.Owner.Position = new Vector3(position, 0);
        item.Initialize(sortingOrder, hidePoint.Place);
    }

    /// <summary>All that floats in a lane dives.</summary>
    public void Clear(MoveLine line)
    {
        // Heights are compared exactly: an item gets the Y of its lane's spawn point when it is
        // sent, and one that has left that height is not counted.
        foreach (RiverItem item in obstaclesPool.Concat(specialItemsPool))
            if (item.IsSummoned && item.Owner.Place.Y == line.GetSpawnPoint.Y)
                item.Dive();
    }

    /// <summary>Round and round.</summary>
    public int CheckIndex(int index, int length) => index < 0 ? length - 1 : index >= length ? 0 : index;

    private IEnumerator IeSpawn()
    {
        Begin();
        while (true)
        {
            CountPirates();
            if (!newObjectsAllowed)
                yield return null;
            SendNext();
            yield return null;
        }
    }

    /// <summary>
    /// Both lanes are kept for the whole run: chests come in _specialLine, while _firstPlace is the
    /// mark from which later logs are measured too, whatever lane they are in.
    /// </summary>
    private void Begin()
    {
        (_firstLine, _specialLine) = (Utils.GetRandomElement(lines), Utils.GetRandomElement(lines));
        (_firstPlace, _specialPlace) = (_firstLine.GetSpawnPoint, _specialLine.GetSpawnPoint);
        DrawGaps();
        (_special, _sameSpots) = (null, 0);
        _obstacle = Send(_firstLine, _firstPlace, _firstLine.GetSortingOrder + InFront, obstaclesPool);
    }

    private void DrawGaps()
    {
        _gap = Dice.Range(minDistBetweenObstacles, maxDistBetweenObstacles);
        _specialGap = Dice.Range(minDistBetweenSpecialItems, maxDistBetweenSpecialItems);
    }

    /// <summary>Only noted: nothing would ever set a stopped run going again.</summary>
    private void CountPirates()
    {
        if (IslandWayContainer.Instance is { LevelTimer.LevelProgress: var progress } && progress >= passedProgressToShowPirates && piratesCounter < piratesCountOnLevel)
            piratesCounter++;
    }

    private void SendNext()
    {
        float distance = _obstacle is null ? FarAway : Vector2.Distance(_firstPlace, _obstacle.Owner.Place);
        // With a gap of 10 and a least distance of 4, a chest may come while the log is between 4
        // and 8 away. From 8 to 10 nothing is sent, which leaves room before the next log, and
        // beyond 10 that log follows. One that is no longer active is replaced at once.
        if (distance > _gap || _obstacle is not { Owner.Active: true })
            SendObstacle();
        else if (distance <= NearShare * _gap && distance >= minDistToObstaclesForSpecialItem && Dice.Share() < specialItemChance && IsTimeForSpecial())
            SendSpecial();
    }

    private void SendObstacle()
    {
        int line = Dice.Range(0, lines.Length);
        if (lines[line].GetSpawnPoint == _firstPlace)
            _sameSpots++;
        // After the last lane comes the first: with three lanes, 2 + 1 gives 3, which CheckIndex
        // turns into 0.
        if (_sameSpots > SameSpotsAllowed)
            line = CheckIndex(line + 1, lines.Length);

        // When the pool has nothing left, the previous log remains the one to measure by.
        _obstacle = Send(lines[line], lines[line].GetSpawnPoint, lines[line].GetSortingOrder, obstaclesPool) ?? _obstacle;
        Log.Write("OBSTACLE:" + _obstacle?.Owner.Name);
        _gap = Dice.Range(minDistBetweenObstacles, maxDistBetweenObstacles);
    }

    private bool IsTimeForSpecial()
    {
        // A chest that is no longer active makes room at once, whatever the gap.
        if (_special is { Owner.Active: false })
            return true;
        // Before the first chest there is nothing to measure, so a random distance is used:
        // against a gap of 40, 300 lets the chest through and 20 does not.
        float distance = _special is null ? Dice.Range(0, FarAway) : Vector2.Distance(_specialPlace, _special.Owner.Place);
        return distance >= _specialGap;
    }

    private void SendSpecial()
    {
        _special = Send(_specialLine, _specialPlace, _specialLine.GetSortingOrder + InFront, specialItemsPool) ?? _special;
        Log.Write("SPECIAL:" + _special?.Owner.Name);
        _specialGap = Dice.Range(minDistBetweenSpecialItems, maxDistBetweenSpecialItems);
    }

    private RiverItem? Send(MoveLine line, Vector2 place, int order, RiverItem[] pool)
    {
        RiverItem? item = SpawnItem(place, order, pool);
        // The pools are shared by the lanes, so the scale has to be set at each sending.
        if (item is not null)
            item.Owner.LocalScale = new Vector3(line.GetScale, line.GetScale, 0);
        return item;
    }
}
