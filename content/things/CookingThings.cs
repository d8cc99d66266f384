using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.CustomProducts;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Where meals are made, and what is left of them is washed off.</summary>
internal static class CookingThings
{
    public static readonly ThingUse[] All =
    [
        new(Fridge, Thing.FridgeMint, Thing.FridgeSky), new(Sink, Thing.Sink), new(Stove, Thing.Stove),
        new(Barbecue, Thing.Barbecue) { IsWished = false },
    ];

    /// <summary>They eat beside the open door, so that the food can be seen. The circle lies where somebody is put who is to go to the fridge.</summary>
    private static void Fridge(ThingMaker thing) => thing.Activity(0.3f, 1.6f, _ => new WishTakeFoodFromFridge
    {
        _fridge = thing.Product, _takeFoodFromFridgePos = thing.Mark("Place", -0.5f, 2.2f), _productFridge = thing.Root.Get<ProductFridge>()!,
    });

    private static void Sink(ThingMaker thing) => thing.Worktop(1.8f).Activity(0.6f, 1.5f, _ => new WishWashDishes
    {
        _wayPoint = thing.Mark("Place", -0.1f, 1.5f), _washBasin = thing.Mark("Basin", 0.5f, 0), _waterStream = ThingMaker.Heard(thing.Drawing("water", 1, isShown: false), "tap"),
    });

    private static void Stove(ThingMaker thing)
    {
        SceneObject fire = thing.Drawing("on", 1);
        fire.Get<Sprite>()!.Tint = Color.White.Fade(0);
        SceneObject frying = ThingMaker.Heard(thing.Mark("Frying", 0, 0), "stove");
        frying.Active = false;

        // The boys stand at the side: before the oven they would hide what is in it.
        Vector2 aside = HousePlan.ToWorld(1.15f, -1.1f);
        CustomCharPositionsHolder places = thing.Root.Add(Seat.Aside(aside, Seat.Boys));
        thing.Sounding("cupboard").Worktop(1.8f, isEasyForBoys: true).Activity(0.45f, 1.5f, circle => new WishCookFood
        {
            _wayPoint = circle, _stove = thing.Mark("Pot", 0.7f, 0), _fixedPositionHolder = places, _boxOpenGO = thing.Drawing("open", 2, isShown: false), _fireSprite = fire.Get<Sprite>()!,
            _frying = frying, _kettlePivot = thing.Mark("Kettle", -0.45f, 0.28f, 1.82f),
        });
    }

    private static void Barbecue(ThingMaker thing)
    {
        thing.KeepBehindPeople();
        thing.Drawing("on", -3);
        SceneObject meat = thing.Extra("Meat", "meat-raw", -1, -0.25f, 0, 1.38f);
        thing.Sounding("barbecue").Activity(-1.3f, 0.8f, circle => new WishBarbecue
        {
            _wayPoint = circle, _bbq = thing.Root, _standPos = circle, _grillSprite = thing.Drawing("grill", -2).Get<Sprite>()!, _meat = meat.Get<Sprite>()!,
            _meatSprites = [Pictures.Get("meat-raw")!, Pictures.Get("meat-done")!], _charactersCanUse = [CharacterType.Mama, CharacterType.Papa],
        });
    }
}
