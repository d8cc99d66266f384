/*
 * Gives pieces of furniture their use. Furnish looks up the piece's thing by name, wraps root and
 * piece in a Thing, and calls the one method listed for it. That method marks the places where
 * somebody walks, sits or looks, adds the components that the wish needs, and hands the filled
 * wish to thing.Activity. The root itself serves as the furniture object in most wishes.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What can be done with the furniture of the house: a few lines for each thing.</summary>
internal static class HouseThings
{
    /// <summary>
    /// Keys must match PlanPiece.Thing to the letter, capitals included. A key written twice would
    /// not fail: the later entry replaces the earlier.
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
        if (_uses.TryGetValue(piece.Thing, out Action<Thing>? use))
            use(new Thing(root, piece));
    }

    private static void Sofa(Thing thing)
    {
        thing.Carry(hasFront: true);
        CustomCharPositionsHolder places = thing.Root.Add(Seat.Fitting("sit-sofa", thing.FacesRight));
        // The last two numbers repeat the way point's place, here 0.3 and 1.6, and have to change
        // with it. Only the rug, which has no way point, differs.
        thing.Activity(new WishSitOnSofa
        {
            _wayPoint = thing.Mark("Way point", 0.3f, 1.6f), _sofa = thing.Root,
            _sitPos = thing.Mark("Seat", 0.75f, 0.25f, 1.15f), _lookAtPosition = thing.Mark("Look", 0, 4), _fixedPositionHolder = places,
        }, 0.3f, 1.6f);
    }

    private static void Armchair(Thing thing)
    {
        thing.Carry(hasFront: true);
        CustomCharPositionsHolder places = thing.Root.Add(Seat.Fitting("sit-armchair", thing.FacesRight));
        ProductGO product = thing.Root.Add(new ProductGO());
        thing.Activity(new WishSitInArmchair
        {
            _wayPoint = thing.Mark("Way point", 0, 1.6f), _armchair = thing.Root, _productGO = product,
            _sitInArmchairPos = thing.Mark("Seat", 0, 0.25f, 1.15f), _lookAtPosition = thing.Mark("Look", 0, 4), _fixedPositionHolder = places,
        }, 0, 1.6f);
    }

    private static void Chair(Thing thing)
    {
        thing.Carry(hasFront: false);
        CustomCharPositionsHolder places = thing.Root.Add(Seat.Fitting("sit", thing.FacesRight));

        // Finished sitting switches the drag on, and furniture can't be carried about yet.
        MouseDrag drag = new() { isStay = true };
        // Blocked before it joins the root, so the drag is never there without its blocker.
        drag.AddBlocker(thing.Root, "furniture stays");
        thing.Root.Add(drag);
        ProductGO product = thing.Root.Add(new ProductGO());
        thing.Activity(new WishSitOnChair
        {
            _wayPoint = thing.Mark("Way point", 1.2f, 0), _productGO = product,
            _sitPos = thing.Mark("Seat", 0, 0.1f, 1.1f), _lookAtPosition = thing.Mark("Look", 0, 2), _fixedPositionHolder = places,
        }, 1.2f, 0);
    }

    private static void Rug(Thing thing) =>

        // At its lower edge, so that the hoover hides nobody in the armchair.
        thing.Activity(new WishCarpet { _position = thing.Mark("Spot", 0.7f, 0.7f), _particleSystem = Dust(thing) }, 0, 0);

    private static void Window(Thing thing)
    {
        // Leaves before anything is added: a window out of reach gets no open drawing, no animator
        // and no activity.
        if (thing.IsOutOfReach(0.8f))
            return;

        // Beside it, so that one sees what they are looking at.
        const float aside = -1.1f, before = 0.9f;
        SceneObject closed = thing.Root, open = thing.Drawing("open", 1, isShown: false);
        SceneObject wayPoint = thing.Mark("Way point", aside, before);
        // Two steps: the first, with time 0.1, turns nothing on; the second, with 0.2, turns on
        // the open drawing, which starts hidden.
        WindowAnimator casement = thing.Root.Add(new WindowAnimator
        {
            _initializedElements = [new InitializedElement { go = open }],
            _animatedElenets = [new AnimatedElement { animTime = 0.1f }, new AnimatedElement { gosToOn = [open], animTime = 0.2f }],
        });
        thing.Activity(new WishLookInWindow { _wayPoint = wayPoint, _window = closed, _windowAnimator = casement }, aside, before);
    }

    private static void WallCupboard(Thing thing) => thing.Activity(new WishCupboardUp
    {
        _wayPoint = thing.Mark("Way point", -0.6f, 0.8f), _cupboard = thing.Root, _boxOpenGO = thing.Drawing("open", 1, isShown: false),
    }, -0.6f, 0.8f);

    private static void JuiceBar(Thing thing) =>
        thing.Activity(new WishDrinking { _wayPoint = thing.Mark("Way point", -0.5f, 1.1f), _table = thing.Root }, -0.5f, 1.1f);

    private static void Shelf(Thing thing) =>
        thing.Activity(new WishBookcase { _bookcase = thing.Root, _searchInBookcasePos = thing.Mark("Way point", -0.6f, 1.1f) }, -0.6f, 1.1f);

    private static void BigMirror(Thing thing)
    {
        // Far enough aside that the glass stays in sight beside whoever looks into it.
        const float aside = -0.9f, before = 1.1f;
        // Masking keeps the figure within the glass that the mask below covers. Order 1 puts it
        // under the front, 2, and the light, 3.
        Reflection reflection = new() { Order = 1, Masking = MaskUse.Inside };

        // Smaller than they are, or their faces would not fit the narrow glass.
        SceneObject place = thing.Mark("Reflection", -0.12f, 0.1f, 0.45f);
        // Set on the mark, so it shrinks whatever the reflection draws there to 68 percent: 1.5
        // high becomes 1.02.
        place.LocalScale = new Vector3(0.68f);
        place.Add(reflection);
        // Art used for this mirror needs a second picture, named like it with -mask at the end.
        thing.Mark("Glass", 0, 0).Add(new SpriteMask { Picture = Pictures.Get($"{thing.Art}-mask") });
        thing.Drawing("front", 2);
        thing.Activity(new WishLookInMirror
        {
            _wayPoint = thing.Mark("Way point", aside, before), _mirror = thing.Root, _lightGO = thing.Drawing("light", 3, isShown: false), _reflection = reflection,
        }, aside, before);
    }

    /// <summary>Its step is drawn with it: the boys climb it.</summary>
    private static void StepMirror(Thing thing)
    {
        // A height of 0.42 on the plan, turned into a shift in the world. Both boys get the same
        // one; nobody else is listed, so the others have no fix here.
        Vector2 up = HousePlan.ToWorld(0, 0, 0.42f);
        CustomCharPositionsHolder places = thing.Root.Add(new CustomCharPositionsHolder
        {
            _characterHaveFix = [new() { character = CharacterType.Tavi, fixVector = up }, new() { character = CharacterType.Oskolan, fixVector = up }],
        });
        // The place lies nearer to the mirror than the way point, 0.5 against 1.2. The step is an
        // empty mark that gives the wish its object.
        thing.Activity(new WishLookInSmallMirror
        {
            _wayPoint = thing.Mark("Way point", 0, 1.2f), _mirror = thing.Root, _lookInMirrorPos = thing.Mark("Place", 0, 0.5f),
            _stool = thing.Mark("Step", 0, 0), _fixedPositionHolder = places,
        }, 0, 1.2f);
    }

    private static void DressingTable(Thing thing) => thing.Activity(new WishLookInToiletTable
    {
        _wayPoint = thing.Mark("Way point", 0, 1.1f), _mirror = thing.Root, _boxOpenGO = thing.Drawing("open", 1, isShown: false),
    }, 0, 1.1f);

    private static void Pouf(Thing thing)
    {
        thing.Carry(hasFront: false);
        thing.Activity(new WishSitOnPuf
        {
            _wayPoint = thing.Mark("Way point", 0, 1.2f), _puf = thing.Root, _sitPos = thing.Mark("Seat", 0, 0, 1.05f),
            _fixedPositionHolder = thing.Root.Add(Seat.Fitting("sit-high", thing.FacesRight)),
        }, 0, 1.2f);
    }

    private static void CocktailBed(Thing thing)
    {
        // The wish and the fitting of the pose both read thing.FacesRight below, so body and bed
        // agree on the direction.
        thing.Carry(hasFront: false);
        thing.Activity(new WishSunbedCocktail
        {
            _wayPoint = thing.Mark("Way point", -1.5f, 0), _sunbed = thing.Root, _liePos = thing.Mark("Place", 0, -0.2f, 0.95f), _directionRight = thing.FacesRight,
            _fixedPositionHolder = thing.Root.Add(Seat.Fitting("sunbathe", thing.FacesRight)),
        }, -1.5f, 0);
    }

    /// <summary>What flies up when somebody small plays at vacuuming.</summary>
    private static Particles Dust(Thing thing)
    {
        // Doesn't play by itself, so the wish that gets it has to start it. At 8 a second and
        // lives of 0.5 to 0.9, some 4 to 7 specks are in the air. OfType drops nulls, so a picture
        // that Get returns as null is left out of the list.
        Particles dust = new()
        {
            PlayOnEnable = false, Loop = true, Rate = 8, Life = (0.5f, 0.9f), Speed = (0.2f, 0.7f), Size = (0.2f, 0.45f), From = new(0.8f, 0.3f),
            SortingLayer = "Effects", Pictures = [.. new[] { "fx/dust", "fx/puff" }.Select(Pictures.Get).OfType<Picture>()],
            ColorOverLife = new Gradient((0, Color.White), (1, Color.White.Fade(0))),
        };
        thing.Mark("Dust", 0, 0).Add(dust);
        return dust;
    }
}
