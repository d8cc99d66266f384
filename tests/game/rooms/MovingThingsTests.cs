/*
 * Plays with the pieces of the demo gallery and compares how they stand before, during and after.
 * xUnit builds a new instance for each test: the constructor opens the main menu, then the
 * gallery, and lets 0.3 s pass, and Dispose ends the run. The tests act by tap or direct call and
 * move time on with Run, so the delays in them are part of what is checked.
 */
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Game.CustomProducts;
using Leaflock.Host;

namespace Leaflock.Tests.Rooms;

/// <summary>Furniture moves while it is played with, and comes to rest.</summary>
public sealed class MovingThingsTests : IDisposable
{
    private readonly GameRun _game = new();

    public MovingThingsTests()
    {
        _game.Open("MainMenu");
        _game.Player.Open(MovingGallery.Template);
        _game.Run(0.3f);
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Each_thing_moves_when_it_is_asked_to_and_then_stands_as_before()
    {
        ProductGO[] things = [.. _game.Stage.FindAll<ProductGO>()];
        string[] atRest = [.. things.Select(Looks)];
        foreach (ProductGO thing in things)
            _game.Tap(_game.Player.PlaceOf(thing.Owner));
        // All things must look different at this one moment. Looks rounds places to 0.01 and
        // angles to 0.1, so a swing that just passes its rest position here would fail.
        _game.Run(0.37f);
        Assert.All(things.Zip(atRest), static pair => Assert.NotEqual(pair.Second, Looks(pair.First)));

        foreach (ProductGO thing in things)
            _game.Tap(_game.Player.PlaceOf(thing.Owner));
        _game.Run(10);
        Assert.Equal(atRest, things.Select(Looks));
    }

    [Fact]
    public void A_trampoline_can_be_stilled_at_once()
    {
        ProductTrampoline trampoline = _game.Find<ProductTrampoline>("Trampoline");
        trampoline.PlayFullAnim();
        _game.Run(0.5f);
        trampoline.ResetToIdle();
        Assert.Equal(ProductTrampoline.IDLE, trampoline._animator.Graph!.State);
        // Looked at again later, since a motion still running could overwrite the state after the
        // reset.
        _game.Run(0.5f);
        Assert.Equal(ProductTrampoline.IDLE, trampoline._animator.Graph.State);
    }

    [Fact]
    public void Each_throw_hits_the_board_once()
    {
        int hits = 0;
        ProductBasketball hoop = _game.Find<ProductBasketball>("BasketHoop");
        hoop.OnHitBasketballShield += () => hits++;
        hoop.Play();
        _game.Run(2);
        Assert.Equal(0, hits); // still in somebody's hands
        _game.Run(5);
        Assert.Equal(2, hits);
    }

    /// <summary>Everything that can be seen of a thing, and how it stands.</summary>
    private static string Looks(ProductGO thing) => string.Join("; ", thing.Owner.GetAllBelow<Sprite>().Select(static sprite =>
        $"{sprite.Picture?.Path} {sprite.Owner.Place.X:0.00} {sprite.Owner.Place.Y:0.00} {sprite.Owner.WorldAngle:0.0} {sprite.Owner.WorldScale.Y:0.00}"));
}
