using System.Numerics;

namespace Leaflock.Game;

/// <summary>Something on a court that a finger can lead. Blocked, it stays where it is.</summary>
public abstract class DragableRocketBase : BlockerMonoBase
{
    /// <summary>The finger was lifted.</summary>
    public abstract void ResetToStartPosition();

    /// <param name="point">In the world.</param>
    public abstract void SetPosition(Vector3 point);
}
