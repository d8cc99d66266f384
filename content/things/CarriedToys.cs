/*
 * Sets up toys that are picked up and played with in the hand. A builder collects the pictures,
 * shadows and effects of its toy and passes one wish to Play, which registers it both for the
 * circle and for people dropped beside the toy. LiftFrom separates a toy from its shadow and has
 * to run before the picture is used, since it changes what is shown.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.CustomProducts;
using Leaflock.Host;
using static Leaflock.Game.CustomProducts.ProductAnimated;

namespace Leaflock.Content;

/// <summary>Small toys that people take into their hands. Nobody comes for them from far away: they are picked up where somebody stands.</summary>
internal static class CarriedToys
{
    /// <summary>Where the circle lies beside such a toy.</summary>
    private const float Along = -0.8f, Before = 0.8f;

    /// <summary>
    /// Race car and kettle are usable like the others but are marked as not wished for.
    /// </summary>
    public static readonly ThingUse[] All =
        [new(PaperPlane, Thing.PaperPlane), new(Ball, Thing.CuddleBall), new(RaceCar, Thing.RaceCar) { IsWished = false }, new(Kettle, Thing.Kettle) { IsWished = false }];

    /// <summary>Whether a hand can hold the whole thing.</summary>
    public static bool IsForHand(Thing thing) => thing is Thing.CuddleBall or Thing.Kettle;

    private static void PaperPlane(ThingMaker thing)
    {
        // The shadow from LiftFrom belongs to the resting plane; the mark made here carries a
        // second one for the floor below the flight.
        SceneObject shadow = LiftFrom(thing), picture = thing.Picture, below = thing.Mark("Its shadow", 0, 0);
        below.Children.Add(new SceneObject("Picture") { Components = { new Sprite("paper-plane-shadow") { Order = -1 } } });
        SceneObject wind = new("Wind", -0.75f, 0.1f) { Active = false, LocalScale = new Vector3(0.5f), Components = { new Sprite("fx/speed-lines") { Order = -1 } } };
        // As a child of the picture, the wind follows each sway and turn of the plane.
        picture.Children.Add(wind);
        // Hidden at first, as the resting plane already has a shadow.
        below.Active = false;

        // Sways like a leaf.
        Motion fly = new("Fly", 1.8f, new Track("MainImg") { Turn = Curve.Resting((0, 0), (0.45f, 9), (1.35f, -9), (1.8f, 0)) }) { Loop = true };
        // One instance serves both the motions and the wish. Two separate ones would leave the
        // wish steering a plane that is not the one being animated.
        ProductAirplane plane = new() { _speedLine = wind };
        // Idle has no length and just holds the body still. The swaying loops: 9 degrees one way
        // at a quarter of 1.8, 9 the other way at three quarters, and 0 at both ends, so the
        // repeat shows no jump.
        thing.Sounding("paper-plane").Moving(plane, Moves.While(new Motion(ProductAirplane.IDLE, 0, Moves.Body()), (START, fly)));
        Play(thing, new DragableWishAirplane
        {
            _parentTr = thing.Root,
            _mainImageTr = picture, _visualImageTr = shadow, _visualImageParent = picture, _shadowPivot = below, _shadowFollower = picture,
            _productAirplane = plane, _defaultDuration = 6,

            // The motion lets go at 0.82, and a room is no longer than two and a half units.
            _launchPlaneTime = 0.9f, _flyingSpeed = 0.5f,
            _curveSpeedPerTime = new Curve(new(0, 0), new(0.8f, 1), new(1, 1)),
            _curveHigtPerTime = new Curve(new(0, 0), new(0.15f, -0.45f), new(0.35f, 0.1f), new(0.5f, -0.05f), new(0.8f, 1), new(1, 1)),
        });
    }

    /// <summary>
    /// The ball moves along its path evenly and arrives at 0.7, while its height follows a curve of
    /// its own.
    /// </summary>
    private static void Ball(ThingMaker thing)
    {
        SceneObject shadow = LiftFrom(thing);
        // It peaks at 0.3, lands at 0.55, hops to a fifth of the height at 0.65 and lies still at
        // 0.75. At the peak it has covered 0.3 / 0.7, about 43 per cent of the way.
        BallMovement flight = thing.Root.Add(new BallMovement
        {
            _trParent = thing.Root, _trMainImage = thing.Picture, _maxHeight = 1,
            _firstHitSpeed = Curve.Linear(0, 0, 0.7f, 1), _firstHitHeight = new Curve(new(0, 0), new(0.3f, 1), new(0.55f, 0), new(0.65f, 0.2f), new(0.75f, 0)),
        });
        Play(thing.Sounding("cuddle-ball"), new DragableWishHitBall
        {
            _parentTr = thing.Root, _mainSprite = thing.Picture.Get<Sprite>()!,
            _decorUIGO = shadow, _ballMovement = flight, _fixedPositionInHand = new Vector2(0, -0.3f), _defaultDuration = 8,
        });
    }

    /// <summary>
    /// The car keeps its ordinary picture and shadow, as it is not lifted, and is held by a mark at
    /// its nose. Only the four listed characters can play with it.
    /// </summary>
    private static void RaceCar(ThingMaker thing) => Play(thing, new DragableWishToyCar
    {
        _parentTr = thing.Root, _visualGo = thing.Picture, _grip = thing.Mark("Nose", 0, 0.4f),
        _characterTypesToCanUse = [CharacterType.Tavi, CharacterType.Oskolan, CharacterType.Welma, CharacterType.Brann], _defaultDuration = 4,
    });

    private static void Kettle(ThingMaker thing)
    {
        // LiftFrom comes first, so the steam is added to the kettle as it looks in the hand. The
        // mark sits to one side and 0.85 up.
        SceneObject shadow = LiftFrom(thing), steam = ThingMaker.Heard(thing.Mark("Steam", 0.5f, 0, 0.85f), "steam");
        // Switched off before the clouds are added, so the looping emitter doesn't start on its
        // own.
        steam.Active = false;
        steam.Children.Add(new SceneObject("Clouds") { Components = { Steam() } });
        Play(thing.Sounding("kettle"), new DragableWishKettle
        {
            _parentTr = thing.Root, _mainSprite = thing.Picture.Get<Sprite>()!, _shadow = shadow, _pfx = steam, _fixedPositionInHand = new Vector2(0, -0.3f), _defaultDuration = 9,
        });
    }

    /// <summary>Whoever is put down beside it plays with it, and whoever is given it.</summary>
    private static void Play(ThingMaker thing, WishBase play)
    {
        // The circle is ignored and the same wish object is returned that the drop launcher gets
        // below, so both ways in share its state.
        thing.Activity(Along, Before, _ => play, isSoughtOut: false);
        thing.Root.Add(new ProductDropWishLaucher { _wishes = [play] });
    }

    /// <summary>
    /// The puffs grow from 0.4 to 1.2 of their size while they fade and are slowed by drag, so they
    /// spread out and don't simply stream away.
    /// </summary>
    private static Particles Steam() => new()
    {
        SortingLayer = "Effects", Pictures = Effects.Drawings("puff"), Loop = true, Rate = 13, Life = (0.7f, 1.1f), Speed = (0.7f, 1.2f), Size = (0.3f, 0.55f),
        Direction = (70, 30), Turn = (-15, 15), Drag = 0.6f, SizeOverLife = Curve.Linear(0, 0.4f, 1, 1.2f), ColorOverLife = Effects.FadeOut(Color.White),
    };

    /// <summary>In a hand nothing lies in its own shadow.</summary>
    private static SceneObject LiftFrom(ThingMaker thing)
    {
        // The held picture has no shadow in it, which is why the shadow is then drawn as a part of
        // its own, at order -1 behind the toy.
        thing.ShowAs("held");
        return thing.Drawing("shadow", -1);
    }
}
