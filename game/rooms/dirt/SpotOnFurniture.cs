using System.Numerics;

namespace Leaflock.Game;

/// <summary>A dirty spot on a worktop goes wherever the worktop is carried.</summary>
public sealed class SpotOnFurniture : Component
{
    internal ProductSO _productSO = null!;

    /// <summary>Seen from the piece.</summary>
    internal Vector2 _place;

    protected override void OnFirstFrame()
    {
        ProductGO? piece = RoomDecorController.Instance.Alive()?.GetProductFirstOrDefault(_productSO);
        if (piece is null)
        {
            Owner.Active = false;
            return;
        }

        Owner.SetParent(piece.Owner, keepPlace: false);
        Owner.LocalPlace = _place;
    }
}
