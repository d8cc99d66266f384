namespace Leaflock.Game;

/// <summary>A panel that does nothing but slide.</summary>
public class DefaultMovePanel : UIPanelBase;
