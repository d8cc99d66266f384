/*
 * Gives small things their one pleasure each, from watering a plant to hugging a bear. A maker
 * first prepares what its wish will move or show, such as an animator, an emitter or a hidden
 * drawing, and then passes it to the wish inside the lambda given to Activity. The mat needs
 * nothing but its circle, while the bear ignores the circle and uses a mark of its own.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.CustomProducts;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Popcorn, ice cream, a plant to be watered, a bear to be hugged.</summary>
internal static class SmallPleasures
{
    public static readonly ThingUse[] All =
    [
        new(PotPlant, Thing.BathPlant, Thing.Palm), new(PopcornCart, Thing.PopcornCart), new(IceCream, Thing.IceCreamFridge), new(StarMat, Thing.StarMat), new(BigBear, Thing.BigBear),
    ];

    /// <summary>
    /// The circle is both the way point and the place to water from, so moving it moves the two
    /// together.
    /// </summary>
    private static void PotPlant(ThingMaker thing)
    {
        SceneObject picture = thing.Picture;
        // The animator sits on the root but turns only the picture, so the marks and the circle
        // stay where they are while the leaves sway.
        SimpleItemAnimator leaves = thing.Root.Add(new SimpleItemAnimator { _targetTr = picture, _rotationAmplitude = 5, _animationTime = 0.8f, _ciclseCount = 4 });

        // Beside it, so that one sees where the water goes.
        thing.Sounding("plant").Activity(-1.05f, 0.95f, circle => new WishWaterPlant { _wayPoint = circle, _plant = thing.Root, _waterPlantPos = circle, _leaves = leaves });
    }

    private static void PopcornCart(ThingMaker thing)
    {
        // One run throws 7 at once and then 8 * 0.6, about 5 more. The puffs keep their cream
        // colour for 0.8 of their life and fade only at the end.
        Particles popcorn = new()
        {
            PlayOnEnable = false, Burst = 7, Rate = 8, Duration = 0.6f, Life = (0.5f, 0.8f), Speed = (1.2f, 2), Size = (0.1f, 0.17f), From = new(0.16f, 0.05f), Direction = (90, 70),
            Force = new(0, -4), Order = 2, Pictures = Effects.Drawings("puff"), ColorOverLife = new Gradient((0, Color.Hex("#fff3cf")), (0.8f, Color.Hex("#fff3cf")), (1, Color.White.Fade(0))),
        };
        thing.Mark("Popcorn", 0, 0, 2.75f).Add(popcorn);
        thing.Sounding("popcorn").Activity(-0.8f, 0.8f, circle => new WishTablePopcorn { _wayPoint = circle, _table = thing.Root, _popcorn = popcorn });
    }

    private static void IceCream(ThingMaker thing) => thing.Sounding("ice-box").Worktop(1.4f).Activity(-0.7f, 0.7f, circle => new WishOpenRefrigerator
    {
        _wayPoint = circle, _table = thing.Root, _boxOpenGO = thing.Drawing("open", 1, isShown: false),
    });

    private static void StarMat(ThingMaker thing) => thing.Sounding("star-mat").Activity(0, 0, static circle => new WishJoy { _mat = circle }, isSoughtOut: false);

    private static void BigBear(ThingMaker thing)
    {
        // Behind order 0, so that whoever is hugged is drawn in front of the bear.
        thing.Picture.Get<Sprite>()!.Order = -1;

        // Its arms reach round a child. Who is taller stands beside it, or nothing would be seen of the bear.
        Vector2 beside = HousePlan.ToWorld(-1.3f, 0.7f);
        // The shift is in world units, hence the conversion from cells above. Only these two get
        // an entry; everybody else has none here.
        CustomCharPositionsHolder places = thing.Root.Add(Seat.Aside(beside, CharacterType.Mama, CharacterType.Papa));
        // The ProductBigToy must be on the root by now, as nothing in this method adds it.
        thing.Activity(0, 1.5f, _ => new WishBigToy
        {
            _goParent = thing.Root, _useWishPos = thing.Mark("Hug", 0.5f, 0.5f), _fixedPositionHolder = places, _toy = thing.Root.Get<ProductBigToy>()!,
        });
    }
}
