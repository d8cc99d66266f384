namespace Leaflock.Game;

/// <summary>The goods of one room, as they stand in the shop.</summary>
public sealed class SupermarketLevel : Component
{
    internal List<Shelf> AllShelves = [];

    /// <summary>The view stays inside.</summary>
    internal Sprite Border = null!;
    internal CamParam InitCamParam = null!;

    protected override void OnConfigure() => Owner.GetAllBelow(alsoInactive: true, AllShelves);
}
