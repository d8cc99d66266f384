namespace Leaflock.Game.Scripts.DEMO;

/// <summary>A panel that only slides in and out.</summary>
public sealed class DemoUIPanelScroll : UIPanelBase;
