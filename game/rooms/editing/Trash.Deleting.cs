using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

// From the room back into the inventory.
public sealed partial class Trash
{
    private const float ShrinkTime = 0.5f;
    private const string SFX_BINNED = "SFX_product_binned";

    /// <summary>Where things fall in, above its foot.</summary>
    internal float _mouth;

    public static event Action<ProductGO>? OnDelete;

    /// <summary>Once, whoever asks: a finger that lets go of a piece may tell several. What lies in it comes along.</summary>
    public void DeleteItem(ProductGO? product)
    {
        if (!product.IsAlive())
        {
            Log.Error("Try to delete NULL obj. Check before delete", this);
            return;
        }

        if (product.IsBeingDeleted)
            return;

        product.LetPeopleGo();
        if (product.MakeWay is { } makeWay)
        {
            makeWay();
            return;
        }

        foreach (ProductGO piece in product.Owner.GetAllBelow<ProductGO>())
            if (piece == product || piece.ProductParamSE.index != -1)
                PutAway(piece);
        AudioController.PlaySound(SFX_BINNED);
        Run(IeShrink(product.Owner));
    }

    private void PutAway(ProductGO product)
    {
        product.IsBeingDeleted = true;
        product.ProductEditor?.StopEdit();
        foreach (Collider collider in product.Owner.GetAllBelow<Collider>())
            collider.Enabled = false;

        // What takes its place may already be on its way.
        GridAreas.Instance.Alive()?.Free(product);

        // It no longer looks for a place among the others.
        if (product.Owner.Get<ProductOnItsWay>() is { } way)
            way.Enabled = false;

        ProductParamSE record = product.ProductParamSE;
        record.productState = ProductParamState.NotPlaced;
        (record.currentParentIndex, record.parentNameGO) = (-1, "");
        ProductCollection.UpdateParam(record);
        (_uIProductCollectionPanel ?? UIProductCollectionPanel.Instance).Alive()?.TryShowAgainItem(record);
        OnDelete?.Invoke(product);
    }

    private void Swallow(ProductGO product)
    {
        DeleteItem(product);
        if (product.SortingGroup is { } group)
            group.SortingLayer = "UI";
        product.Owner.MoveTo(Owner.Place + new Vector2(0, _mouth * Scale), ShrinkTime);
    }

    private IEnumerator IeShrink(SceneObject product)
    {
        Vector3 whole = product.LocalScale;
        for (float elapsed = 0; elapsed < ShrinkTime; elapsed += Clock.Delta)
        {
            if (!product.IsAlive())
                yield break;

            product.LocalScale = whole * (1 - elapsed / ShrinkTime);
            yield return null;
        }

        if (!product.IsAlive())
            yield break;

        product.LocalScale = default;
        product.Destroy();
    }
}
