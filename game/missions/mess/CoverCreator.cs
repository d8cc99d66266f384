using System.Numerics;

namespace Leaflock.Game;

/// <summary>Lays a cover over a piece of furniture that stands in the scene.</summary>
public sealed class CoverCreator : Component
{
    internal ProductSO _productSO = null!;
    internal Cover _cover = null!;

    /// <summary>Seen from the piece.</summary>
    internal Vector3 _coverPosition = new(0, 0, -1);

    protected override void OnFirstFrame()
    {
        if (RoomDecorController.Instance.Alive()?.GetProductFirstOrDefault(_productSO) is not { } product)
        {
            Log.Error("Не найден продукт! " + _productSO.Name, this);
            return;
        }

        _cover.InitCover(product);
        _cover.Owner.SetParent(product.Owner, keepPlace: false);
        _cover.Owner.LocalPosition = _coverPosition;
    }
}
