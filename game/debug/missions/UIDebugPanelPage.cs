namespace Leaflock.Game;

/// <summary>One of the pages of the missions panel.</summary>
public class UIDebugPanelPage : Component;
