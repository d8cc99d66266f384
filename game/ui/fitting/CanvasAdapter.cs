namespace Leaflock.Game;

/// <summary>Lets an interface fit the window's width when it is narrow, its height when it is wide.</summary>
public sealed class CanvasAdapter : Component
{
    internal Canvas? _canvasScaler;

    protected override void OnInitialized()
    {
        _canvasScaler = Owner.Get<Canvas>();
        SetCanvasAspect();
    }

    public void SetCanvasAspect()
    {
        if (!_canvasScaler.IsAlive())
            return;

        // A scene's camera may be created after its interface.
        float aspect = Camera.Main?.Aspect ?? Device.Screen.X / Math.Max(1, Device.Screen.Y);
        _canvasScaler.Match = aspect < _canvasScaler.Reference.X / _canvasScaler.Reference.Y ? 0 : 1;
    }
}
