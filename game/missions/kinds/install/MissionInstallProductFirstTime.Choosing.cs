using System.Collections;

namespace Leaflock.Game;

// One colour after the other. Until the player has decided, none of them is his: a game that ends before asks again.
public sealed partial class MissionInstallProductFirstTime
{
    private const float FetchTime = 0.2f;

    private ProductGO? _productGOLast;
    private ProductUIGO? _productUIGOLast;
    private bool _isChoosing;

    /// <summary>What was tried last stands where it belongs.</summary>
    private bool _isPlaced;

    private static MoveButtonOnRope? Ok => MoveButtonOnRope.Instance.Alive();

    private IEnumerator IeOffer()
    {
        _isChoosing = true;
        LookAtGhost();

        // This order: changing the mode shows all that is owned once more.
        Panel.MissionModeON(true);
        Panel.HideProducts();
        ShowCells();
        _productVariations.ForEach(Offer);
        yield return Wait.Seconds(1);

        _helperGO.ShowA(0.5f);
        yield return Wait.Seconds(1);

        Panel.ScrollToTop();
        Panel.Show();
        yield return Wait.Seconds(1);
        PointFromPanel();
    }

    private void ProductUIGO_OnCreated(ProductUIGO icon, ProductSO productSO, ProductParamSE record, ProductGO product)
    {
        ProductGO? before = _productGOLast;
        (_productGOLast, _productUIGOLast, _isPlaced) = (product, icon, false);
        Ok?.HideButton();
        if (before.IsAlive())
            Trash.Instance.Alive()?.DeleteItem(before);

        ShowCells();
        _helperGO.ShowA(0.5f);
        _helperGO.InitProductGO(product);
        if (!_forceExecute)
            _fingerDragNDrop.Play(product.Owner, _helperGO.Owner);
    }

    private void _helperGO_OnCompleted(HelperProductGO helperProductGO, ProductGO masterProductGO)
    {
        _isPlaced = true;
        _fingerDragNDrop.Stop();
        Greetings.Cheer();
        if (_forceExecute)
            Accept();
        else
            Ok?.ShowButton(needParticle: true);
    }

    /// <summary>The player has put the piece away that he was trying.</summary>
    private void HandleBinned(ProductGO product)
    {
        if (product != _productGOLast)
            return;

        (_productGOLast, _isPlaced, _forceExecute) = (null, false, false);
        Ok?.HideButton();
        ShowCells();
        _helperGO.ShowA(0.5f);
        PointFromPanel();
    }

    private void MoveButtonOnRope_OnClick()
    {
        if (!_isPlaced || _productUIGOLast is not { } icon)
            return;

        Panel.Hide();
        if (_owned.Contains(icon) || icon.Usable is not { } usable)
        {
            Accept();
            return;
        }

        usable.SetUsableState(UsableCheckState.Normal);
        usable.TryToUse(Accept, Refuse);
    }

    private void Refuse()
    {
        _productUIGOLast!.DisableUsableButLeaveVisual();
        Panel.Show();
        Log.Write($"{Owner.Name}: {_productUIGOLast.ProductSO?.Name} can't be paid", this);
    }

    /// <summary>All of it comes to the disk together: whatever ends the game now, nothing is lost or given twice.</summary>
    private void Accept()
    {
        StopListening();
        Ok?.HideButton();
        Panel.Hide();
        TakeIconsAway();
        _productSO = _productGOLast!.ProductSO;
        Keep(_productGOLast.ProductParamSE);
        MissionSO?.CountPass(this);
        CoinsController.Instance.Alive()?.SpawnCoins(_helperGO.Owner.Place, Reward, immediatelyPickUp: false);
        _ieProcess = Run(IE_EndLogic());
    }

    /// <summary>Without a finger.</summary>
    private void PutUp(ProductUIGO icon)
    {
        icon.SelectDecor(SelectionType.None, out _, out _, out _, out ProductGO? product);
        if (product is null)
            return;

        product.Owner.Place = icon.Owner.PlaceInPicture();
        _helperGO.Fetch(product, FetchTime);
    }

    /// <summary>What was tried last stays, the other colours go.</summary>
    private void Clear()
    {
        TakeIconsAway();
        if (_productGOLast.IsAlive() && !_productGOLast.IsBeingDeleted)
        {
            Keep(_productGOLast.ProductParamSE);
            if (Panel.GetItem(_productGOLast.ProductParamSE) is null)
                Panel.Add(_productGOLast.ProductParamSE); // unseen until the piece is put away
        }

        Panel.MissionModeON(false);
        Panel.ShowHidedProducts();
    }
}
