using System.Numerics;

namespace Leaflock.Game;

/// <summary>While a mission decides what the inventory shows, there are no rooms to choose from, and the column takes their place.</summary>
public sealed class RoomsOnlyToChoose : Component
{
    internal UIProductCollectionPanel _panel = null!;
    internal SceneObject _rooms = null!;
    internal Area _column = null!;
    internal UIPanelBase _handle = null!;

    /// <summary>By so much the column is higher then.</summary>
    internal float _rise;

    protected override void OnEnabled() => _panel.OnMissionMode += Switch;

    protected override void OnDisabled() => _panel.OnMissionMode -= Switch;

    private void Switch(bool isMission)
    {
        if (_rooms.Active != isMission)
            return;

        _rooms.Active = !isMission;
        Vector2 up = new(0, isMission ? _rise : -_rise);
        _column.Spot += up;
        _handle.SetShowPosition(_handle.ShownPos + up);
        _handle.SetHidePosition(_handle.HiddenPos + up);
    }
}
