/*
 * Characters are sent to do the activities of a scene, and each is checked afterwards to be free,
 * on the floor and in its usual shape, with the thing looking as before. The theories stand in the
 * abstract class, and xUnit runs them once for each derived class, which gives its scene and
 * perhaps a filter. A try goes through Tries, Look, Begin and RunTo, is then ended in the way
 * under test, and closes with Check. Faults are gathered in a list and asserted at the end, so
 * that one run names them all. The pairs share one stage, so each try has to leave it fit for the
 * next.
 */
using System.Numerics;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Game.Characters;
using Leaflock.Host;

namespace Leaflock.Tests.Wishes;

/// <summary>In the house and its spare room.</summary>
public sealed class HouseActivityTests() : ActivityTests(SpareRoom.Template);

/// <summary>In the garden, with all that can be bought for it.</summary>
public sealed class GardenActivityTests() : ActivityTests(FurnishedGarden.Template);

/// <summary>On the toys of the children's rooms.</summary>
public sealed class RideTests() : ActivityTests(PlayRooms.Template, static wish => wish is WishRide);

/// <summary>Everything that can be done somewhere, once each.</summary>
public abstract class ActivityTests : IDisposable
{
    /// <summary>
    /// Twenty frames make up one second of game time.
    /// </summary>
    private const float LongFrame = 0.05f;
    private static readonly string[] _everybody = ["Mama", "Papa", "Tavi", "Oskolan", "Welma", "Brann"];

    /// <summary>A grown-up, and a boy who does many things in his own way.</summary>
    private static readonly string[] _two = ["Mama", "Tavi"];

    private readonly GameRun _game = new();
    private readonly List<string> _faults = [];

    /// <summary>Whoever got there stays near the circle, and not behind the thing.</summary>
    private float _reach;

    private readonly Func<WishBase, bool> _isTried;

    /// <summary>
    /// Without a filter, every wish is tried. The menu is opened before the scene itself, and the
    /// blocker keeps the controller from sending people off on its own while a pair is being tried.
    /// </summary>
    protected ActivityTests(ITemplate<SceneObject> scene, Func<WishBase, bool>? isTried = null)
    {
        _isTried = isTried ?? (static _ => true);
        _game.Open("MainMenu");
        _game.Player.Open(scene);
        WishController.Instance!.AddBlocker(null, "only one thing at a time is tried");
        _game.Run(0.2f);
    }

    /// <summary>
    /// RunTo brings a pair to these points: still walking, 0.1 after the walk, 3 after it, or with
    /// less than 0.25 left on the timer.
    /// </summary>
    public enum Moment { OnTheWay, JustArrived, InTheMiddle, AlmostOver }

    public enum Leaving { SwitchedOff, Destroyed, AskedToLetGo }

    public void Dispose() => _game.Dispose();

    /// <summary>By itself, or because the player pressed "finish now".</summary>
    [Theory]
    [InlineData(Moment.JustArrived)]
    [InlineData(Moment.InTheMiddle)]
    [InlineData(Moment.AlmostOver)]
    public void Whoever_does_it_to_the_end_is_paid_and_free_and_leaves_the_thing_as_it_was(Moment finished)
    {
        foreach ((WishDragZone circle, LocationPerson person) in Tries(_everybody))
        {
            int coins = Coins();
            string before = Look(circle);
            Begin(circle, person);
            RunTo(finished, circle, person);
            // With no time left the wish has to end by itself, from whichever moment was reached.
            // It gets up to 9 to let go of the person.
            circle.Wish!.OverrideTimerLeft(0);
            Run(() => !circle.Wish.IsInUseNow, 9);
            if (circle.Wish is WishWashingMachine machine) // the clean laundry waits behind an open door
            {
                // The machine is back in its first state only after somebody has clicked on it
                // with the door open. Without this, the comparison with the earlier look would
                // fail.
                Run(() => machine._doorAnimation.IsOpen, 2);
                machine.StartOnClick();
            }

            Check(circle, person, before);
            // An unchanged sum counts as a fault, but only where IsPaid expects money from this
            // pair.
            if (Coins() == coins && IsPaid(circle.Wish, person))
                Fault(circle, person, "earned nothing");
        }

        Assert.True(_faults.Count == 0, string.Join("\n", _faults));
    }

