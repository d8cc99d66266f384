/*
 * Plays the two-tap way of giving orders: the first tap chooses a person, the next one names a
 * place or a thing. The constructor opens the house and blocks the wish controller, so that
 * whoever moves was sent by a test. Taps go through screen places worked out from the current
 * camera, and the tests then wait for the walk to end and look at who uses what. The ground's
 * sparkle and the camera's following are checked in the same way.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Wishes;

/// <summary>Somebody is chosen by a tap, and sent by the next one. The view goes along.</summary>
public sealed class TapTests : IDisposable
{
    /// <summary>
    /// About half a unit from the middle of a circle, so the tap has to find the nearest thing
    /// rather than hit it.
    /// </summary>
    private static readonly Vector2 _beside = new(0.2f, -0.5f);
    private readonly GameRun _game = new();

    public TapTests()
    {
        _game.Open("HouseInside");
        WishController.Instance!.AddBlocker(null, "nobody does anything unasked");
        _game.Run(0.5f);
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_tap_beside_a_circle_sends_the_chosen_person_there_to_use_the_thing()
    {
        _game.Tap("Mama");
        TapBeside("RugSun");
        TapBeside("ChairOak"); // changed its mind on the way
        WishBase chair = Hand.CircleOf(_game, "ChairOak").Wish!;
        _game.Until(() => chair.IsInUseNow, 10);
        Assert.Equal(_game.Person("Mama"), chair.LocationPerson);
        Assert.False(Hand.CircleOf(_game, "RugSun").Wish!.IsInUseNow);
    }

    [Fact]
    public void Whoever_began_unasked_makes_room_and_nobody_sits_on_a_lap()
    {
        WishBase chair = Hand.CircleOf(_game, "ChairOak").Wish!, rug = Hand.CircleOf(_game, "RugSun").Wish!;
        // Papa begins with an automatic start, and that is what lets Mama take the chair from him.
        chair.StartWish(_game.Person("Papa"), new WishCustomParam(WishStartType.SilentAuto, WishExecutionType.WithPerson));
        // The rug is blocked on behalf of another object. Tavi is sent there all the same, and
        // after 8 seconds the rug must still be unused.
        rug.AddBlocker(_game.Find("TvWood"), "somebody borrows it");
        _game.Tap("Mama");
        TapBeside("ChairOak");
        _game.Until(() => chair.LocationPerson == _game.Person("Mama"), 10);
        _game.Run(1);
        Assert.False(_game.Person("Papa").Busy);

        _game.Tap("Tavi");
        TapBeside("RugSun");
        _game.Run(8);
        Assert.False(rug.IsInUseNow);
    }

    [Fact]
    public void Nobody_is_sent_to_what_waits_behind_a_wall()
    {
        _game.Tap("Mama");
        Vector2 place = HousePlan.ToWorld(4.4f, 18.6f); // beside the shower, but in the bedroom
        // The search for the closest circle finds the shower even through the wall. The type check
        // below proves this, as otherwise an unused shower would say nothing.
        WishDragZone shower = WishDragController.Instance!.TryToFindClosestWishDragZone(place)!;
        _game.Tap(Camera.Main!.ToScreen(place));
        // Mama still goes to the tapped place itself, to within 0.1. Only the use of the thing is
        // left out.
        _game.Until(() => Vector2.Distance(_game.Find("Mama").Place, place) < 0.1f, 10);
        _game.Run(1);
        Assert.IsType<WishTakeShower>(shower.Wish);
        Assert.False(shower.Wish.IsInUseNow);
    }

    [Fact]
    public void Where_nobody_is_sent_the_ground_itself_answers()
    {
        Particles sparkle = _game.Find("Touched").Get<Particles>()!;
        (float, float)[] places = [(18, 25), (20, 15)]; // the lawn before the house, the hall's floor
        foreach ((float x, float y) in places)
        {
            _game.Tap(Camera.Main!.ToScreen(HousePlan.ToWorld(x, y)));
            _game.Run(0.05f);
            Assert.Equal(HousePlan.ToWorld(x, y), sparkle.Owner.Place, static (a, b) => Vector2.Distance(a, b) < 0.05f);
            Assert.True(sparkle.IsGoing);
            // Gives the sparkle time to run out, so that an old one isn't taken for an answer to a
            // later tap.
            _game.Run(1);
        }

        _game.Tap("Mama");
        _game.Run(1);
        _game.Tap(Camera.Main!.ToScreen(HousePlan.ToWorld(16, 14)));
        _game.Run(0.05f);
        // With Mama chosen the tap is an order to her, and the ground stays quiet.
        Assert.False(sparkle.IsGoing);
    }

    [Fact]
    public void The_view_follows_whoever_was_put_to_use_until_it_is_pushed()
    {
        SceneObject view = Camera.Main!.Owner, mama = _game.Find("Mama");
        Vector2 before = view.Place;
        _game.Bring("Mama", "WallCupboard");
        _game.Run(5);
        // Both distances are measured to where Mama is now, so the view must have come at least
        // one unit nearer to her.
        Assert.True(Vector2.Distance(view.Place, mama.Place) < Vector2.Distance(before, mama.Place) - 1);

        Vector2 lawn = Camera.Main!.ToScreen(HousePlan.ToWorld(14, -2));
        _game.Drag(lawn, lawn + new Vector2(0, 60), seconds: 1);
        // The view may still glide after the push. Only then is its place noted, and it has to
        // stay exactly the same for 2 seconds.
        _game.Run(1);
        Vector2 pushed = view.Place;
        _game.Run(2);
        Assert.Equal(pushed, view.Place);
    }

    /// <summary>
    /// The screen place is worked out anew for each tap, because the view may have moved since the
    /// last one.
    /// </summary>
    private void TapBeside(string thing) => _game.Tap(Camera.Main!.ToScreen(Hand.CircleOf(_game, thing).Owner.Place + _beside));
}
