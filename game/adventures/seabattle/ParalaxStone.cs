/*
 * Sets a rock into its lane on a row's holder and lets it grow to full size within a second.
 * ObstaclesLine clears IsSummoned and hides it when the row has arrived.
 */
using System.Numerics;

namespace Leaflock.Game.SeaBattle;

/// <summary>A rock that comes out of the haze with its row.</summary>
public class ParalaxStone : Component
{
    private const float Growing = 1;

    internal SpawnPoint[] spawnPoints = [];
    internal ObstacleType obstacleType;
    internal SceneObject visual = null!;
    internal Vector2 startScale;

    public enum ObstacleType { simple = 0, monster = 1 }

    public bool IsSummoned { get; internal set; }
    public ObstacleType GetObstacleType => obstacleType;
    public SpawnPoint[] GetSpawnPoints => spawnPoints;

    /// <summary>
    /// Read before the first Spawn, which sets the scale to zero and would leave no size to grow
    /// back to.
    /// </summary>
    protected override void OnConfigure() => startScale = new Vector2(visual.LocalScale.X, visual.LocalScale.Y);

    public virtual void Spawn(Vector3 place, SceneObject holder)
    {
        visual.KillTweens();
        Owner.Active = true;
        IsSummoned = true;
        Owner.Position = place;
        Owner.SetParent(holder);
        // Keeps the lane's sideways place alone; height and depth are those of the row.
        Owner.LocalPosition = new Vector3(Owner.LocalPosition.X, 0, 0);
        visual.LocalScale = Vector3.Zero;
        visual.ScaleTo(new Vector3(startScale, 0), Growing);
    }
}
