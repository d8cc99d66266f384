namespace Leaflock.Game;

/// <summary>Marks a panel that stands in for another one.</summary>
public sealed class UIShowPanelOnHideOther : Component;
