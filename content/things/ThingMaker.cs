using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.CustomProducts;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>
/// A piece of furniture in the making. It is made as it stands at a right-hand wall and knows nothing of its place: at a
/// left-hand wall the whole thing is turned round. Places are cells from the middle of its footprint: <c>along</c> the wall
/// to the right, <c>before</c> it into the room, and up.
/// </summary>
internal sealed class ThingMaker
{
    /// <summary>In cells.</summary>
    private const float Headroom = 5;

    /// <summary>The least area of a picture that is several times as large as a circle.</summary>
    private const float Large = 2.5f;

    private readonly CatalogueRow _row;
    private readonly SceneObject _picture;

    private ThingMaker(CatalogueRow row)
    {
        _row = row;
        _picture = new SceneObject("MainImg") { Components = { Draw(row.Art) } };

        // Else a carpet would hide the circle that lies on it.
        if (row.Layer == PlanLayer.Floor)
            _picture.Get<Sprite>()!.SortingLayer = row.Layer.ToString();
        Product = CarriedToys.IsForHand(row.Thing) ? new ProductGOTakable() : new ProductGO();
        Product._productSO = Products.Of(row.Thing);
        Root = new SceneObject(row.Thing.ToString())
        {
            LocalTurn = TurnFor(row.Footing.IsAtLeft),
            Components = { Product, new SortingGroup { SortingLayer = row.Layer == PlanLayer.Object ? SortingLayers.Default : row.Layer.ToString() } },
            Children = { _picture },
        };
        if (row.Layer == PlanLayer.Object)
            Root.Add(HouseInside.Base(Centred(row)));
    }

    public SceneObject Root { get; }
    public ProductGO Product { get; }

    /// <summary>What carries its main drawing and all others.</summary>
    public SceneObject Picture => _picture;

    /// <summary>Cells that it reaches into the room.</summary>
    public int Deep => _row.Footing.Deep;

    /// <summary>The name of its drawing.</summary>
    public string Art => _row.Art;

    /// <summary>Carpets and windows are covered by what stands before them.</summary>
    private bool IsLarge => _row.Layer == PlanLayer.Object && _picture.Get<Sprite>()!.LocalBounds.Size is var size && size.X * size.Y > Large;

    /// <summary>What it does by itself when it is tapped.</summary>
    private ProductWishClickLaucher Answers => Root.Get<ProductWishClickLaucher>() ?? Root.Add(new ProductWishClickLaucher());

    /// <param name="more">What can be done with this one besides.</param>
    public static SceneObject Make(CatalogueRow row, params Action<ThingMaker>[] more)
    {
        ThingMaker thing = new(row);
        foreach (Action<ThingMaker> add in ThingUses.Of(row.Thing).Concat(more))
            add(thing);
        Footprint.Give(thing.Root, row.Footing.Wide, row.Footing.Deep, RestsOf(row), row.Footing.IsAtLeft);
        if (row.Layer == PlanLayer.Floor)
            HouseFloor.Carpet(thing.Root, Centred(row));
        if (row is { Room: RoomType.Outdoors, Price: > 0 })
            thing.Root.Get<ProductGridPlacerMouseDrag>()!.SetStartDragType(ProductGridPlacerMouseDrag.StartDragType.DragImmediate);
        return thing.Root;
    }

    public static Vector3 TurnFor(bool leftWall) => new(0, leftWall ? 180 : 0, 0);

    public static Rests RestsOf(CatalogueRow row) => row.Layer switch
    {
        PlanLayer.Object => Rests.OnFloor,
        PlanLayer.Floor => Rests.AsCarpet,
        _ => row.Type == FurnitureType.Window ? Rests.InWall : Rests.OnWall,
    };

    public SceneObject Mark(string name, float along, float before, float height = 0)
    {
        Vector2 place = HousePlan.ToWorld(along, before, height);
        SceneObject mark = new(name, place.X, place.Y);
        Root.Children.Add(mark);
        return mark;
    }

    /// <summary>A further drawing of the same thing; all share one origin.</summary>
    public SceneObject Drawing(string part, int order, bool isShown = true)
    {
        SceneObject drawing = new(part) { Active = isShown, Components = { Draw(part, order) } };
        _picture.Children.Add(drawing);
        return drawing;
    }

    public Sprite Draw(string part, int order)
    {
        Sprite picture = Draw($"{Art}-{part}");
        picture.Order = order;
        return picture;
    }

    /// <summary>In the room it looks another way than in the shop: without what moves, grows or throws a shadow there by itself.</summary>
    public void ShowAs(string part) => _picture.Get<Sprite>()!.Picture = Pictures.Get($"{Art}-{part}");

    /// <summary>A part that turns about a point of its own, so many cells above the middle. Until something moves it is hidden in the whole drawing.</summary>
    public SceneObject Part(string part, int order, float height = 0)
    {
        SceneObject pivot = new(part, 0, height * HousePlan.CellUp)
        {
            Active = false, Children = { new SceneObject("Drawing", 0, -height * HousePlan.CellUp) { Components = { Draw(part, order) } } },
        };
        _picture.Children.Add(pivot);
        return pivot;
    }

    /// <summary>Doors that are drawn half and wide open, each for so many seconds. Closed they are in the drawing of the whole thing.</summary>
    public CommodeDoorAnimation Doors(float closed, float half, float open) => Root.Add(new CommodeDoorAnimation
    {
        _animatedElenets =
        [
            new() { go = Mark("Closed", 0, 0), animTime = closed }, new() { go = Drawing("half", 1, isShown: false), animTime = half },
            new() { go = Drawing("open", 1, isShown: false), animTime = open },
        ],
    });

