/*
 * Tries out furniture in the spare room by letting a named person use a thing, or by tapping it,
 * and then reading the state of its parts. The constructor opens the main menu, then the spare
 * room, and blocks the wish controller so that no other wish gets in between. The tests let game
 * time pass in measured steps, because walking, pouring and switching take a while to show.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Wishes;

/// <summary>Things that are bought later.</summary>
public sealed class SpareThingTests : IDisposable
{
    private readonly GameRun _game = new();

    public SpareThingTests()
    {
        _game.Open("MainMenu");
        _game.Player.Open(SpareRoom.Template);
        WishController.Instance!.AddBlocker(null, "nobody does anything by itself");
        _game.Run(0.2f);
    }

    public void Dispose() => _game.Dispose();

    /// <param name="rim">How high it is, in cells.</param>
    [Theory]
    [InlineData("BathWhite", 1.22f)]
    [InlineData("Washbasin", 1.6f)]
    [InlineData("ToothCorner", 1.54f)]
    [InlineData("Sink", 1.8f)]
    [InlineData("Stove", 1.8f)]
    [InlineData("ComputerDesk", 1.5f)]
    public void The_hands_of_the_smallest_come_over_the_rim_and_a_finger_finds_their_face(string thing, float rim)
    {
        // Both use the same thing in turn, so the wish is broken off at the end of each round to
        // free it for the next.
        foreach (string who in new[] { "Welma", "Brann" })
        {
            WishBase wish = _game.Use(who, thing);
            LocationPerson person = _game.Person(who);
            _game.Until(() => !person.Movement.IsWalking);
            _game.Run(1.5f);
            // The height of the left hand is measured from the person's own place and then divided
            // into cells, so it doesn't matter where in the room the thing stands.
            float hands = person.Character.GetItemHolder(ItemHolderType.LeftHand)!.Owner.Place.Y - person.Owner.Place.Y;
            // For the bath with its rim at 1.22 the hand may be between 0.97 and 2.22 cells high.
            Assert.InRange(hands / HousePlan.CellUp, rim - 0.25f, rim + 1);
            // A point 0.35 above the head bone has to lie inside the collider, or a finger on the
            // face would miss the person.
            Assert.True(person.Owner.Get<Collider>()!.Contains(person.Character.BoneFollowerHolder!.HeadBoneFollower.Owner.Place + new Vector2(0, 0.35f)));

            wish.SetAbortWish(null);
            _game.Run(0.5f);
        }
    }

    [Theory]
    [InlineData("Papa", true)]
    [InlineData("Tavi", false)]
    public void Only_the_parents_get_a_coffee(string who, bool isServed)
    {
        WishCoffeeMachine machine = (WishCoffeeMachine)_game.Use(who, "CoffeeBar");
        _game.Until(() => !_game.Person(who).Movement.IsWalking);
        _game.Run(1);
        // The coffee runs one second after the walk for Papa, and not at all for Tavi.
        Assert.Equal(isServed, machine._pFXCoffe.Active);
        _game.Run(3.5f);
        // After 4.5 seconds in all Papa is still at it, while Tavi's wish has ended by itself.
        Assert.Equal(isServed, machine.IsInUseNow);
        Assert.Equal(!isServed, machine._coffeeCap.Active); // in the hand of whoever drinks it

        // For Papa this puts the cup back and stops the coffee. For Tavi the wish is over already,
        // and the same state has to hold.
        machine.SetAbortWish(null);
        Assert.True(machine._coffeeCap.Active);
        Assert.False(machine._pFXCoffe.Active);
    }

    [Fact]
    public void Whatever_the_timer_says_paper_is_thrown_away_in_two_seconds()
    {
        WishBase bin = _game.Use("Tavi", "BathBin");
        _game.Until(() => !bin.IsInUseNow, 4);
        // The wish is over within 4 seconds, yet 15 to 25 seconds are left on its timer, so it
        // wasn't the timer that ended it.
        Assert.InRange(bin.GetLeftTime, 15, 25);
    }

    [Theory]
    [InlineData("MoonLamp", "on")]
    [InlineData("CoffeeBar", "open")]
    [InlineData("ComputerDesk", "on")]
    public void A_tap_turns_it_on_and_the_next_one_off(string thing, string part)
    {
        foreach (LocationPerson person in LocPersonsHolder.GetAll())
            person.Owner.Active = false; // they stand about everywhere
        // The tap goes to a place on the screen, so the thing has to be in view.
        Camera.Main!.Owner.Place = _game.Find(thing).Place;
        SceneObject lit = _game.Find(thing).Find(part)!;
        // The second round relies on the state the first one left: the same tap has to undo it.
        foreach (bool isOn in new[] { true, false })
        {
            _game.Tap(thing);
            _game.Run(0.5f);
            Assert.Equal(isOn, lit.Active);
        }
    }

    [Fact]
    public void Whoever_is_let_go_beside_the_star_mat_cheers_on_it()
    {
        WishBase mat = _game.Use("Mama", "StarMat");
        _game.Run(0.5f);
        Assert.Equal(0, Vector2.Distance(mat.Owner.Place, _game.Person("Mama").Owner.Place), 0.05f);
        _game.Until(() => !mat.IsInUseNow, 3);
    }
}
