/*
 * Makes the room buttons exclude each other and turns their presses into events about the chosen
 * category. While enabled it listens to each button; HandlePressed first unselects the others and
 * then reads the pressed button's new state to decide which event to raise.
 */
namespace Leaflock.Game;

/// <summary>A row of rooms of which one at most is chosen.</summary>
public class RoomTypeBtnsPanel : Component
{
    internal List<PanelSortingButtonPackType> _panelSortingButtonPackTypes = [];

    public event Action? OnNoOneCategorySelected;
    public event Action<PanelSortingButtonPackType>? OnCategorySelected;
    public event Action<PanelSortingButtonPackType>? OnCategoryDeSelected;

    public IReadOnlyList<PanelSortingButtonPackType> Buttons => _panelSortingButtonPackTypes;

    /// <param name="button">Stays as it is; none unselects all.</param>
    public void ResetOtherButtons(UIButtonBase? button)
    {
        foreach (PanelSortingButtonPackType other in _panelSortingButtonPackTypes)
            if (other != button && other.IsPressed)
                other.ResetSelect();
    }

    protected override void OnConfigure()
    {
        // A list filled beforehand is kept.
        if (_panelSortingButtonPackTypes.Count == 0)
            _panelSortingButtonPackTypes = Owner.GetAllBelow<PanelSortingButtonPackType>(alsoInactive: true);
    }

    protected override void OnEnabled()
    {
        foreach (PanelSortingButtonPackType button in _panelSortingButtonPackTypes)
            button.OnButtonPressed += HandlePressed;
    }

    protected override void OnDisabled()
    {
        foreach (PanelSortingButtonPackType button in _panelSortingButtonPackTypes)
            button.OnButtonPressed -= HandlePressed;
    }

    private void HandlePressed(UIButtonBase pressed)
    {
        PanelSortingButtonPackType button = (PanelSortingButtonPackType)pressed;
        // Unselecting the others raises no event: going from A to B gives only OnCategorySelected
        // for B, while pressing B again gives OnCategoryDeSelected and then
        // OnNoOneCategorySelected.
        ResetOtherButtons(button);
        if (button.IsPressed)
        {
            OnCategorySelected?.Invoke(button);
            return;
        }

        OnCategoryDeSelected?.Invoke(button);
        // Asked after the event, so a button pressed by one of its listeners counts.
        if (!_panelSortingButtonPackTypes.Exists(static other => other.IsPressed))
            OnNoOneCategorySelected?.Invoke();
    }
}
