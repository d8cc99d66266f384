/*
 * Describes the shopping mission for the moon bed and builds its target in the room. The mission
 * names the product and the target's template; the target holds the ghost, and the ghost holds the
 * cart with the shop button. Ghost and cart take their product from the same plan piece, so they
 * can't disagree.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.PebbleCottage;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The boys' room needs a bed: its ghost stands there, with a cart that leads to the shop.</summary>
internal static class MoonBed
{
    /// <summary>
    /// Target is declared further down and still null while this field is set. It is read inside
    /// the lambda, which must therefore not run before the class is initialised.
    /// </summary>
    public static readonly Asset<ShoppingMissionSO> Mission = new("Shopping/MoonBed", static () => new ShoppingMissionSOOneItem
    {
        _indexIdSO = 1, // saved: its own for ever
        _scene = Scenes.HouseInside, _missionGoalProductSO = Products.Of(Thing.BedMoon), _missionShowShopItem = Target,
    });

    private static readonly Template<MissionShowShopTarget> Target = new("Shopping/MoonBed/Target", static () => new SceneObject("Shop target")
    {
        Components = { new MissionShowShopTarget { _priority = -1 }, new FingerMakeClick { _abortOnClick = true }, new MissionShowShopTargetFinger() },
        Children = { Ghost(FurniturePlan.Stand(Thing.BedMoon, 13, 0)) },
    });

    /// <summary>
    /// The piece must come from a Thing: without one, reading its Value throws.
    /// </summary>
    private static SceneObject Ghost(PlanPiece bed)
    {
        Sprite picture = new(bed.Art) { FlipX = bed.Mirrored };
        // Collider and cart are both placed by the picture's bounds, so they follow when the
        // drawing changes.
        Rect bounds = picture.LocalBounds;
        return new SceneObject("Ghost", bed.Pivot.X, bed.Pivot.Y)
        {
            Components =
            {
                new ProductGO { _productSO = Products.Of(bed.Thing!.Value) }, new SortingGroup(), HouseInside.Base(bed),
                new BoxCollider { IsTrigger = true, Size = bounds.Size, Offset = bounds.Center }, new InputListener(), new ProductGOShopTarget(),
            },
            Children = { new("MainImg") { Components = { picture } }, Cart(bed.Thing.Value, bounds.Center + new Vector2(0, 1.1f)) },
        };
    }

    /// <summary>
    /// With the scale of 1.6 the face lies 0.72 below the cart's place, which is 1.1 - 0.72 = 0.38
    /// above the middle of the bed. Collider, face and sparks all use Lower and must be moved
    /// together.
    /// </summary>
    private static SceneObject Cart(Thing thing, Vector2 place)
    {
        // A hand points to what lies 1 unit below its place; that is to be on the button.
        const float Lower = -0.45f;
        Sprite face = new("ui/button-shop") { SortingLayer = "Effects" };
        // Order 1 lifts the sparks over the face in the same layer. They wait until they are
        // played.
        Particles sparks = new()
        {
            Pictures = Effects.Drawings("sparkle", "star"), PlayOnEnable = false, Burst = 10,
            Life = (0.4f, 0.7f), Speed = (0.8f, 1.8f), Size = (0.16f, 0.34f), SortingLayer = "Effects", Order = 1,
        };
        return new SceneObject("Cart", place.X, place.Y)
        {
            LocalScale = new Vector3(1.6f),
            Components =
            {
                new CircleCollider { IsTrigger = true, Radius = face.LocalBounds.Width / 2, Offset = new Vector2(0, Lower) }, new InputListener(),
                new SceneButtonFace { _pressed = Pictures.Get("ui/button-shop-pressed") }, new Pulsing { _loopsCount = 2, _delay = 1.5f },
                new ShopSceneButtonGO { _productSO = Products.Of(thing), _particleSystem = sparks },
            },
            Children = { new("Face", 0, Lower) { Components = { face } }, new("Sparks", 0, Lower) { Components = { sparks } } },
        };
    }
}
