using System.Numerics;

namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>Where a room has space for a new piece, so that it will be seen there.</summary>
internal static class FreePlaces
{
    /// <summary>From one circle to another. Nearer than that, whoever is let go over one thing would begin with the other.</summary>
    internal const float Apart = 0.8f;

    /// <summary>What is higher than a child; and how high things hang above the floor.</summary>
    private const float Tall = 2, WallHeight = 1.7f;

    /// <summary>Of a picture, across and up.</summary>
    private const int Samples = 3;

    /// <summary>
    /// For the finger, the best first: the piece hangs to its left. Where it usually stands. Else in the middle of the room, but what
    /// is tall at the wall, where it hides nobody. In a doorway, before other things or at their circles only where there is nothing else.
    /// </summary>
    public static IEnumerable<Vector2> Find(ProductSO product, RoomType room)
    {
        List<GridArea> surfaces = [.. (GridAreas.Instance.Alive()?._grids ?? []).Where(grid => grid.RoomType == room)];
        if (surfaces.Find(grid => grid._surfaceTypes.Exists(product._roomGridTypes.Contains)) is not { } surface
            || product.ProductGO?.Model is not { MainSprite: { Picture: { } picture } look, ProductGridPlacer.ProductGrid: { MasterCell.trans.Place: var master } footprint } model)
            return [];

        Vector2 held = model.Owner.Place - master + new Vector2(look.CalculateRightCenterOffset().X, footprint.Owner.LocalPlace.Y), wanted = MiddleOf(surface);
        if (product.posesInScene is [var usual, ..])
            wanted = usual + master - model.Owner.Place;
        else if (picture.Bounds.Height > Tall && surfaces.Find(grid => grid != surface) is { } wall)
            wanted = MiddleOf(wall) - new Vector2(0, WallHeight);
        Vector2[] others = [.. (WishDragController.Instance.Alive()?.WishDragZones ?? []).Select(static circle => circle.Owner.Place)];
        return surface.Cells.Where(cell => surface.CanBePlaced(footprint, cell, out _))
            .OrderBy(cell => (model.ProductGridPlacer.Covers(cell, GridAreas.Instance!._doorways), !footprint._isCarpet && Hides(PictureOn(cell), cell.pos) || Crowds(cell), Vector2.Distance(cell.pos, wanted)))
            .Where(cell => IsSeen(PictureOn(cell), cell.pos)).Select(cell => cell.pos + held);

        Rect PictureOn(Cell cell) => Rect.Around(look.Bounds.Center + cell.pos - master, look.Bounds.Size);

        // On a wall there is too little room to keep apart.
        bool Crowds(Cell cell) => !surface._roomGridType.IsWall() && (model.ProductGridPlacer.Covers(cell, others)
            || model.WishDragZones.Any(own => Array.Exists(others, other => Vector2.Distance(own.Owner.Place + cell.pos - master, other) < Apart)));
    }

    private static Vector2 MiddleOf(GridArea surface) => surface.Cells.Aggregate(Vector2.Zero, static (sum, cell) => sum + cell.pos) / surface.Cells.Count;

    /// <summary>Windows don't count, or no wardrobe would find a wall.</summary>
    private static bool Hides(Rect piece, Vector2 foot) =>
        RoomDecorController.Instance!.ProductGOs.Any(other => other.IsAlive() && other.MouseDrag is not null && other.Owner.Place.Y > foot.Y && other.MainSprite is { } look && piece.Contains(look.Bounds.Center));

    /// <summary>A picture behind the wardrobe would be hung for nobody.</summary>
    private static bool IsSeen(Rect piece, Vector2 foot)
    {
        int hidden = 0;
        for (int i = 0; i < Samples * Samples; i++)
        {
            Vector2 spot = piece.Min + piece.Size * new Vector2(i % Samples + 1, i / Samples + 1) / (Samples + 1);
            if (RoomDecorController.Instance!.ProductGOs.Any(other => other.IsAlive() && other.Owner.Place.Y < foot.Y && other.Owner.Get<Collider>()?.Contains(spot) == true))
                hidden++;
        }

        return hidden * 2 < Samples * Samples;
    }
}
