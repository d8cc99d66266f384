/*
 * Turns a tap into an event for whoever starts the activity. Activate and Deactivate switch the
 * collider and the glow together, so the zone takes taps only while it can be seen to.
 */
namespace Leaflock.Game;

/// <summary>A tap target: while it glows, a tap starts the activity to which it belongs.</summary>
public sealed class WishClickZone : Component, IPointerClick
{
    internal WishBase? _wishBase;
    internal Particles _particleSystem = null!;
    internal Collider _collider = null!;

    public event Action<WishClickZone>? OnWishSelected;

    public WishBase? Wish => _wishBase;

    protected override void OnConfigure()
    {
        _wishBase ??= Owner.GetAbove<WishBase>();
        _particleSystem ??= Owner.GetBelow<Particles>(alsoInactive: true)!;
        _collider ??= Owner.Get<Collider>()!;
    }

    public void Activate()
    {
        _collider.Enabled = true;
        _particleSystem.Play();
    }

    public void Deactivate()
    {
        _collider.Enabled = false;
        _particleSystem.Stop();
    }

    public void OnPointerClick(Pointer pointer)
    {
        // Switched off before the event, so a handler that activates the zone again isn't undone.
        Deactivate();
        OnWishSelected?.Invoke(this);
    }
}
