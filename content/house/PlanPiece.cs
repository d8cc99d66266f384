using System.Numerics;

namespace Leaflock.Content;

/// <summary>What a drawing of the house belongs to: everything of one layer is drawn before the next layer.</summary>
public enum PlanLayer
{
    Ground,
    Floor,
    Wall,
    Object,
}

/// <summary>One drawing and the cells it covers. <see cref="Wide"/> and <see cref="Deep"/> are the covered cells as it stands, mirrored or not.</summary>
public sealed record PlanPiece(string Art, float X, float Y, float Wide, float Deep, PlanLayer Layer = PlanLayer.Object, bool Mirrored = false)
{
    /// <summary>What it is, when it is furniture.</summary>
    public Thing? Thing { get; init; }

    /// <summary>Which one of several that are alike.</summary>
    public int Copy { get; init; }

    /// <summary>It stands the other way round than its kind.</summary>
    public bool IsTurnedRound { get; init; }

    /// <summary>Where the drawing's origin lies in the world.</summary>
    public Vector2 Pivot => HousePlan.ToWorld(X + Wide / 2, Y + Deep / 2);

    /// <summary>Left end of the line that decides who stands before this piece and who behind.</summary>
    public Vector2 BaseLeft => Flatten(HousePlan.ToWorld(X, Y + Deep));

    public Vector2 BaseRight => Flatten(HousePlan.ToWorld(X + Wide, Y));

    // Pieces of one wall stand in one line. A little flatter than the wall, each line tells which neighbour is in front.
    private Vector2 Flatten(Vector2 end) => Wide == 0 || Deep == 0 ? end with { Y = float.Lerp(end.Y, Pivot.Y, 0.1f) } : end;
}
