namespace Leaflock.Game;

/// <summary>
/// A box with a message, and with whatever else is asked of it: a title, a picture, a toggle, a sign of progress, buttons.
/// Each call opens a new one; the newest is the current one.
/// </summary>
public partial class WarningPanel : AgentObject<WarningPanel>, IOrderedView, IPointerClick
{
    private const string TemplatePath = "WarningPanel";
    private const float ClosingTime = 0.5f;
    private const float NeverCloses = -10;

    internal Animator? animator;
    internal Area panel = null!;
    internal Label tigle_text = null!;
    internal Label warning_text = null!;
    internal Toggle toggle = null!;
    internal Label toggle_text = null!;
    internal Image image = null!;
    internal Image? process_indicator;
    internal Button accept_button = null!;
    internal Button cancel_button = null!;
    private Action? click_on_fade;
    private Action<bool>? _onToggle;
    private bool is_empty_prefab;
    private bool endless_process_enabled;
    private float close_delay = 2 * NeverCloses;
    private bool disposed;

    public static bool IsShown => Instance is not null;

    /// <param name="layer_above_fade">Over the cover of scene changes, and outside the order of boxes.</param>
    public static WarningPanel Show(bool layer_above_fade = false, bool isOrderedView = true)
    {
        agent = null;
        if (!CheckUIAgent(TemplatePath, asFirstSibling: !layer_above_fade))
        {
            CheckAgent();
            Instance!.is_empty_prefab = true;
            return Instance;
        }

        WarningPanel box = Instance!;
        if (!layer_above_fade && isOrderedView)
            box.AddView(0);
        box.animator?.SetTrigger("Show");
        return box;
    }

    public static WarningPanel Show(string message, bool layer_above_fade = false, bool isOrderedView = true) =>
        Show(layer_above_fade, isOrderedView).SetMessage(message);

    public static void Hide() => Instance?.HideMessage();

    /// <summary>Closes it after some seconds of real time.</summary>
    public void HideMessage(float delay) => close_delay = delay;

    public void HideMessage()
    {
        if (disposed)
            return;

        disposed = true;
        if (agent == this)
            agent = null;
        if (is_empty_prefab)
        {
            this.RemoveView();
            Destroy();
            return;
        }

        // It is out of sight before it is gone: a tap there must not answer it once more.
        if (Owner.Get<ElementGroup>() is { } controls)
            controls.Interactable = false;
        animator?.SetTrigger("Hide");
        DelayedCallHandler.DelayedCall(Leave, ClosingTime);
    }

    /// <summary>A tap beside its controls.</summary>
    public void OnPointerClick(Pointer pointer) => click_on_fade?.Invoke();

    /// <summary>A newer box covers this one, or has gone.</summary>
    public void OnVisibilityChanged(bool visible)
    {
        if (IsDestroyed)
            return;

        bool wasOn = Owner.Active;
        Owner.Active = visible;
        if (!visible)
            return;

        if (!disposed)
            agent = this;
        if (wasOn)
            return;

        animator?.SetTrigger("Show");
        if (endless_process_enabled)
            Run(new EndlessIndicatorAction(process_indicator!));
    }

    protected override void OnFrame()
    {
        if (close_delay <= NeverCloses)
            return;
        if (close_delay < 0)
            HideMessage();
        close_delay -= Clock.RealDelta;
    }

    private void Leave()
    {
        if (IsDestroyed)
            return;

        this.RemoveView();
        Owner.Destroy();
    }
}
