using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Takes furniture back into the inventory.</summary>
public sealed class Trash : Component
{
    private const float ShrinkTime = 0.5f;
    private readonly List<ProductGO> _leaving = [];

    public static event Action<ProductGO>? OnDelete;

    public static Trash? Instance { get; private set; }

    protected override void OnInitialized() => Instance = this;

    /// <summary>Once; a finger that lets go of it may tell several.</summary>
    public void DeleteItem(ProductGO? product)
    {
        if (!product.IsAlive())
        {
            Log.Write("Try to delete NULL obj. Check before delete", this);
            return;
        }

        if (_leaving.Contains(product))
            return;

        _leaving.Add(product);
        product.LetPeopleGo();
        ProductParamSE record = product.ProductParamSE;
        record.productState = ProductParamState.NotPlaced;
        ProductCollection.UpdateParam(record);
        UIProductCollectionPanel.Instance.Alive()?.TryShowAgainItem(record);
        OnDelete?.Invoke(product);
        Run(IeShrink(product));
    }

    private IEnumerator IeShrink(ProductGO product)
    {
        Vector3 whole = product.Owner.LocalScale;
        for (float t = 0; t < 1 && product.IsAlive(); t += Clock.Delta / ShrinkTime)
        {
            product.Owner.LocalScale = whole * (1 - t);
            yield return null;
        }

        _leaving.Remove(product);
        if (product.IsAlive())
            product.Owner.Destroy();
    }
}
