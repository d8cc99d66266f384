using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>What all tests of the testers' tools do: press a button by what it says, and wait for a scene.</summary>
internal static class TesterTaps
{
    /// <summary>Until then the cover catches all taps.</summary>
    public static bool IsCoverGone => !SceneLoaderBase.IsLoadingLevel() && ServiceFade.Instance is not { Owner.IsActive: true };

    public static void Press(this GameRun run, string label) =>
        run.Tap(run.Player.PlaceOf(run.Stage.FindAll<Label>().First(text => text.IsRunning && text.Text == label).Owner));

    public static void Arrive(this GameRun run, string scene) =>
        run.Until(() => run.Stage.Scene.Name == scene && IsCoverGone, 20);
}
