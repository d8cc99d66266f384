/*
 * Turns a click or a drag on an inventory icon into a piece of furniture in the room. SelectDecor
 * checks whether the icon may be used and hands Click or PullOut to Usable; missions take the
 * overload that ends in CreateForced. All of them first secure an entry in the collection, then
 * build the piece with Instantiate and announce it with TellCreated. After a pull the icon hides
 * and follows its piece through _currentProduct and _isPlaced, until HandleEndOfDrag decides
 * whether the icon has to come back.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

// From the icon to the piece in the room.
public partial class ProductUIGO
{
    private const string SFX_PULLED_OUT = "SFX_start_drag_product";

    /// <summary>Seconds after which a piece that has been let go may be pulled out again.</summary>
    private const float BlockTime = 1;
    private const float PullBy = 26;
    private const float PullTime = 0.5f;
    /// <summary>
    /// Set only between a pull and the end of its drag; null means that no handlers are attached to
    /// a piece.
    /// </summary>
    private ProductGO? _currentProduct;
    /// <summary>
    /// Set by the placer's event during the drag and read once when the drag ends.
    /// </summary>
    private bool _isPlaced;
    private Routine? _unblocking;
    private Pointer? _pointer;
    private Tween? _pull;

    private static bool IsPinching => TouchZoomController.Instance.Alive() is { isPinching: true };

    /// <summary>That finger will carry the piece, whatever other fingers do.</summary>
    public void OnPointerDown(Pointer pointer) => _pointer = pointer;

    public override void SelectDecor(SelectionType selectionType)
    {
        if (Blocked || IsPinching || _createDisabled)
            return;

        // While one piece is being dragged, a second can't be pulled out; a click is not held back
        // by that.
        if (selectionType == SelectionType.Drag && !ProductUIGODragManager.IsDragNow)
            Use(PullOut);
        else if (selectionType == SelectionType.Click && !_ignoreClick)
            Use(Click);
    }

    /// <summary>For missions, which put furniture up by themselves.</summary>
    public void SelectDecor(SelectionType selectionType, out ProductUIGO? productUIGO, out ProductSO? productSO, out ProductParamSE? paramSE, out ProductGO? productGO)
    {
        (productUIGO, productSO, paramSE, productGO) = (null, null, null, null);
        // A click only adds the entry to the collection and leaves all four results null. Other
        // types return this icon and its data in any case, but productGO stays null if Usable is
        // missing or no piece could be made.
        if (selectionType == SelectionType.Click)
        {
            if (!_ignoreClick)
                Use(TakeIntoCollection);
            return;
        }

        ProductGO? made = null;
        Use(() => made = CreateForced(selectionType));
        (productUIGO, productSO, paramSE, productGO) = (this, ProductSO, _productParamSE, made);
    }

    protected override void OnDisabled()
    {
        Stop(_unblocking);
        // The routine stopped above can no longer remove the blocker, and the icon would come back
        // blocked.
        RemoveBlocker(Owner);
        StopFollowing();
    }

    private void Use(Action use) => Usable?.TryToUse(use, null);

    private void Click()
    {
        TakeIntoCollection();
        if (!_clickCanCreate)
            PullAtPicture();
        else if (Instantiate(SelectionType.Click) is { } product)
            TellCreated(product);
        // Raised for every click that gets here, also when no piece was created.
        OnSelectedByClick?.Invoke(this, ProductSO!, _productParamSE);
    }

    private void PullOut()
    {
        // Comes first because Instantiate initialises the piece with _productParamSE, which this
        // may replace.
        TakeIntoCollection();
        SelectDecorLogic(SelectionType.Drag);
        if (Instantiate(SelectionType.Drag) is not { } product)
            return;

        AudioController.PlaySound(SFX_PULLED_OUT);
        // Listens before TellCreated, so that a placement or an end of the drag caused by a
        // listener is not missed.
        Follow(product);
        if (_animateHideOnCreate)
        {
            // Stays on during the whole drag and for BlockTime after it; IeUnblock or OnDisabled
            // takes it off.
            AddBlocker(Owner, "drag Started");
            Hide();
        }

        TellCreated(product);
        ProductUIGODragManager.SetDragNow(product.Owner);
    }

    /// <summary>
    /// Unlike PullOut it neither blocks the icon nor follows the piece, so the icon does not
    /// reappear by itself when a drag ends.
    /// </summary>
    private ProductGO? CreateForced(SelectionType type)
    {
        TakeIntoCollection();
        SelectDecorLogic(type);
        if (Instantiate(type, isForced: true) is not { } product)
            return null;

        if (_animateHideOnCreate)
            Hide();
        TellCreated(product);
        return product;
    }

    private void TakeIntoCollection()
    {
        // An index of -1 marks an entry that is not in the collection yet. With any other index
        // nothing is added, so pulling the same icon out again makes no second entry.
        if (!_addToCollectionOnCreate || _productParamSE.index != -1)
            return;

        _productParamSE = ProductSO!.ParseProductSE();
        ProductCollection.Add(_productParamSE);
    }

    private ProductGO? Instantiate(SelectionType type, bool isForced = false)
    {
        // Null when the icon has no ProductSO or that gives no instance. The callers then stop
        // before they hide the icon or announce anything.
        if (ProductSO?.CreateProductGOInstance() is not { } product)
        {
            Log.Error($"{Owner.Name} has no piece to put up", this);
            return null;
        }

        // A game that ends before it is put down finds it in the inventory again.
        if (product.ProductGridPlacer is not null)
            _productParamSE.TakeOffSurface();
        product.SetSO(ProductSO).Init(_productParamSE);
        if (type == SelectionType.Drag)
            GiveToFinger(product, isForced);
        return product;
    }

    private void GiveToFinger(ProductGO product, bool isForced)
    {
        // Without a press recorded on this icon, the mouse position has to do.
        Vector2 finger = _pointer?.World ?? Camera.Main!.ToWorld(Stage.Current.Input.MousePlace);

        // Held at its right edge: the finger comes from the right and hides nothing. What hangs has its cells high above its
        // foot, and the finger points at them.
        float right = product.MainSprite?.CalculateRightCenterOffset().X ?? 0;
        float height = product.ProductGridPlacer?.ProductGrid?.Owner.LocalPosition.Y ?? 0;
        // With the finger at (5, 3), a right edge 1 from the origin and cells 2 above the foot,
        // the piece is put at (4, 1).
        product.Owner.Position = new Vector3(finger.X - right, finger.Y - height, 0);
        if (product.MouseDrag is { } drag)
        {
            drag.SetEnableDisableDrag(true, isUseMouseUpEvents: false);
            // The press landed on the icon and not on the piece, so the piece is told of it here
            // and the drag goes on without lifting the finger.
            drag.SimulateMouseDown(_pointer?.Finger);
        }

        if (!isForced)
            product.Owner.Add(new ProductLayerChangerOnCreate());
    }

    private void TellCreated(ProductGO product)
    {
        OnCreated?.Invoke(this, ProductSO!, _productParamSE, product);
        OnSCreated?.Invoke(this, ProductSO!, _productParamSE, product);
    }

    /// <summary>Shows to where it can be pulled.</summary>
    private void PullAtPicture()
    {
        // A pull still running is brought to its end first. Otherwise quick clicks would start the
        // next one from a shifted place, and the picture would wander off.
        _pull.KillIfValid(complete: true);
        _pull = _itemImageTransform?.Owner.PunchPlace(new Vector2(-PullBy, 0), PullTime, 3);
    }

    /// <summary>
    /// The icon is switched off only once the animation is over; HandleEndOfDrag switches it on
    /// again.
    /// </summary>
    private void Hide() => AnimateHide(onComplete: () => Owner.Active = false);

    private void Follow(ProductGO product)
    {
        // Releases an earlier piece, whose end of drag would otherwise be taken for that of the
        // new one.
        StopFollowing();
        (_currentProduct, _isPlaced) = (product, false);
        if (product.MouseDrag is { } drag)
            drag.OnDragEnd += HandleEndOfDrag;
        if (product.ProductGridPlacer is { } placer)
            placer.OnPlaced += HandlePlaced;
    }

    /// <summary>
    /// May be called at any time and repeatedly: without a followed piece it does nothing.
    /// </summary>
    private void StopFollowing()
    {
        if (_currentProduct is not { } product)
            return;

        if (product.MouseDrag is { } drag)
            drag.OnDragEnd -= HandleEndOfDrag;
        if (product.ProductGridPlacer is { } placer)
            placer.OnPlaced -= HandlePlaced;
        _currentProduct = null;
    }

    private void HandlePlaced(ProductGridPlacer placer) => _isPlaced = true;

    /// <summary>
    /// A piece set on free cells has raised OnPlaced, so the icon stays away. One dropped where it
    /// doesn't fit, with no ghost awaited, brings the icon back.
    /// </summary>
    private void HandleEndOfDrag(MouseDrag drag, Collider[] hits)
    {
        // A ghost may still draw it to its place, and what needs no cells stands where it is.
        bool staysInRoom = _isPlaced || _currentProduct is { ProductGridPlacer: null } or { ProductGridPlacerMouseDrag.IsAwaited: true };
        // Must follow the test above: it clears _currentProduct, and on null both patterns would
        // fail.
        StopFollowing();
        _isPlaced = false;
        // Each release starts the wait afresh; an older routine would lift the blocker too early.
        Stop(_unblocking);
        _unblocking = Run(IeUnblock());
        if (staysInRoom)
            return;

        // Has to be active before it can appear, since Hide may have switched it off.
        Owner.Active = true;
        AnimateAppear();
    }

    private IEnumerator IeUnblock()
    {
        yield return Wait.Seconds(BlockTime);
        RemoveBlocker(Owner);
    }
}
