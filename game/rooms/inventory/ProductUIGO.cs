using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>The icon of a piece of furniture. Pulled out of its list it becomes the piece, under the finger.</summary>
public partial class ProductUIGO : PanelDecorItem<ProductSO>, IUsableParamsHandler, IPointerDown
{
    /// <summary>The size for which its picture was drawn.</summary>
    private const float FullSize = 150;

    /// <summary>It only shows the piece: one in the shop, or in the cart.</summary>
    internal bool _createDisabled;
    internal Image _imageBGMain = null!;
    internal Image? _imageShopLogo;

    /// <summary>The very piece for which it stands; a blank one when the player owns none.</summary>
    internal ProductParamSE _productParamSE = new();
    internal bool _ignoreClick;
    internal bool _clickCanCreate;
    internal bool _addToCollectionOnCreate;
    internal bool _animateHideOnCreate = true;
    internal Area? _itemImageTransform;
    internal Area _myRectTransform = null!;
    internal Picture? _spriteBGDefault, _spriteBGMission, _spriteBGCompleted;
    internal SceneObject[] _hideOnComplete = [];
    internal Particles? _particleSystem;
    internal bool _needFixedScale;
    internal Vector3 _fixedScale = Vector3.One;

    /// <summary>In pixels of the interface; no picture gets smaller.</summary>
    internal float _minScaleForLayout = 70;
    private Usable? _usable;

    /// <summary>Class-wide, after the icon's own listeners: the player has put something up.</summary>
    public static event Action<ProductUIGO, ProductSO, ProductParamSE, ProductGO>? OnSCreated;

    public event Action<ProductUIGO, ProductSO, ProductParamSE, ProductGO>? OnCreated;
    public event Action<ProductUIGO, ProductSO, ProductParamSE>? OnSelectedByClick;

    public ProductSO? ProductSO => _decorConfig;
    public ProductParamSE ProductParamSE => _productParamSE;
    public Usable? Usable => _usable ??= Owner.Get<Usable>();
    public bool IsNotPurchased => _createDisabled;
    public bool Completed { get; private set; }

    protected override void OnConfigure()
    {
        base.OnConfigure();
        _imageBGMain ??= Owner.Get<Image>()!;
        _myRectTransform ??= Owner.Get<Area>()!;
    }

    protected override void OnFirstFrame()
    {
        Owner.LocalPosition = Owner.LocalPosition with { Z = 0 };
        Run(IeFitPicture());
    }

    public override void Init(ProductSO item)
    {
        base.Init(item);
        RemoveBlocker(Owner);
        Usable?.Refresh();
    }

    public ProductUIGO InitSE(ProductParamSE record)
    {
        _productParamSE = record;
        return this;
    }

    public ProductUIGO InitClickCanCreate()
    {
        _clickCanCreate = true;
        return this;
    }

    public ProductUIGO InitIgnoreClick()
    {
        _ignoreClick = true;
        return this;
    }

    public ProductUIGO InitDisableCreate()
    {
        _createDisabled = true;
        return this;
    }

    public ProductUIGO InitAnimateHideOnCreate(bool animateHide)
    {
        _animateHideOnCreate = animateHide;
        return this;
    }

    /// <param name="add">Whether a piece that nobody owns yet is the player's once it is put up.</param>
    public ProductUIGO InitIgnoreAddToCollection(bool add)
    {
        _addToCollectionOnCreate = add;
        return this;
    }

    public ProductUIGO InitImageShopLogo(bool show)
    {
        if (_imageShopLogo is not null)
            _imageShopLogo.Enabled = show;
        return this;
    }

    /// <summary>The player doesn't own it yet: it can't be put up, but fetched.</summary>
    public void LeadToShop()
    {
        InitDisableCreate().InitIgnoreAddToCollection(false).InitImageShopLogo(true).DisableUsable();
        Owner.Add(new UIShopTargetSwitchScene()).Init(ProductSO!);

        // The price below it has gone.
        if (_itemImageTransform is { } picture)
            picture.Spot = default;
    }

    public ProductUIGO SetUsableCheckState(UsableCheckState state)
    {
        Usable?.SetUsableState(state);
        Usable?.Refresh();
        return this;
    }

    public ProductUIGO DisableUsable()
    {
        Usable?.Disable();
        Usable?.Refresh();
        return this;
    }

    public ProductUIGO DisableUsableButLeaveVisual() => SetUsableCheckState(UsableCheckState.DisabledCheckButVisualEnabled);

    public ProductUIGO DisableUsableButLeaveVisual(ProductSO productSO)
    {
        SetConfig(productSO);
        return DisableUsableButLeaveVisual();
    }

    public IUsableItem GetParams()
    {
        if (ProductSO is null)
            Log.Write("<color=red>First should set _productSO == null</color>", this);
        return ProductSO!;
    }

    /// <summary>Once it is laid out: wide and high pieces keep within their tile.</summary>
    private IEnumerator IeFitPicture()
    {
        yield return Wait.EndOfFrame;
        if (_itemImageTransform is null)
            yield break;

        Vector2 icon = _myRectTransform.Bounds.Size, picture = _itemImageTransform.Bounds.Size;
        float all = Math.Min(icon.X / FullSize, icon.Y / FullSize), ratio = picture.X / picture.Y;
        Vector2 least = new Vector2(_minScaleForLayout) / picture;
        _itemImageTransform.Owner.LocalScale = _needFixedScale
            ? _fixedScale
            : new Vector3(Vector2.Max(all * new Vector2(Math.Min(ratio, 1), Math.Min(1 / ratio, 1)), least), 1);
    }
}
