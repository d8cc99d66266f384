/*
 * Sets its monster back, with full taps and not yet risen, whenever the rock joins a row.
 */
using System.Numerics;

namespace Leaflock.Game.SeaBattle;

/// <summary>A rock with somebody behind it.</summary>
public sealed class MonsterObstacle : ParalaxStone
{
    internal Monster monster = null!;

    public override void Spawn(Vector3 place, SceneObject holder)
    {
        base.Spawn(place, holder);
        monster.Init();
    }
}
