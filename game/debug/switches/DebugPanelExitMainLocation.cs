namespace Leaflock.Game;

/// <summary>The way out of the house for testers.</summary>
public sealed class DebugPanelExitMainLocation : UIPanelBase;
