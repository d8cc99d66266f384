using System.Collections;

namespace Leaflock.Game;

/// <summary>Ticks off in the shop what the family set out for, and takes that back when the piece goes back onto its shelf.</summary>
public sealed class ShoppingMissionSupermarketController : Component
{
    internal ProductTakeController _productTakeController = null!;

    protected override void OnEnabled()
    {
        _productTakeController.OnProductBought += HandleTaken;
        UIProductCartShelfHolder.OnSRemoveProductUI += HandleGivenBack;
    }

    protected override void OnDisabled()
    {
        _productTakeController.OnProductBought -= HandleTaken;
        UIProductCartShelfHolder.OnSRemoveProductUI -= HandleGivenBack;
    }

    private static IEnumerable<ShoppingMissionSO> Listed => ShoppingMissionBufferController.Instance.Missions.ToArray();

    private void HandleTaken(Shelf shelf, ProductSO product) => Run(IeCountPaid(shelf, product));

    /// <summary>Who has too few coins has bought nothing, and the frame's end knows. It is still written together with the payment.</summary>
    private static IEnumerator IeCountPaid(Shelf shelf, ProductSO product)
    {
        yield return Wait.EndOfFrame;
        if (!shelf._purchased)
            yield break;

        foreach (ShoppingMissionSO mission in Listed)
        {
            List<ProductSO> wanted = mission.GetWantedProductSO();
            if (!wanted.Contains(product))
                continue;

            if (wanted.Count > 1)
                mission.DeleteWantedProduct(product);
            else
                mission.MarkMissionAsCompleted();
        }
    }

    private void HandleGivenBack(ProductUIGO icon) => Run(IeWantAgain(icon.ProductSO!));

    private static IEnumerator IeWantAgain(ProductSO product)
    {
        yield return Wait.EndOfFrame;

        // Perhaps it was a second one.
        if (ProductCollection.ContainsItem(product, out _))
            yield break;

        foreach (ShoppingMissionSO mission in Listed)
            mission.WantAgain(product);
    }
}
