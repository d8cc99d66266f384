/*
 * Decides by height on the screen: whatever is lower stands before. Points compare directly, a
 * point is held against the line's height at its x, and two lines are judged by their ends.
 */
using System.Numerics;

namespace Leaflock.Game;

// Who stands before whom.
public sealed partial class IsoSpriteSorting
{
    /// <summary>Two lines that cross: there is no telling.</summary>
    private const int Undecided = int.MinValue;

    /// <summary>1 when <paramref name="a"/> stands before <paramref name="b"/>, -1 when behind; all else is no order.</summary>
    public static int CompareIsoSorters(IsoSpriteSorting a, IsoSpriteSorting b) => (a.sortType, b.sortType) switch
    {
        (SortType.Point, SortType.Point) => b.Point1.Y.CompareTo(a.Point1.Y),
        (SortType.Point, SortType.Line) => ComparePointAndLine(a.Point1, b),
        (SortType.Line, SortType.Point) => -ComparePointAndLine(b.Point1, a),
        _ => CompareLineAndLine(a, b),
    };

    /// <summary>
    /// The line runs on beyond its ends. For one from (0, 0) to (2, 2), the point (1, 0) lies under
    /// height 1 and gives 1; a point exactly on it gives -1.
    /// </summary>
    public static int ComparePointAndLine(Vector2 point, IsoSpriteSorting line)
    {
        Vector2 left = line.Point1, right = line.Point2;
        float slope = (right.Y - left.Y) / (right.X - left.X);
        float height = point.X * slope + (left.Y - slope * left.X);
        return height > point.Y ? 1 : -1;
    }

    public static int CompareLineAndLine(IsoSpriteSorting a, IsoSpriteSorting b)
    {
        int leftOfA = ComparePointAndLine(a.Point1, b), rightOfA = ComparePointAndLine(a.Point2, b);
        int leftOfB = ComparePointAndLine(b.Point1, a), rightOfB = ComparePointAndLine(b.Point2, a);
        int seenFromB = leftOfA == rightOfA ? leftOfA : Undecided;
        // Turned round, because these ends tell how b stands to a.
        int seenFromA = leftOfB == rightOfB ? -leftOfB : Undecided;

        // Where both views are clear but disagree, the centres decide.
        if (seenFromB != Undecided && seenFromA != Undecided)
            return seenFromB == seenFromA ? seenFromB : a == b ? 0 : CompareLineCenters(a, b);
        if (seenFromB != Undecided)
            return seenFromB;
        if (seenFromA != Undecided)
            return seenFromA;
        // Each line splits the other. Only if b's left end is below a and its right end above is
        // it left open.
        return leftOfB == 1 && rightOfB == -1 ? Undecided : CompareLineCenters(a, b);
    }

    /// <summary>
    /// The lower centre gives 1. Meant for lines only: SortingLineCenterHeight logs an error for a
    /// point.
    /// </summary>
    public static int CompareLineCenters(IsoSpriteSorting a, IsoSpriteSorting b) =>
        b.SortingLineCenterHeight.CompareTo(a.SortingLineCenterHeight);
}
