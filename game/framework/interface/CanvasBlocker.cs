namespace Leaflock.Game;

/// <summary>Tells everybody when something that covers the game comes and goes.</summary>
public class CanvasBlocker : Component, IPointerClick
{
    public delegate void Callback(bool locked);

    public delegate void ActionCallback();

    public static event Callback? OnCanvasLocked;
    public static event ActionCallback? OnClick;

    public void OnPointerClick(Pointer pointer) => OnClick?.Invoke();

    protected override void OnEnabled() => OnCanvasLocked?.Invoke(true);

    protected override void OnDisabled() => OnCanvasLocked?.Invoke(false);
}
