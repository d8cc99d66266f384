using System.Numerics;

namespace Leaflock.Game;

/// <summary>
/// A piece that stands in a scene from the start. It only marks the place: the piece itself is put up from the record that
/// is made here once, and found again by this object's name ever after.
/// </summary>
public sealed class ProductGOStatic : Component
{
    private const string Ending = "_[Static]";

    internal ProductGO _productGO = null!;
    internal ProductParamSE? _productParamSE;

    /// <summary>The other way round than its kind stands.</summary>
    internal bool _isTurnedRound;

    protected override void OnConfigure()
    {
        _productGO ??= Owner.Get<ProductGO>()!;
        if (!Owner.Name.EndsWith(Ending, StringComparison.Ordinal))
            Owner.Name += Ending;
    }

    protected override void OnInitialized()
    {
        if (_productGO.ProductSO is null)
            Log.Error($"{Owner.Name} has no ProductSO", this);
    }

    protected override void OnFirstFrame() => Owner.Destroy();

    public void Init()
    {
        // What it holds comes with it.
        if (Owner.Parent?.GetAbove<ProductGOStatic>() is not null || _productGO.ProductSO is not { } productSO)
            return;

        _productParamSE = ProductCollection.GetParams().savableParams.Find(record => record.staticNameGo == Owner.Name);
        if (_productParamSE is not null)
        {
            _productGO.SetSE(_productParamSE);
            return;
        }

        _productParamSE = MakeRecord(productSO);
        TakeSurface(_productParamSE, productSO);
        _productGO.SetSE(_productParamSE);
        ProductCollection.Add(_productParamSE);
    }

    private ProductParamSE MakeRecord(ProductSO productSO)
    {
        ProductParamSE record = productSO.ParseProductSE();
        record.isStatic = true;
        record.staticNameGo = Owner.Name;
        record.productState = ProductParamState.Placed;
        record.sceneUsedIn = SceneLoader.GetCurrentScene();
        record.position = Owner.Place;
        if (_isTurnedRound)
            record.AddOrUpdateCustomParam(new ProductTurnCustomParamSE { isTurnedRound = true });
        if (Owner.Parent is { } parent && parent != Stage.Current.Scene)
            record.parentNameGO = parent.Name;
        return record;
    }

    /// <summary>With its type and room: without them the piece would count as not yet placed, and lose its cells.</summary>
    private void TakeSurface(ProductParamSE record, ProductSO productSO)
    {
        if (_productGO.ProductGridPlacer?.ProductGrid?.TryGetCastGridAreas().Find(grid => productSO.RoomGridType.Contains(grid.RoomGridType)) is not { } surface)
            return;

        record.gridAreaName = surface.Owner.Name;
        record.roomGridType = surface.RoomGridType;
        record.roomType = surface.RoomType;
    }
}
