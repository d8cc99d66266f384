namespace Leaflock.Game;

/// <summary>Leaves for the shop, a moment after it was pressed.</summary>
public sealed class UIButtonToShop : UIButtonBase
{
    internal Scenes _scene;

    /// <summary>Seconds of real time.</summary>
    internal float delay;
    private Routine? _delay;

    public override void ButtonPressed() => _delay = DelayedCallHandler.DelayedCall(() => SceneLoader.GoTo(_scene), delay);

    protected override void OnDisabled() => DelayedCallHandler.StopDelayedCall(_delay);
}

/// <summary>Holds the buttons that lead to shops.</summary>
public sealed class UIPanelButtonsToShop : UIPanelBase;
