/*
 * Turns two pools into things that people can swim in. All pairs each with a maker, which puts
 * sound, water, drawings and marks on the ThingMaker it is given and then hands Activity a lambda
 * that builds the wish around the circle it receives. The big pool's wish also carries two click
 * games, which share one splash emitter. The paddling pool has no games, but a ring in two halves.
 * Order matters within the helpers: what reads a sprite or an emitter back from an object needs it
 * added first.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Two pools: a large one for leaping into and playing, and a small one for splashing about in a ring.</summary>
internal static class Pools
{
    public static readonly ThingUse[] All = [new(BigPool, Thing.BigPool), new(PaddlingPool, Thing.PaddlingPool)];

    /// <summary>Long enough for four toys.</summary>
    private const float SwimTime = 45;

    /// <summary>
    /// Shrinks the toy together with its child, the drops. The numbers above it are a separate mark
    /// and keep their own scale.
    /// </summary>
    private const float ToySize = 0.75f;

    /// <summary>Before everybody in the water, so that a tap on it never means somebody who swims there.</summary>
    private const int BeforePeople = 2;

    private static void BigPool(ThingMaker thing)
    {
        thing.Sounding("pool").Hold(hasFront: true);
        // The water runs from 0.24 - 7.1 / 2 = -3.31 to 3.55 along and from 0.24 - 5.1 / 2 = -2.31
        // to 2.55 in depth. The marks for swimmers, targets and toys below lie within that, so a
        // smaller pool means moving them too.
        PoolWater.Fill(thing, 7.1f, 5.1f, 0.22f, 0.4f);
        thing.Drawing("ladder", -1);
        // Made once, before the wish, because both games are given this same emitter.
        Particles splash = Splash(thing);
        thing.Answer(new ClickableWishSplash { _splash = thing.Mark("Splash of a finger", 0, 0.3f).Add(Drops(12)) });
        // One mark with two uses: everybody gets into the pool here, and the toy game takes it as
        // its dive position. Moving it moves both.
        SceneObject inWater = thing.Mark("In the water", -1.4f, 0.8f);
        // Clothes and entry points are made from People.All, one of each for every person, so the
        // two lists cover the same people.
        thing.Activity(-4.6f, 1.5f, circle => new WishSwimInPool
        {
            _defaultDuration = SwimTime, _pool = thing.Root, _wayPoint = circle, _swimmingCircle = thing.Drawing("ring", 0), _swimInPoolPosition = thing.Mark("Swimmer", 0, 0),
            _swimDressPacks = [.. People.All.Select(static person => Clothes(person.Model.Character.CharacterType))],
            _activityParams = [.. People.All.Select(person => new PoolActivityParams { CharacterType = person.Model.Character.CharacterType, GetInPoolPosition = inWater })],
            _clickGames = [Targets(thing, splash), Toys(thing, splash, inWater)],
        });
        thing.CatchInside(2.8f);
    }

    /// <summary>
    /// The name of the enum value is what the wardrobe is asked for, so renaming a CharacterType
    /// also changes which clothes are looked up.
    /// </summary>
    private static DressPack Clothes(CharacterType who) => new()
    {
        CharacterType = who,
        SwimClothesParams = Wardrobe.Of(who.ToString(), SuitCathegory.Pool), DefaultClothesParams = Wardrobe.Of(who.ToString(), SuitCathegory.Default),
    };

    private static DiveClickGame Targets(ThingMaker thing, Particles splash)
    {
        // The sounds are looked up on the root at this moment; BigPool has called Sounding before
        // it gets here.
        Tapper tapper = new() { _sounds = thing.Root.Get<ThingSounds>() };
        SceneObject target = thing.Mark("Target", 0, 0);
        target.Components.Add(new Sprite("water/target") { Order = BeforePeople });
        target.Components.Add(new BoxCollider { IsTrigger = true, Size = new Vector2(3.6f, 3.2f) });
        // Takes its size from the sprite, which therefore has to be on the target already: without
        // one, Get finds nothing and this throws.
        target.Components.Add(Shield(target));
        target.Components.Add(tapper);

        // Until it is tapped somebody stays under the water.
        SceneObject call = Effects.TapMe.BuildTree();
        // Set before the call joins the target, so that being enabled there is enough to start it.
        call.Get<Particles>()!.PlayOnEnable = true;
        target.Children.Add(call);

        // In the half from which even the one who comes up farther to the left is still in the water.
        return Game(thing, "Targets", new DiveClickGame
        {
            _splashParticle = splash, _tapper = tapper,
            _areaPoints = [thing.Mark("Back left", -0.1f, -1.6f), thing.Mark("Back right", 2.3f, -1.6f), thing.Mark("Left", -0.1f, -0.4f), thing.Mark("Right", 2.3f, -0.4f)],
        });
    }

    private static PoolClickGame Toys(ThingMaker thing, Particles splash, SceneObject inWater) => Game(thing, "Toys", new PoolClickGame
    {
        _splashParticle = splash, _divePosition = inWater, _amountTextPrefab = _number,
        _items = [Toy(thing, "whale", -1.2f, -1.9f), Toy(thing, "duck", 1.6f, -1.4f), Toy(thing, "boat", 0.8f, 0.65f)],
    });

    /// <summary>Doesn't answer any more, but still keeps the finger from whoever swims behind it.</summary>
    private static BoxCollider Shield(SceneObject thing) => new() { IsTrigger = true, Size = thing.Get<Sprite>()!.LocalBounds.Size };

    /// <summary>
    /// Puts the game on a mark of its own in the middle of the pool and returns the same object
    /// with its own type, so that a caller can build, place and pass it on in one expression.
    /// </summary>
    private static T Game<T>(ThingMaker thing, string name, T game) where T : ClickGameBase
    {
        thing.Mark(name, 0, 0).Components.Add(game);
        return game;
    }

    private static FunTouchItem Toy(ThingMaker thing, string art, float along, float before)
    {
        // Both marks have the same place on the floor; the numbers only hang 1.6 higher. As they
        // are no child of the toy, their scale stays 0.2 instead of becoming 0.75 * 0.2 = 0.15.
        SceneObject numbers = thing.Mark($"Numbers of the {art}", along, before, 1.6f), toy = thing.Mark(art, along, before);
        numbers.LocalScale = new Vector3(0.2f);
        toy.LocalScale = new Vector3(ToySize);
        SceneObject drops = new("Drops") { Components = { Drops(9) } };
        toy.Children.Add(drops);
        FunTouchItem item = new()
        {
            _splashParticle = drops.Get<Particles>()!, _canvasRoot = numbers, _sounds = thing.Root.Get<ThingSounds>(), _disabledColor = Color.White.Fade(0.5f),
        };
        // Has to come before the Shield, which measures this sprite.
        toy.Components.Add(new Sprite($"water/{art}") { Order = BeforePeople });
        toy.Components.Add(new CircleCollider { IsTrigger = true, Radius = 0.88f });
        toy.Components.Add(Shield(toy));
        toy.Components.Add(item);
        return item;
    }

    /// <summary>
    /// A recipe that all toys share. The label starts empty, and the canvas catches no touches, so
    /// a number that floats over a toy doesn't take the next tap from it.
    /// </summary>
    private static readonly Template<ClickAmountText> _number = new("Effects/ClickAmountText", static () =>
    {
        SceneObject text = Ui.Text("Text", "", Area.Filling(), 84, Ui.Milk);
        text.Get<Label>()!.Outline = Ui.Ink;
        return new SceneObject("Number")
        {
            Components = { new Canvas { InWorld = true, SortingLayer = "Effects", CatchesTouches = false, Reference = new Vector2(120, 100) }, new ClickAmountText() },
            Children = { text },
        };
    });

    private static Particles Splash(ThingMaker thing)
    {
        Particles splash = Drops(18);
        thing.Mark("Splash", 0, 0).Components.Add(splash);
        return splash;
    }

    /// <summary>
    /// Makes a new emitter at each call, so that the pool, a finger and each toy can splash
    /// independently; only the count differs, 18, 12 and 9. Nothing plays on being enabled: whoever
    /// holds the emitter has to start it.
    /// </summary>
    private static Particles Drops(int count) => new()
    {
        SortingLayer = "Effects", Pictures = Effects.Drawings("drop", "drop-small", "drop-small"), PlayOnEnable = false, Burst = count,
        Life = (0.4f, 0.8f), Speed = (1.4f, 3), Size = (0.1f, 0.24f), Direction = (90, 110), Turn = (-20, 20), From = new Vector2(0.45f, 0.15f),
        Force = new Vector2(0, -6), ColorOverLife = Effects.FadeOut(Color.White),
    };

    private static void PaddlingPool(ThingMaker thing)
    {
        thing.Sounding("pool").Hold(hasFront: true);
        // The dry strip leaves 3 - 0.24 = 2.76 cells each way. Corners of 0.95 take 1.9 of that,
        // so only 0.86 of each side is straight and the pool looks nearly round.
        PoolWater.Fill(thing, 3, 3, 0.8f, 0.95f);
        thing.Drawing("ball", -1);
        SceneObject ring = thing.Mark("Swimming ring", 0, 0);
        // Starts hidden; the wish gets the whole ring, so both halves appear and vanish together.
        ring.Active = false;
        // Orders -1 and 1 leave 0 free between the halves, so that a swimmer can be drawn inside
        // the ring.
        ring.Children.Add(new SceneObject("Back") { Components = { new Sprite("water/ring-back") { Order = -1 } } });
        ring.Children.Add(new SceneObject("Front") { Components = { new Sprite("water/ring-front") { Order = 1 } } });
        // Three places in a row: the circle, a point at -0.7 just inside the water's left edge at
        // -1.26, and the swimming place at 0.7 on the far side.
        thing.Activity(-2.7f, 0.4f, circle => new WishWaterPoolSwim
        {
            _pool = thing.Root, _pointInOut = circle, _pointToGoOut = thing.Mark("Into the water", -0.7f, 0.3f), _currentSwimPoint = thing.Mark("Swim here", 0.7f, -0.2f),
            _maskSprite = Pictures.Get("water/mask")!, _swimmingCircle = ring,
        });
        thing.CatchInside(1.4f);
    }
}
