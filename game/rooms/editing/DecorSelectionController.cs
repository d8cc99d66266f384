/*
 * Links the furniture's editors to the choice of people: when an editor reports a tap, the
 * characters are deselected and then its edit starts. Init attaches the handler to the pieces
 * already there, and the creation event does so for those that come while this is enabled.
 * Disabling detaches both, and enabling brings back only the creation event, so the pieces present
 * wait for Init.
 */
namespace Leaflock.Game;

/// <summary>A tap on a piece of furniture chooses it; a chosen person lets go of all furniture.</summary>
public class DecorSelectionController : Component
{
    internal RoomDecorController? _roomDecorController;
    internal ActiveCharacterController? _activeCharacterController;

    protected override void OnEnabled() => ProductUIGO.OnSCreated += HandleCreated;

    protected override void OnDisabled()
    {
        ProductUIGO.OnSCreated -= HandleCreated;
        foreach (ProductGO product in Products)
            if (product.ProductEditor is { } editor)
                editor.OnClickAsButtonSelected -= HandleSelected;
    }

    /// <summary>
    /// Without a controller the list is empty, so Init called before it is set attaches nothing.
    /// </summary>
    private IReadOnlyList<ProductGO> Products => _roomDecorController?.ProductGOs ?? [];

    public void Init()
    {
        foreach (ProductGO product in Products)
            Listen(product);
    }

    /// <summary>
    /// Goes to each piece, chosen or not. StopEdit is called directly, so OnClickAsButtonDeselected
    /// isn't raised.
    /// </summary>
    public virtual void DisableAllDecor()
    {
        foreach (ProductGO product in Products)
        {
            product.CharacterPointer?.DisablePointer();
            product.ProductEditor?.StopEdit();
        }
    }

    private void Listen(ProductGO product)
    {
        if (product.ProductEditor is not { } editor)
            return;

        // Once, whoever else has told of it.
        editor.OnClickAsButtonSelected -= HandleSelected;
        editor.OnClickAsButtonSelected += HandleSelected;
    }

    private void HandleCreated(ProductUIGO icon, ProductSO productSO, ProductParamSE record, ProductGO product) => Listen(product);

    private void HandleSelected(ProductEditor editor)
    {
        _activeCharacterController.Alive()?.DeselectAllCharacters();
        editor.StartEdit();
    }
}
