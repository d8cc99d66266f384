/*
 * Turns pieces of the house plan into furniture that people can use. Furnish looks up the piece's
 * name in a table and, if it is there, wraps root and piece in a new Thing and runs the method
 * found. That method chooses a sound, adds what the piece needs, such as drawings, masks or
 * animators, and registers an activity with its place and a callback. The callback receives the
 * circle and returns the wish, filled with the objects it is to work on. The table is the only
 * state the methods share, and nothing changes it once it is built.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What can be done with the furniture of the house: a few lines for each thing.</summary>
internal static class HouseThings
{
    /// <summary>
    /// Keys must equal PlanPiece.Thing exactly, upper and lower case included. A new method has no
    /// effect until it is entered here. Entering a name twice raises no error: the later line
    /// replaces the earlier one.
    /// </summary>
    private static readonly Dictionary<string, Action<Thing>> _uses = new()
    {
        ["SofaLagoon"] = Sofa,
        ["ArmchairCoral"] = Armchair,
        ["ChairOak"] = Chair,
        ["RugSun"] = Rug,
        ["KitchenWindow"] = Window,
        ["WallCupboard"] = WallCupboard,
        ["JuiceBar"] = JuiceBar,
        ["LowShelf"] = Shelf,
        ["BigMirror"] = BigMirror,
        ["StepMirror"] = StepMirror,
        ["DressingTable"] = DressingTable,
        ["PoufBerry"] = Pouf,
        ["CocktailBed"] = CocktailBed,
    };

    /// <summary>Leaves things alone that nobody can use yet.</summary>
    public static void Furnish(SceneObject root, PlanPiece piece)
    {
        // For an unlisted name no Thing is made, and the root stays as it was.
        if (_uses.TryGetValue(piece.Thing, out Action<Thing>? use))
            use(new Thing(root, piece));
    }

    private static void Sofa(Thing thing) => thing.Sounding("cushion").Activity(0.3f, 1.6f, circle => new WishSitOnSofa
    {
        _wayPoint = circle, _sofa = thing.Root, _sitPos = thing.Mark("Seat", 0.75f, 0.25f, 1.15f), _lookAtPosition = thing.Mark("Look", 0, 4),
        _fixedPositionHolder = thing.Carry("sit-sofa", hasFront: true),
    });

    /// <summary>
    /// The ProductGO is added to the root while the callback runs, and the wish gets that same
    /// component, not a second one.
    /// </summary>
    private static void Armchair(Thing thing) => thing.Sounding("cushion").Activity(0, 1.6f, circle => new WishSitInArmchair
    {
        _wayPoint = circle, _armchair = thing.Root, _sitInArmchairPos = thing.Mark("Seat", 0, 0.25f, 1.15f), _lookAtPosition = thing.Mark("Look", 0, 4),
        _fixedPositionHolder = thing.Carry("sit-armchair", hasFront: true), _productGO = thing.Root.Add(new ProductGO()),
    });

    private static void Chair(Thing thing)
    {
        // Finished sitting switches the drag on, and furniture can't be carried about yet.
        MouseDrag drag = new() { isStay = true };
        // Blocked before it joins the root, so that the chair is at no moment free to be dragged.
        drag.AddBlocker(thing.Root, "furniture stays");
        thing.Root.Add(drag);
        thing.Sounding("wood").Activity(1.2f, 0, circle => new WishSitOnChair
        {
            _wayPoint = circle, _sitPos = thing.Mark("Seat", 0, 0.1f, 1.1f), _lookAtPosition = thing.Mark("Look", 0, 2),
            _fixedPositionHolder = thing.Carry("sit", hasFront: false), _productGO = thing.Root.Add(new ProductGO()),
        });
    }

    /// <summary>
    /// The wish needs no circle, as it has its own mark: "Spot" lies 0.7 off the rug's middle in
    /// both directions, the circle at the middle itself.
    /// </summary>
    private static void Rug(Thing thing) =>

        // At its lower edge, so that the hoover hides nobody in the armchair.
        thing.Sounding("hoover").Activity(0, 0, _ => new WishCarpet { _position = thing.Mark("Spot", 0.7f, 0.7f), _particleSystem = Dust(thing) });

    private static void Window(Thing thing)
    {
        // Asked before anything is added: a window out of reach gets no drawing, animator, sound
        // or activity and stays a mere picture.
        if (thing.IsOutOfReach(0.8f))
            return;

        // The closed window is the root itself, not a drawing of its own. The open one starts
        // hidden, and the animator below gets this same object twice, once as an initial element
        // and once as the one to switch on.
        SceneObject closed = thing.Root, open = thing.Drawing("open", 1, isShown: false);
        // The first step, 0.1 long, switches nothing on; only the second names the open drawing,
        // so that it doesn't appear at the very start.
        WindowAnimator casement = thing.Root.Add(new WindowAnimator
        {
            _initializedElements = [new InitializedElement { go = open }],
            _animatedElenets = [new AnimatedElement { animTime = 0.1f }, new AnimatedElement { gosToOn = [open], animTime = 0.2f }],
        });

        // Beside it, so that one sees what they are looking at.
        thing.Sounding("window").Activity(-1.1f, 0.9f, circle => new WishLookInWindow { _wayPoint = circle, _window = closed, _windowAnimator = casement });
    }

    private static void WallCupboard(Thing thing) => thing.Sounding("cupboard").Activity(-0.6f, 0.8f, circle => new WishCupboardUp
    {
        _wayPoint = circle, _cupboard = thing.Root, _boxOpenGO = thing.Drawing("open", 1, isShown: false),
    });

    private static void JuiceBar(Thing thing) =>
        thing.Sounding("drinks").Activity(-0.5f, 1.1f, circle => new WishDrinking { _wayPoint = circle, _table = thing.Root });

    private static void Shelf(Thing thing) =>
        thing.Sounding("books").Activity(-0.6f, 1.1f, circle => new WishBookcase { _bookcase = thing.Root, _searchInBookcasePos = circle });

    private static void BigMirror(Thing thing)
    {
        // Masked to the inside, it is drawn only where the "Glass" mask below covers it; without
        // that mask nobody would be seen in the mirror. Its order 1 goes with the 2 and 3 given to
        // the front and the light.
        Reflection reflection = new() { Order = 1, Masking = MaskUse.Inside };

        // Smaller than they are, or their faces would not fit the narrow glass.
        SceneObject place = thing.Mark("Reflection", -0.12f, 0.1f, 0.45f);
        // The scale sits on the mark and so applies to the reflection added to it: a figure 1 high
        // appears 0.68 high.
        place.LocalScale = new Vector3(0.68f);
        place.Add(reflection);
        // The mask's name is made from the piece's art, so any art used here needs a second
        // picture: "x" needs "x-mask".
        thing.Mark("Glass", 0, 0).Add(new SpriteMask { Picture = Pictures.Get($"{thing.Art}-mask") });
        thing.Drawing("front", 2);

        // Far enough aside that the glass stays in sight beside whoever looks into it.
        thing.Sounding("mirror").Activity(-0.9f, 1.1f, circle => new WishLookInMirror
        {
            _wayPoint = circle, _mirror = thing.Root, _lightGO = thing.Drawing("light", 3, isShown: false), _reflection = reflection,
        });
    }

    /// <summary>Its step is drawn with it: the boys climb it.</summary>
    private static void StepMirror(Thing thing)
    {
        // A rise of 0.42 with no shift across the floor, converted to world units because it is
        // used as an offset there.
        Vector2 up = HousePlan.ToWorld(0, 0, 0.42f);
        // Both boys get the same rise; for anyone else there is no entry here. The holder sits on
        // the root and is also passed to the wish.
        CustomCharPositionsHolder places = thing.Root.Add(new CustomCharPositionsHolder
        {
            _characterHaveFix = [new() { character = CharacterType.Tavi, fixVector = up }, new() { character = CharacterType.Oskolan, fixVector = up }],
        });
        // Three places are kept apart: the circle to walk to, the mark from which one looks into
        // the glass, and the step, marked at the middle of the piece.
        thing.Sounding("mirror").Activity(0, 1.2f, circle => new WishLookInSmallMirror
        {
            _wayPoint = circle, _mirror = thing.Root, _lookInMirrorPos = thing.Mark("Place", 0, 0.5f),
            _stool = thing.Mark("Step", 0, 0), _fixedPositionHolder = places,
        });
    }

    private static void DressingTable(Thing thing) => thing.Sounding("drawer").Activity(0, 1.1f, circle => new WishLookInToiletTable
    {
        _wayPoint = circle, _mirror = thing.Root, _boxOpenGO = thing.Drawing("open", 1, isShown: false),
    });

    private static void Pouf(Thing thing) => thing.Sounding("cushion").Activity(0, 1.2f, circle => new WishSitOnPuf
    {
        _wayPoint = circle, _puf = thing.Root, _sitPos = thing.Mark("Seat", 0, 0, 1.05f),
        _fixedPositionHolder = thing.Carry("sit-high", hasFront: false),
    });

    /// <summary>
    /// The direction is taken from the bed, so that whoever lies down is turned the same way as a
    /// bed that faces left or right.
    /// </summary>
    private static void CocktailBed(Thing thing) => thing.Sounding("sunbed").Activity(-1.5f, 0, circle => new WishSunbedCocktail
    {
        _wayPoint = circle, _sunbed = thing.Root, _liePos = thing.Mark("Place", 0, -0.2f, 0.95f), _directionRight = thing.FacesRight,
        _fixedPositionHolder = thing.Carry("sunbathe", hasFront: false),
    });

    /// <summary>What flies up when somebody small plays at vacuuming.</summary>
    private static Particles Dust(Thing thing)
    {
        // Made not to play on its own, since the rug would otherwise give off dust all the time:
        // Loop keeps it going once started. The colour runs from full white to transparent, so
        // puffs thin out before they end.
        Particles dust = new()
        {
            PlayOnEnable = false, Loop = true, Rate = 8, Life = (0.5f, 0.9f), Speed = (0.2f, 0.7f), Size = (0.2f, 0.45f), From = new(0.8f, 0.3f),
            SortingLayer = "Effects", Pictures = Effects.Drawings("dust", "puff"),
            ColorOverLife = new Gradient((0, Color.White), (1, Color.White.Fade(0))),
        };
        // Hung on the rug and also returned, so that the wish controls the very particles that are
        // seen there.
        thing.Mark("Dust", 0, 0).Add(dust);
        return dust;
    }
}
