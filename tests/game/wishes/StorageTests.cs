/*
 * Follows doors, drawers, lamps and other furniture through opening and closing, whether a person
 * uses them or a finger taps them. One test builds a bare door of three frames and samples its
 * animation, while the others open the house or the spare room and look at real pieces. What a
 * door shows is read from the names of its active frames, so tests compare short strings. Most
 * steps wait for a chosen moment of an animation or timer, and the waiting times belong to the
 * check.
 */
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Wishes;

/// <summary>Doors, drawers and lamps of the bedrooms.</summary>
public sealed class StorageTests : IDisposable
{
    private readonly GameRun _game = new();

    public StorageTests() => _game.Open("MainMenu");

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_door_shows_its_positions_one_after_the_other_and_can_be_thrown_shut()
    {
        CommodeDoorAnimation door = Door();
        List<string> seen = [Shown(door)];
        // Three frames of 0.2 seconds each make 0.6 seconds.
        Assert.Equal(0.6f, door.StartAnimation(true), 0.001f);
        Watch();
        Assert.True(door.IsOpen);
        door.StartAnimation(false);
        Watch();
        Assert.False(door.IsOpen);
        Assert.Equal(["0", "0", "1", "2", "2", "1", "0"], seen);

        door.StartAnimation(true);
        // At 0.3 seconds the middle frame is showing. Breaking off there must lead back to the
        // shut door, not leave it half open.
        _game.Run(0.3f);
        door.BreakAnimation();
        _game.Run(1);
        Assert.Equal("0", Shown(door));

        // Looks at 0.1, 0.3 and 0.5 seconds, in the middle of each frame, so small shifts in
        // timing don't matter. The last step brings the total to 0.7, just past the end of the
        // animation.
        void Watch()
        {
            for (int i = 0; i < 3; i++)
            {
                _game.Run(0.1f);
                seen.Add(Shown(door));
                _game.Run(0.1f);
            }

            _game.Run(0.1f);
        }
    }

    [Theory]
    [InlineData("Papa")]
    [InlineData("Tavi")]
    public void The_lamp_burns_while_somebody_looks_into_the_nightstand_and_the_drawer_is_shut_before_it_goes_out(string who)
    {
        _game.Open("HouseInside");
        WishController.Instance!.AddBlocker(null, "only one thing at a time is tried");
        WishNightstand wish = _game.Find<WishNightstand>("NightstandWood");
        // Starting right by the lamp keeps the walk short, so that 4 seconds are enough for both
        // lamp and drawer.
        _game.Person(who).Movement.PlaceNavOnNearest(wish._swichLampPos.Place);
        wish.StartWith(_game.Person(who));
        _game.Run(4);
        Assert.Equal((true, true), Look());

        // Shortens the wait and gives the closing steps a known start. The drawer has to be shut
        // with 1.7 seconds left and the lamp out with 0.9 left.
        wish.OverrideTimerLeft(4);
        _game.Until(() => wish.GetLeftTime < 1.7f);
        Assert.Equal((true, false), Look());
        _game.Until(() => wish.GetLeftTime < 0.9f);
        Assert.Equal((false, false), Look());
        _game.Until(() => !wish.IsInUseNow, longest: 1);

        (bool, bool) Look() => (wish._lightGO!.Active, wish._boxOpenGO!.Active);
    }

    [Theory]
    [InlineData("CraftCupboard", 3)]
    [InlineData("CraftCupboard", 0.35f)] // the doors are still on their way
    [InlineData("WardrobeRocket", 3)]
    [InlineData("WardrobeRocket", 0.35f)]
    public void Doors_answer_taps_and_are_shut_in_the_end_whatever_a_child_does_with_them(string thing, float seconds)
    {
        _game.Player.Open(SpareRoom.Template);
        WishController.Instance!.AddBlocker(null, "only one thing at a time is tried");
        WishDoor wish = _game.Find<WishDoor>(thing);
        LocationPerson tavi = _game.Person("Tavi");
        // The name of the shut frame is read from the piece itself before anything touches it, as
        // it may differ from one to the other.
        string closed = Shown(wish._animatedDoor!);
        wish.StartOnClick();
        _game.Run(1);
        Assert.Equal("open", Shown(wish._animatedDoor!));

        // The first round ends by the timer and the second by breaking off. Both have to leave the
        // doors shut.
        foreach (bool isCalledAway in new[] { false, true })
        {
            tavi.Movement.PlaceNavOnNearest(wish.Owner.Place);
            wish.StartWith(tavi);
            // With 3 the tap comes after 4.5 seconds and the end one second later. With 0.35 it
            // comes after 1.85 seconds and the end about 0.12 later, in the middle of the
            // movement.
            _game.Run(1.5f + seconds);
            wish.StartOnClick();
            _game.Run(seconds / 3);
            if (isCalledAway)
                wish.SetAbortWish(tavi);
            else
                wish.OverrideTimerLeft(0);
            _game.Run(4);
            Assert.False(wish.IsInUseNow);
            Assert.Equal(closed, Shown(wish._animatedDoor!));
        }
    }

