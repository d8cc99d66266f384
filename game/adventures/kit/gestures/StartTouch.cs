/*
 * Remembers in isTouch whether a finger came down here, until a frame reports MouseUp, wherever
 * that happens. Taking touches (Enable, Disable) and being seen (Show, Hide) are switched apart
 * from each other.
 */
namespace Leaflock.Game.TrickGestureSpace;

/// <summary>Where a finger has to come down to draw a figure.</summary>
public sealed class StartTouch : TouchManager
{
    internal SceneObject viewTouchZoneObject = null!;

    public bool isTouch { get; internal set; }

    public void Enable() => Enabled = true;

    public void Disable() => Enabled = false;

    public void Show() => viewTouchZoneObject.Active = true;

    public void Hide() => viewTouchZoneObject.Active = false;

    protected override void TouchStart(Host.Pointer gesture) => isTouch = true;

    protected override void OnFrame()
    {
        base.OnFrame();
        if (Stage.Current.Input.MouseUp)
            isTouch = false;
    }
}
