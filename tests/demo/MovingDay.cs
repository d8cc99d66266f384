using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>The house with a few pieces that can be carried about, at both kinds of wall.</summary>
internal static class MovingDay
{
    public static readonly Template<ProductGO> Sofa = new("Demo/Sofa", static () => Piece("SofaBerry", "sofa-berry", 9, 18, 4, 2));

    public static readonly Template<SceneObject> Template = new("Scenes/MovingDay", static () =>
    {
        SceneObject house = HouseInside.Scene.BuildTree();
        house.Children.Add(Sofa.BuildTree());
        house.Children.Add(Piece("PoufBerry", "pouf-berry", 15, 19, 1, 1));
        house.Children.Add(Piece("RugHeart", "rug-heart", 20, 13, 4, 3, Rests.AsCarpet));
        house.Children.Add(Piece("SeaPicture", "sea-picture", 5, 0, 2, 0, Rests.OnWall));
        return house;
    });

    public static SceneObject Piece(string name, string art, float x, float y, int wide, int deep, Rests rests = Rests.OnFloor)
    {
        PlanPiece plan = new(art, x, y, wide, deep);
        Sprite picture = new(art);
        if (rests != Rests.OnFloor)
            picture.SortingLayer = rests == Rests.AsCarpet ? "Floor" : "Wall";
        SceneObject piece = new(name, plan.Pivot.X, plan.Pivot.Y)
        {
            Components = { new ProductGO() },
            Children = { new SceneObject("MainImg") { Components = { picture } } },
        };
        if (rests == Rests.OnFloor)
            piece.Components.Add(new IsoSpriteSorting
            {
                sortType = IsoSpriteSorting.SortType.Line,
                SorterPositionOffset = new(plan.BaseLeft - plan.Pivot, 0), SorterPositionOffset2 = new(plan.BaseRight - plan.Pivot, 0),
            });
        Footprint.Give(piece, wide, deep, rests);
        return piece;
    }

    public static HelperProductGO ShowGhost(ITemplate<ProductGO> product, float x, float y)
    {
        HelperProductGO ghost = HelperProductGO.Of(product).Spawn();
        ghost.Owner.Place = HousePlan.ToWorld(x, y);
        ProductGrid footprint = ghost.ProductGO.ProductGridPlacer!.ProductGrid!;
        ghost.ShowGrid(footprint.TryGetCastGridAreas()[0].GetCells(footprint));
        ghost.ShowA(0.5f);
        return ghost;
    }
}