    [Theory]
    [InlineData("NightstandRed", "SFX_lamp|SFX_drawer")]
    [InlineData("WardrobeRocket", "SFX_door")]
    [InlineData("CraftCupboard", "SFX_door")]
    [InlineData("DrawerClown", "SFX_drawer")]
    [InlineData("ToyBox", "SFX_lid")]
    [InlineData("PlayStove", "SFX_stove")]
    [InlineData("IceCreamFridge", "SFX_ice_box")]
    [InlineData("PopcornCart", "SFX_popcorn")]
    [InlineData("PedalCar", "SFX_toy_horn")]
    [InlineData("Palm", "SFX_leaves")]
    [InlineData("BigBear", "SFX_toy_bear")]
    [InlineData("Toilet", "SFX_lid")]
    [InlineData("CotMint", "SFX_cot_mobile")]
    public void What_is_tapped_answers_at_once(string thing, string sounds)
    {
        // A piece the house doesn't have by itself is put up first, because it has to be there
        // when the house is opened.
        if (!FurniturePlan.House.Any(piece => piece.Art == Enum.Parse<Thing>(thing).ToArt()))
            AfterStory.PutUp(FurniturePlan.Stand(Enum.Parse<Thing>(thing), 14, 17));
        _game.Open("HouseInside");
        WishController.Instance!.AddBlocker(null, "nobody stands before it");
        foreach (LocationPerson person in LocPersonsHolder.GetAll())
            person.Owner.Active = false;
        _game.Run(0.5f);
        // The way leads from the circle through its wish up to the whole piece, since the parts
        // that change may lie anywhere below it.
        SceneObject tapped = _game.Find<WishDragZone>(thing).Wish!.ProductHolder!.ProductGO!.Owner;
        Camera.Main!.Owner.Place = tapped.Place;
        _game.Run(0.2f);
        // Listening starts just before the tap, so earlier sounds can't pass for the answer.
        SoundLog heard = new(_game.Stage);
        string before = Look();
        _game.Tap(_game.Player.PlaceOf(tapped));
        _game.Run(0.3f);

        // One matching sound is enough. The bar separates alternatives, and only the beginning of
        // a name is compared, so "SFX_lamp" or "SFX_drawer" will do for the nightstand.
        Assert.Contains(heard.Lines, line => sounds.Split('|').Any(line.Name.StartsWith));
        // The pedal car is held to its sound alone.
        if (thing != "PedalCar")
            Assert.NotEqual(before, Look());

        // Takes in the angle, the scale and the number of particles of the visuals, but not their
        // place. A piece that only shifted would count as unchanged.
        string Look() => string.Join(", ", tapped.GetAllBelow<Visual>().Select(static visual => $"{visual.Owner.Name} {visual.Owner.WorldAngle} {visual.Owner.WorldScale} {(visual as Particles)?.Count}"));
    }

    /// <summary>
    /// Joins the names of all active frames, so two showing at once would give "01" and none an
    /// empty string. Either would fail a comparison with a single name.
    /// </summary>
    private static string Shown(CommodeDoorAnimation door) =>
        string.Concat(door._animatedElenets.Where(static element => element.go.Active).Select(static element => element.go.Name));

    /// <summary>
    /// Builds a door with frames named "0" to "2", and runs the game briefly so that the door has
    /// settled before the test first looks at it.
    /// </summary>
    private CommodeDoorAnimation Door()
    {
        SceneObject thing = new("Wardrobe");
        CommodeDoorAnimation door = new()
        {
            _animatedElenets = [.. Enumerable.Range(0, 3).Select(i =>
            {
                SceneObject frame = new($"{i}");
                thing.Children.Add(frame);
                return new CommodeDoorAnimation.AnimatedElement { go = frame, animTime = 0.2f };
            })],
        };
        thing.Add(door);
        _game.Stage.Scene.Children.Add(thing);
        _game.Run(0.1f);
        return door;
    }
}
