/*
 * Starts a countdown of ShownTime seconds when the panel is shown, and hides it at the end.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>Tells that something is still to come, and goes by itself.</summary>
public sealed class DebugSoonPanel : UIPanelBase
{
    private const float ShownTime = 2;

    private Routine? _ieDelay;

    public static DebugSoonPanel? Instance { get; private set; }

    protected override void OnInitialized()
    {
        Instance = this;
        base.OnInitialized();
    }

    protected override void PanelShown()
    {
        // Without this an earlier countdown would cut the new one short: shown at 0 and again at
        // 1.5 seconds, the panel goes at 3.5, not at 2.
        Stop(_ieDelay);
        _ieDelay = Run(IeHide());
    }

    private IEnumerator IeHide()
    {
        yield return Wait.Seconds(ShownTime);
        Hide();
    }
}
