/*
 * Measure reports the room that the cells and padding need, and Place later hands each child a
 * cell of fixed size by its index.
 */
using System.Numerics;

namespace Leaflock.Host;

/// <summary>Puts the active children of its object into cells, row by row from the upper left.</summary>
public sealed class Grid : Arranger
{
    public Vector2 Cell { get; set; } = new(100);
    public Vector2 Spacing { get; set; }
    public int Columns { get; set; } = 2;

    private protected override Vector2 Measure(List<Area> children, Vector2 size)
    {
        int columns = Math.Max(1, Math.Min(Columns, children.Count));
        // Rounds up, so 5 children in 2 columns give (5 + 1) / 2 = 3 rows.
        int rows = (children.Count + columns - 1) / columns;
        return Vector2.Max(default, new Vector2(columns, rows) * (Cell + Spacing) - Spacing) + PaddingSize;
    }

    private protected override void Place(List<Area> children, Rect room)
    {
        for (int i = 0; i < children.Count; i++)
        {
            int column = i % Math.Max(1, Columns), row = i / Math.Max(1, Columns);
            // Y grows upwards, so row 0 hangs from Max.Y and later rows go down.
            children[i].Cell = new Rect(
                new Vector2(room.Min.X + column * (Cell.X + Spacing.X), room.Max.Y - row * (Cell.Y + Spacing.Y) - Cell.Y), Cell);
        }
    }
}
