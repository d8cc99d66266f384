namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>The shapes of one room.</summary>
public sealed class UIPanelFurnitureController : UIPanelFurnitureBase;
