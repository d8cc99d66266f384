namespace Leaflock.Game;

/// <summary>Offers an advertisement; nothing can be dragged meanwhile.</summary>
public sealed class PanelRewarded : UIPanelBase, IBlocker
{
    protected override void PanelShown()
    {
        // Whoever closes it at once is faster than its way in.
        if (IsShown)
            Pause.Add(this);
    }

    protected override void PanelStartHide()
    {
        base.PanelStartHide();
        Pause.Remove(this);
    }

    protected override void OnDestroyed() => Pause.Remove(this);
}
