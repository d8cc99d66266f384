/*
 * Sets up the toys that act by themselves when tapped. ThingUses gathers the entries of All, and
 * ThingMaker.Make runs the matching method on the piece being made. Each method gives the toy its
 * sounds and passes one clickable wish to Answer, which hangs it on the toy and lists it for taps.
 * None calls Activity, so these methods lay no circle on the floor for people to walk to.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Toys that answer a tap and need nobody to play with them.</summary>
internal static class ToyThings
{
    public static readonly ThingUse[] All =
    [
        Toy(static thing => Hop(thing, "frog"), Thing.HopFrog), Toy(static thing => Hop(thing, "hat"), Thing.HatFrog),
        Toy(static thing => Hop(thing, "duck"), Thing.BathDuck), Toy(static thing => Hop(thing, "weathercock"), Thing.Weathercock),
        Toy(FireEngine, Thing.FireEngine), Toy(TrafficLight, Thing.TrafficLight), Toy(Planets, Thing.PlanetLine), Toy(Ball, Thing.RollingBall),
    ];

    /// <summary>
    /// ThingUses.IsWished needs every use of a thing to be wished, so this one entry keeps the toy
    /// out of thought clouds even if another class adds a use for it.
    /// </summary>
    private static ThingUse Toy(Action<ThingMaker> add, Thing thing) => new(add, thing) { IsWished = false };

    /// <summary>
    /// The voice must be a word of ThingVoices; the movement is the same for all four toys.
    /// </summary>
    private static void Hop(ThingMaker thing, string voice) => thing.Sounding(voice).Answer(new ClickableWishAnimJump { _jump = true });

    /// <summary>
    /// The light is a drawing that starts inactive and is handed to the wish as a whole object,
    /// unlike the traffic light's sprites.
    /// </summary>
    private static void FireEngine(ThingMaker thing) =>
        thing.Sounding("fire-engine").Answer(new ClickableWishToyCar { _jump = true, _lightGO = thing.Drawing("light", 1, isShown: false) });

    private static void TrafficLight(ThingMaker thing)
    {
        thing.Sounding("traffic-light").Answer(new ClickableWishTrafficLights { _redLight = Lamp("red"), _yellowLight = Lamp("amber"), _greenLight = Lamp("green") });

        // The drawing stays active and only its sprite is off, so the wish can light a lamp
        // through the sprite alone. The colour is part of the picture's name: the yellow lamp is
        // drawn in "amber", though its sound is filed under "yellow".
        Sprite Lamp(string colour)
        {
            Sprite light = thing.Drawing(colour, 1).Get<Sprite>()!;
            light.Enabled = false;
            return light;
        }
    }

    private static void Planets(ThingMaker thing)
    {
        SceneObject frame = thing.Drawing("frame", 1, isShown: false), planets = new("Planets") { Components = { thing.Draw("planets", 2) } };
        // Shows the planets only where the mask below covers them, so the rest of the line stays
        // unseen while it moves.
        planets.Get<Sprite>()!.Masking = MaskUse.Inside;
        frame.Children.Add(planets);
        // Hangs beside the planets, not under them, so it stays put while they move. Both are
        // children of the frame, which starts inactive and hides them with it.
        frame.Children.Add(new SceneObject("Mask") { Components = { new SpriteMask { Picture = Pictures.Get($"{thing.Art}-mask") } } });
        // The first curve starts flat and the last ends flat, with an even one between, so the
        // line gathers speed and comes to rest.
        thing.Sounding("planets").Answer(new ClickableWishAnimSolarLine
        {
            _animationTime = 1.6f, _linePivot = planets, _frame = frame, _moveVector = HousePlan.ToWorld(1, 0), _moveAmplitude = 4,
            _curveFirst = new Curve(new(0, 0, 0, 0), new(1, 1, 1.6f, 0)), _curveMain = Curve.Linear(0, 0, 1, 1), _curveSecond = new Curve(new(0, 0, 0, 1.6f), new(1, 1, 0, 0)),
        });
    }

    private static void Ball(ThingMaker thing)
    {
        // Hardly any: people step over it, and nobody has to leave off with something because a ball comes by.
        thing.Root.Add(new FloorBlock { Outline = Footprint.Base(0.05f, 0.05f) });
        // The height is back at 0 at 0.4, 0.75 and 1.05, three ever shorter hops, while the speed
        // curve runs on to 1.4, so the ball still rolls after its last bounce. Change the two
        // curves together.
        BallMovement flight = new()
        {
            _trParent = thing.Root, _trMainImage = thing.Picture, _maxHeight = 0.3f,
            _firstHitSpeed = new Curve(new(0, 0, 0, 1.6f), new(1.4f, 1, 0, 0)),
            _firstHitHeight = new Curve(new(0, 0, 0, 6), new(0.4f, 0, -6, 4), new(0.75f, 0, -4, 2), new(1.05f, 0, -2, 0)),
        };
        ClickableWishBallMove roll = new() { _ballMovement = flight };
        thing.Root.Add(flight);
        thing.Sounding("ball").Answer(roll);
        // Calls the very wish that was given to Answer, so both work on the one flight.
        thing.Root.Add(new CallOnTap { _call = roll.Action });
    }
}
