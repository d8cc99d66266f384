/*
 * Sends a tap on the piece one of two ways, depending on whether the shelf's cloud last reported
 * itself shown. With no cloud up, listeners of OnProductSelected get the piece and its shelf;
 * otherwise the tap is passed to the cloud.
 */
namespace Leaflock.Game;

/// <summary>Lets a piece on a platform feel the tap.</summary>
public sealed class ProductGOShop : Component, IClickAsButtonOnMe
{
    internal ProductGO _productGO = null!;
    internal InputListener _inputListener = null!;
    internal Shelf _shelf = null!;
    private bool _canBeUsedAsShelfCloud;

    public event Action<ProductGOShop, Shelf>? OnProductSelected;

    protected override void OnConfigure()
    {
        _productGO ??= Owner.Get<ProductGO>()!;
        _inputListener ??= Owner.Get<InputListener>()!;
    }

    protected override void OnEnabled()
    {
        if (_shelf.CloudWish is { } cloud)
            cloud.OnShown += NoteCloud;
    }

    protected override void OnDisabled()
    {
        if (_shelf.CloudWish is { } cloud)
            cloud.OnShown -= NoteCloud;
    }

    /// <summary>While the shelf thinks of the piece, the tap is meant for the cloud.</summary>
    public void ClickAsButtonOnMe(FingerData fingerData)
    {
        if (!_canBeUsedAsShelfCloud)
        {
            OnProductSelected?.Invoke(this, _shelf);
        }
        else
        {
            // A blocked shelf swallows the tap without a sound, and the flag stays set for the
            // next one.
            if (_shelf.Blocked)
                return;

            // One tap uses the cloud up: the next selects the piece, unless the cloud reports
            // itself shown again.
            _canBeUsedAsShelfCloud = false;
            _shelf.ShelfCloud!.OnMouseUpAsButton();
        }

        AudioController.PlaySound("SFX_click_2");
    }

    private void NoteCloud(bool isShown) => _canBeUsedAsShelfCloud = isShown;
}
