using System.Numerics;

namespace Leaflock.Game;

/// <summary>Points at the chosen piece of furniture and offers to put it away. One set of pointer and buttons serves the whole scene.</summary>
public sealed partial class ProductSelectionService : MonoSingleton<ProductSelectionService>, ICoroutineRunner
{
    /// <summary>Seconds without a touch.</summary>
    private const float Patience = 8;
    private const string Deleted = "Blocked because will be deleted!";

    internal SceneObject _pointer = null!;

    /// <summary>What else can be done with it. Its parts are told when editing begins and ends.</summary>
    internal SceneObject _decorUI = null!;
    internal SceneObject _deleteButton = null!;
    internal ProductDeleteSceneButton _deleteSceneButton = null!;
    internal ProductGO? _currentSelectedProduct;
    internal Vector3 _pointerBaseVector = new(0.11952f);
    internal Vector3 _deleteButtonBaseVector = new(0.2167798f);

    /// <summary>The height of half the picture for which all this is meant. From farther away it is drawn larger.</summary>
    internal float _viewSize = 7;
    internal float _buttonRadius = 0.8f;
    private readonly List<Tween> _tweens = [];
    private readonly List<ProductEditableItemBase> _items = [];
    private ProductSelectionDrag _productSelectionDrag = null!;
    private float _idle;

    /// <summary>Where the buttons stay while the chosen piece turns.</summary>
    private (Vector2 Bin, Vector2 Turn)? _held;

    /// <summary>Buttons wait at a piece of furniture. A child that chose it by chance leaves them there, and needs its hints again.</summary>
    internal static bool IsFurnishing =>
        Instance.Alive() is { _currentSelectedProduct: { IsDestroyed: false, ProductEditor.IsEditNow: true } } service && service._idle < Patience;

    protected override void OnAwake()
    {
        _productSelectionDrag = new ProductSelectionDrag(this, Owner);
        _productSelectionDrag.OnCarried += HandleCarried;
        _decorUI.GetAllBelow(alsoInactive: true, _items);
        ResetAllElementsToZeroScale();
    }

    protected override void OnEnabled() => _deleteSceneButton.OnClick += ResponseToClickOnDeleteButton;

    protected override void OnDisabled()
    {
        _deleteSceneButton.OnClick -= ResponseToClickOnDeleteButton;
        _productSelectionDrag.Disable();
        KillAllActiveTweens();
    }

    protected override void OnLateFrame()
    {
        _idle = Stage.Current.Input.Touches.Count > 0 ? 0 : _idle + Clock.Delta;
        StayLarge();
        if (_held is var (bin, turn))
            (_deleteButton.Place, _decorUI.Place) = (bin, turn);
    }

    public void EnableSelection(ProductUponSelectionData data, ProductGO product)
    {
        // What stands outside is planted firmly, and what was built in stays where it is.
        if (product.ProductSO is { RoomTypes: [RoomType.Outdoors, ..] } || product.MouseDrag is null)
            return;

        (_currentSelectedProduct, _held) = (product, null);
        KillAllActiveTweens();
        Offer(data);
        _productSelectionDrag.HandleDrag(product);
    }

    public void DisableSelection(ProductGO product)
    {
        if (product != _currentSelectedProduct)
            return;

        KillAllActiveTweens();
        HideSelectionElements();
        _productSelectionDrag.Disable();
    }

    public void ResponseToClickOnDeleteButton()
    {
        if (!CheckConditionThatProductCanBeDeleted())
            return;

        ProductGO product = _currentSelectedProduct!;
        if (product.WishDragZones is [{ Wish: { } wish }, ..])
            wish.AddBlocker(Owner, Deleted);
        Trash.Instance!.DeleteItem(product);
        HideSelectionElements();
    }

    public bool CheckConditionThatProductCanBeDeleted() =>
        Trash.Instance.IsAlive() && _currentSelectedProduct.IsAlive() && !_productSelectionDrag.IsDraggingNow;

    /// <summary>A tap there is still meant for the chosen piece.</summary>
    internal bool IsButtonAt(Vector2 place) => Stage.Current.Physics.At(place)?.Owner.IsBelow(Owner) == true;

    /// <summary>It may have to give way, and the pointer comes along. The buttons don't: the next tap would meet the bin.</summary>
    internal void FollowTurn(ProductGO product)
    {
        if (product != _currentSelectedProduct)
            return;

        _held = (_deleteButton.Place, _decorUI.Place);
        _productSelectionDrag.Follow();
    }

    private void Offer(ProductUponSelectionData data)
    {
        SetSelectionElements(data);
        ShowSelectionElements();
    }

    /// <summary>In mid-air none of the buttons can be used, and they would hide the cells below.</summary>
    private void HandleCarried(bool isCarried)
    {
        bool hasTurned = _held is not null && !isCarried;
        _held = null;
        if (hasTurned)
            return;

        KillAllActiveTweens();
        if (isCarried)
            HideSelectionElements();
        else if (_currentSelectedProduct.Alive() is { ProductEditor.IsEditNow: true, ProductSO: { } productSO })
            Offer(productSO.ProductUponSelectionData);
    }
}
