namespace Leaflock.Game;

/// <summary>Somebody who has nothing else to do thinks of one of the pieces.</summary>
public sealed class ShoppingMissionManyItems : ShoppingMission
{
    public override void StartMissionLogic(ProductSO? product, List<ProductSO> products)
    {
        // With everybody busy nobody dreams; the shop has the list all the same.
        if (!LocPersonsHolder.GetFree(out _character) || products.PickRandomSingle()?.GetItemInCloud() is not { } picture)
            return;

        CloudWish cloud = _character!.Character.CloudWish!;
        cloud.SetItemInCloud(picture).ShowCloud();
    }

    public override void EndMissionLogic() { }

    public override void AbortMission() { }
}
