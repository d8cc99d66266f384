using System.Numerics;

namespace Leaflock.Game;

/// <summary>Where a tester has left the tools of a room.</summary>
public sealed class DebugSavedParam
{
    public Vector2 pos;
}
