/*
 * Tests the helping hand from two sides. In the first test an Obedient child plays by the hand
 * alone, so reaching the next scene shows that its hints are enough. In the second, taps that
 * achieve nothing must not keep the hand away for good.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;
using Leaflock.Tests.Rooms;

namespace Leaflock.Tests;

/// <summary>The hand comes to whoever waits for it, and to those who are never quiet.</summary>
public sealed class HelpTests : IDisposable
{
    private readonly GameRun _run = new();

    public HelpTests() => _run.Open("MainMenu");

    private bool IsShown => _run.Stage.FindAll<Image>().Exists(static image => image.Owner.Name == "Hand" && image.IsRunning);

    public void Dispose() => _run.Dispose();

    [Theory]
    [InlineData("TreasureMap", Scenes.HouseInside)]
    [InlineData("PiratesCabin", Scenes.IslandWay)]
    [InlineData("ScoutCamp", Scenes.HouseInside)]
    public void Whoever_does_nothing_but_what_the_hand_shows_gets_to_the_end_and_on(string scene, Scenes next)
    {
        Obedient child = new(_run);
        _run.Open(scene);
        // Play is the step of the loop, and the limit of 300 seconds on the stage's own clock is
        // checked before each one.
        for (double end = _run.Stage.Clock.Now + 300; SceneLoader.GetCurrentScene() != next; child.Play())
            Assert.True(_run.Stage.Clock.Now < end, "the hand has left the child alone");
    }

    [Theory]
    [InlineData("RaftYard", "Log 1")]
    [InlineData("ScoutCamp", "Card")]
    public void Whoever_taps_what_is_to_be_dragged_sees_the_hand_in_the_first_quiet_moment(string scene, string thing)
    {
        _run.Open(scene);
        _run.Until(() => _run.Stage.Scene.Find(thing) is { IsActive: true });
        _run.Run(3);
        Vector2 place = _run.PlaceOf(thing);
        for (int i = 0; i < 5; i++)
        {
            _run.Run(0.9f);
            _run.Tap(place);
            Assert.False(IsShown);
        }

        // Taps 0.9 seconds apart keep the hand away; 1.2 seconds without one must bring it.
        _run.Run(1.2f);
        Assert.True(IsShown);
    }
}
