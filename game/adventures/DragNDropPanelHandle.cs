/*
 * Switches a fixed set of draggable elements on and off with the PullOutElement on the same
 * object. Only its OnShow and OnHide change them here; until the first of these they are left as
 * they are. OnInitialized must have found the panel before OnEnabled subscribes to it.
 */
namespace Leaflock.Game;

/// <summary>What lies in a drawer can be taken only while the drawer is out.</summary>
public sealed class DragNDropPanelHandle : Component
{
    internal DragNDropUI[] _dragNDropElements = [];
    private PullOutElement _panel = null!;

    protected override void OnInitialized() => _panel = Owner.Get<PullOutElement>()!;

    protected override void OnEnabled()
    {
        _panel.OnShow += HandleShow;
        _panel.OnHide += HandleHide;
    }

    protected override void OnDisabled()
    {
        _panel.OnShow -= HandleShow;
        _panel.OnHide -= HandleHide;
    }

    private void HandleShow(PullOutElement panel) => SetActive(true);

    private void HandleHide(PullOutElement panel) => SetActive(false);

    private void SetActive(bool isActive)
    {
        foreach (DragNDropUI element in _dragNDropElements)
            element.IsActive = isActive;
    }
}
