namespace Leaflock.Game;

/// <summary>What the background of an icon says: owned, wished for, or done.</summary>
public enum ProductUIGOStatus { inInventory, mission, completed }
