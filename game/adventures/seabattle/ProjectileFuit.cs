/*
 * Takes one fruit through flight after flight. Launch sets it off, Explosion ends the flight on a
 * hit, in water or when liveTime is over, and Rest hides it once the burst or splash has played.
 * IsLaunched stays true until Rest, and Rifle takes just those where it is false. The shorter
 * isExplode keeps one flight from ending twice.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game.SeaBattle;

/// <summary>A fruit from the cannon: bursts on rocks and monsters, splashes into the sea.</summary>
public sealed class ProjectileFuit : Component
{
    private const int Body = 0;

    internal DepthBall rb = null!;

    /// <summary>Seconds until one that hits nothing bursts by itself.</summary>
    internal float liveTime = 2;

    /// <summary>The part of gravity that it doesn't feel.</summary>
    internal float gravitNagation;
    internal SkinData[] possibleSkins = [];
    internal Puppet skeleton = null!;
    internal string calmAnimation = "calm", explodeAnimation = "burst";
    internal Particles splash = null!;
    internal SoundClip[] _shotSound = [];
    internal SoundClip? _missSound, _hitSound;
    internal SkinData? curSkin;
    internal bool isExplode;

    /// <summary>Its size at the muzzle, which is close to the eye, and at the end of its way.</summary>
    internal float _sizeAtFirst = 0.16f, _sizeAtLast = 2;
    private IEnumerator? _life;

    public bool IsLaunched { get; private set; }

    protected override void OnEnabled()
    {
        rb.OnEntered += HandleHit;
        skeleton.OnEnded += HandleEnd;
        // One that is enabled again before its Rest keeps its state.
        if (!IsLaunched)
            Rest();
    }

    protected override void OnDisabled()
    {
        rb.OnEntered -= HandleHit;
        skeleton.OnEnded -= HandleEnd;
    }

    public void Launch(Vector3 direction, float force, Vector3 from)
    {
        if (_shotSound.Length > 0)
            AudioController.PlaySound(Utils.GetRandomElement(_shotSound));
        curSkin = Utils.GetRandomElement(possibleSkins);
        Owner.Position = from;
        (rb.IsKinematic, rb.Velocity, rb.Gravity, rb.Enabled) = (false, default, 1 - gravitNagation, true);
        (isExplode, IsLaunched) = (false, true);
        // The last burst left the ball kinematic, so that is undone before the push, and the old
        // speed is cleared so that the push alone counts. A gravitNagation of 0.25 leaves it 0.75
        // of gravity.
        rb.Push(direction * force);

        SceneObject look = skeleton.Owner;
        look.Active = true;
        look.KillTweens();
        look.LocalScale = new Vector3(_sizeAtFirst);
        // Growing from 0.16 to 2 over its whole life makes it seem to come from the muzzle near
        // the eye.
        look.ScaleTo(_sizeAtLast, liveTime);
        skeleton.SetSkin(curSkin.GetCalmSkin);
        skeleton.Play(Body, calmAnimation, loop: true, fade: 0);
        // An old timer would burst this flight too early.
        this.TryToStopEnumerator(_life);
        _life = this.DelayedCall(liveTime, () => Explosion(intoWater: false));
    }

    public void Explosion(bool intoWater)
    {
        if (isExplode)
            return;

        isExplode = true;
        (rb.IsKinematic, rb.Velocity) = (true, default);
        this.TryToStopEnumerator(_life);
        skeleton.Owner.KillTweens();
        if (intoWater)
        {
            AudioController.PlayOnce(_missSound);
            skeleton.Owner.Active = false;
            splash.Play();
            // The fruit is hidden at once but stays launched until the longest-lived drops are
            // gone, so a new shot cannot take it while its splash still plays.
            this.Wait(splash.Life.Max, Rest);
            return;
        }

        AudioController.PlayOnce(_hitSound);
        // A burst close to the muzzle would be too small to see: at 0.4 it is raised to 1, at 1.6
        // it stays.
        skeleton.Owner.LocalScale = new Vector3(Math.Max(1, skeleton.Owner.LocalScale.X));
        skeleton.SetSkin(curSkin!.GetExplosionSkin);
        skeleton.Play(Body, explodeAnimation, fade: 0);
    }

    private void HandleHit(DepthZone zone)
    {
        // Zones without a HitBox are flown through, and a fruit that has burst strikes nothing
        // more.
        if (isExplode || zone.Owner.Get<HitBox>() is not { } hit)
            return;

        Explosion(hit.GetHitGroup == HitBox.HitGroups.water);
        if (hit.GetHitGroup != HitBox.HitGroups.monster || zone.Owner.GetAbove<Monster>() is not { } monster)
            return;

        // Asked before TakeDamage, which clears IsInteractible on the last hit and would cost that
        // hit its splash. A sleeping shell is alive but not interactible, so it takes the hit
        // without one.
        if (monster is { IsAlive: true, IsInteractible: true })
            hit.Splash(curSkin!.GetSplashColor);
        monster.TakeDamage();
    }

    private void HandleEnd(int track, string motion)
    {
        if (motion == explodeAnimation)
            Rest();
    }

    /// <summary>
    /// Clearing IsLaunched is what offers the fruit to TryGetCannonBall again.
    /// </summary>
    private void Rest()
    {
        IsLaunched = false;
        rb.Enabled = false;
        skeleton.Owner.Active = false;
    }
}
