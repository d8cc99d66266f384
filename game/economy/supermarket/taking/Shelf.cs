/*
 * Handles one platform of the shop: taps on its piece, its glitter and pointing hand, and the
 * signals that start a purchase. ShelvesController calls EnteredLogic on the tapped shelf and
 * ExitLogic on the others. EnteredLogic raises OnShelfSelected, on which ProductTakeController and
 * PurchasedState settle the payment and set _purchased. A choice in the cloud goes another way,
 * through OnShelfCloudSelection to OnShelfCloudSelected. While the shelf is Blocked, neither
 * signal goes out.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A platform of the shop with one piece of furniture on it.</summary>
public sealed class Shelf : BlockerMonoBase
{
    public const string PFX_POOL = "2D_Charge_01";
    private const float ViewTime = 1;

    internal ShelfCloud? _shelfCloud;
    internal CloudWish? _cloudWish;
    internal ProductSO? _productSO;
    internal ProductGO? _productGO;
    internal ProductGOShop? _productGOShop;
    internal ShelfPiece? _piece;

    /// <summary>Its piece lies in the cart.</summary>
    internal bool _purchased;

    /// <summary>The particle's own size, and its place above the platform.</summary>
    internal Vector3 _pfxSize = new(0.8f, 0.5f, 0.8f);
    internal Vector3 _pfxFixPosition = new(0, 0.4f, 0);
    private FingerMakeClick? _fingerMakeClick;
    private Pool? _pool;
    private Particles? _pooledPfx;
    /// <summary>
    /// Set by a tap that gets through and cleared by ExitLogic, so only the shelf tapped last gets
    /// its cloud back.
    /// </summary>
    private bool _lastStateBeenShown;

    /// <summary>What its cloud thinks of was chosen.</summary>
    public event Action<Shelf>? OnShelfCloudSelected;

    /// <summary>Somebody takes its piece.</summary>
    public event Action<Shelf>? OnShelfSelected;

    public ShelfCloud? ShelfCloud => _shelfCloud;
    public CloudWish? CloudWish => _cloudWish;
    public ProductSO? ProductSO => _productSO;
    public ProductGO? ProductGO => _productGO;
    public ProductGOShop? ProductGOShop => _productGOShop;
    public ShelfPiece? Piece => _piece;
    public bool Purchased => _purchased;

    protected override void OnConfigure()
    {
        _cloudWish ??= Owner.GetBelow<CloudWish>(alsoInactive: true);
        _shelfCloud ??= Owner.GetBelow<ShelfCloud>(alsoInactive: true);
        _productGO ??= Owner.GetBelow<ProductGO>(alsoInactive: true);
        _productGOShop ??= Owner.GetBelow<ProductGOShop>(alsoInactive: true);
        // Read from _productGO, which therefore has to be looked up first. A product that is
        // already set is kept.
        _productSO ??= _productGO?.ProductSO;
        _piece ??= Owner.Get<ShelfPiece>();
        if (_productGOShop is not null)
            _productGOShop._shelf = this;
    }

    protected override void OnEnabled()
    {
        if (_shelfCloud is not null)
            _shelfCloud.OnShelfCloudSelected += OnShelfCloudSelection;
    }

    protected override void OnFirstFrame()
    {
        if (_productSO is not null)
            _shelfCloud?.Init(_productSO);
    }

    protected override void OnDisabled()
    {
        if (_shelfCloud is not null)
            _shelfCloud.OnShelfCloudSelected -= OnShelfCloudSelection;
    }

    /// <summary>The view glides to it, and its piece is taken.</summary>
    public void EnteredLogic()
    {
        // Asked before Blocked, so a piece in the cart keeps still even while the shelves are
        // locked, and only an unpaid one shakes its head.
        if (_purchased)
            return;

        if (Blocked)
        {
            _piece?.ShakeHead();
            return;
        }

        _lastStateBeenShown = true;
        Base.CameraController.Instance!.MoveTo(_productGO!.Owner, ViewTime);
        CameraObserve.Instance!.AddBlocker(Owner, Owner.Name);
        // The shop may have been left within that second, hence Alive before the blocker is
        // removed.
        this.Wait(ViewTime, () => CameraObserve.Instance.Alive()?.RemoveBlocker(Owner));
        // The payment runs inside this call: when it returns, _purchased is settled.
        OnShelfSelected?.Invoke(this);
        DisableHelper();
    }

    public void ExitLogic()
    {
        _lastStateBeenShown = false;
        _cloudWish?.HideCloud();
    }

    public void TryShowBackLastShown()
    {
        // After a refused payment _purchased is still false, so the cloud may come back.
        if (_lastStateBeenShown && !_purchased)
            _cloudWish?.ShowCloud();
    }

    /// <summary>A hand and some glitter say: this one.</summary>
    public void EnableHelper()
    {
        SwitchPfx(true);
        // Made on first use and kept; later calls play the same hand again.
        _fingerMakeClick ??= Owner.Add(new FingerMakeClick { _abortOnClick = true });
        _fingerMakeClick.Play(_productGO!.Owner);
    }

    public void DisableHelper()
    {
        SwitchPfx(false);
        _fingerMakeClick?.Stop();
    }

    public void SwitchPfx(bool on)
    {
        // Reads as on == (_pooledPfx is not null): the glitter is already as wanted. Switching on
        // twice takes one from the pool, and switching off without one returns nothing.
        if (on == _pooledPfx is not null)
            return;

        _pool ??= PoolManager.GetPoolByName(PFX_POOL);
        if (on)
            TakePfx();
        else
            ReturnPfx(_pooledPfx!);
    }

    private void TakePfx()
    {
        // When the pool gives nothing, _pooledPfx stays null and the next SwitchPfx(true) tries
        // again.
        if ((_pooledPfx = _pool?.GetPooledObject<Particles>()) is not { } glitter)
            return;

        glitter.Owner.SetParent(Owner);
        glitter.Owner.Position = Owner.Position + _pfxFixPosition;
        glitter.Owner.Active = true;
        glitter.Play();
    }

    private void ReturnPfx(Particles glitter)
    {
        glitter.Stop();
        glitter.Owner.Active = false;
        glitter.Owner.SetParent(null);
        // Set after leaving the shelf, so that the size no longer depends on a parent when the
        // glitter is used again.
        glitter.Owner.LocalScale = _pfxSize;
        _pooledPfx = null;
    }

    private void OnShelfCloudSelection(ShelfCloud cloud)
    {
        // The hand and glitter go even when the shelf is blocked; only the event is held back.
        DisableHelper();
        if (!Blocked)
            OnShelfCloudSelected?.Invoke(this);
    }
}
