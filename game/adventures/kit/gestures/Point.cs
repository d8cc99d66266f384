/*
 * Reports when the pointer touches it and shows itself locked or lit. The touch only switches off
 * the collider and raises OnPointComplete; lighting up is left to whoever calls Unlock. Initialize
 * has to come first, since the other calls use the collider it finds.
 */
using System.Numerics;

namespace Leaflock.Game.TrickGestureSpace;

/// <summary>A point of a figure: it lights up when the pointer comes to it, and goes soon afterwards.</summary>
public sealed class Point : Component
{
    private const float Staying = 0.5f;

    internal Host.Particles? unlockEffect;
    internal Sprite mainSprite = null!;
    internal Color disableColor = Color.White;
    internal Color activeColor = Color.White;
    private Collider thisCollider = null!;
    private Tween? _leaving;

    public event Action<Point>? OnPointComplete;

    public Vector3 GetPosition => Owner.Position;

    /// <summary>
    /// The collider is the only record of being reached: Disable marks the point, Enable clears it.
    /// </summary>
    public bool IsReached => !thisCollider.Enabled;

    public void Initialize()
    {
        thisCollider = Owner.Get<Collider>()!;
        Owner.Active = true;
    }

    public void Lock()
    {
        // A departure still pending from Unlock would hide the point after it was locked again.
        _leaving?.Kill();
        Enable();
        mainSprite.Tint = disableColor;
        if (!unlockEffect.IsAlive())
            return;

        unlockEffect.Stop();
        unlockEffect.Owner.Active = false;
    }

    public void Unlock()
    {
        if (unlockEffect.IsAlive())
        {
            unlockEffect.Owner.Active = true;
            unlockEffect.Play();
        }

        // The wave that shows the way may be just here.
        mainSprite.Owner.KillTweens();
        mainSprite.Tint = activeColor;
        _leaving = Owner.After(Staying, () => Owner.Active = false);
    }

    public void Enable() => thisCollider.Enabled = true;

    public void Disable() => thisCollider.Enabled = false;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Owner.Name != Pointer.ObjectName || !thisCollider.Enabled)
            return;

        // Before the event, so that listeners already find IsReached true and a second touch is
        // not reported.
        Disable();
        OnPointComplete?.Invoke(this);
    }
}
