/*
 * Measures when the leading hand comes and how long it stays away after taps, drags, walks or mere
 * watching. OpenHouse resets what LeadingHand has stored and opens the house; the tests then wait
 * for the hand with Until and prove its absence with AssertPeace, taking times from the stage
 * clock. The finger's place is in the world and must go through ToScreen before it can be tapped.
 * A hand still on the screen would end the next wait at once, so it has to be gone before a new
 * one is timed.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Game.Kelmo_Tutorials;
using Leaflock.Game.Scripts.AB_FurnitureTarget;
using Leaflock.Host;
using Leaflock.Tests.Wishes;
using Console = Leaflock.Game.AB_Console.Console;

namespace Leaflock.Tests.Rooms;

/// <summary>Who plays by himself is left in peace, who is lost is led.</summary>
public sealed class PeaceTests : IDisposable
{
    private const string Washing = "WashingMachine";
    private readonly GameRun _game = new();

    private static bool IsHandShown => FingerManager.IsAnyShown;

    private static Vector2 View => Camera.Main!.Owner.Place;

    public void Dispose() => _game.Dispose();

    /// <summary>What he was put to instead isn't over by then.</summary>
    [Fact]
    public void Whoever_takes_up_the_person_just_shown_follows_the_hand_wherever_he_lets_go()
    {
        OpenHouse();
        _game.Until(static () => IsHandShown);
        Vector2 hand = Stage.Current.Find<Finger>()!.Owner.Place;
        // The hand stands on whomever it shows, so the nearest body tells who that is.
        LocationPerson shown = LocPersonsHolder.GetAll().MinBy(person => Vector2.Distance(person.Body.Place, hand))!;
        _game.Bring(shown.Owner.Name, Washing);
        WishBase washing = shown.CurrentWish!;
        _game.Until(static () => IsHandShown, 14);
        Assert.Same(washing, shown.CurrentWish);
    }

    /// <summary>Else curious fingers would have opened something else by then.</summary>
    [Theory]
    [InlineData(true, 1, 3)]
    [InlineData(false, 3, 8)]
    public void Whoever_does_what_is_shown_soon_sees_what_comes_next(bool follows, float shortest, float longest)
    {
        CoinsDataStore.AddCoins(60);
        OpenHouse();
        _game.Until(static () => IsHandShown);
        Vector2 place = Camera.Main!.ToScreen(Stage.Current.Find<Finger>()!.Owner.Place);
        _game.Until(static () => !IsHandShown);
        _game.Tap(follows ? place : new Vector2(300, 60));
        double tapped = _game.Stage.Clock.Now;
        _game.Until(static () => IsHandShown);
        Assert.InRange(_game.Stage.Clock.Now - tapped, shortest, longest);
    }

    /// <summary>Whoever had something to do there would have put somebody to it.</summary>
    [Fact]
    public void Whoever_only_taps_about_in_the_garden_is_shown_the_way_home()
    {
        OpenHouse();
        _game.Open("OutDoors");
        for (int taps = 0; !IsHandShown; taps++)
        {
            // Checked before the tap, so five taps are allowed: with taps at 5 the sixth round
            // fails.
            Assert.InRange(taps, 0, 4);
            _game.Tap(new Vector2(300, 60));
            _game.Player.WaitUntil(static () => IsHandShown, 6);
        }
    }

    [Theory]
    [InlineData(false, 2.5f)]
    [InlineData(true, 9.5f)]
    public void Whoever_looks_around_has_more_time_than_after_a_tap(bool isPush, float peace)
    {
        OpenHouse();
        _game.Until(static () => IsHandShown);
        Vector2 lawn = new(300, 60);
        // A push of 200 pixels moves the view, 3 pixels still count as a tap; the first must give
        // 9.5 s of peace, the second 2.5 s.
        _game.Drag(lawn, lawn + new Vector2(isPush ? 200 : 3, 0));
        AssertPeace(peace);
        _game.Until(static () => IsHandShown, 6);
    }

    [Fact]
    public void A_walk_that_was_ordered_by_a_tap_is_watched_to_its_end()
    {
        OpenHouse();
        _game.Tap("Mama");
        _game.Tap(Camera.Main!.ToScreen(HousePlan.ToWorld(4, 25)));
        LocationPerson mama = _game.Person("Mama");
        Assert.True(mama.Movement.IsWalking);
        // 0.1 gives AssertPeace a single step, so the walk is asked about anew after each tenth of
        // a second.
        while (mama.Movement.IsWalking)
            AssertPeace(0.1f);
        AssertPeace(2.5f);
    }

    [Fact]
    public void Who_plays_on_and_on_sees_a_hand_a_minute_that_points_at_what_is_in_sight()
    {
        OpenHouse();
        _game.Until(static () => IsHandShown);
        double last = _game.Stage.Clock.Now;
        Vector2 lawn = new(300, 60), view = default;
        // The first hand may still be there, so one seen within 10 s of it doesn't end the loop.
        // Pushes go to and fro by 100, so that the view doesn't wander off to one side.
        for (int aside = 100; !IsHandShown || _game.Stage.Clock.Now - last < 10; aside = -aside)
        {
            _game.Drag(lawn, lawn + new Vector2(aside, 0));
            _game.Run(1);
            // Taken a second after the push; from here on the player does nothing, and the coming
            // hand mustn't move the view.
            view = View;
            _game.Player.WaitUntil(static () => IsHandShown, 7);
            Assert.Equal(view, View);
        }

        Assert.InRange(_game.Stage.Clock.Now - last, 59, 72);
    }

    [Fact]
    public void Who_only_watches_sees_the_hand_more_and_more_rarely()
    {
        OpenHouse();
        List<double> pauses = [];
        while (pauses.Count < 6)
        {
            double gone = _game.Stage.Clock.Now;
            _game.Until(static () => IsHandShown);
            pauses.Add(_game.Stage.Clock.Now - gone);
            _game.Until(static () => !IsHandShown);
        }

        // pauses[0] runs from the opening of the house; pauses[1] is the first between two hands.
        Assert.InRange(pauses[1], 3, 8);
        Assert.InRange(pauses[5], 15, 25);
    }

    [Fact]
    public void The_hand_at_a_console_leaves_out_who_stands_there_and_whoever_it_shows_waits()
    {
        ConsoleGallery.Complete(RoomType.Hall);
        Prefs.SetInt("FirstDragDone", 1); // or another hand shows that too
        _game.Open("HouseInside");
        _game.Until(static () => Stage.Current.Find<Console>() is not null);
        _game.Run(1);
        Vector2 console = Stage.Current.Find<Console>()!.WishDragZone.Owner.Place;
        _game.TakeActivitiesAway(butFor: nameof(Thing.ConsoleIsland));
        // Mama stands 1.5 from the console and counts as being there; Papa at 4 doesn't, and is
        // the one to be shown. The others are put elsewhere, at (4, 30) of the plan.
        foreach (LocationPerson person in LocPersonsHolder.GetAll())
            person.Movement.PlaceNavOnNearest(person.Owner.Name switch { "Mama" => console + new Vector2(-1.5f, 0), "Papa" => console + new Vector2(-4, 0), _ => HousePlan.ToWorld(4, 30) });

        // Whoever was stopped on his way can be taken there like any other.
        _game.Person("Papa").Movement.MoveToBySpeedByNavmesh(console);
        _game.Person("Papa").Movement.StopMovement();
        _game.Tap(new Vector2(300, 60));
        AssertPeace(2.5f);

        _game.Until(static () => IsHandShown);
        Vector2 papa = _game.Find("Papa").Place;
        Assert.True(IsShown("Papa"));
        for (float time = 0; time < 30; time += 0.1f)
        {
            _game.Run(0.1f);
            Assert.False(IsShown("Mama"));
            // For the first 7 s after the hand has come Papa must rest on exactly the same spot;
            // later he may go. Mama is ruled out for the whole 30 s.
            Assert.True(time > 7 || _game.Find("Papa").Place == papa && _game.Person("Papa").IsRestingNow);
        }
    }

    private bool IsShown(string person) =>
        IsHandShown && Vector2.Distance(Stage.Current.Find<Finger>()!.Owner.Place, _game.Person(person).Body.Place) < 0.3f;

    private void OpenHouse()
    {
        // Before the scene opens, for the hand to lead as if nothing had been learnt.
        Prefs.Delete(LeadingHand.LearntKey);
        _game.Open("HouseInside");
        _game.Run(1);
    }

    /// <summary>
    /// Looks before each step of 0.1 s and not after the last, so a hand that comes just at the end
    /// passes.
    /// </summary>
    private void AssertPeace(float seconds)
    {
        for (float time = 0; time < seconds; time += 0.1f)
        {
            Assert.False(IsHandShown);
            _game.Run(0.1f);
        }
    }
}
