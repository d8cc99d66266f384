/*
 * Runs one endless routine from the first frame on: pick a pause, pick a lane, take an obstacle
 * from the shared pool, place it, wait. The pause comes after the placing, so the first obstacle
 * does not wait.
 */
using System.Collections;
using System.Numerics;
using Leaflock.Game.Base;

namespace Leaflock.Game.TaviOsko.Pirates.IslandWay;

/// <summary>A simpler river: every few seconds something comes down one of three lanes.</summary>
public sealed class Spawner : Component
{
    private const string Kind = "Obstacle";

    internal SceneObject _obstacleSpawnParent = null!;

    /// <summary>One for each lane, top lane first.</summary>
    internal List<SceneObject> _transforms = [];
    internal float _time;

    protected override void OnFirstFrame() => Run(IeSpawn());

    private IEnumerator IeSpawn()
    {
        while (true)
        {
            _time = Dice.Range(2, 5);
            SceneObject lane = Utils.GetRandomElement(_transforms);
            // An empty answer from the pool, or no pool, skips this turn; the wait still follows.
            if (ObjectPooler.Instance?.GetPooledObject(Kind) is { } obstacle)
                Put(obstacle, lane);
            yield return Wait.Seconds(_time);
        }
    }

    private void Put(SceneObject obstacle, SceneObject lane)
    {
        obstacle.Position = lane.Position;
        // The lane's index becomes the drawing order: an obstacle in the third lane gets 2.
        if (obstacle.Get<SortingGroup>() is { } group)
            group.Order = _transforms.FindIndex(other => other.Place.Y == lane.Place.Y);
        obstacle.SetParent(_obstacleSpawnParent);
        obstacle.Active = true;
    }
}
