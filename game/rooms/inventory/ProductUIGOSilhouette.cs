/*
 * Holds a shape that counts as filled once a product is set by its ID. InitLoad and SetCompleted
 * lead to the same state: picture, checkmark, flag and remembered product. A tap changes none of
 * that; it nods the shape and hands the types of the first product in the list to the guide, which
 * then tries to show the shop.
 */
using Leaflock.Game.Scripts.AB_FurnitureTarget;

namespace Leaflock.Game;

/// <summary>A pale shape that any of several pieces of furniture fills. A tap shows where to get one.</summary>
public sealed class ProductUIGOSilhouette : Component, IPointerClick
{
    private const float NodTime = 0.4f;

    /// <summary>There from the beginning.</summary>
    internal bool isEnableOnStart;
    internal List<ProductSO> productsSO = [];
    internal Image silhouetteImage = null!;
    internal Image checkmark = null!;
    internal bool isCompleted;

    /// <summary>The one that filled it.</summary>
    internal ProductSO? productSO;
    private Tween? _nod;

    public IReadOnlyList<ProductSO> ProductsSO => productsSO;
    public ProductSO? ProductSO => productSO;
    public bool IsEnableOnStart => isEnableOnStart;
    public bool IsCompleted => isCompleted;
    public Image Checkmark => checkmark;

    public void InitLoad(bool isComplete, int productID)
    {
        if (isComplete)
            SetCompleted(productID);
    }

    /// <summary>
    /// With an ID that isn't in productsSO the checkmark and the flag are still set, but the
    /// picture stays and productSO becomes null.
    /// </summary>
    public void SetCompleted(int productID)
    {
        ChangeImage(productID);
        checkmark.Owner.Active = true;
        isCompleted = true;
        productSO = productsSO.Find(product => product.IndexIdSO == productID);
    }

    public void ChangeImage(int productID)
    {
        foreach (ProductSO product in productsSO)
            if (product.IndexIdSO == productID)
                silhouetteImage.Picture = product.EditorSprite;
    }

    public bool IsHaveIdProduct(int productID) => productsSO.Exists(product => product.IndexIdSO == productID);

    public void OnPointerClick(Pointer pointer)
    {
        ButtonClickSound.Play();
        // Finishing the last nod first brings the shape back to rest, so quick taps don't add up
        // to a lasting tilt.
        _nod.KillIfValid(complete: true);
        _nod = silhouetteImage.Owner.PunchTurn(8, NodTime, 4);
        if (ChangingLogicPanelsABTest.Instance.Alive() is not { } guide || productsSO is not [{ } wanted, ..])
            return;

        // Both types are set before the shop is asked for; a product without rooms passes the
        // default room type.
        guide.SetFurnitureType(wanted.FurnitureType);
        guide.SetRoomType(wanted.RoomTypes.FirstOrDefault());
        guide.TryShowShop();
    }
}
