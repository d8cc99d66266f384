/*
 * Opens each scene in a GameRun of its own and lets it run for two seconds, noting exceptions
 * under the scene's name so that one broken scene doesn't hide the others.
 */
using Leaflock.Host;

namespace Leaflock.Tests;

public sealed class ScenesTests
{
    [Fact]
    public void Every_scene_opens_runs_and_leaves_nothing_behind()
    {
        List<string> names = [];
        // This run only serves to list the scenes and is closed before the loop opens the next.
        using (GameRun run = new())
            names.AddRange(Resources.All.Where(static r => r.Path.StartsWith("Scenes/")).Select(static r => r.Path["Scenes/".Length..]));

        List<string> faults = [];
        foreach (string name in names)
        {
            // The run is created inside the try, so what it throws on being closed counts against
            // the scene too.
            try
            {
                using GameRun run = new();
                if (name == "VideoPlayer")
                    run.Expect("Info of Video are not found."); // nobody has chosen a film
                run.Open(name);
                run.Run(2);
            }
            catch (Exception error)
            {
                faults.Add($"{name}: {error}");
            }
        }

        Assert.True(faults.Count == 0, string.Join("\n\n", faults));
    }
}
