namespace Leaflock.Game;

/// <summary>One person wants one thing. Whatever the player then lets it do fulfils the wish.</summary>
public sealed class MissionWantBrushTeeth : MissionBase
{
    private const int Reward = 10;

    internal RoomDecorController _roomDecorController = null!;
    internal ProductSO _productSO = null!;
    internal WishDragController _wishDragController = null!;
    internal LocationPerson _character = null!;

    private CloudWish? Cloud => _character.Character.CloudWish;

    public override void AbortMission() => StopListening();

    /// <summary>Only the person itself can do it.</summary>
    public override void ForceExecute() => Log.Warn("Can't be done by force", this);

    /// <summary>Whoever has it starts it; nobody offers it.</summary>
    protected override bool CanBeStartedLogic(out string reason)
    {
        reason = "Not supported";
        return false;
    }

    protected override void StartMissionLogic()
    {
        // Started anew it still pays once.
        StopListening();
        if (!_roomDecorController.ProductGOs.Any(product => product.ProductSO?.Name == _productSO.Name))
        {
            EndMission();
            return;
        }

        if (_productSO.GetItemInCloud() is { } picture)
            Cloud?.SetItemInCloud(picture).ShowCloud();
        _wishDragController.OnWishStarted += HandleWishStarted;
    }

    protected override void EndMissionLogic() => StopListening();

    private void StopListening() => _wishDragController.OnWishStarted -= HandleWishStarted;

    private void HandleWishStarted(LocationPerson person, WishDragZone zone, WishBase wish)
    {
        if (person != _character || zone.Wish is null)
            return;

        Cloud?.HideCloud();
        CoinsController.Instance.Alive()?.SpawnCoins(wish.Owner.Place, Reward, immediatelyPickUp: false);
        EndMission();
    }
}
