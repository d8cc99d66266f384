using System.Numerics;

namespace Leaflock.Game;

/// <summary>Lets a finger that rests on a piece of furniture pick it up, and sees to where it ends.</summary>
public sealed partial class ProductGridPlacerMouseDrag : BlockerMonoBase
{
    private const string SFX_ON_FULLY_PLACED = "SFX_on_product_placed";
    private const string SFX_ON_FAIL_PLACED = "SFX_click_3";
    private const string SFX_ON_START_DRAG = "SFX_start_drag_product";
    private const string SFX_ON_CLICK = "SFX_click_7";
    private const string SFX_ON_BEGAN_ON_Me = "SFX_click_2";
    private const string FreePlay = "GameLoopIsActive";
    private const int KeepsLastSpot = 2;

    internal StartDragType _startDragType;
    internal MouseDrag _mouseDrag = null!;
    internal ProductGridPlacer _productGridPlacer = null!;
    internal ProductGO _productGO = null!;
    internal SceneObject? _moveIcon;
    internal ITemplate<SceneObject>? _srcDragImage;

    /// <summary>Where it fitted last, in this drag or an earlier one.</summary>
    internal GridArea? _gridArea;
    internal Vector3 _lastPosition;

    /// <summary>It has taken the right to be the only piece on its way.</summary>
    internal bool _isDragging;

    public static event Action<ProductGridPlacerMouseDrag>? OnSEndDrag;

    public enum StartDragType { DragAfterHold, DragImmediate }

    public ProductGO productGO => _productGO;

    /// <summary>A ghost draws it to itself, wherever it is let go.</summary>
    internal bool IsAwaited { get; set; }

    protected override void OnConfigure()
    {
        _mouseDrag ??= Owner.Get<MouseDrag>()!;
        _productGridPlacer ??= Owner.Get<ProductGridPlacer>()!;
        _productGO ??= Owner.Get<ProductGO>()!;
    }

    /// <summary>Only a finger that rested on it may take it; whoever gets up from a chair would let any press have it.</summary>
    protected override void OnInitialized() => _mouseDrag._isOnlyHandedOver = true;

    protected override void OnEnabled()
    {
        _mouseDrag.OnTouchDragUpdate += LastCanPlacePosition;
        _mouseDrag.OnDragEnd += _mouseDrag_OnDragEnd;
        _productGridPlacer.OnFullyPlaced += _productGridPlacer_OnFullyPlaced;
    }

    protected override void OnFirstFrame()
    {
        // Rises with the picture.
        _moveIcon = _srcDragImage?.SpawnObject(Owner.Find("_visualTrans") ?? Owner);
        if (_moveIcon is not null)
            _moveIcon.LocalScale = default;
    }

    protected override void OnFrame()
    {
        // Let go while nobody was allowed to touch it.
        if (_isDragging && _mouseDrag.HasLostFinger)
            Ended(null);
    }

    protected override void OnDisabled()
    {
        _mouseDrag.OnTouchDragUpdate -= LastCanPlacePosition;
        _mouseDrag.OnDragEnd -= _mouseDrag_OnDragEnd;
        _productGridPlacer.OnFullyPlaced -= _productGridPlacer_OnFullyPlaced;
        ForgetDrag();
    }

    public void SetStartDragType(StartDragType type) => _startDragType = type;

    /// <summary>At each step of the finger: would it fit here?</summary>
    public void LastCanPlacePosition(MouseDrag drag)
    {
        foreach (GridArea grid in _productGridPlacer.FindGrids())
            if (_productGridPlacer.TryFit(grid) && _productGridPlacer.IsGridTypeCorrect(grid))
                (_gridArea, _lastPosition) = (grid, Owner.Position);
    }

    public void _mouseDrag_OnDragEnd(MouseDrag drag, Collider[] hits)
    {
        _productGridPlacer.SetNotIsPlacedItem();
        if (_productGO.IsBeingDeleted)
        {
            OnSEndDrag?.Invoke(this);
            return;
        }

        UIProductCollectionPanel? inventory = UIProductCollectionPanel.Instance.Alive();
        if (inventory?.Covers(drag.FingerPlace) == true && Trash.Takes(_productGO))
        {
            Trash.Instance.Alive()?.DeleteItem(_productGO);
            OnSEndDrag?.Invoke(this);
            return;
        }

        // Behind the inventory nobody would find it again.
        bool isSeen = inventory?.Covers(Owner.Place) != true;
        if (isSeen)
            TryPlaceItem();
        if (_productGridPlacer.IsPlacedItem)
            return;

        if (isSeen && Prefs.GetInt(FreePlay) == 1 && GameRemoteConfig.GetValue(ConfigKey.AB_furniture_move) == KeepsLastSpot && (TryPlaceBeside() || TryPlaceInLastPossible()))
            return;

        if (!IsAwaited)
            ReturnBackObject(drag);
        OnSEndDrag?.Invoke(this);
    }

    public void _productGridPlacer_OnFullyPlaced(ProductGridPlacer placer) => _mouseDrag.StoreAgainDefaultPosition();

    public void TryPlaceItem()
    {
        foreach (GridArea grid in _productGridPlacer.GetCastGrids())
            if (_productGridPlacer.TryPlace(grid))
                TellPlaced();
    }

    public bool TryPlaceInLastPossible()
    {
        if (!_gridArea.IsAlive() || !_productGridPlacer.TryPlaceInLastPossible(_gridArea, _lastPosition))
            return false;

        TellPlaced();
        return true;
    }

    private bool TryPlaceBeside()
    {
        if (IsAwaited || !_productGridPlacer.TryPlaceBeside())
            return false;

        TellPlaced();
        return true;
    }

    /// <summary>Glides home. What has no home yet goes back to where it came from.</summary>
    public void ReturnBackObject(MouseDrag drag)
    {
        AudioController.PlaySound(SFX_ON_FAIL_PLACED);
        _productGridPlacer.GlideHome(drag.DefPosition.Alive()?.Place ?? Owner.Place);
    }

    private void TellPlaced()
    {
        _productGridPlacer.SetIsPlacedItem();
        AudioController.PlaySound(SFX_ON_FULLY_PLACED);
        OnSEndDrag?.Invoke(this);
    }
}
