/*
 * Checks the ring that counts down over Mama while she is busy: when it shows, what it reads, and
 * what a tap on it costs. The constructor silences both missions and wishes, so whatever appears
 * was begun by the test. Most checks bring her to a seat, run some seconds until the ring is up,
 * and then read its canvas, its text and the stores of coins and boosters. The last test measures
 * instead whether a busy household allocates memory from frame to frame.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Wishes;

/// <summary>The ring over somebody who was put to work can be watched, tapped and paid for.</summary>
public sealed class BusyTimerTests : IDisposable
{
    private readonly GameRun _game = new();

    public BusyTimerTests()
    {
        _game.Open("HouseInside");
        MissionsController.Instance!.AddBlocker(null, "nobody wants anything");
        WishController.Instance!.AddBlocker(null, "nobody lives by itself");
    }

    private WishCharacterTimer Timer => _game.Person("Mama").Owner.Get<CharacterCloudHolder>()!._wishCharacterTimer!;

    /// <summary>
    /// Visibility is read from the scale of the canvas: a hidden ring is one shrunk to zero.
    /// </summary>
    private bool IsShown => Timer._canvasTrans.LocalScale.X > 0;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void It_shows_over_whom_the_player_has_put_to_work_and_over_nobody_else()
    {
        WishBase sofa = Hand.CircleOf(_game, "SofaLagoon").Wish!;
        // Papa starts by SilentAuto, as people do by themselves, so his ring must stay at scale
        // zero while Mama's, who was brought by hand, comes up.
        sofa.StartWish(_game.Person("Papa"), new WishCustomParam(WishStartType.SilentAuto, WishExecutionType.WithPerson));
        _game.Bring("Mama", "ArmchairCoral");
        _game.Run(3);
        Assert.True(IsShown);
        Assert.Equal(0, _game.Person("Papa").Owner.Get<CharacterCloudHolder>()!._wishCharacterTimer!._canvasTrans.LocalScale.X);

        float full = Timer._imageProgress.FillAmount;
        _game.Run(10);
        // A fall of 0.3 to 0.5 in ten seconds means, for a ring that empties evenly, a whole of
        // about 20 to 33 seconds.
        Assert.InRange(Timer._imageProgress.FillAmount, full - 0.5f, full - 0.3f);
        Timer.WishBase!.OverrideTimerLeft(5.5f);
        _game.Run(0.1f);
        // About 5.4 seconds are left: the text is not rounded up and puts no zero before a single
        // digit.
        Assert.Equal("0:5", Timer._textTimer.Text);
        _game.Run(9);
        Assert.False(IsShown);

        // Nor over whoever is called away while time stands still.
        _game.Stage.Clock.Scale = 0;
        _game.Bring("Mama", "ArmchairCoral");
        // The ring already holds the wish although no time has passed. Aborting now tries whether
        // it forgets the wish before it has ever grown, instead of popping up once the clock runs
        // again.
        Assert.NotNull(Timer.WishBase);
        _game.Person("Mama").TryAbortWish();
        _game.Stage.Clock.Scale = 1;
        _game.Run(1);
        Assert.False(IsShown);
    }

    [Fact]
    public void A_wheel_zooms_the_house_with_the_ring_in_it()
    {
        _game.Bring("Mama", "ArmchairCoral");
        _game.Run(4);
        float before = Camera.Main!.Size;
        // The wheel turns right over the ring, so the test fails if the ring keeps it from the
        // camera. A smaller Size means the house is seen from nearer.
        _game.Stage.Input.PutWheel(Camera.Main.ToScreen(Timer._canvasTrans.Place), 1);
        _game.Run(0.5f);
        Assert.True(Camera.Main.Size < before - 0.3f);
    }

    /// <summary>
    /// Boosters go first: with 2 boosters and 10 coins one booster is spent, the coins stay, and no
    /// panel opens. Without boosters the panel offers the coins; 10 are enough and leave 0, while 9
    /// buy nothing and stay 9. The panel is closed afterwards in either case.
    /// </summary>
    [Theory]
    [InlineData(0, 10, 0, 0)]
    [InlineData(0, 9, 0, 9)]
    [InlineData(2, 10, 1, 10)]
    public void A_tap_finishes_for_a_booster_or_offers_to_for_ten_coins(int boosters, int coins, int boostersLeft, int coinsLeft)
    {
        RewardedBooster.Add(boosters);
        CoinsDataStore.AddCoins(coins);
        _game.Bring("Mama", "ArmchairCoral");
        _game.Run(4);
        WishBase wish = Timer.WishBase!;
        _game.Tap(_game.Player.PlaceOf(Timer._canvasTrans));
        _game.Run(1);
        Assert.Equal(boosters == 0, UIWishTimerPanelSecond.Instance!.IsShown);
        if (boosters == 0)
            _game.Tap("Finish for coins");

        // Worked out from the row itself: with 9 coins before and after and no boosters nothing
        // was spent, so the wish must still be running.
        bool isPaid = coinsLeft < coins || boostersLeft < boosters;
        _game.Run(0.5f);
        Assert.Equal((boostersLeft, coinsLeft), (RewardedBooster.GetCount(), CoinsDataStore.LoadCoins()));
        Assert.Equal(isPaid, wish.IsTimerFinished);
        Assert.False(UIWishTimerPanelSecond.Instance.IsShown);
        Assert.True(_game.Person("Mama").CurrentWish == wish || isPaid); // the tap on the ring calls nobody away
    }

    [Fact]
    public void What_is_over_costs_nothing()
    {
        CoinsDataStore.AddCoins(50);
        _game.Bring("Mama", "ArmchairCoral");
        _game.Run(4);
        _game.Tap(_game.Player.PlaceOf(Timer._canvasTrans));
        _game.Run(1);
        _game.Person("Mama").TryAbortWish();
        // The wish is called off while the panel is still open, and the button is pressed
        // directly, so it has to find out for itself that there is nothing left to finish.
        _game.Find<ButtonCompleteForCoins>("Finish for coins").ButtonPressed();
        Assert.Equal(50, CoinsDataStore.LoadCoins());
        _game.Run(0.5f);
        Assert.False(UIWishTimerPanelSecond.Instance!.IsShown);
    }

    /// <summary>The time stands still until she has got there.</summary>
    [Fact]
    public void Who_pays_for_somebody_on_the_way_pays_once()
    {
        CoinsDataStore.AddCoins(50);
        WishBase rug = Hand.CircleOf(_game, "RugSun").Wish!;
        rug.StartWith(_game.Person("Mama"));
        _game.Run(0.3f);
        ButtonCompleteForCoins button = _game.Find<ButtonCompleteForCoins>("Finish for coins");
        for (int i = 0; i < 3; i++)
        {
            // The wish is handed over anew before each press, so the button cannot rely on having
            // been emptied by the press before.
            button.SetWish(rug);
            button.ButtonPressed();
            _game.Run(0.1f);
        }

        // The payment has been taken, yet the timer does not count as finished while she walks.
        // That flag alone therefore cannot keep the second and third press from charging; of 50
        // coins only one price of 10 may go.
        Assert.False(rug.IsTimerFinished);
        Assert.Equal(40, CoinsDataStore.LoadCoins());
    }

    [Fact]
    public void A_family_with_clouds_and_rings_leaves_no_garbage()
    {
        string[] seats = ["ArmchairCoral", "RugSun"];
        foreach ((string person, string seat) in new[] { "Tavi", "Welma" }.Zip(seats))
            _game.Bring(person, seat);
        // Four missions are started to bring up four clouds beside the two rings. The counts
        // checked before measuring make sure that the quiet frames are not quiet merely because
        // nothing was going on.
        foreach (MissionBase mission in MissionsController.Instance!.Missions.Where(static mission => mission.CanBeStarted(out _)).Take(4).ToArray())
            mission.StartMission();
        for (int round = 0; round < 2; round++)
        {
            // The second time each number has been written before.
            foreach (string seat in seats)
                Hand.CircleOf(_game, seat).Wish!.OverrideTimerLeft(60);
            // The first round counts from 60 down to 30, the second from 60 to 45. The measured
            // ten seconds then run from 45 to about 35, through numbers that were all written in
            // the first round, so any text kept from then can be used again.
            _game.Run(round == 0 ? 30 : 15);
        }

        Assert.Equal(4, LocPersonsHolder.GetAll().Count(static person => person.Character.CloudWish!.IsActive));
        Assert.Equal(2, LocPersonsHolder.GetAll().Count(static person => person.CurrentWish is not null));

        // Counts the frames that allocate, not the bytes: 600 frames of a sixtieth make ten
        // seconds, and two of them may be disturbed.
        int disturbed = 0;
        for (int i = 0; i < 600; i++)
        {
            // The counter belongs to this thread alone, so what other threads allocate does not
            // spoil the measure.
            long before = GC.GetAllocatedBytesForCurrentThread();
            _game.Stage.Frame(1 / 60.0);
            disturbed += GC.GetAllocatedBytesForCurrentThread() > before ? 1 : 0;
        }

        // Now and then somebody who is busy begins something new.
        Assert.InRange(disturbed, 0, 2);
    }
}
