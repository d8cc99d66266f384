namespace Leaflock.Game;

/// <summary>Leads the player from a wish for furniture to what fulfils it. Not built yet: it only keeps the wish.</summary>
public sealed class ChangingLogicPanelsABTest : BlockerMonoBase
{
    internal FurnitureType furnitureType;
    internal RoomType roomType;

    public static ChangingLogicPanelsABTest? Instance { get; private set; }

    protected override void OnInitialized() => Instance = this;

    public void SetFurnitureType(FurnitureType type) => furnitureType = type;

    public void SetRoomType(RoomType type) => roomType = type;

    public void TryShowShop() { }
}