    [Theory]
    [InlineData(Moment.OnTheWay)]
    [InlineData(Moment.JustArrived)]
    [InlineData(Moment.InTheMiddle)]
    [InlineData(Moment.AlmostOver)]
    public void Whoever_is_called_away_is_free_and_leaves_the_thing_as_it_was(Moment moment)
    {
        // The whole cast is tried in the middle of an activity, where the figures differ in what
        // they do; for the other moments two people are enough.
        foreach ((WishDragZone circle, LocationPerson person) in Tries(moment == Moment.InTheMiddle ? _everybody : _two))
        {
            string before = Look(circle);
            Begin(circle, person);
            RunTo(moment, circle, person);
            // The place is noted right before the abort and compared right after it, without a
            // frame between. Someone who is still walking must stop where they are, within 0.1,
            // and not be set down elsewhere.
            Vector2 place = person.Owner.Place;
            bool isWalking = moment == Moment.OnTheWay && person.Movement.IsWalking;
            circle.Wish!.SetAbortWish(null);
            if (isWalking && Vector2.Distance(place, person.Owner.Place) > 0.1f)
                Fault(circle, person, "jumped");
            Check(circle, person, before);
        }

        Assert.True(_faults.Count == 0, string.Join("\n", _faults));
    }

    [Theory]
    [InlineData(Leaving.SwitchedOff, Moment.OnTheWay)]
    [InlineData(Leaving.SwitchedOff, Moment.InTheMiddle)]
    [InlineData(Leaving.Destroyed, Moment.OnTheWay)]
    [InlineData(Leaving.Destroyed, Moment.InTheMiddle)]
    [InlineData(Leaving.AskedToLetGo, Moment.InTheMiddle)]
    public void A_thing_that_goes_leaves_its_people_in_the_room(Leaving leaving, Moment moment)
    {
        foreach ((WishDragZone circle, LocationPerson person) in Tries(_two))
        {
            SceneObject thing = ThingOf(circle);
            // One thing may have several circles, and each is tried with two people. After the
            // first try has destroyed it, the remaining pairs have nothing to work with.
            if (thing.IsDestroyed)
                continue;

            string before = Look(circle);
            Begin(circle, person);
            RunTo(moment, circle, person);
            if (leaving == Leaving.Destroyed)
                thing.Destroy();
            else if (leaving == Leaving.SwitchedOff)
                thing.Active = false;
            else
                thing.LetPeopleGo();
            Run(() => false, 0.1f);
            // A thing that was switched off has to be on again before Check, since Look takes in
            // running visuals only. A destroyed one has no look to compare, which the empty string
            // tells Check.
            thing.Active = true;
            Check(circle, person, leaving == Leaving.Destroyed ? "" : before);
        }

        Assert.True(_faults.Count == 0, string.Join("\n", _faults));
    }

    /// <summary>
    /// The circles are copied, because the list may change while a try is running. The rest is
    /// lazy: whether a person can start is asked when their turn comes, after the earlier tries
    /// have ended. Making a list of the pairs beforehand would ask too early.
    /// </summary>
    private IEnumerable<(WishDragZone Circle, LocationPerson Person)> Tries(string[] people) =>
        from circle in WishDragController.Instance!.WishDragZones.ToArray()
        from name in people
        where _isTried(circle.Wish!) && !circle.Blocked // furniture stands before some windows, and a felled tree is a stump
        let person = _game.Person(name)
        where circle.Wish!.CanBeStarted(person, out _) && !(circle.Wish is WishBabyOnBed && name == "Brann") // who stays in it
        select (circle, person);

    /// <summary>
    /// The person starts from the floor nearest to a point 2 below the circle, so that there is a
    /// way to walk. Any earlier walk is stopped first, as it would go on from the new place.
    /// </summary>
    private void Begin(WishDragZone circle, LocationPerson person)
    {
        person.Movement.StopMovement();
        person.Movement.PlaceNavOnNearest(circle.Owner.Place + new Vector2(0, -2));
        WishDragController.Instance!.LaunchWish(circle, person);
        Run(() => false, 0.1f);
    }

