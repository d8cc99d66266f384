namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>Knows what can be bought behind a button of the shop's choice.</summary>
public sealed class HolderTypeFurnitureButton : Component
{
    internal RoomType roomType;
    internal List<FurnitureType> floorFurnitureTypes = [];
    internal List<FurnitureType> wallFurnitureTypes = [];
    internal ChangerImageButton changerImageButton = null!;

    public RoomType RoomType => roomType;
    public IReadOnlyList<FurnitureType> FloorFurnitureTypes => floorFurnitureTypes;
    public IReadOnlyList<FurnitureType> WallFurnitureTypes => wallFurnitureTypes;
    public ChangerImageButton ChangerImageButton => changerImageButton;

    protected override void OnConfigure() => changerImageButton ??= Owner.Get<ChangerImageButton>()!;

    /// <summary>What hangs fits the walls of its own room only.</summary>
    internal bool Has(FurnitureType type, RoomType room) =>
        floorFurnitureTypes.Contains(type) || wallFurnitureTypes.Contains(type) && roomType == room;
}
