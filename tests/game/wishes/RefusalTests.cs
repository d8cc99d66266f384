using System.Numerics;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Wishes;

/// <summary>Whoever can't use a thing sees that: trying again and again is neither praised nor a way to coins.</summary>
public sealed class RefusalTests : IDisposable
{
    private const float LongFrame = 0.05f, Patience = 2;

    private readonly GameRun _game = new();

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData("SpareRoom", "CoffeeBar CotMint")]
    [InlineData("FurnishedGarden", "Barbecue Slide Swing Trampoline")]
    [InlineData("ToyRoom", "Kettle RaceCar")]
    public void Nobody_is_praised_or_free_at_once_where_it_isnt_for_them(string scene, string amongThem)
    {
        _game.Open("MainMenu");
        _game.Player.Open(new[] { SpareRoom.Template, FurnishedGarden.Template, ToyRoom.Template }.First(template => template.Path.EndsWith(scene)));
        WishController.Instance!.AddBlocker(null, "only one thing at a time is tried");
        _game.Run(0.2f);
        List<string> faults = [];
        HashSet<string> refusing = [];
        foreach (WishDragZone circle in WishDragController.Instance!.WishDragZones.ToArray())
            foreach (string name in new[] { "Mama", "Tavi", "Brann" })
                if (!circle.Blocked && circle.Wish!.CanBeStarted(_game.Person(name), out _) && Try(circle, _game.Person(name)) is { } what)
                {
                    string thing = circle.Wish.ProductHolder!.ProductGO!.Owner.Name;
                    refusing.Add(thing);
                    if (what != "")
                        faults.Add($"{thing}: {name} {what}");
                }

        Assert.True(faults.Count == 0, string.Join("\n", faults));
        Assert.Empty(amongThem.Split(' ').Except(refusing));
    }

    /// <returns>None for those who get what they want, else what is wrong with the refusal.</returns>
    private string? Try(WishDragZone circle, LocationPerson person)
    {
        WishBase wish = circle.Wish!;
        foreach (SceneObject effect in Cheers())
            effect.Active = false;
        int coins = CoinsDataStore.LoadCoins() + Prefs.GetInt("COINS_OWED");
        person.Movement.StopMovement();
        person.Movement.PlaceNavOnNearest(circle.Owner.Place + new Vector2(0.3f, -0.3f));
        WishDragController.Instance!.LaunchWish(circle, person);

        float still = 0, time = 0;
        while (wish.IsInUseNow && still < Patience && !ShowsNo(person))
        {
            Run(() => true);
            (time, still) = (time + LongFrame, person.Movement.IsWalking ? 0 : still + LongFrame);
        }

        string? what = null;
        if (ShowsNo(person))
        {
            what = Run(() => wish.IsInUseNow, 1) ? "" : "was free at once";
            bool stays = Run(() => wish.IsInUseNow, 4);
            wish.OverrideTimerLeft(0);
            Run(() => wish.IsInUseNow, 1);
            if (Cheers().Any(static effect => effect.Active))
                what = "was praised";
            if (!stays && CoinsDataStore.LoadCoins() + Prefs.GetInt("COINS_OWED") > coins)
                what = "was paid";
        }
        else if (time < 1)
        {
            what = "got nothing and no answer";
        }

        wish.SetAbortWish(null);
        Run(() => true, 0.6f);
        return what;
    }

    /// <returns>Whether it was so all the time.</returns>
    private bool Run(Func<bool> isSo, float seconds = LongFrame)
    {
        for (float time = 0; time < seconds; time += LongFrame)
        {
            if (!isSo())
                return false;
            _game.Stage.Frame(LongFrame);
        }

        return true;
    }

    private static bool ShowsNo(LocationPerson person) =>
        person.Owner.GetBelow<Figure>()!.Rig is { } rig && (rig.Playing(1) == "fail" || rig.Playing(0) is "try-big" or "try-small");

    private static List<SceneObject> Cheers() => PoolManager.GetPoolByName(ParticlePoolKeys.WellDonePoolKey)!.pooledObjects;
}
