/*
 * Takes effects from named pools, sets them up and starts them through PlayParticle. Simple ones
 * go through PlayFromPool; those that must be sorted go through PlayAtOrder, which sets a fixed
 * order, or PlayBefore, which follows a SortingGroup. The caller ends an effect with StopParticle,
 * except the well-done one, which is switched off after a wait.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Shows short effects. All give none in a scene that has no such effect.</summary>
public sealed class ParticlePlayer : MonoSingleton<ParticlePlayer>
{
    private const float WellDoneTime = 2;

    public Particles? PlayUnpackingBoxParticle(Vector3 at) => PlayFromPool(ParticlePoolKeys.UnpackBoxPoolKey, at);

    /// <summary>Lights up the place where a dragged person would land.</summary>
    public Particles? PlayDragZoneParticleAsClosest(Vector3 at, Vector3 scaleSize, SceneObject? parent, bool tutorial)
    {
        Particles? particle = GetParticleFromPool(tutorial ? ParticlePoolKeys.GlowDragZoneTutorialPoolKey : ParticlePoolKeys.GlowDragZonePoolKey);
        if (particle is null)
            return null;

        // The parent and scale stay on the pooled object until ResetAndDisable takes them off, so
        // this effect has to be ended through StopParticle. The position is set after both, in
        // PlayParticle.
        particle.Owner.SetParent(parent);
        particle.Owner.LocalScale = scaleSize;
        return PlayParticle(particle, at);
    }

    public Particles? PlayRemoveCoverDust(Vector3 at, int sortingOrder) =>
        PlayAtOrder(ParticlePoolKeys.RemoveCoverDustPoolKey, at, sortingOrder);

    public Particles? PlayRemoveCoverDust(Vector3 at, SortingGroup groupToListen, Vector3 scale, bool needToIncreaseByTwo = false) =>
        PlayBefore(ParticlePoolKeys.RemoveCoverDustPoolKey, at, groupToListen, scale, needToIncreaseByTwo);

    /// <summary>
    /// Offers no choice of distance: the effect is always one above the group.
    /// </summary>
    public Particles? PlayBaseRepairPfx(Vector3 at, SortingGroup groupToListen, Vector3 scale) =>
        PlayBefore(ParticlePoolKeys.PfxRepairPoolKey, at, groupToListen, scale, needToIncreaseByTwo: false);

    public Particles? PlayVacuumCleaner(Vector3 at, int sortingOrder) =>
        PlayAtOrder(ParticlePoolKeys.VacuumCleanerPoolKey, at, sortingOrder);

    public Particles? PlayRepairTools(Vector3 at, int sortingOrder) =>
        PlayAtOrder(ParticlePoolKeys.PfxRepairToolsPoolKey, at, sortingOrder);

    public Particles? PlayRepairTools(Vector3 at, SortingGroup groupToListen, Vector3 scale, bool needToIncreaseByTwo = false) =>
        PlayBefore(ParticlePoolKeys.PfxRepairToolsPoolKey, at, groupToListen, scale, needToIncreaseByTwo);

    public Particles? PlayCutLeaves(Vector3 at) => PlayFromPool(ParticlePoolKeys.PfxCutLeavesPoolKey, at);

    /// <summary>Goes by itself, also while the game is paused.</summary>
    public void PlayWellDoneParticle(Vector3 at)
    {
        if (PlayFromPool(ParticlePoolKeys.WellDonePoolKey, at) is { } particle)
            this.Wait(WellDoneTime, () => SwitchOff(particle));
    }

    public void StopParticle(Particles? particle)
    {
        // Null passes too, so a caller can hand back whatever a Play method returned without
        // looking.
        if (particle.IsAlive())
            ResetAndDisable(particle);
    }

    public Particles PlayParticle(Particles particle, Vector3 at)
    {
        // Placed while still switched off, so that it doesn't show up for a moment where it was
        // last used; only then is it switched on and started.
        particle.Owner.Position = at;
        particle.Owner.Active = true;
        particle.Play();
        return particle;
    }

    /// <summary>
    /// Null both when no pool has this name and when the pool gives nothing; the callers then show
    /// no effect.
    /// </summary>
    public Particles? GetParticleFromPool(string key) => PoolManager.GetPoolByName(key)?.GetPooledObject<Particles>();

    public ParticleWithSortingGroup? GetParticleWithSortingGroup(string key) =>
        PoolManager.GetPoolByName(key)?.GetPooledObject<ParticleWithSortingGroup>();

    /// <summary>Back to its pool, ready for anybody.</summary>
    public void ResetAndDisable(Particles particle)
    {
        particle.Stop(clear: true);
        // Taken off its parent before the scale is set, so the next user starts from a plain
        // object.
        particle.Owner.SetParent(null);
        particle.Owner.LocalScale = Vector3.One;
        particle.Owner.Active = false;
    }

    protected override void OnDestroyed() => StopAll();

    private static void SwitchOff(Particles particle)
    {
        // The effect may be destroyed during the wait. Parent and scale need no reset here, for
        // PlayFromPool changes neither.
        if (particle.IsAlive())
            particle.Owner.Active = false;
    }

    private Particles? PlayFromPool(string key, Vector3 at) => GetParticleFromPool(key) is { } particle ? PlayParticle(particle, at) : null;

    private Particles? PlayAtOrder(string key, Vector3 at, int sortingOrder)
    {
        ParticleWithSortingGroup? effect = GetParticleWithSortingGroup(key);
        // Sorted before it starts, so it isn't drawn with the order of its last use.
        effect?.ChangeSortingOrder(sortingOrder);
        return effect is null ? null : PlayParticle(effect.ParticleSystem, at);
    }

    private Particles? PlayBefore(string key, Vector3 at, SortingGroup groupToListen, Vector3 scale, bool needToIncreaseByTwo)
    {
        if (GetParticleWithSortingGroup(key) is not { } effect)
            return null;

        // Comes before PlayWithListen because it switches the particles' object on; the routine
        // that follows the group starts after that, and OnDisabled of the effect would end it.
        PlayParticle(effect.ParticleSystem, at);
        effect.Owner.LocalScale = scale;
        effect.PlayWithListen(groupToListen, needToIncreaseByTwo);
        return effect.ParticleSystem;
    }
}
