/*
 * Checks the moving scenery of SeaPlanes.Template: each case gets a GameRun of its own from the
 * constructor, picks a wave or a cloud by name, lets time run and compares where it then is.
 */
using System.Numerics;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

public sealed class SeaPlaneTests : IDisposable
{
    private readonly GameRun _run = new();

    public SeaPlaneTests()
    {
        _run.Open("MainMenu");
        _run.Player.Open(SeaPlanes.Template);
        _run.Run(0.1f);
    }

    public void Dispose() => _run.Dispose();

    [Fact]
    public void Waves_drift_without_an_end_and_can_be_stopped_and_sent_off_again()
    {
        ParalaxPlan wave = _run.Find<ParalaxPlan>("river-wave-1");
        (wave.Speed, wave.offset) = (50, 0.5f);
        // At speed 50 the offset grows by 1 a second: 0.5 becomes 0.9 after 0.4 s, and 0.2 s later
        // 1.1 has wrapped round to 0.1.
        _run.Run(0.4f);
        Assert.Equal(0.9f, wave.offset, 0.03f);
        Assert.InRange(wave.Owner.LocalPlace.X, -16, -13);
        _run.Run(0.2f);
        Assert.Equal(0.1f, wave.offset, 0.03f);

        _run.Tap("Stop");
        _run.Run(0.6f);
        float rest = wave.offset;
        _run.Run(1);
        Assert.Equal((0, true, rest), (wave.Speed, wave.CanMove, wave.offset));

        _run.Tap("Go");
        Assert.Equal(4, wave.Speed);
    }

    [Theory]
    [InlineData("Cloud 1", 1)]
    [InlineData("Cloud 2", 0)] // grows anew
    public void Clouds_come_nearer_and_begin_again_far_away(string name, float size)
    {
        SceneObject cloud = _run.Find(name);
        Vector2 place = cloud.Place;
        _run.Run(3);
        Assert.InRange(cloud.Position.Z, -2.5f, -1.5f);
        _run.Run(1.2f);
        Assert.InRange(cloud.Position.Z, 11, 12);
        // Only the depth may jump, from about -2 back to between 11 and 12; the place noted at the
        // start has to hold.
        Assert.Equal(place, cloud.Place);
        Assert.Equal(size, cloud.LocalScale.X, 0.2f);
    }
}
