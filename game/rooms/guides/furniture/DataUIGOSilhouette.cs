namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>The piece of furniture that filled a shape. Its fields are saved in this order.</summary>
public sealed class DataUIGOSilhouette
{
    public int ID;
    public bool IsCompleted;
}
