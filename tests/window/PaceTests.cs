/*
 * Times 16 frames at quality 0 with a stopwatch and compares the result with the stage's own
 * clock.
 */
using System.Diagnostics;
using Leaflock.Host;

namespace Leaflock.Tests;

public sealed class PaceTests
{
    [WindowFact]
    public void A_weak_machine_rests_between_pictures_and_the_clock_goes_right()
    {
        const int Pictures = 16;
        using HiddenWindow window = new();
        Stage stage = window.NewStage();
        stage.Quality.Use(0, paintsAnew: true);

        long start = Stopwatch.GetTimestamp();
        window.Run(stage, Pictures);
        double seconds = Stopwatch.GetElapsedTime(start).TotalSeconds;

        // Half a second when nothing else keeps the machine busy.
        Assert.True(seconds > 0.4);
        // The stopwatch encloses the whole run, so the game's clock may not show more; the lower
        // bound makes sure that it counts the rests too.
        Assert.InRange(stage.Clock.RealNow, 0.4, seconds);
    }
}
