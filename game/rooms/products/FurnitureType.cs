/*
 * Names the kinds of furniture by fixed numbers, with None as the value a field has before a kind
 * is set; the numbers leave gaps after 18 and 54.
 */
namespace Leaflock.Game;

/// <summary>What a piece of furniture is, whatever it looks like.</summary>
public enum FurnitureType
{
    None = 0,
    Wardrobe = 1,
    Bed = 2,
    Table = 3,
    Chair = 4,
    Sofa = 5,
    Armchair = 6,
    Bookcase = 7,
    Nightstand = 8,
    Lamp = 9,
    Carpet = 10,
    Mirror = 11,
    Picture = 12,
    TV = 13,
    Plant = 14,
    Toy = 15,
    Decor = 16,
    Shelf = 17,
    Window = 18,
    Bath = 50,
    Shower = 51,
    Washbasin = 52,
    Toilet = 53,
    Towel = 54,
    Stove = 100,
    Fridge = 101,
    Sink = 102,
    Cupboard = 103,
}
