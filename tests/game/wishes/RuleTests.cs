/*
 * Checks which wishes may run side by side in a room, and how dragging or editing a piece of
 * furniture ends the wish on it. The constructor builds a small scene of a wish controller that
 * starts nothing by itself and two rooms, and each test adds its own people and things. These
 * things carry a recording wish that writes its beginning and its breaking off into one shared
 * list. The tests start or disturb wishes and compare that list, so its order is part of what is
 * proved.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Wishes;

/// <summary>What a wish does to its room, and what its furniture does to it.</summary>
public sealed class RuleTests : IDisposable
{
    private readonly GameRun _game = new();
    private readonly List<string> _told = [];

    public RuleTests()
    {
        _game.Open("MainMenu");
        // Automatic starting is off, so the list holds only what a test sets going.
        Add(new SceneObject("Life") { Components = { new WishController { _autoLauch = false } } });
        // The rooms are 10 apart and their areas 8 wide, so they don't overlap.
        Add(Room("Bathroom", RoomType.Bathroom, 0));
        Add(Room("Hall", RoomType.Hall, 10));
    }

    private static WishCustomParam Regular => new(WishStartType.Regular, WishExecutionType.WithPerson);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Whoever_bathes_has_the_room_to_themselves_as_long_as_it_lasts()
    {
        LocationPerson mama = Person(People.Mama, 0), papa = Person(People.Papa, 1), tavi = Person(People.Tavi, -1), welma = Person(People.Welma, 10);
        Add(new SceneObject("People") { Components = { new LocPersonsHolder { _locationPersons = [mama, papa, tavi, welma] } } });
        Told bath = Wish("Bath", RoomType.Bathroom, new WishAbortAndBlockOtherInRoom()), basin = Wish("Basin", RoomType.Bathroom), sofa = Wish("Sofa", RoomType.Hall);
        // This wish is of the kind that leads out of the bath, and it is the only one, so just one
        // person can be sent through it.
        Told door = Wish("Door", RoomType.None, new TypedWish { _wishType = WishType.GetOutFromBath });
        Add(new SceneObject("Kinds") { Components = { new TypedWishController { _typedWishes = [door.Owner.Get<TypedWish>()!] } } });
        _game.Run(0.1f);
        basin.StartWish(papa, Regular);
        sofa.StartWish(welma, Regular);
        // The basin and the sofa have written their beginnings by now. Clearing the list leaves
        // only what the bath causes.
        _told.Clear();

        bath.StartWish(mama, Regular);
        Assert.Equal(["Bath begins", "Basin is broken off", "Door begins"], _told);
        Assert.Same(papa, door.LocationPerson); // for the second one no way out is free
        // Papa has already been broken off at the basin, so it is the running bath that keeps Tavi
        // from it, not another user.
        Assert.False(basin.CanBeStarted(tavi, out _));
        Assert.True(sofa.IsInUseNow);

        // Completing writes nothing into the list, so the end of the block is seen by asking the
        // basin again.
        bath.SetCompleteWish();
        Assert.True(basin.CanBeStarted(tavi, out _));
    }

    [Fact]
    public void Furniture_is_used_or_moved_or_edited()
    {
        LocationPerson mama = Person(People.Mama, 0);
        MouseDrag drag = new();
        ProductEditor editor = new();
        ProductGO product = new();
        Told wish = new(_told);
        SceneObject chair = new("Chair", 4)
        {
            Components = { product, drag, editor, new ProductShadowsHolder(), new BoxCollider { IsTrigger = true, Size = Vector2.One } },
            Children = { new SceneObject("Use") { Components = { new ProductHolder(), wish, new WishAbortOnMouseDrag(), new WishAbortOnProductStartEdit() } } },
        };
        Add(chair);
        _game.Run(0.1f);

        // The screen place is taken once and used for both drags, which is why the chair has to be
        // back home before the second.
        Vector2 place = Camera.Main!.ToScreen(chair.Place);
        _game.Drag(place, place + new Vector2(20, 0));
        Assert.Empty(_told);
        _game.Run(1); // home again

        editor.StartEdit();
        // Starting a wish ends the editing, and further down a click for editing ends the wish.
        // Each shuts out the other.
        wish.StartWish(mama, Regular);
        Assert.False(editor.IsEditNow);
        _game.Drag(place, place + new Vector2(20, 0));
        wish.StartWish(mama, Regular);
        editor.ClickAsButtonOnMe(new FingerData(0, default, default, false));
        Assert.Equal(["Use begins", "Use is broken off", "Use begins", "Use is broken off"], _told);
        // Both drags count, the one with nobody on the chair and the one that broke off the wish.
        Assert.Equal(2, product.ProductParamSE.mouseDragStartedCount);
    }

    private static SceneObject Room(string name, RoomType room, float x) => new(name, x)
    {
        Layer = "Grid",
        Components = { new GridArea { _roomType = room }, new BoxCollider { IsTrigger = true, Size = new Vector2(8) } },
    };

    private static LocationPerson Person(Template<LocationPerson> who, float x)
    {
        LocationPerson person = who.Spawn();
        person.Owner.Place = new Vector2(x, 0);
        return person;
    }

    /// <summary>
    /// The room holder and the rule sit on the same object as the wish, and the rule is added
    /// before the object enters the scene. That also lets the test fetch the typed wish back from
    /// its owner.
    /// </summary>
    private Told Wish(string name, RoomType room, Component? rule = null)
    {
        Told wish = new(_told);
        SceneObject thing = new(name) { Components = { wish, new RoomTypeHolder { _roomType = room }, new WishRegistrator() } };
        if (rule is not null)
            thing.Components.Add(rule);
        Add(thing);
        return wish;
    }

    private void Add(SceneObject thing) => _game.Stage.Scene.Children.Add(thing);

    /// <summary>
    /// Writes down beginnings and breakings off under the name of its object, so a wish on the
    /// child "Use" gives "Use begins". A normal end leaves no line.
    /// </summary>
    private sealed class Told(List<string> told) : WishBase
    {
        protected override void StartWishLogic() => told.Add($"{Owner.Name} begins");

        protected override void EndWishLogic() { }

        protected override void UpdateLogic() { }

        protected override void AbortWishLogic(LocationPerson? aborter) => told.Add($"{Owner.Name} is broken off");
    }
}
