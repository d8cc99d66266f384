/*
 * Builds the template for one garment in the dressing room's column: a tile with an icon, a price
 * tag and a tick. The ClothElementButton on it receives these parts, so that it can fill and
 * switch them for each garment.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>One garment of the column, as large as a small finger wants it.</summary>
internal static class DressingTile
{
    /// <summary>
    /// DressingRoom derives the column's width from this: 168 + 24 = 192, inside a panel of 212.
    /// </summary>
    public const float Size = 168;

    public static readonly Template<ClothElementButton> Template = new("Dressing/Tile", static () =>
    {
        // The icon lets touches through, so that they reach the tile.
        Image tile = new("ui/tile"), icon = new() { KeepAspect = true, CatchesTouches = false };
        SceneObject price = Ui.Text("Price", "0", Area.At(0.5f, 0.5f, 20, 2, 50, 40), 28);
        // Coin and number hang on one tag, so priceHolder covers both.
        SceneObject tag = new("Price tag")
        {
            Components = { Area.At(0.5f, 0, 0, 10, 122, 50), new Image("ui/plate") { CatchesTouches = false } },
            Children = { Ui.Picture("Coin", "coin", Area.At(0.5f, 0.5f, -28, 2, 36, 38)), price },
        };
        SceneObject tick = Ui.Picture("Worn", "tick", Area.At(1, 1, -16, -16, 48, 48));
        // White as the disabled tint keeps a disabled tile undimmed. The usual picture is read
        // from the tile while it still has its first one.
        return new SceneObject("Garment")
        {
            Components =
            {
                Area.At(0.5f, 0.5f, 0, 0, Size, Size), tile, new Button { DisabledTint = Color.White },
                new ClothElementButton
                {
                    icon = icon, price = price.Get<Label>()!, priceColor = Ui.Ink, priceHolder = tag, _selectedIcon = tick,
                    _tile = tile, _usualTile = tile.Picture, _chosenTile = Pictures.Get("ui/tile-chosen"),
                },
            },
            Children = { new SceneObject("Icon") { Components = { Area.At(0.5f, 0.5f, 0, 4, 130, 112), icon } }, tag, tick },
        };
    });
}
