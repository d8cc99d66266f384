namespace Leaflock.Game;

/// <summary>Carries the button of the missions panel, and comes only while there is something to do.</summary>
public sealed class UIPanelButtonShowMissionsPanel : UIPanelBase
{
    internal UIMissionsPanel _uIPanelMain = null!;

    protected override void OnEnabled() => _uIPanelMain.OnChanged += HandleChanged;

    protected override void OnDisabled() => _uIPanelMain.OnChanged -= HandleChanged;

    private void HandleChanged(IReadOnlyList<UIMissionsPanelItemBase> items)
    {
        // Each move is heard, so it only moves when it has to.
        if (items.Count == 0)
            Hide();
        else if (!IsShown)
            Show();
    }
}
