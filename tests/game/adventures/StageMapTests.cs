/*
 * Checks the map that shows progress between minigames, and the pulsing that draws the eye to
 * things. The constructor opens StageMapGallery, where a button starts each map; Map finds the one
 * whose progress index fits, and Ticked counts its finished stops. The road tests then follow one
 * showing from the button through the drawing of the road to the tap that leads on, or leave it
 * halfway by Escape.
 */
using System.Numerics;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Game.MinigamesMap;
using Leaflock.Host;

namespace Leaflock.Tests;

public sealed class StageMapTests : IDisposable
{
    private readonly GameRun _run = new();

    public StageMapTests()
    {
        _run.Open("MainMenu");
        _run.Player.Open(StageMapGallery.Template);
        _run.Run(0.5f);
    }

    public void Dispose() => _run.Dispose();

    [Theory]
    [InlineData("Clothes", 1, Scenes.IslandWay)] // nothing is ticked yet, and there is no road
    [InlineData("Battle", 4, Scenes.HouseInside)]
    [InlineData("Ties", 3, Scenes.HouseInside)]
    [InlineData("Photos", 2, Scenes.HouseInside)]
    public void The_road_grows_to_the_next_stop_which_then_leads_on(string button, int next, Scenes target)
    {
        ProgressMap map = Map(next);
        Assert.Equal(next - 1, Ticked(map));
        // For the first stop the road has no points yet, and reading its last one would throw;
        // null then simply differs from whatever is drawn later.
        Vector2? before = map._lineRenderer.Points.Count > 0 ? map._lineRenderer.Points[^1] : null;
        MainPoint stop = map._mainPoints[next];

        _run.Tap(button);
        _run.Run(1);
        Assert.True(map.IsShown);

        // Not before it is all seen.
        _run.Tap(_run.Player.PlaceOf(stop.Owner));
        _run.Until(() => stop.IsInteractible, 12);

        Assert.Equal(next, Ticked(map));
        // The road must have grown and must end exactly at the stop, with its shadow ending the
        // same way, shifted by _shadowPos.
        Assert.NotEqual(before, map._lineRenderer.Points[^1]);
        Assert.Equal(stop.Owner.LocalPlace, map._lineRenderer.Points[^1]);
        Assert.Equal(map._lineRenderer.Points[^1] + map._shadowPos, map._shadowRenderer.Points[^1]);
        Assert.True(stop._glow.LocalScale.X > 1);

        _run.Tap(_run.Player.PlaceOf(stop.Owner));
        // An eager second tap must not keep the target scene from loading.
        _run.Tap(_run.Player.PlaceOf(stop.Owner));
        _run.Until(() => SceneLoader.GetCurrentScene() == target);
    }

    [Theory]
    [InlineData(0.3f)]
    [InlineData(2)] // the road is being drawn, and heard
    public void Whoever_leaves_in_the_middle_takes_no_sound_along(float when)
    {
        _run.Tap("Battle");
        _run.Run(when);
        _run.Player.Press(Key.Escape);
        _run.Until(static () => SceneLoader.GetCurrentScene() == Scenes.HouseInside);
        // The loop that goes with the drawing would otherwise be heard on in the next scene.
        Assert.False(AudioController.IsSoundPlaying("SFX_drag_loop", StreamGroup.FX));
    }

    [Fact]
    public void Things_beat_one_after_another_and_are_as_before_when_it_stops()
    {
        SceneObject one = new("One") { LocalScale = new Vector3(2) }, other = new("Other");
        PulsatingHelper helper = _run.Stage.Scene.Add(new PulsatingHelper { delayBetweenObject = true, timeBetweenObject = 1, timeOfAnimation = 0.4f, loops = 0, scaleMultiplierAnimation = 1.5f });
        // Has to be announced before StartHelp, which complains because the helper has no objects
        // yet.
        _run.Expect("There is nothing to animate");
        helper.StartHelp();
        foreach (SceneObject thing in new[] { one, other })
            _run.Stage.Scene.Children.Add(thing);
        helper.AddObjects([one, other]);

        helper.StartHelp();
        _run.Run(0.4f);
        // Grows from its own size of 2 towards 2 * 1.5 = 3, while the other waits for its turn a
        // second later.
        Assert.InRange(one.LocalScale.X, 2.7f, 3);
        Assert.Equal(1, other.LocalScale.X);
        _run.Run(1.1f);
        Assert.True(other.LocalScale.X > 1);

        helper.StartHelp();
        // Starting again first puts the sizes back. If it took the swollen size as the new
        // measure, things would grow with each start.
        Assert.Equal((2, 1), (one.LocalScale.X, other.LocalScale.X));
        helper.StopHelp();
        _run.Run(1);
        Assert.Equal((2, 1), (one.LocalScale.X, other.LocalScale.X));
    }

    /// <summary>
    /// A tick counts once it is almost opaque, so one that is still fading in is left out.
    /// </summary>
    private static int Ticked(ProgressMap map) => map._mainPoints.Count(static point => point._tick.Tint.A > 0.9f);

    private ProgressMap Map(int next) => _run.Stage.FindAll<ProgressMap>().First(map => map._currentProgressIndex == next);
}
