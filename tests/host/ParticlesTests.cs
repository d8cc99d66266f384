using System.Numerics;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>Sparks that end by themselves, and tiles that are found again.</summary>
public sealed class ParticlesTests
{
    private readonly Stage _stage = new(seed: 1);

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)] // the game stands still, the sparks of a panel don't
    public void After_a_stop_the_last_ones_die_by_themselves_and_tell_once(bool realTime, float scale)
    {
        int stopped = 0;
        Particles sparks = new() { Rate = 60, Loop = true, Burst = 5, Life = (0.5f, 0.5f), RealTime = realTime };
        sparks.OnStopped += () => stopped++;
        _stage.Clock.Scale = scale;
        _stage.Scene.Children.Add(new SceneObject("sparks") { Components = { sparks } });
        Assert.Equal(5, sparks.Count);
        _stage.Frames(120);
        Assert.InRange(sparks.Count, 28, 36);

        sparks.Stop();
        _stage.Frames(20);
        Assert.True(sparks.IsGoing);
        Assert.Equal(0, stopped);
        _stage.Frames(20);
        Assert.Equal((0, false, 1), (sparks.Count, sparks.IsGoing, stopped));
    }

    [Fact]
    public void A_tile_is_found_where_it_lies()
    {
        TileMap map = new();
        _stage.Scene.Children.Add(new SceneObject("floor", 3, 1) { Components = { map } });

        Assert.Equal((4, -7), map.WorldToCell(map.CellToWorld(4, -7) + new Vector2(0.3f, 0.05f)));
    }
}
