/*
 * Plays the indoor scene in a GameRun and checks what bathing, washing, the television and the
 * beds do to people, rooms and props. The test framework builds a new instance for each case, so
 * the constructor opens a fresh house and Dispose closes it. People are kept from deciding for
 * themselves by a blocker, and a test starts a wish through Use or StartWith, lets time pass with
 * Run or Until, then reads the state. OverrideTimerLeft(0) leads to an ordinary ending,
 * SetAbortWish to one that is broken off, and both must leave things tidy.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Characters;
using Leaflock.Host;

namespace Leaflock.Tests.Wishes;

/// <summary>Bath, shower, laundry, coffee, television and beds: what only they do.</summary>
public sealed class BathroomTests : IDisposable
{
    private readonly GameRun _game = new();

    public BathroomTests()
    {
        _game.Open("HouseInside");
        // The key is null; the one test that wants people to decide for themselves lifts this
        // blocker by handing the same null to RemoveBlocker.
        WishController.Instance!.AddBlocker(null, "nobody does anything by itself");
        _game.Run(0.2f);
    }

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// Whoever sits inside becomes a child of the tub and is masked by it, while the others play
    /// "tub-side" unmasked and without particles. The ending is the same for both: no mask, no
    /// particles, and a place on the floor, which a boy reaches only if he is taken out of the tub
    /// again.
    /// </summary>
    [Theory]
    [InlineData("Tavi", "bath", true)]
    [InlineData("Oskolan", "bath", true)]
    [InlineData("Mama", "tub-side", false)]
    [InlineData("Brann", "tub-side", false)]
    public void Only_the_boys_sit_in_the_tub_and_come_out_of_it_whole(string who, string motion, bool isInside)
    {
        WishTakeBath bath = (WishTakeBath)_game.Use(who, "BathWhite");
        Figure figure = _game.Find<Figure>(who);
        _game.Run(3);
        Assert.Equal(motion, figure.Rig!.Playing(0));
        Assert.Equal(isInside, _game.Find(who).Parent == bath._bath);
        Assert.Equal(isInside ? MaskUse.Outside : MaskUse.None, figure.Masking);
        Assert.Equal(isInside, bath._bathParticles.Active);

        bath.OverrideTimerLeft(0);
        _game.Until(() => !bath.IsInUseNow, 1);
        Assert.Equal(MaskUse.None, figure.Masking);
        Assert.False(bath._bathParticles.Active);
        Assert.True(_game.Stage.Floor.Contains(_game.Find(who).Place));
    }

    /// <summary>
    /// What counts is the room type the thing carries. In the third row the same BathWhite is
    /// marked as standing in the hall, so Papa goes on washing and nobody is sent out.
    /// </summary>
    [Theory]
    [InlineData("BathWhite", RoomType.Bathroom, true)]
    [InlineData("ShowerCabin", RoomType.Bathroom, true)]
    [InlineData("BathWhite", RoomType.Hall, false)] // carried there by the player
    public void Whoever_bathes_has_the_bathroom_alone(string thing, RoomType room, bool isEmptied)
    {
        _game.Find<ProductGO>(thing).ProductParamSE.roomType = room;
        WishWashHands basin = (WishWashHands)_game.Use("Papa", "Washbasin");
        _game.Run(3);
        // Welma has nothing to do, so the test covers both kinds of bystander: Papa, whose wish
        // has to be ended, and her, who only stands about.
        _game.Person("Welma").Movement.PlaceNavOnNearest(Content.HousePlan.ToWorld(6, 14));

        WishDragZone circle = Hand.CircleOf(_game, thing);
        _game.Use("Mama", thing);
        Assert.Equal(!isEmptied, basin.IsInUseNow);
        // In the hall row Papa is still washing and Tavi may start there all the same, so being in
        // use does not close the basin by itself; somebody bathing does.
        Assert.Equal(!isEmptied, basin.CanBeStarted(_game.Person("Tavi"), out _));
        _game.Run(6);
        foreach (string other in (string[])["Papa", "Welma"])
            Assert.Equal(isEmptied, _game.Person(other).Character.IRoomTypeHandler!.RoomType == RoomType.Hall);

        Camera.Main!.Owner.Place = new Vector2(0, -7);
        _game.Bring("Tavi", "Toilet");
        Assert.Equal(!isEmptied, _game.Person("Tavi").Busy);
        _game.Run(0.6f);
        // The refusal plays in slot 2, apart from the main motion in slot 0, and only where the
        // bathroom is taken.
        Assert.Equal(isEmptied ? "not-now" : null, _game.Find<Figure>("Tavi").Rig!.Playing(2));

        // No time passes between the abort and the next check: the bathroom has to be open again
        // at once.
        circle.Wish!.SetAbortWish(null);
        Assert.True(basin.CanBeStarted(_game.Person("Tavi"), out _));
    }

    [Fact]
    public void Who_is_in_the_players_hand_when_somebody_goes_to_shower_stays_where_he_is_put()
    {
        Vector2 place = Content.HousePlan.ToWorld(6, 14);
        _game.Carry("Papa", place);
        _game.Use("Mama", "ShowerCabin");
        _game.Run(1);
        _game.Player.LetGo(Camera.Main!.ToScreen(place));
        // Where he lands may differ a little from where the finger was, so the place is read
        // again; from there he must not stir although Mama has the bathroom.
        place = _game.Find("Papa").Place;
        _game.Run(1);
        Assert.Equal((place, false), (_game.Find("Papa").Place, _game.Person("Papa").Busy));
    }

    [Fact]
    public void Whoever_is_sent_out_of_the_bathroom_takes_up_nothing_else_on_his_way()
    {
        // Only the shower and the sofa are left to choose from: the shower for Mama, and the sofa
        // as the temptation Papa must not follow. The loop goes over a copy, so it holds even if
        // switching an owner changes the list.
        foreach (WishDragZone circle in WishDragController.Instance!.WishDragZones.ToArray())
            circle.Owner.Active = circle.Owner.Parent!.Name is "ShowerCabin" or "SofaLagoon";
        LocationPerson mama = _game.Person("Mama"), papa = _game.Person("Papa");
        mama.Movement.PlaceNavOnNearest(Content.HousePlan.ToWorld(10, 20));
        papa.Movement.PlaceNavOnNearest(Content.HousePlan.ToWorld(6, 14));
        WishController.Instance!._persons = [mama, papa];
        WishController.Instance.RemoveBlocker(null);
        MissionsController.Instance!.AddBlocker(null, "nobody is kept at hand");
        _game.Run(0.1f);
        // Neither is left resting when the single decision below is made; that one call has to
        // give Mama the shower and Papa the way out.
        mama.RestTimer = papa.RestTimer = 0;

        WishController.Instance.TryGenerateDecision();
        Assert.IsType<WishTakeShower>(mama.CurrentWish);
        Assert.IsType<WishFastExitRoom>(papa.CurrentWish);
        _game.Until(() => !papa.Busy, 5);
    }

    /// <summary>
    /// The time counts from when Mama stops walking, so the abort falls at four different moments
    /// of the same shower. Afterwards the sound, the spray and the two door pictures must be back
    /// at rest, whichever of them had already been switched.
    /// </summary>
    [Theory]
    [InlineData(0.3f)]
    [InlineData(1.2f)]
    [InlineData(2)]
    [InlineData(5)]
    public void No_water_runs_and_no_door_stands_open_after_a_shower_that_was_broken_off(float after)
    {
        WishTakeShower shower = (WishTakeShower)_game.Use("Mama", "ShowerCabin");
        _game.Until(() => !_game.Person("Mama").Movement.IsWalking);
        _game.Run(after);
        shower.SetAbortWish(_game.Person("Mama"));
        _game.Run(1.5f);

        Assert.False(AudioController.IsSoundPlaying("SFX_shower_water_Loop", StreamGroup.FX));
        Assert.False(shower._showerPFX.Active);
        Assert.True(_game.Find("ShowerCabin/front").Active);
        Assert.False(_game.Find("ShowerCabin/front-open").Active);
    }

    [Fact]
    public void The_washing_machine_hops_opens_and_is_shut_and_opened_by_taps_even_after_somebody_was_called_away()
    {
        WishWashingMachine machine = (WishWashingMachine)_game.Use("Oskolan", "WashingMachine");
        _game.Run(4);
        Assert.NotEqual(0, machine._animatedPivot.Angle);
        machine.StartOnClick(); // it works: nothing happens
        Assert.Equal(LightStatusType.inWork, machine._progressLight!._currentStatus);

        machine.OverrideTimerLeft(0);
        _game.Until(() => !machine.IsInUseNow, 2);
        _game.Run(0.5f);
        Assert.True(machine._doorAnimation.IsOpen);
        Assert.Equal(LightStatusType.complited, machine._progressLight._currentStatus);
        machine.StartOnClick();
        _game.Run(0.5f);
        Assert.False(machine._doorAnimation.IsOpen);

        // The second round begins with the door shut by the tap above and ends with an abort
        // instead of a finished timer. A tap must then open the door, so the machine may not go on
        // believing that it works; its tilt and its sound have to be gone as well.
        _game.Use("Oskolan", "WashingMachine");
        _game.Run(4);
        machine.SetAbortWish(null);
        machine.StartOnClick();
        _game.Run(2);
        Assert.True(machine._doorAnimation.IsOpen);
        Assert.Equal(0, machine._animatedPivot.Angle);
        Assert.False(AudioController.IsSoundPlaying("SFX_WishWashingMachine", StreamGroup.FX));
    }

    [Fact]
    public void The_parents_sit_down_before_the_television_and_get_up_when_somebody_wants_the_sofa()
    {
        WishWatchTV television = (WishWatchTV)_game.Use("Mama", "TvWood");
        WishSitOnSofa sofa = _game.Find<WishSitOnSofa>("SofaLagoon");
        // She was sent to the television but ends up as a child of the sofa: the one wish occupies
        // both pieces, which is why Papa is refused the sofa below.
        _game.Until(() => _game.Find("Mama").Parent == sofa._sofa);
        _game.Run(6);
        Assert.True(_game.Find("TvWood/Screen").Active); // also between two flickers
        Assert.False(sofa.CanBeStarted(_game.Person("Papa"), out _));

        // StartWith goes ahead although CanBeStarted has just said no. The television's wish must
        // be over before another frame has run; getting up and the dark screen may take the second
        // that follows.
        sofa.StartWith(_game.Person("Papa"));
        Assert.False(television.IsInUseNow);
        _game.Run(1);
        Assert.NotEqual(sofa._sofa, _game.Find("Mama").Parent);
        Assert.False(_game.Find("TvWood/Screen").Active);
    }

    [Fact]
    public void Children_dance_to_the_television_which_goes_dark_soon_after_them()
    {
        WishWatchTV television = (WishWatchTV)_game.Use("Welma", "TvWood");
        _game.Run(4);
        Assert.StartsWith("dance", _game.Find<Figure>("Welma").Rig!.Playing(0));
        television.OverrideTimerLeft(0);
        _game.Until(() => !television.IsInUseNow, 1);
        // The wish is over but the picture is still on. It goes dark by itself within the four
        // seconds that follow.
        Assert.True(_game.Find("TvWood/Screen").Active);
        _game.Run(4);
        Assert.False(_game.Find("TvWood/Screen").Active);
    }

    /// <summary>
    /// Brann must not end up in the bed, yet he goes through the same abort as the others, and it
    /// has to leave him idle and on the floor too.
    /// </summary>
    [Theory]
    [InlineData("Mama", true)]
    [InlineData("Welma", true)]
    [InlineData("Brann", false)] // it has its cot
    public void A_bed_is_for_everybody_but_the_baby(string who, bool isWelcome)
    {
        WishSunbed bed = (WishSunbed)_game.Use(who, "BigBedSky");
        _game.Run(4);
        Assert.Equal(isWelcome, _game.Find(who).Parent == bed._sunbed);

        bed.SetAbortWish(null);
        _game.Run(1);
        Assert.True(_game.Stage.Floor.Contains(_game.Find(who).Place));
        Assert.False(_game.Person(who).Busy);
    }
}
