/*
 * Keeps one coin that is used again and again: Spawn puts it somewhere with an amount, and a tap
 * reports that amount and hides the coin. IsFree, the collider and the Active switch change
 * together in Activate and Disable, so a coin that Disable has freed can neither be seen nor
 * tapped.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A big coin in the house. A tap offers an advertisement that pays it.</summary>
public sealed class AdsCoin : Component, IClickAsButtonOnMe
{
    internal BoxCollider _collider = null!;
    internal AdsCoinAnimator _animator = null!;
    private int _adsCoinsAmount;

    public event Action<int>? OnMouseUpAsButtonClick;

    /// <summary>Hidden, until it is put somewhere.</summary>
    public bool IsFree { get; private set; } = true;

    protected override void OnConfigure()
    {
        // A field that is already set is kept; only an empty one is looked up.
        _collider ??= Owner.Get<BoxCollider>()!;
        _animator ??= Owner.GetBelow<AdsCoinAnimator>(alsoInactive: true)!;
    }

    protected override void OnInitialized()
    {
        _animator._rootToAnimate.LocalScale = Vector3.Zero;
        Disable();
    }

    public void ClickAsButtonOnMe(FingerData fingerData)
    {
        ButtonClickSound.Play();
        OnMouseUpAsButtonClick?.Invoke(_adsCoinsAmount);
        _animator.StopIdle();
        // Free again at once, whatever comes of the advertisement; the amount was handed out
        // before.
        Disable();
    }

    public void Spawn(Vector3 at, int amount)
    {
        Activate(at);
        _animator.AnimateAppear();
        _animator.AnimateIdle();
        _adsCoinsAmount = amount;
    }

    public void Activate(Vector3 at)
    {
        IsFree = false;
        EnableCollider(true);
        Owner.Position = at;
        Owner.Active = true;
    }

    public void Disable()
    {
        IsFree = true;
        EnableCollider(false);
        Owner.Active = false;
    }

    public void EnableCollider(bool enable) => _collider.Enabled = enable;
}
