using System.Numerics;

namespace Leaflock.Game;

/// <summary>What those ask who send people about.</summary>
internal static class FloorExtensions
{
    /// <summary>Longer than any way in a house.</summary>
    public const float NoWay = 999;

    private const float SearchRadius = 100;
    private const float Tolerance = 0.3f;

    /// <summary>Whoever comes this close has arrived.</summary>
    private const float Arm = 0.5f;

    /// <summary>Where to look for a free place beside somebody, in this order.</summary>
    public static readonly Vector2[] Sides = [Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY];

    /// <summary><see cref="NoWay"/> when there is none.</summary>
    public static float LengthTo(this Walker? walker, Vector2 target, FloorPath path) =>
        walker.IsAlive() && walker.CanReach(target, path) ? path.Length : NoWay;

    /// <summary>Also a circle before a wall, of which only a part lies on the floor.</summary>
    public static bool CanReach(this Walker walker, Vector2 target, FloorPath path) =>
        Stage.Current.Floor.Path(walker.Owner.Place, target, path) && Vector2.Distance(path.Corners[^1], target) < Arm;

    /// <summary>
    /// The floor nearest to a candidate, if that still keeps its distance from the start. Nobody asked to see the garden just
    /// because somebody makes room.
    /// </summary>
    public static bool TryStepTo(this Host.Floor floor, Vector2 candidate, Vector2 start, float distance, out Vector2 found) =>
        floor.Nearest(candidate, SearchRadius, out found) && Vector2.Distance(found, start) > distance - Tolerance && !WishExit.LeadsOut(found);
}
