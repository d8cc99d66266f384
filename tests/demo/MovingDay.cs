/*
 * Sets up the house with movable furniture and can show a product's placement ghost over it.
 * Template adds pieces at plan positions, and ShowGhost spawns a helper for a product template
 * such as Sofa.
 */
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>The house with a few pieces that can be carried about, at both kinds of wall.</summary>
internal static class MovingDay
{
    public static readonly Template<ProductGO> Sofa = new("Demo/Sofa", static () => Piece(Thing.SofaBerry, 9, 18));

    public static readonly Template<SceneObject> Template = new("Scenes/MovingDay", static () =>
    {
        SceneObject house = HouseInside.Scene.BuildTree();
        house.Children.Add(Sofa.BuildTree());
        AfterStory.Furnish(house);
        house.Children.Add(Piece(Thing.PoufBerry, 15, 19));
        house.Children.Add(Piece(Thing.RugHeart, 20, 13));
        house.Children.Add(Piece(Thing.SeaPicture, 4, 0));
        return house;
    });

    /// <summary>
    /// Takes plan coordinates like Piece does, but converts them itself, because the ghost is
    /// spawned first and placed afterwards.
    /// </summary>
    public static HelperProductGO ShowGhost(ITemplate<ProductGO> product, float x, float y)
    {
        HelperProductGO ghost = HelperProductGO.Of(product).Spawn();
        ghost.Owner.Place = HousePlan.ToWorld(x, y);
        ProductGrid footprint = ghost.ProductGO.ProductGridPlacer!.ProductGrid!;
        // Cells of the first area only are shown, so the footprint must yield at least one.
        ghost.ShowGrid(footprint.TryGetCastGridAreas()[0].GetCells(footprint));
        ghost.ShowA(0.5f);
        return ghost;
    }

    private static SceneObject Piece(Thing thing, float x, float y) => HouseInside.Piece(FurniturePlan.Stand(thing, x, y));
}
