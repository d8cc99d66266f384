/*
 * Guides the player to drag an owned piece from the inventory panel onto its ghost. IeProcess
 * prepares the panel, camera and cells, then plays the hand from the icon; once a piece is
 * created, ProductUIGO_OnCreated moves the hand to the piece itself and gives it to the ghost. The
 * ghost's completion counts the install and ends the mission, and EndMissionLogic undoes the
 * preparations. ForceExecute goes a shorter way with the same icons and _created. The install
 * count is stored with the product's record, where the start check reads it.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>A piece that was bought waits in the inventory; a hand shows how to drag it onto its ghost.</summary>
public sealed class MissionInstallFromPanel : InstallMission
{
    private const float ViewSize = 5;
    private const float FetchTime = 1;
    private const int HandOrder = 1700;

    internal ProductSO _productSO = null!;
    internal UIProductCollectionPanel? _uIProductCollectionPanel;
    internal FingerDragNDrop _fingerDragNDrop = null!;
    internal bool _needHideOtherProdsInPanel;
    private List<ProductUIGO> _icons = [];
    private ProductGO? _created;
    private bool _isForced;

    private UIProductCollectionPanel Panel => _uIProductCollectionPanel ??= UIProductCollectionPanel.Instance!;

    protected override void OnValidate()
    {
        // The base comes first because it finds _helperGO, from which the product is taken when
        // none was set.
        base.OnValidate();
        _productSO ??= _helperGO.ProductGO.ProductSO!;
        _fingerDragNDrop ??= Owner.Get<FingerDragNDrop>()!;
    }

    private protected override string NameFor(string? product) => product + "__Mis_InstFromPan";

    protected override void OnDestroyed() => StopListening();

    /// <summary>The player owns it, and has never put it up.</summary>
    public bool CheckIsProductPresentAndCanBeInstalled(out string reason)
    {
        reason = "No product in collection";
        if (!ProductCollection.TryGetParams(_productSO, out List<ProductParamSE> records))
            return false;

        foreach (ProductParamSE record in records)
        {
            // One record that was installed or is placed now is enough to refuse. A count of 2
            // gives "false Installed more once 2"; the reason written for a record that passes is
            // overwritten later.
            int count = record.TryGetCustomParam<MissionInstalFromPanelProdCustomParamSE>().count;
            reason = count > 0 ? "false Installed more once " + count : "false productState == ProductParamState.Placed";
            if (count > 0 || record.productState == ProductParamState.Placed)
                return false;
        }

        reason = "OK!";
        return true;
    }

    protected override bool CanBeStartedLogic(out string reason)
    {
        reason = "Busy";
        // While the mission is busy the check isn't run, so the reason stays "Busy".
        return !Busy && CheckIsProductPresentAndCanBeInstalled(out reason);
    }

    protected override void StartMissionLogic()
    {
        (_created, _isForced) = (null, false);
        _ieProcess = Run(IeProcess());
    }

    public override void AbortMission() { }

    /// <summary>The piece flies there by itself; nobody waits for it.</summary>
    public override void ForceExecute()
    {
        // The surface is looked for here with the product's grid types, because the later
        // ShowCells call passes none and only reuses what was found. Without a surface or an icon
        // nothing is forced.
        _gridArea ??= _helperGO.FindSurface(_productSO.RoomGridType);
        ListenToIcons();
        if (_gridArea is null || _icons is not [{ } icon, ..])
            return;

        // Set before SelectDecor, because the piece arrives through ProductUIGO_OnCreated, which
        // in this case only sets it at the icon and leaves ghost and hand alone. A piece the
        // player has already pulled out is used instead of a new one.
        _isForced = true;
        if (!_created.IsAlive())
            icon.SelectDecor(SelectionType.None, out _, out _, out _, out _);
        if (_created is not { } product)
            return;

        ShowCells();
        // Counted here and not on arrival: the mission ends without waiting for the one-second
        // flight, and EndMissionLogic stops listening to the ghost.
        CountInstall(product);
        // A piece still held by the player is taken out of the drag, so that the pointer and the
        // flight don't both move it.
        if (product.MouseDrag is { IsDraggingNow: true } drag)
            drag.SetEnableDisableDrag(false);
        _helperGO.Fetch(product, FetchTime);
        EndMission();
    }

    protected override void EndMissionLogic()
    {
        Stop(_ieProcess);
        StopListening();
        if (_needHideOtherProdsInPanel)
            Panel.MissionModeON(false);
        Panel.ShowHidedProducts();
        // The routine may be stopped during the second in which it holds the blocker, and would
        // then not remove it itself.
        CameraObserve.Instance.Alive()?.RemoveBlocker(Owner);
        _fingerDragNDrop.Stop();
    }

    private IEnumerator IeProcess()
    {
        yield return Wait.EndOfFrame;
        _helperGO.OnCompleted += _helperGO_OnCompleted;
        if (_needHideOtherProdsInPanel)
        {
            // This order: changing the mode shows all that is owned once more.
            Panel.MissionModeON(true);
            Panel.HideProducts();
        }

        ListenToIcons();
        if (_icons is [{ } first, ..])
        {
            // Just the first matching icon is enabled and moved to the top, which is where the
            // panel is scrolled to next.
            Panel.EnableItem(first);
            first.Owner.Index = 0;
        }

        Panel.ScrollToTop();
        LookAtGhost();
        Base.CameraController.Instance.Alive()?.Size(ViewSize, 1);
        CameraObserve.Instance.Alive()?.AddBlocker(Owner, Owner.Name);
        // This call fixes _gridArea with the right grid types; later calls without arguments rely
        // on it.
        ShowCells(_productSO.RoomGridType);
        yield return Wait.Seconds(1);

        CameraObserve.Instance.Alive()?.RemoveBlocker(Owner);
        _helperGO.ShowA(0.5f);
        yield return Wait.Seconds(1);

        if (!Panel.IsShown)
            Panel.Show();
        yield return Wait.Seconds(1);

        // About three seconds have passed by now. If the player has already pulled the piece out,
        // the hand is playing from there and must not be sent back to the icon.
        if (_icons is not [{ } shown, ..] || _created.IsAlive())
            yield break;
        _fingerDragNDrop.Play(shown.Owner, _helperGO.Owner);
        _fingerDragNDrop.ChangeSortingOrder(HandOrder);
    }

    private void ProductUIGO_OnCreated(ProductUIGO productUIGO, ProductSO productSO, ProductParamSE paramSE, ProductGO productGO)
    {
        _created = productGO;
        if (_isForced)
        {
            productGO.Owner.Place = productUIGO.Owner.PlaceInPicture();
            return;
        }

        // The cells are shown afresh, and the hand now starts from the piece, since the player no
        // longer needs the icon.
        ShowCells();
        _fingerDragNDrop.Play(productGO.Owner, _helperGO.Owner);
        _helperGO.InitProductGO(productGO);
    }

    private void _helperGO_OnCompleted(HelperProductGO helperProductGO, ProductGO masterProductGO)
    {
        CountInstall(masterProductGO);
        EndMission();
    }

    private static void CountInstall(ProductGO product)
    {
        // The raised count is written back to the product's record. A count of 0 becomes 1, and
        // from then on CheckIsProductPresentAndCanBeInstalled refuses this product.
        MissionInstalFromPanelProdCustomParamSE record = product.ProductParamSE.TryGetCustomParam<MissionInstalFromPanelProdCustomParamSE>();
        record.count++;
        product.ProductParamSE.AddOrUpdateCustomParam(record);
    }

    private void ListenToIcons()
    {
        // The old icons are let go of before the list is replaced. That makes a second call
        // harmless, as when ForceExecute follows IeProcess: an icon never reports the same piece
        // twice.
        StopListeningToIcons();
        _icons = Panel.GetItems(_productSO);
        _icons.ForEach(icon => icon.OnCreated += ProductUIGO_OnCreated);
    }

    private void StopListeningToIcons() => _icons.ForEach(icon => icon.OnCreated -= ProductUIGO_OnCreated);

    private void StopListening()
    {
        _helperGO.OnCompleted -= _helperGO_OnCompleted;
        StopListeningToIcons();
    }
}
