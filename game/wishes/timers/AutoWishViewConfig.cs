using System.Numerics;

namespace Leaflock.Game;

/// <summary>For a job that goes on by itself: where its ring hangs, seen from the job, and how long the person works before.</summary>
public sealed class AutoWishViewConfig
{
    internal Vector3 RootPosition;
    internal float TimeToStopAnimation;
}
