using System.Numerics;

namespace Leaflock.Game;

/// <summary>
/// While a mission decides what the inventory shows, or a room tells what it lacks, there are no rooms to choose from, and
/// the column takes their place.
/// </summary>
public sealed class RoomsOnlyToChoose : Component
{
    internal UIProductCollectionPanel _panel = null!;
    internal SceneObject _rooms = null!;
    internal Area _column = null!;
    internal UIPanelBase _handle = null!;

    /// <summary>By so much the column is higher then.</summary>
    internal float _rise;

    /// <summary>The panels in which rooms tell what they lack.</summary>
    internal Scripts.AB_FurnitureTarget.UIPanelsHolder? _wishes;
    private bool _isMission;

    protected override void OnEnabled() => _panel.OnMissionMode += NoteMission;

    protected override void OnFrame()
    {
        bool isAway = _isMission || _wishes?.IsAnyShown() == true;
        if (_rooms.Active == isAway)
            Switch(isAway);
    }

    protected override void OnDisabled() => _panel.OnMissionMode -= NoteMission;

    private void NoteMission(bool isMission)
    {
        _isMission = isMission;
        if (_rooms.Active == isMission)
            Switch(isMission);
    }

    private void Switch(bool isAway)
    {
        // A chosen room that nobody sees any more would hide furniture for no reason.
        if (isAway && !_isMission && _panel._roomTypeBtnsPanel?.Buttons.Any(static room => room.IsPressed) == true)
        {
            _panel._roomTypeBtnsPanel.ResetOtherButtons(null);
            _panel.SortProducts();
        }

        _rooms.Active = !isAway;
        Vector2 up = new(0, isAway ? _rise : -_rise);
        _column.Spot += up;
        _handle.SetShowPosition(_handle.ShownPos + up);
        _handle.SetHidePosition(_handle.HiddenPos + up);
        if (!_isMission && _handle.IsShown)
            _handle.Show();
    }
}
