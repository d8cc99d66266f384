using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Wishes;

/// <summary>The baby stays in its cot until somebody or something takes it out.</summary>
public sealed class CotTests : IDisposable
{
    private readonly GameRun _game = new();
    private readonly LocationPerson _baby;
    private readonly WishBabyOnBed _cot;

    public CotTests()
    {
        _game.Open("HouseInside");
        WishController.Instance!.AddBlocker(null, "only one thing at a time is tried");
        _baby = _game.Person("Brann");
        _cot = _game.Find<WishBabyOnBed>("CotMint");
    }

    public enum End { Lifted, CotCarried, CotBinned, CotTurned, CotDestroyed }

    private BabyOnBedHolder Bed => _cot._babyOnBedHolder;

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(End.Lifted, false)]
    [InlineData(End.Lifted, true)]
    [InlineData(End.CotCarried, true)]
    [InlineData(End.CotBinned, false)]
    [InlineData(End.CotBinned, true)]
    [InlineData(End.CotTurned, true)]
    [InlineData(End.CotDestroyed, true)]
    public void It_sits_there_after_its_time_is_over_and_is_free_when_it_gets_out(End end, bool isTimeOver)
    {
        PutIn();
        if (isTimeOver)
        {
            _cot.OverrideTimerLeft(0);
            _game.Run(3);
            Assert.False(_cot.IsInUseNow);
            Assert.True(_baby.Busy); // nobody sends it anywhere
            Assert.Equal("sit", _game.Find<Figure>("Brann").Rig!.Playing(0));
        }

        ProductGO cot = Bed._objProductGO;
        _game.TakeActivitiesAway("CotMint");
        if (end == End.Lifted)
            _game.Bring("Brann", HousePlan.ToWorld(14.5f, 20.5f));
        else if (end == End.CotCarried)
            cot.MouseDrag!.SimulateMouseDown(0);
        else if (end == End.CotBinned)
            Trash.Instance!.DeleteItem(cot);
        else if (end == End.CotTurned)
            cot.TryTurnRound();
        else
            cot.Owner.Destroy();
        _game.Run(2);

        Assert.False(_baby.Busy);
        Assert.True(_game.Stage.Floor.Nearest(_baby.Owner.Place, 0.02f, out _));
        Assert.Equal(0.3f, _baby.Owner.WorldScale.X, 0.001f);
        Assert.Null(_baby.Owner.Parent!.GetAbove<ProductGO>());
        if (end != End.CotDestroyed)
            Assert.False(Bed.HasBaby);
    }

    [Fact]
    public void A_tap_leaves_it_in_its_cot()
    {
        PutIn();
        Vector2 place = _baby.Owner.Place;
        Camera.Main!.Owner.Place = place;
        _game.Run(0.1f);
        _game.Tap("Brann");
        _game.Run(1);
        _game.Tap(Camera.Main.ToScreen(HousePlan.ToWorld(5, 33))); // where anybody else who was tapped would go
        _game.Run(2);

        // Nor does it get up by itself, or when somebody is needed elsewhere.
        Assert.Equal((true, false), (_baby.Busy, _baby.HasTime));
        Assert.True(Bed.HasBaby);
        Assert.Equal(place, _baby.Owner.Place);
        Assert.Equal("sit", _game.Find<Figure>("Brann").Rig!.Playing(0));
    }

    [Fact]
    public void Whoever_comes_makes_the_baby_cheer_and_shrugs_at_an_empty_cot()
    {
        LocationPerson mama = _game.Person("Mama");
        Start(mama);
        _game.Until(() => _game.Find<Figure>("Mama").Rig!.Playing(1) == "fail");
        _game.Until(() => !_cot.IsInUseNow, longest: 4);

        PutIn();
        _cot.OverrideTimerLeft(0);
        _game.Until(() => !_cot.IsInUseNow);
        Start(mama);
        _game.Until(() => _game.Find<Figure>("Brann").Rig!.Playing(1) == "baby-joy");
        _cot.OverrideTimerLeft(0);
        _game.Until(() => !_cot.IsInUseNow, longest: 12);
        Assert.True(Bed.HasBaby);
    }

    private void PutIn()
    {
        Start(_baby);
        _game.Until(() => Bed.HasBaby);
        _game.Run(1);
        Assert.Same(Bed._pointInBed, _baby.Owner.Parent);
    }

    private void Start(LocationPerson person)
    {
        person.Movement.PlaceNavOnNearest(_cot._wayPoint.Place);
        _cot.StartWith(person);
    }
}
