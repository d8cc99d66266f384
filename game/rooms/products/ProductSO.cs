namespace Leaflock.Game;

/// <summary>What is the same for all copies of a piece of furniture.</summary>
public sealed class ProductSO
{
    internal List<RoomType> _roomTypes = [];

    public IReadOnlyList<RoomType> RoomTypes => _roomTypes;
}