    private void RunTo(Moment moment, WishDragZone circle, LocationPerson person)
    {
        // Who is called away while walking may be anywhere, so distance doesn't count then. After
        // arriving, 3 from the circle is the limit that Check applies.
        _reach = moment == Moment.OnTheWay ? float.PositiveInfinity : 3;
        if (moment == Moment.OnTheWay)
            return;

        Run(() => !person.Movement.IsWalking, 20);
        // A condition that is never true lets the whole time pass.
        Run(() => false, moment == Moment.JustArrived ? 0.1f : 3);
        if (moment != Moment.AlmostOver)
            return;

        // The timer is set to 4 and runs down to under 0.25, which takes about 3.75 and fits into
        // the limit of 5.
        circle.Wish!.OverrideTimerLeft(4);
        Run(() => circle.Wish.GetLeftTime < 0.25f, 5);
    }

    /// <summary>
    /// People get 0.6 to come down and be released before they are judged. The thing gets longer,
    /// up to 14, and is compared last. An empty look skips that comparison.
    /// </summary>
    private void Check(WishDragZone circle, LocationPerson person, string before)
    {
        Run(() => false, 0.6f);
        if (person.Busy || person.CurrentWish is not null)
            Fault(circle, person, "is busy");

        // The floor's edge moves by a hair when it is made anew.
        if (!_game.Stage.Floor.Nearest(person.Owner.Place, 0.02f, out _) || !person.Owner.IsActive)
            Fault(circle, person, "isn't on the floor");
        if (Vector2.Distance(person.Owner.Place, circle.Owner.Place) > _reach)
            Fault(circle, person, "is far away");
        if (person.Owner.WorldScale != new Vector3(0.3f) || person.Owner.WorldAngle != 0)
            Fault(circle, person, "isn't itself");
        // Some activities lift the figure within its person or bring out a footstool; both must be
        // undone.
        if (person.Owner.GetBelow<Figure>()!.Owner.LocalPosition.Length() > 0.01f || person.Owner.Find("Footstool")!.Active)
            Fault(circle, person, "isn't down from the stool");

        // A swing still swings for a while, and a screen stays on for a moment.
        Run(() => before == "" || Look(circle) == before, 14);
        if (before != "" && Look(circle) is var after && after != before)
            Fault(circle, person, $"left\n{after} in place of\n{before}");
    }

    private void Fault(WishDragZone circle, LocationPerson person, string what) =>
        _faults.Add($"{circle.Wish!.GetType().Name} of {ThingOf(circle).Name}: {person.Owner.Name} {what}");

    /// <summary>
    /// The condition is asked before each frame, so nothing runs if it already holds. Running out
    /// of time is no error here, so callers check the outcome themselves. A limit of 0.1 gives two
    /// frames.
    /// </summary>
    private void Run(Func<bool> isSo, float longest)
    {
        for (float time = 0; time < longest && !isSo(); time += LongFrame)
            _game.Stage.Frame(LongFrame);
    }

    /// <summary>Also those that still lie about or fly.</summary>
    private static int Coins() => CoinsDataStore.LoadCoins() + Prefs.GetInt("COINS_OWED");

    /// <summary>On some toys grown-ups only try, some tools aren't for children, and the cot is empty.</summary>
    private static bool IsPaid(WishBase wish, LocationPerson person) => wish switch
    {
        WishSwingSofa => true,
        WishPlay => person.IsHero,
        WishBarbecue or WishCoffeeMachine => person.IsParent,
        WishBabyOnBed => false,
        _ => true,
    };

    /// <summary>
    /// This needs a wish with a holder and a product, and throws without them.
    /// </summary>
    private static SceneObject ThingOf(WishDragZone circle) => circle.Wish!.ProductHolder!.ProductGO!.Owner;

    /// <summary>What can be seen of the thing, but for the circle before it and flowers that grew.</summary>
    private static string Look(WishDragZone circle) => string.Join(", ",
        from visual in ThingOf(circle).GetAllBelow<Visual>()
        where visual is { IsRunning: true } && !visual.Owner.IsBelow(circle.Owner)
        where visual.Owner.Get<FlowerAnimator>() is null
        select $"{visual.Owner.Name} {visual.Owner.Position} {visual.Owner.WorldScale} {visual.Order}");
}
