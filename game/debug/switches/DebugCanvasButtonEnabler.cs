namespace Leaflock.Game;

/// <summary>A button that only feels like one.</summary>
public sealed class DebugCanvasButtonEnabler : UIButtonBase
{
    internal int _counter;

    public override void ButtonPressed() { }
}
