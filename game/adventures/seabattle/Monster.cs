/*
 * Keeps a monster's life in a few flags and a count of hits, moved on by a timer and by the ends
 * of its own motions. Spawn or Init sets it back, DelayShow times Show, and the end of the up
 * motion makes it interactible and raises OnShow. TakeDamage counts down; the end of the last hit
 * motion leads to Death, and the end of the hide motion to Vanish, which frees it. Ended tells the
 * motions apart by name, so those names must differ.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game.SeaBattle;

/// <summary>A sock with button eyes: it waits under water, rises, and sinks when it was hit often enough.</summary>
public class Monster : Component
{
    protected const int Body = 0;

    /// <summary>Its pictures are drawn half as large as they are seen.</summary>
    private const float FullSize = 2, Swelling = 0.35f, Nearer = 0.25f;

    internal Puppet skeleton = null!;
    internal string upAnimation = "up", idleAnimation = "idle", hitAnimation = "hit", hideAnimation = "hide";
    internal SoundClip? _showSound, _hideSound;
    internal SoundChoice? _hitSound;
    internal int pointsCost;
    internal int taps = 1;
    /// <summary>
    /// Hits still needed; Init fills it from taps.
    /// </summary>
    internal int curTaps;
    internal bool canShow = true;

    /// <summary>What a finger may touch, in its own units.</summary>
    internal Rect _outline = new(-0.65f, 0, 1.3f, 2);
    /// <summary>
    /// The one timer for rising. Whoever starts a new one stops the old one first.
    /// </summary>
    private IEnumerator? _rise;

    /// <summary>It has risen.</summary>
    public event Action<Monster>? OnShow;

    public event Action<Monster>? OnDie;

    /// <summary>With the finger's place on the screen.</summary>
    public event Action<Monster, Vector3>? OnTap;

    public int PointsCost => pointsCost;
    /// <summary>
    /// True from Init on, while it is still under water; IsInteractible follows when the up motion
    /// has ended.
    /// </summary>
    public bool IsAlive { get; protected set; }
    public bool IsInteractible { get; protected set; }
    /// <summary>
    /// Set by Spawn and cleared by Disable. Init alone leaves it as it is.
    /// </summary>
    public bool IsSummoned { get; internal set; }

    /// <summary>Whether a finger can mean it.</summary>
    internal virtual bool IsSeen => IsInteractible;

    /// <summary>Barrels and shells lie on the water before anything rises.</summary>
    protected virtual bool IsSeenAtRest => false;

    protected override void OnEnabled() => skeleton.OnEnded += HandleEnd;

    protected override void OnDisabled() => skeleton.OnEnded -= HandleEnd;

    protected override void OnDestroyed() => (OnShow, OnDie, OnTap) = (null, null, null);

    public virtual void Init()
    {
        (IsAlive, IsInteractible, curTaps) = (true, false, taps);
        skeleton.Owner.Active = IsSeenAtRest;
    }

    public void Spawn(Vector3 place)
    {
        IsSummoned = true;
        Owner.Active = true;
        // A timer left from an earlier row would raise it at the wrong moment. This must come
        // before Init, since MonsterShell.Init starts a timer of its own that would be stopped
        // too.
        this.TryToStopEnumerator(_rise);
        Init();
        Owner.Position = place - new Vector3(0, 0, Nearer);
        SceneObject body = skeleton.Owner;
        body.KillTweens();
        body.LocalScale = Vector3.Zero;
        body.ScaleTo(FullSize, Swelling).Eased(Ease.Linear);
    }

    public void Spawn(Vector3 place, float rotation, float scale, float delay)
    {
        Spawn(place);
        Owner.LocalScale = new Vector3(scale, scale, 0);
        Owner.WorldAngle = rotation;
        // Has to follow Spawn, which stops a running timer.
        DelayShow(delay);
    }

    /// <summary>
    /// A later call replaces an earlier one, and a negative delay counts as zero.
    /// </summary>
    public void DelayShow(float seconds)
    {
        this.TryToStopEnumerator(_rise);
        _rise = this.DelayedCall(Math.Max(0, seconds), Show);
    }

    /// <summary>
    /// With taps at 2, the first hit leaves 1 and queues the idle motion. The second leaves 0 and
    /// clears IsInteractible, so further fruit does nothing while the hit motion plays out; IsAlive
    /// stays true until Ended calls Death.
    /// </summary>
    public virtual void TakeDamage()
    {
        if (!IsInteractible)
            return;

        RoomSounds.Instance.Play(_hitSound);
        skeleton.Play(Body, hitAnimation, fade: 0);
        if (--curTaps <= 0)
            IsInteractible = false;
        else
            skeleton.Queue(Body, idleAnimation, loop: true);
    }

    public virtual void Show()
    {
        // It then stays under water, alive but not interactible, until its row lets it go.
        if (!canShow)
            return;

        AudioController.PlayOnce(_showSound);
        SceneObject body = skeleton.Owner;
        body.KillTweens();
        body.Active = true;
        body.LocalScale = Vector3.Zero;
        // Grows exactly as long as the up motion lasts, so size and motion finish together.
        body.ScaleTo(FullSize, skeleton.Duration(upAnimation)).Eased(Ease.Linear);
        PlayThen(upAnimation, idleAnimation);
    }

    public virtual void Death()
    {
        AudioController.PlayOnce(_hideSound);
        // Clears IsAlive, without which Ended would pass over the end of the hide motion and
        // Vanish would not come.
        Die();
        skeleton.Play(Body, hideAnimation);
        skeleton.Owner.ScaleTo(0, skeleton.Duration(hideAnimation)).Eased(Ease.Linear);
    }

    /// <summary>Free for another row at once.</summary>
    public void Disable()
    {
        // Otherwise it could still rise after it was given back. OnDie is not raised here, so one
        // that merely passed by brings no points.
        this.TryToStopEnumerator(_rise);
        (IsSummoned, IsInteractible) = (false, false);
        Owner.Active = false;
    }

    internal virtual void Touch(Vector2 screen) => OnTap?.Invoke(this, new Vector3(screen, 0));

    protected void PlayThen(string once, string loop)
    {
        skeleton.Play(Body, once, fade: 0);
        skeleton.Queue(Body, loop, loop: true);
    }

    protected void Risen() => OnShow?.Invoke(this);

    /// <summary>
    /// The flags fall and the timer stops before OnDie is raised, so listeners meet a monster that
    /// is already dead.
    /// </summary>
    protected void Die()
    {
        (IsAlive, IsInteractible) = (false, false);
        this.TryToStopEnumerator(_rise);
        OnDie?.Invoke(this);
    }

    /// <summary>One of its motions is over.</summary>
    protected virtual void Ended(string motion)
    {
        // A motion's end counts only in the state that fits it: a late end of the up motion cannot
        // make a dead monster interactible again.
        if (motion == upAnimation && IsAlive)
        {
            IsInteractible = true;
            Risen();
        }
        else if (motion == hitAnimation && IsAlive && curTaps <= 0)
        {
            Death();
        }
        else if (motion == hideAnimation && !IsAlive)
        {
            Vanish();
        }
    }

    protected virtual void Vanish() => Disable();

    private void HandleEnd(int track, string motion)
    {
        if (track == Body)
            Ended(motion);
    }
}
