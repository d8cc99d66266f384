/*
 * Fills the sea with rows of rocks and monsters that move towards the boat. SummonFirstLines
 * spreads some rows along the way and then starts the regular ones, which call for their successor
 * after a cooldown until the game is complete. All of them go through Summon, which draws on free
 * rows, rocks and monsters.
 */
using System.Numerics;

namespace Leaflock.Game.SeaBattle;

/// <summary>Rows: what stands in them, and when they come.</summary>
public sealed partial class GameViewGenerator
{
    private const int FewestRocks = 2;

    /// <summary>One that comes all the way out of the haze; the next follows by itself.</summary>
    public void SummonNewObstacleLine()
    {
        if (isGameComplete)
            return;

        Summon(obstacleLinesSpawnPoint.Position, obstacleLinesMoveTime, Dice.Range(minShowCooldown, maxShowCooldown));
        // Asked for even when no row could be made, so a shortage costs one row and not all that
        // follow.
        this.DelayedCall(summonObstacleLineCooldown, SummonNewObstacleLine);
    }

    /// <summary>One that is on its way when the game begins.</summary>
    public void SummonNewObstacleLine(Vector3 from, float seconds, float delay)
    {
        // A row without monsters leaves firstHintCreated unset, so the following row gets its
        // chance.
        if (!isGameComplete && Summon(from, seconds, delay) is { } line && !firstHintCreated)
            Choose(line);
    }

    private void SummonFirstLines()
    {
        Vector3 from = obstacleLinesSpawnPoint.Position, to = obstacleLinesMovePoint.Position;
        // The way a row covers in one cooldown: speed 2 and 5 seconds set the rows 10 apart, just
        // as the regular ones will follow.
        Vector3 step = Vector3.Normalize(to - from) * moveSpeed * summonObstacleLineCooldown;
        // A draw of 8 with a cooldown of 5 and 3 rows gives steps of 1, hence delays of 1, 2 and
        // 3.
        float more = (Dice.Range(minShowCooldown, maxShowCooldown) - summonObstacleLineCooldown) / startLinesNumber, delay = 0;
        // Counts down, so the row farthest along comes first and becomes curLine.
        for (int i = startLinesNumber; i >= 1; i--)
        {
            Vector3 place = from + step * i;
            delay = Math.Min(delay + more, maxShowCooldown);
            SummonNewObstacleLine(place, Vector3.Distance(place, to) / moveSpeed, delay);
        }

        curLine = activeObstacleLines.FirstOrDefault();
        SummonNewObstacleLine();
        // Steps in when none of the first rows could be made.
        curLine ??= activeObstacleLines.FirstOrDefault();
    }

    private ObstaclesLine? Summon(Vector3 from, float seconds, float delay)
    {
        ObstaclesLine? line = Array.Find(obstaclesLines, static line => !line.IsSummoned);
        ParalaxStone[] rocks = [.. allObstacles.Where(static rock => !rock.IsSummoned).PickRandom(Dice.Range(FewestRocks, points.Length))];
        if (line is null || rocks.Length == 0)
        {
            Log.Warn("The sea has no more rows or rocks: this one is left out", this);
            return null;
        }

        // Both may be fewer than wanted when many are on their way.
        int places = rocks.Sum(static rock => rock.GetSpawnPoints.Length);
        // With a single place or none there is nothing to draw: the number of places is the number
        // of monsters.
        Monster[] monsters = [.. allMonsters.Where(static monster => !monster.IsSummoned).PickRandom(places > 1 ? Dice.Range(1, places) : places)];
        line.Initialize(rocks, monsters, points, from, obstacleLinesMovePoint.Position, seconds, delay);
        activeObstacleLines.Add(line);
        return line;
    }
}
