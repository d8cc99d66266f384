using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What a piece of furniture rests on.</summary>
internal enum Rests
{
    OnFloor,

    /// <summary>People walk on it.</summary>
    AsCarpet,
    OnWall,
}

/// <summary>The cells that a piece of furniture takes, and the player's finger that can move it.</summary>
internal static class Footprint
{
    /// <summary>In cells, above the line where wall and floor meet: where wall things are measured.</summary>
    public const float WallHeight = 2.9f;

    /// <summary>The last line of a template: the product has its pictures by then, and its origin is the middle of its cells.</summary>
    /// <param name="wide">Cells along a right-hand wall.</param>
    /// <param name="deep">Cells from that wall into the room; of no matter for what hangs.</param>
    /// <param name="mirrored">It stands at a left-hand wall: <paramref name="wide"/> then runs into the other direction.</param>
    public static void Give(SceneObject product, int wide, int deep, Rests rests = Rests.OnFloor, bool mirrored = false)
    {
        SceneObject footprint = new("Footprint", 0, rests == Rests.OnWall ? WallHeight * HousePlan.CellUp : 0);
        int depth = rests == Rests.OnWall ? 1 : deep;
        (int columns, int rows) = mirrored ? (depth, wide) : (wide, depth);
        for (int row = 0; row < rows; row++)
            for (int column = 0; column < columns; column++)
            {
                Vector2 place = HousePlan.ToWorld(column - (columns - 1) / 2f, row - (rows - 1) / 2f);
                footprint.Children.Add(new SceneObject($"[{row}, {column}]", place.X, place.Y));
            }

        footprint.Components.Add(new ProductGrid());
        product.Children.Add(footprint);
    }
}