    /// <summary>Something hidden that appears while the thing moves.</summary>
    public SceneObject Extra(string name, string art, int order, float along, float before, float height)
    {
        Vector2 place = HousePlan.ToWorld(along, before, height);
        SceneObject extra = new(name, place.X, place.Y) { Active = false, Components = { new Sprite(art) { Order = order } } };
        _picture.Children.Add(extra);
        return extra;
    }

    public void Moving(ProductAnimated way, StateTable moves)
    {
        Root.Add(new Animator { Graph = moves });
        Root.Add(way);
    }

    /// <summary>People on it are drawn between its back and its front, and everybody's hips rest in the same place.</summary>
    /// <param name="motion">How they sit or lie there.</param>
    public CustomCharPositionsHolder Carry(string motion, bool hasFront)
    {
        Hold(hasFront);
        return Root.Add(Seat.Fitting(motion));
    }

    /// <summary>People stand at it and use their hands so many cells above the floor; the short ones get a stool.</summary>
    /// <param name="isEasyForBoys">They need none.</param>
    public ThingMaker Worktop(float height, bool isEasyForBoys = false)
    {
        Root.Add(new Worktop { _height = height * HousePlan.CellUp, _isEasyForHeroes = isEasyForBoys });
        return this;
    }

    /// <summary>The same for those who stand, swim or jump in it.</summary>
    public void Hold(bool hasFront)
    {
        _picture.Get<Sprite>()!.Order = -1;
        MakeHeadroom();
        if (hasFront)
            Drawing("front", 1);
    }

    /// <summary>Those who use it stand before it. Parts of it are drawn at orders from -8 to -1.</summary>
    public void KeepBehindPeople()
    {
        _picture.Get<Sprite>()!.Order = -9;
        MakeHeadroom();
    }

    /// <summary>Turns with a <see cref="Part"/> of the same height, and is there also at rest: people can hang on it.</summary>
    public SceneObject Rider(float height = 0)
    {
        SceneObject rider = new("Rider", 0, height * HousePlan.CellUp);
        _picture.Children.Add(rider);
        return rider;
    }

    /// <summary>While it is on, people are hidden behind one of its drawings.</summary>
    public SceneObject Mask(string part)
    {
        SceneObject mask = new("Mask", 0, 0) { Active = false, Components = { new SpriteMask { Picture = Pictures.Get($"{Art}-{part}") } } };
        _picture.Children.Add(mask);
        return mask;
    }

    /// <param name="kind">A word of <see cref="ThingVoices"/>: what it answers when it is used.</param>
    public ThingMaker Sounding(string kind)
    {
        Root.Add(new ThingSounds { _sounds = ThingVoices.All[kind] });
        return this;
    }

    /// <summary>A part that is heard as long as it is shown: running water, a flame, a lit screen.</summary>
    /// <param name="kind">A word of <see cref="ThingVoices"/> with "begin", "loop" and "end".</param>
    public static SceneObject Heard(SceneObject part, string kind)
    {
        part.Add(new HeardWhileShown { _sounds = ThingVoices.All[kind] });
        return part;
    }

    /// <summary>
    /// What can be done here, and the circle on the floor that starts it. Most people also walk to that circle. A thing may
    /// have several. Whoever is let go over the picture of something large means it, however near other circles lie.
    /// </summary>
    /// <param name="isSoughtOut">Whether people also come here by themselves. Not where nobody walks: they would jump across the house.</param>
    public void Activity(float along, float before, Func<SceneObject, WishBase> create, bool isSoughtOut = true)
    {
        SceneObject circle = Mark("Circle", along, before);
        WishBase wish = create(circle);
        circle.Add(new ProductHolder { _productGO = Product });
        circle.Add(new RoomTypeHolder());
        circle.Add(wish);
        circle.Add(new CanBeStartedRuleMouseDrag());
        if (isSoughtOut)
            circle.Add(new WishRegistrator());
        ActivityCircle.Draw(circle, wish);
        if (IsLarge)
            circle.Get<WishDragZone>()!._catchingThing = Root;
        if (wish is IClickWishLaucher)
            Answers._wishBases.Add(wish);
    }

    /// <summary>Something large: whoever is put down in it uses it, too, not what waits beyond its edge.</summary>
    /// <param name="reach">In cells, from its middle.</param>
    public void CatchInside(float reach)
    {
        WishDragZone zone = Root.GetBelow<WishDragZone>(alsoInactive: true)!;
        (zone._middle, zone._reach) = (Root, reach * HousePlan.CellWidth);
    }

    /// <summary>What it does by itself when it is tapped. Nobody walks there.</summary>
    public void Answer(ClickableWish wish)
    {
        SceneObject tap = Mark("Tap", 0, 0);
        tap.Add(new ProductHolder { _productGO = Product });
        tap.Add(wish);
        Answers._wishBases.Add(wish);
    }

    /// <summary>What hangs on a left-hand wall is drawn there; turned round, it has to be turned back.</summary>
    private Sprite Draw(string art) => new(art) { FlipX = _row.Footing is { IsOnWall: true, IsAtLeft: true } };

    private static PlanPiece Centred(CatalogueRow row) =>
        new(row.Art, -row.Footing.Wide / 2f, -row.Footing.Deep / 2f, row.Footing.Wide, row.Footing.Deep);

    /// <summary>Whoever sits here rises above the furniture, and is to cover what stands behind it.</summary>
    private void MakeHeadroom()
    {
        if (Root.Get<IsoSpriteSorting>() is not { } depth)
            return;

        depth._renderersToSortType = IsoSpriteSorting.RenderersToSortType.CombinedBounds;
        Mark("Headroom", 0, 0, Headroom / 2).Add(new Sprite { Size = new Vector2(2, Headroom * HousePlan.CellUp), Enabled = false });
    }
}
