/*
 * Builds one shelf: platform, piece of furniture, price tag and a thought cloud over it.
 * ShopLevels calls Build for each pair of goods and platform that Arrange yields. The parts are
 * placed relative to the platform's pivot, and the ShelfPrice of the tag serves as the rule for
 * the cloud as well.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>A round platform with a piece of furniture, and its price at the front edge.</summary>
internal static class ShopShelf
{
    /// <summary>In cells.</summary>
    private const float Height = 0.36f, PriceBefore = 1.6f;

    /// <summary>
    /// Shared by all shelves, so a change to it for one would reach the others.
    /// </summary>
    private static readonly SoundTable _sounds = new() { { "in", "SFX_cart_in" } };

    public static SceneObject Build(CatalogueRow row, PlanPiece platform)
    {
        SceneObject piece = ProductPictures.OnPlatform(row), price = Price(out ShelfPrice rule);
        // Raises the piece to the top of the platform without moving it over the floor.
        piece.LocalPlace = HousePlan.ToWorld(0, 0, Height);
        piece.Components.Add(new ProductGOShop());
        piece.Components.Add(new InputListener());
        SceneObject shelf = new(row.Thing.ToString(), platform.Pivot.X, platform.Pivot.Y)
        {
            Components = { new Shelf(), new ShelfPiece { _piece = piece, _price = price, _sounds = _sounds } },
            Children =
            {
                new("Platform") { Components = { new Sprite(platform.Art) { SortingLayer = nameof(PlanLayer.Floor), Order = 1 } } }, piece, price,
            },
        };
        SceneObject cloud = ThoughtCloud.OverShelf(new ShelfCloud(), ProductPictures.InCloud(row));
        cloud.LocalPlace = new Vector2(0, ProductPictures.HeightOnPlatform(row));
        // The search includes inactive objects, so the cloud is found even when it starts out
        // hidden.
        cloud.GetBelow<ShelfCloud>(alsoInactive: true)!.Owner.Add(new Usable { _usableRules = [rule] });
        shelf.Children.Add(cloud);
        return shelf;
    }

    private static SceneObject Price(out ShelfPrice rule)
    {
        Vector2 place = HousePlan.ToWorld(0, PriceBefore);
        // Stays at 0, 0 because the object around it carries the place; any other value would be
        // added to that.
        PriceTag tag = new(0, 0);
        rule = new ShelfPrice { _text = tag.Text };

        // People in the aisle stand before it.
        return new SceneObject("Tag", place.X, place.Y) { Components = { rule, new SortingGroup(), new IsoSpriteSorting() }, Children = { tag.Root } };
    }
}
