/*
 * Sets up tables to eat or work at, and lets chairs find the food on them. A table carries plates,
 * each with a place to stand and eat, and a zone that reaches past its edge to take in the chairs
 * around it. Chairs get a zone of their own at the height of the table top. Zone builds all of
 * these from marks, as two triangles that together make a rectangle in cells.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Tables: for meals, for fruit, for work.</summary>
internal static class TableThings
{
    /// <summary>
    /// Height of the plates and also of the zone in which a chair looks for food. Both use this one
    /// value so that they lie on the same level.
    /// </summary>
    private const float Top = 1.48f;

    /// <summary>Chairs needn't touch it.</summary>
    private const float Reach = 2.2f;

    /// <summary>
    /// The last entry only completes chairs: FindsFood expects a WishSitOnChair below the root and
    /// throws if there is none, so whatever adds that wish has to run first.
    /// </summary>
    public static readonly ThingUse[] All =
    [
        new(Table, Thing.TableOak, Thing.TableMint, Thing.TableCoral), new(FruitStand, Thing.FruitStand), new(Desk, Thing.ComputerDesk),
        new(FindsFood, Thing.ChairOak, Thing.ChairMint, Thing.DeskChair),
    ];

    private static void Table(ThingMaker thing)
    {
        // Reaches 1.5 + 2.2 = 3.7 cells to each side and 3.2 to the front and back. All three
        // plates share this one zone. Their standing places, at -1.55 behind and at -2 and 2
        // beside, lie just beyond the 1.5 by 1 that Reach is added to.
        TriangleZoneVisualiser seats = Zone(thing, "Seats", 1.5f + Reach, 1 + Reach);
        thing.Sounding("meal").Activity(0, 1.6f, circle => new WishTableEat
        {
            _wayPoint = circle, _table = thing.Root,
            _foodsOnTable =
            [
                Food(thing, "apple", FoodOnTableType.fruict, new Vector2(-0.9f, -0.5f), new Vector2(-0.9f, -1.55f), seats),
                Food(thing, "soup", FoodOnTableType.none, new Vector2(-0.95f, 0.45f), new Vector2(-2, 0.2f), seats),
                Food(thing, "cake", FoodOnTableType.none, new Vector2(1, 0.1f), new Vector2(2, 0), seats),
            ],
        });
    }

    /// <summary>The plate stays when a hand takes what is on it.</summary>
    private static FoodOnTable Food(ThingMaker thing, string name, FoodOnTableType type, Vector2 place, Vector2 stand, TriangleZoneVisualiser seats)
    {
        // The food is a child of the plate with a higher order, so it is drawn on top and can be
        // taken away alone.
        SceneObject plate = thing.Extra(name, "food-empty", 1, place.X, place.Y, Top), food = new("Food") { Components = { new Sprite("food-" + name) { Order = 2 } } };
        // A plate has to be seen from the start, whatever state Extra leaves it in.
        plate.Active = true;
        plate.Children.Add(food);
        return plate.Add(new FoodOnTable
        {
            _saveParent = plate, _foodTransform = food, _foodSprite = food.Get<Sprite>()!, _foodType = type,
            _standEatPoint = thing.Mark("Stand", stand.X, stand.Y), _triangleZoneVisualiser = seats,
        });
    }

    private static void FruitStand(ThingMaker thing) =>
        thing.Sounding("fruit").Activity(-0.7f, 0.9f, circle => new WishTableEatFruit { _wayPoint = circle, _table = thing.Root });

    /// <summary>
    /// The "on" drawing starts hidden and carries the computer's sound, so the wish gets both as
    /// one object.
    /// </summary>
    private static void Desk(ThingMaker thing) => thing.Worktop(1.9f).Activity(0.15f, 1.4f, circle => new WishTableWithComputer
    {
        _wayPoint = circle, _table = thing.Root, _lightToOn = ThingMaker.Heard(thing.Drawing("on", 1, isShown: false), "computer"),
        _triangleZoneVisualiser = Zone(thing, "Seats", 1.5f + Reach, 1 + Reach),
    });

    /// <summary>Whoever sits on a chair before a table eats from it.</summary>
    private static void FindsFood(ThingMaker thing) =>
        thing.Root.GetBelow<WishSitOnChair>()!._triangleZoneToFindFood = Zone(thing, "Food", 1.5f + Reach, 1.5f + Reach, Top);

    /// <summary>So many cells to each side of the thing's middle.</summary>
    private static TriangleZoneVisualiser Zone(ThingMaker thing, string name, float along, float before, float height = 0)
    {
        // Named as seen in the room, where a negative second number is the back. With 3.7 and 3.2,
        // back is (-3.7, -3.2) and front is (3.7, 3.2). Both triangles use the same right and left
        // marks, so no gap can open between them.
        SceneObject back = Corner(-1, -1), right = Corner(1, -1), front = Corner(1, 1), left = Corner(-1, 1);

        // The side that both share belongs to the second one.
        return thing.Mark(name, 0, 0).Add(new TriangleZoneVisualiser
        {
            triangles = [new() { point1 = back, point2 = right, point3 = left }, new() { point1 = right, point2 = left, point3 = front }],
        });

        // The signs choose the corner and the zone's sizes scale it. All four marks get the same
        // name, so they can't be told apart by it.
        SceneObject Corner(int x, int y) => thing.Mark(name + " corner", x * along, y * before, height);
    }
}
