using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The tile that stands for a piece of furniture in panels.</summary>
internal static class ProductIcons
{
    /// <summary>In the lists of what is wished for and in the cart.</summary>
    public static SceneObject Wanted(CatalogueRow row) => Tile(row, new Vector2(132));

    /// <summary>In the inventory.</summary>
    public static SceneObject Owned(CatalogueRow row) => Tile(row, new Vector2(150, 153));

    private static SceneObject Tile(CatalogueRow row, Vector2 size)
    {
        Image tile = new("ui/tile") { KeepAspect = true };
        return new SceneObject(row.Thing.ToString())
        {
            Components =
            {
                Area.At(0.5f, 0.5f, 0, 0, size.X, size.Y), tile, new Button { Face = tile }, new ProductUIGO { _decorConfig = Products.Of(row.Thing) },
            },
            Children =
            {
                new SceneObject("Picture")
                {
                    Components = { Area.At(0.5f, 0.5f, 0, 0, size.X * 0.8f, size.Y * 0.8f), new Image(row.Art) { KeepAspect = true, CatchesTouches = false } },
                },
            },
        };
    }
}
