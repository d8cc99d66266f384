namespace Leaflock.Game;

/// <summary>Hangs a canvas in the room, where the main camera sees it and fingers reach it.</summary>
public sealed class UIButtonTimerCanvasCameraSetter : Component
{
    internal Canvas _canvas = null!;

    protected override void OnConfigure()
    {
        _canvas ??= Owner.Get<Canvas>()!;
        _canvas.InWorld = true;
    }
}
