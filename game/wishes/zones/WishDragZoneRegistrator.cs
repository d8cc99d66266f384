/*
 * Registers the circle with the WishDragController on the first frame and at each later enabling,
 * and takes it out again on disabling.
 */
namespace Leaflock.Game;

/// <summary>Lists a circle with the scene's as long as it is there.</summary>
public sealed class WishDragZoneRegistrator : Component
{
    internal WishDragZone? _wishDrag;
    private bool _hasStarted;

    protected override void OnConfigure() => _wishDrag ??= Owner.Get<WishDragZone>();

    protected override void OnEnabled()
    {
        // At the first enabling the controller may not have set its Instance yet, so that
        // registration is left to OnFirstFrame.
        if (_hasStarted)
            Register();
    }

    protected override void OnFirstFrame()
    {
        _hasStarted = true;
        if (_wishDrag is null)
            Log.Error($"{Owner.Name} has no circle to register", this);
        Register();
    }

    protected override void OnDisabled()
    {
        if (_wishDrag is not null)
            WishDragController.Instance.Alive()?.RemoveUnregisterZone(_wishDrag);
    }

    private void Register() => WishDragController.Instance.Alive()?.AddRegisterZone(_wishDrag);
}
