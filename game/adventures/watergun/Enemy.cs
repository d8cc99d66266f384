/*
 * Runs a robot's whole outing, from being switched on to being back in cover. OnEnabled resets it
 * and starts IeShow, which walks it out and calls ShootLater; the throw that follows ends in
 * HideEnemyWithDelay, and IeHide walks it back and raises OnHidden. TakeDamage can break in before
 * the way back, either putting the throw off or calling KillEnemy. The routine and tween fields
 * hold what is pending, so that a later step can cancel it.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game.WaterGun;

/// <summary>
/// A robot of cardboard. Each time it is switched on it comes out of its cover, throws a water balloon and goes back. Water
/// makes it forget the throw, and enough of it sends it home.
/// </summary>
public sealed partial class Enemy : Component
{
    private const int Body = 0, InAir = 20, Skins = 5;
    private const float Walking = 1, Letting = 0.85f, Beaten = 0.4f, Small = 0.2f;

    internal Puppet _enemySkeleton = null!;
    internal string _walkingAnimationName = "walk", _idleAnimationName = "Idle";

    /// <summary>Behind the cover, and where it throws.</summary>
    internal float _startPosition, _endPosition;
    internal float _shootingDelay = 1, _shootingDuration = 1;
    internal float _health = 1;

    /// <summary>In its hands while it shoots.</summary>
    internal SceneObject? _gun;
    internal Particles? _waterStream;
    internal ITemplate<Ball> m_BallGO = null!;
    internal SceneObject m_BalParent = null!;
    internal int _sortingLayer;
    /// <summary>
    /// Taken once at the start; IeShow restores it because IeHide leaves the robot mirrored.
    /// </summary>
    internal Vector3 _localScale;
    internal Ball? _ball;
    internal BoxCollider _touched = null!;
    internal SoundChoice? _hitSound;
    private Routine? _show, _shoot, _hide;
    private Tween? _shootLater, _throwLater, _hideLater;

    /// <summary>A balloon has left its hand.</summary>
    public event Action<Ball>? OnThrow;

    /// <summary>It is back behind its cover.</summary>
    public event Action<Enemy>? OnHidden;

    public float MaxHealth => _health;
    /// <summary>
    /// ResetEnemy fills it on switching on, so a value carried over has to be set after that, as
    /// WaterFight does.
    /// </summary>
    public float CurrHealth { get; internal set; }
    /// <summary>
    /// True from the first step back, not only once it has arrived, so TakeDamage refuses hits on
    /// the way.
    /// </summary>
    public bool Hidden { get; private set; }

    protected override void OnInitialized()
    {
        _enemySkeleton ??= Owner.Get<Puppet>()!;
        _localScale = Owner.LocalScale;
    }

    protected override void OnEnabled()
    {
        ResetEnemy();
        _touched.Enabled = true;
        _show = Run(IeShow());
    }

    protected override void OnDisabled()
    {
        _shootLater?.Kill();
        _throwLater?.Kill();
        _hideLater?.Kill();
    }

    protected override void OnDestroyed() => (OnThrow, OnHidden) = (null, null);

    /// <summary>Tells whether it counted.</summary>
    public bool TakeDamage(float damage)
    {
        if (Hidden || CurrHealth <= 0)
            return false;

        // The throw is called off, but a balloon still in the hand stays there for the next one.
        StopThrow();
        StopShooting();
        CurrHealth -= damage;
        RoomSounds.Instance.Play(_hitSound);
        // At the end position it goes back to idling after the hit, anywhere else to walking.
        string before = Owner.LocalPosition.X == _endPosition ? _idleAnimationName : _walkingAnimationName;
        _enemySkeleton.Play(Body, "WaterGunHit");
        _enemySkeleton.Queue(Body, before, loop: true);
        if (CurrHealth <= 0)
            KillEnemy(Beaten);
        else if (Owner.IsActive)
            ShootLater();
        return true;
    }

    public void KillEnemy(float delay)
    {
        StopThrow();
        _hideLater?.Kill();
        // Ends the walk out wherever it has got to; IeHide starts from there.
        Stop(_show);
        Owner.KillTweens();
        HideEnemyWithDelay(delay);
    }

    /// <summary>
    /// The latest call counts: a beating hit with 0.4 seconds replaces the 1 second set after a
    /// throw.
    /// </summary>
    public Tween HideEnemyWithDelay(float seconds)
    {
        _shootLater?.Kill();
        _hideLater?.Kill();
        return _hideLater = Owner.After(seconds, () =>
        {
            if (Owner.IsActive)
                _hide = Run(IeHide());
        });
    }

    public void StopShooting()
    {
        _waterStream?.Stop();
        ShowGun(false);
    }

    public void ResetEnemy()
    {
        (CurrHealth, Hidden) = (_health, false);
        StopThrow();
        _hideLater?.Kill();
        Stop(_hide);
        ShowGun(false);
        _waterStream?.Stop(clear: true);
    }

    public void RotateEnemy() => Owner.LocalScale *= new Vector3(-1, 1, 1);

    private void ShowGun(bool isShown)
    {
        if (_gun is not null)
            _gun.Active = isShown;
    }

    private IEnumerator IeShow()
    {
        CreateBall();
        Owner.LocalScale = _localScale;
        _enemySkeleton.Play(Body, _walkingAnimationName, loop: true);
        yield return Owner.MoveXTo(_endPosition, Walking, local: true).Eased(Ease.Linear);

        _enemySkeleton.Queue(Body, _idleAnimationName, loop: true);
        ShootLater();
    }

    private IEnumerator IeHide()
    {
        // A hit during the wait may have planned another throw, which must not begin once the
        // robot turns its back.
        Stop(_shoot);
        _shootLater?.Kill();
        Hidden = true;
        _touched.Enabled = false;
        _enemySkeleton.Play(Body, _walkingAnimationName, loop: true);
        RotateEnemy();
        yield return Owner.MoveXTo(_startPosition, Walking, local: true).Eased(Ease.Linear);

        _enemySkeleton.Play(Body, _idleAnimationName, loop: true);
        OnHidden?.Invoke(this);
    }
}
