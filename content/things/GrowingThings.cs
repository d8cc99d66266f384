/*
 * Sets up plants for watering and the old tree for felling. FlowerBed and FlowerTable only supply
 * places and measures; Flowers makes an animated flower for each place and gives them all to one
 * watering wish. Bushes and apple trees need no parts of their own, so their wish just gets the
 * root and the circle. The old tree has a TreeBehaviour that its wish drives, and the two are tied
 * together in both directions.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.CustomProducts;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What is watered, and the old trees, which are cut down.</summary>
internal static class GrowingThings
{
    private static readonly string[] _flowers = ["flower-coral", "flower-berry", "flower-honey", "flower-lilac"];

    public static readonly ThingUse[] All =
    [
        new(FlowerBed, Thing.FlowerBed), new(FlowerTable, Thing.FlowerTable),
        new(Bush, Thing.BerryBush), new(AppleTree, Thing.AppleTree), new(OldTree, Thing.OldTree) { IsWished = false },
    ];

    private static void FlowerBed(ThingMaker thing) => Flowers(thing, new Vector2(-1.2f, 1.1f), 0.36f,
        (-1.15f, -0.15f), (-0.65f, 0.15f), (0.35f, -0.15f), (0.85f, 0.15f), (1.25f, -0.15f), (-0.15f, 0.15f));

    private static void FlowerTable(ThingMaker thing) => Flowers(thing, new Vector2(-0.8f, 1.1f), 1.3f, (-0.55f, 0), (0.05f, 0), (0.6f, 0));

    /// <summary>Every other one stands there already when the scene begins.</summary>
    private static void Flowers(ThingMaker thing, Vector2 stand, float height, params (float Along, float Before)[] places)
    {
        // The planter itself shows its empty picture, because the flowers are added as separate
        // objects.
        thing.ShowAs("empty");
        // Built before the call to Activity, so that the callback hands over a finished array.
        FlowerAnimator[] flowers = [.. places.Select((place, i) => Flower(thing, i, place.Along, place.Before, height))];
        thing.Sounding("flowers").Activity(stand.X, stand.Y, circle => new WishWaterTheFlower { _goParent = thing.Root, _useWishPos = circle, _flowers = flowers });
    }

    private static FlowerAnimator Flower(ThingMaker thing, int number, float along, float before, float height)
    {
        // The pictures repeat after four: number 5 gives 5 % 4 = 1, the berry flower again. A
        // positive before gives 2, zero or less gives 1, so the bed's two rows differ, while the
        // table's single row, all at 0, gets 1.
        SceneObject flower = thing.Extra("Flower", _flowers[number % _flowers.Length], before > 0 ? 2 : 1, along, before, height);
        flower.Active = true;
        // Even numbers start grown, in the bed 0, 2 and 4 of six. Lifetimes rise by 35 from flower
        // to flower, from 150 for number 0 to 325 for number 5, so that they don't all run out
        // together.
        return flower.Add(new FlowerAnimator
        {
            _isGrownAtFirst = number % 2 == 0, _lifeTime = 150 + number * 35, _curve = Curve.Resting((0, 0), (0.6f, 1.12f), (0.8f, 0.96f), (1, 1)),
            _rotationAnimation = new Vector3(0, 0, 25), _fallPoisition = new Vector3(0.06f, -0.06f, 0),
        });
    }

    private static void Bush(ThingMaker thing)
    {
        thing.KeepBehindPeople();
        thing.Sounding("leaves").Activity(-1.3f, 0.7f, circle => new WishWaterBush
        {
            _wayPoint = circle, _bush = thing.Root, _waterBushPos = circle, _directionRight = true,
        }, isSoughtOut: false);
    }

    private static void AppleTree(ThingMaker thing)
    {
        thing.KeepBehindPeople();

        // From the right: at the left the next tree's crown would hide them.
        thing.Sounding("leaves").Activity(1.2f, 0.4f, circle => new WishWaterTree { _wayPoint = circle, _tree = thing.Root, _waterTreePos = circle }, isSoughtOut: false);
    }

    private static void OldTree(ThingMaker thing)
    {
        Sprite picture = thing.Picture.Get<Sprite>()!;
        Particles leaves = Effects.Leaves();
        // Switched off before the leaves join the crown, or they could start falling as soon as
        // the tree appears.
        leaves.PlayOnEnable = false;
        thing.Mark("Crown", 0, 0, 2.6f).Add(leaves);
        // Keep the order whole, half, stump: only the position in the list tells the states apart.
        TreeBehaviour tree = picture.Owner.Add(new TreeBehaviour
        {
            _treeSpriteRenderer = picture, _leaves = leaves,
            _statesVisualSprites = [Pictures.Get("old-tree")!, Pictures.Get("old-tree-half")!, Pictures.Get("old-tree-stump")!],
        });

        // At the right, or whoever is put down on the next tree's crown would saw here.
        thing.Sounding("leaves").Activity(1.3f, -0.2f, circle => new WishCutTree
        {
            _goParent = thing.Root, _useWishPos = circle, _plant = thing.Root.Get<ProductOutdoorPlant>(), _treeBehaviour = tree,
        }, isSoughtOut: false); // a tree is gone for good: only the player decides that
        // Must follow the call to Activity, since the zone looked for here belongs to the circle
        // set up there.
        tree._circle = thing.Root.GetBelow<WishDragZone>();
    }
}
