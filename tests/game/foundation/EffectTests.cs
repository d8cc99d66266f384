/*
 * Covers the way of an effect from its pool to the screen and back. ParticlePlayer asks a named
 * pool for a free object, places and sorts it, and StopParticle returns it for the next request.
 * The first tests use the pools of the house, the others build small pools or leave them out to
 * see what happens at the limits. A PoolManager has to be in the scene before its pools are asked.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>Effects are taken from their pools, stay in front of their thing, and go back.</summary>
public sealed class EffectTests : IDisposable
{
    private readonly GameRun _run = new();

    public void Dispose() => _run.Dispose();

    [Fact]
    public void The_house_has_every_effect_and_takes_it_back()
    {
        _run.Open("HouseInside");
        ParticlePlayer player = ParticlePlayer.Instance!;
        SceneObject zone = _run.Find("Touches");
        SortingGroup sofa = new() { Order = 10 };
        zone.Add(sofa);

        Particles glow = player.PlayDragZoneParticleAsClosest(new Vector3(1, 2, 0), new Vector3(2), zone, tutorial: false)!;
        // The first is given its order, 3, outright. The second takes it from the sofa, two above
        // its 10, and must keep that distance when the sofa changes later.
        Particles first = player.PlayRepairTools(default, 3)!, second = player.PlayRepairTools(default, sofa, Vector3.One, needToIncreaseByTwo: true)!;
        Particles?[] all =
        [
            glow, first, second, player.PlayDragZoneParticleAsClosest(default, Vector3.One, zone, tutorial: true), player.PlayUnpackingBoxParticle(default),
            player.PlayRemoveCoverDust(default, 1), player.PlayBaseRepairPfx(default, sofa, Vector3.One), player.PlayVacuumCleaner(default, 1), player.PlayCutLeaves(default),
        ];
        _run.Run(0.2f);
        Assert.All(all, static x => Assert.True(x is { IsRunning: true, Count: > 0 }));
        // An effect that is still running mustn't be handed out again, so the nine requests have
        // to give nine different objects.
        Assert.Equal(all.Length, all.Distinct().Count());
        Assert.Equal((3, 12), (first.Owner.Get<SortingGroup>()!.Order, second.Owner.Get<SortingGroup>()!.Order));

        sofa.Order = 20;
        _run.Run(0.1f);
        Assert.Equal(22, second.Owner.Get<SortingGroup>()!.Order);

        player.StopParticle(glow);
        player.StopParticle(null);
        // The glow was twice the size and asked for beside the touch zone. Going back, it must
        // lose both size and parent, or the next user would inherit them.
        Assert.Equal((false, Vector3.One, _run.Stage.Scene), (glow.Owner.Active, glow.Owner.LocalScale, glow.Owner.Parent));
        Assert.Same(glow, player.PlayDragZoneParticleAsClosest(default, Vector3.One, zone, tutorial: false));
    }

    [Fact]
    public void Well_done_ends_by_itself_even_while_the_game_is_paused()
    {
        _run.Open("HouseInside");
        // With the clock standing still, the effect can end just by real time: it is there at 1.9
        // seconds and gone at 2.1.
        _run.Stage.Clock.Scale = 0;
        ParticlePlayer.Instance!.PlayWellDoneParticle(default);
        SceneObject effect = PoolManager.GetPoolByName(ParticlePoolKeys.WellDonePoolKey)!.pooledObjects[0];

        _run.Run(1.9f);
        Assert.True(effect.Active);
        _run.Run(0.2f);
        Assert.False(effect.Active);
    }

    [Theory]
    [InlineData(true, 3)]
    [InlineData(false, 2)]
    public void A_pool_gives_the_first_free_one_and_grows_only_when_it_may(bool willGrow, int most)
    {
        Pool pool = new() { name = "Coins", objectToPool = Effects.CutLeaves, poolSize = 2, willGrow = willGrow };
        _run.Stage.Scene.Add(new PoolManager { pools = [pool] });

        // Two objects are ready and three are asked for. A pool that may grow makes a third, the
        // other answers null and stays at two.
        SceneObject?[] taken = [pool.GetPooledObject(true), pool.GetPooledObject(true), pool.GetPooledObject(Vector3.One)];
        Assert.Equal(most, pool.pooledObjects.Count);
        Assert.Equal(willGrow, taken[2] is not null);

        // The destroyed object comes first in the pool but can't be used, so the search has to
        // pass over it to the one that was switched off.
        taken[0]!.Destroy();
        taken[1]!.Active = false;
        Assert.Same(taken[1], pool.GetPooledObject(true));

        pool.poolSize = 1;
        PoolManager.instance!.ReloadPools();
        Assert.Single(pool.pooledObjects);
    }

    [Fact]
    public void A_pool_without_a_template_gives_nothing()
    {
        Pool pool = new() { name = "Shells" };
        // The warning is announced before the manager is added, since it may be written from then
        // on.
        _run.Expect("The pool Shells has no template");
        _run.Stage.Scene.Add(new PoolManager { pools = [pool] });

        Assert.Null(pool.GetPooledObject(Vector3.One));
        Assert.Null(pool.GetPooledObject<Particles>());
    }

    [Fact]
    public void Without_a_pool_there_is_no_effect_and_one_line_says_so()
    {
        ParticlePlayer player = new();
        _run.Stage.Scene.Add(player);
        Assert.Null(player.PlayCutLeaves(default));
        Assert.Null(player.PlayRepairTools(default, 1));
        // Cut leaves are asked for a second time to show that the missing pool is reported once
        // and not on each request.
        player.PlayCutLeaves(default);

        Assert.Single(_run.Lines, static x => x.Contains("PFX_CutLeaves"));
    }
}
