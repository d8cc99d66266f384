namespace Leaflock.Game;

/// <summary>Marks a canvas of testers.</summary>
public sealed class CanvasDebugPashalEnabler : Component;
