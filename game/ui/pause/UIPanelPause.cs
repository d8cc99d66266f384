namespace Leaflock.Game;

/// <summary>The game's own pause panel.</summary>
public sealed class UIPanelPause : UIPanelBase;
