namespace Leaflock.Game;

/// <summary>Lists a wish with the scene's launcher as long as it is there.</summary>
public sealed class WishRegistrator : Component
{
    internal WishBase? wishBase;
    private bool _hasStarted;

    protected override void OnConfigure() => wishBase ??= Owner.Get<WishBase>();

    protected override void OnEnabled()
    {
        if (_hasStarted)
            Register();
    }

    protected override void OnFirstFrame()
    {
        _hasStarted = true;
        if (wishBase is null)
            Log.Error($"Wish NULL! {Owner.Name}", this);
        Register();
    }

    protected override void OnDisabled()
    {
        if (wishBase is not null)
            WishController.Instance.Alive()?.RemoveUnregisterWish(wishBase);
    }

    private void Register()
    {
        if (wishBase is not null)
            WishController.Instance.Alive()?.AddRegisterWish(wishBase);
    }
}
