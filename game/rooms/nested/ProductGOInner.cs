/*
 * Ties a piece built into other furniture to a saved record, found by the parent's index and the
 * name of its own object. TryInit either hides the built-in piece, because its record exists
 * already, or binds it to a record, reserves its place in the parent and registers it with the
 * room. From then on dragging drives it: the start of a drag frees it from its place, and the end
 * puts it back only if it was dropped on the furniture it came with.
 */
namespace Leaflock.Game;

/// <summary>A piece that came inside another one. It can be taken out, and fits only back into where it came from.</summary>
public sealed class ProductGOInner : Component
{
    internal MouseDrag? _mouseDrag;
    internal ProductGO _productGO = null!;
    internal ProductParamSE? _productParamSE;
    /// <summary>
    /// Set by the holder when it puts the piece into one of its places; null while no holder has
    /// done so.
    /// </summary>
    internal ProductGOInnerPlaceParentHolder? _currentHolder;

    protected override void OnConfigure()
    {
        _mouseDrag ??= Owner.Get<MouseDrag>();
        _productGO ??= Owner.Get<ProductGO>()!;
    }

    protected override void OnEnabled()
    {
        if (_mouseDrag is null)
            return;

        _mouseDrag.OnDragStart += TakeOut;
        _mouseDrag.OnDragEnd += PutDown;
    }

    protected override void OnDisabled()
    {
        if (_mouseDrag is null)
            return;

        _mouseDrag.OnDragStart -= TakeOut;
        _mouseDrag.OnDragEnd -= PutDown;
    }

    public void TryInit(ProductGO parentGO)
    {
        ProductParamSE parent = parentGO.ProductParamSE;
        // An index of -1 can't tell one parent from another, so no record may be tied to it.
        if (!Owner.IsActive || parent.index == -1 || _productGO.ProductSO is not { } productSO)
            return;

        // Once it has a record it is put up from there, wherever the player left it.
        if (ProductCollection.GetParams().savableParams.Exists(record => IsMine(record, parent) && record.nameSO == productSO.Name))
        {
            Owner.Active = false;
            return;
        }

        // Binding comes first: the two calls below write to or pass on the piece's record, which
        // must be the saved one by then.
        InitAsChild(parent);
        parentGO.InnerHolder?.TakeAsItLies(_productGO);
        RoomDecorController.Instance.Alive()?.AddProductOnScene(_productGO.ProductParamSE, _productGO);
    }

    public void InitAsChild(ProductParamSE parentSE)
    {
        if (parentSE.index == -1)
        {
            Log.Write("<color=red> InitAsChild Fail : parentSE.index == -1 </color>", this);
            return;
        }

        if (FindRecord(parentSE) is { } known)
        {
            // Matters for an orphan: if its record names parent 3, which no longer exists, and
            // this parent is 7, it becomes 7, and the next search finds it directly.
            known.defParentIndex = parentSE.index;
            Bind(known);
            return;
        }

        ProductParamSE record = _productGO.ProductSO!.ParseProductSE();
        record.staticNameGo = Owner.Name;
        record.productState = ProductParamState.Placed;
        record.sceneUsedIn = SceneLoader.GetCurrentScene();
        record.position = Owner.Place;
        // The first index remembers where the piece belongs and outlasts being taken out; the
        // second says where it is now and turns -1 when it is freed.
        record.defParentIndex = record.currentParentIndex = parentSE.index;
        record.parentNameGO = parentSE.nameGO;
        record.localPosition = Owner.LocalPlace;
        Bind(record);
        ProductCollection.Add(record);
    }

    private bool IsMine(ProductParamSE record, ProductParamSE parent) =>
        record.defParentIndex == parent.index && record.staticNameGo == Owner.Name;

    /// <summary>The same furniture may be there twice, with a piece of the same name in each. An orphan may be taken over, unless it lives by itself.</summary>
    private ProductParamSE? FindRecord(ProductParamSE parent)
    {
        List<ProductParamSE> all = ProductCollection.GetParams().savableParams;
        return all.Find(record => IsMine(record, parent)) ?? all.Find(record => record.staticNameGo == Owner.Name
            && record.productState == ProductParamState.Placed && !all.Exists(other => other.index == record.defParentIndex) && !IsSomebodys(record));
    }

    private static bool IsSomebodys(ProductParamSE record) =>
        RoomDecorController.Instance.Alive()?.ProductGOs.Any(product => product.ProductParamSE == record) == true;

    private void Bind(ProductParamSE record)
    {
        _productParamSE = record;
        _productGO.SetSE(record);
    }

    private void TakeOut(MouseDrag drag)
    {
        // Empties the place in the holder; Free alone would leave it busy. Free is still needed
        // for a piece that no holder had taken.
        LeaveHolder();
        Free();
    }

    private void PutDown(MouseDrag drag, Collider[] hits)
    {
        _productGO.ProductParamSE.position = Owner.Place;
        Free();
        foreach (Collider hit in hits)
        {
            // With a defParentIndex of 7, only a holder whose furniture has index 7 passes. A
            // holder without furniture yields null, which never equals a number.
            if (hit.Owner.Get<ProductGOInnerPlaceParentHolder>() is not { } holder
                || holder.ProductGO?.ProductParamSE.index != _productGO.ProductParamSE.defParentIndex)
                continue;

            // If each place is busy, Take does nothing and the piece stays free where it was
            // dropped.
            holder.Take(_productGO);
            return;
        }
    }

    private void LeaveHolder()
    {
        _currentHolder.Alive()?.UnTake(_productGO);
        _currentHolder = null;
    }

    private void Free()
    {
        Owner.SetParent(null);
        _productGO.ProductParamSE.currentParentIndex = -1;
        _productGO.ProductParamSE.parentNameGO = "";
    }
}
