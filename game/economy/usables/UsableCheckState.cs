namespace Leaflock.Game;

/// <summary>Whether an item's price counts: as the rules say, not at all, or not at all although it is still shown.</summary>
public enum UsableCheckState { Normal, Disabled, DisabledCheckButVisualEnabled }
