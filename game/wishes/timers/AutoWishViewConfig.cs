using System.Numerics;

namespace Leaflock.Game;

/// <summary>Where the timer of a wish stands that goes on by itself, and when it takes over.</summary>
public sealed class AutoWishViewConfig
{
    internal Vector3 RootPosition;
    internal float TimeToStopAnimation;
}
