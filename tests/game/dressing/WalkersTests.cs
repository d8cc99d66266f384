/*
 * Checks how figures walk on the gallery stage, either when asked by name through a static call or
 * along a path given to one figure. The constructor opens the main menu and then the gallery; the
 * tests let time run to just before and just after the expected arrival.
 */
using System.Numerics;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;
using Hero = Leaflock.Game.DressingUp.Character;

namespace Leaflock.Tests;

public sealed class WalkersTests : IDisposable
{
    private readonly GameRun _run = new();

    public WalkersTests()
    {
        _run.Open("MainMenu");
        _run.Player.Open(WalkersGallery.Template);
        _run.Run(0.2f);
    }

    private PersonMovement Tavi => _run.Find<PersonMovement>("Tavi");

    public void Dispose() => _run.Dispose();

    [Fact]
    public void Only_whoever_is_asked_goes()
    {
        bool arrived = false;
        PersonMovement.AskMoveTo(Hero.Tavi, new Vector2(-4, -2), 1, () => arrived = true);
        _run.Run(1.9f);
        Assert.False(arrived);
        Assert.True(Tavi.Owner.LocalScale.X < 0);
        _run.Run(0.2f);

        Assert.Equal((true, new Vector2(-4, -2), new Vector2(2, -2)), (arrived, Tavi.Owner.Place, _run.Find("Oskolan").Place));
        // With -1 as the third argument he stands at the target when the call returns. The
        // callback throws, so the test fails if it is called on the way.
        PersonMovement.AskMoveTo(Hero.Tavi, new Vector2(3, 0), -1, () => throw new InvalidOperationException("Nobody walked"));
        Assert.Equal(new Vector2(3, 0), Tavi.Owner.Place);
    }

    [Theory]
    [InlineData(false, 2)]
    [InlineData(true, 4 / 3f)]
    public void A_path_takes_its_seconds_for_each_ten_units(bool runs, float seconds)
    {
        // Two legs of ten units make 20. At 1 second for ten units walking takes 2 seconds;
        // running is half as fast again and takes 4/3.
        Vector2[] path = [new(-5, 0), new(5, 0), new(5, -10)];
        bool arrived = false;
        if (runs)
            Tavi.RunPath(path, 1, () => arrived = true, reverse: true);
        else
            Tavi.MovePath(path, 1, () => arrived = true, reverse: true);

        _run.Run(seconds - 0.1f);
        Assert.False(arrived);
        _run.Run(0.2f);
        Assert.Equal((true, path[2], true), (arrived, Tavi.Owner.Place, Tavi.Owner.LocalScale.X < 0));
    }
}
