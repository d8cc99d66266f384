using System.Numerics;

namespace Leaflock.Game;

/// <summary>Where the timer of a wish stands that goes on by itself, and when it takes over. Not built yet: no such timer shows.</summary>
public sealed class AutoWishViewConfig
{
    internal Vector3 RootPosition;
    internal float TimeToStopAnimation;
}
