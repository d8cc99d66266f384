/*
 * Carries one row: rocks and monsters become children of holder, so a single move brings them all
 * to the boat. Initialize clears what the last run left, gives each rock a random free lane, sets
 * free monsters on the rocks' spawn points and starts the move. When the move ends, Free hands
 * everything back and clears IsSummoned. GameViewGenerator reads busyPoints to find the gap.
 */
using System.Numerics;

namespace Leaflock.Game.SeaBattle;

/// <summary>A row of rocks and monsters on its way from the haze to the boat. Used again and again.</summary>
public sealed class ObstaclesLine
{
    private const float NearestBehind = 0.1f, FarthestBehind = 0.19f;

    internal SceneObject holder = null!;
    /// <summary>
    /// One entry for each lane, with the same index. There must be at least as many as rocks in the
    /// row, and one more if the boat is to find a gap.
    /// </summary>
    internal bool[] busyPoints = [];
    internal List<Monster> monsters = [];

    public bool IsSummoned { get; private set; }
    public bool[] GetBusyInfo => busyPoints;
    /// <summary>
    /// A copy, so a caller can walk through it while deaths take monsters off the row.
    /// </summary>
    public List<Monster> GetMonstersOnLine => [.. monsters];

    public void Initialize(ParalaxStone[] rocks, Monster[] free, SceneObject[] lanes, Vector3 from, Vector3 to, float seconds, float delay)
    {
        // Monsters that outlived the last run are still hooked to this row, and would be hooked
        // twice if they came back to it.
        foreach (Monster monster in monsters)
            monster.OnDie -= HandleDeath;
        monsters.Clear();
        IsSummoned = true;
        holder.Position = from;
        // Must come before the rocks, which go just to lanes not marked as busy.
        RollBack();
        foreach (ParalaxStone rock in rocks)
            Place(rock, lanes, delay);
        Place(free, LoadSpawnPoints(rocks), delay);
        MoveOrder(to, seconds, rocks, free);
    }

    /// <summary>Over the picture: the sea rises towards the horizon, so whoever is as high is as far.</summary>
    public bool CheckDistance(Vector2 point, float distance) => Vector2.Distance(holder.Place, point) < distance;

    public void RollBack() => Array.Clear(busyPoints);

    public List<SpawnPoint> LoadSpawnPoints(ParalaxStone[] rocks) => [.. rocks.SelectMany(static rock => rock.GetSpawnPoints)];

    public void MoveOrder(Vector3 to, float seconds, ParalaxStone[] rocks, Monster[] free) =>
        holder.MoveInDepth(to, seconds).OnComplete(() => Free(rocks, free));

    private void Place(ParalaxStone rock, SceneObject[] lanes, float delay)
    {
        // With lane 0 busy out of three, the choice is between 1 and 2.
        int lane = Utils.GetRandomElement(Enumerable.Range(0, busyPoints.Length).Where(i => !busyPoints[i]).ToArray());
        busyPoints[lane] = true;
        Monster? monster = rock.Owner.Get<Monster>();
        if (monster is not null)
            Welcome(monster);
        rock.Spawn(lanes[lane].Position, holder);
        // After rock.Spawn, which sets the monster back through Init in MonsterObstacle.
        monster?.DelayShow(delay);
    }

    private void Place(Monster[] free, List<SpawnPoint> points, float delay)
    {
        foreach (Monster monster in free)
        {
            // With three monsters and two points, the third is not spawned on this row.
            if (points.Count == 0)
                return;

            SpawnPoint point = Utils.GetRandomElement(points.ToArray());
            points.Remove(point);
            Welcome(monster);
            monster.Spawn(point.GetSpawnPoint, point.GetRotation, point.GetScale, delay);
            monster.Owner.SetParent(holder);
            // Rocks stand at depth 0 of the holder, so this sets the monster a little behind them.
            // It replaces the depth that Spawn gave, and needs the parent set first because it is
            // local.
            monster.Owner.LocalPosition = monster.Owner.LocalPosition with { Z = Dice.Range(NearestBehind, FarthestBehind) };
        }
    }

    private void Welcome(Monster monster)
    {
        monsters.Add(monster);
        monster.OnDie += HandleDeath;
    }

    /// <summary>
    /// Unhooks at once, since a beaten monster may be welcomed by another row before this one
    /// arrives.
    /// </summary>
    private void HandleDeath(Monster monster)
    {
        monster.OnDie -= HandleDeath;
        monsters.Remove(monster);
    }

    private void Free(ParalaxStone[] rocks, Monster[] free)
    {
        foreach (ParalaxStone rock in rocks)
        {
            rock.IsSummoned = false;
            rock.Owner.Active = false;
        }

        // One that was beaten may sit on a later row by now.
        foreach (Monster monster in free)
            if (monster.Owner.Parent == holder)
                monster.Disable();
        RollBack();
        IsSummoned = false;
    }
}
