namespace Leaflock.Game;

/// <summary>Guides the player through the furnishing of each room. Only declared: no scene has it.</summary>
public abstract class InitFurnitureTarget : Component
{
    public abstract void Launch();
}
