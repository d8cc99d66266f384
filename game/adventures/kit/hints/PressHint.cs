namespace Leaflock.Game;

/// <summary>On what leads on when it is pressed: whoever leaves it alone sees a hand press it.</summary>
public sealed class PressHint : TapHint
{
    private Button? _button;

    /// <summary>A button that isn't offered yet may be there, too small to be seen.</summary>
    private protected override bool IsNeeded => _button is not { IsRunning: false } and not { Interactable: false } && Owner.WorldScale.X > 0;

    private protected override SceneObject? FindNext() => Owner.IsReachable() ? Owner : null;

    protected override void OnInitialized()
    {
        base.OnInitialized();
        _button = Owner.Get<Button>();
    }

    private protected override void Show(SceneObject next)
    {
        // Whoever goes on playing all the same has seen it, and isn't shown it in each quiet moment.
        Timer.Restart();
        base.Show(next);
    }
}
