namespace Leaflock.Game;

/// <summary>Marks an object whose movements end with it, as all do here.</summary>
public sealed class GlobalTweenKiller : Component;
