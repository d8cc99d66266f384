/*
 * Offers its wish anew at each start: the zone is registered, the wish's completion unregisters it
 * and ends the mission, and the reward appears where the wish stands. Without a wish a start does
 * nothing.
 */
namespace Leaflock.Game;

/// <summary>A job that can be done again each time the mission is started.</summary>
public sealed class WishActivityMissionMultiple : PreloadedWishMission
{
    private readonly List<WishDragZone> _wishDragZones = [];

    public IReadOnlyList<WishDragZone> WishDragZones => _wishDragZones;

    public override void AbortMission()
    {
        if (_wishBase is not null)
            _wishBase.OnStarted -= HandleStarted;
    }

    public override void ForceExecute() { }

    protected override void StartMissionLogic()
    {
        if (_wishBase is null)
            return;

        // Drops handlers left from an earlier start, so that one completion ends the mission once.
        StopListening();
        Register();
        _wishBase.OnStarted += HandleStarted;
        _wishBase.OnCompleted += HandleCompleted;
    }

    protected override void EndMissionLogic() => Pay(_wishDragZone?.Wish?.Owner);

    private protected override void TakeZone(WishDragZone zone)
    {
        base.TakeZone(zone);
        _wishDragZones.Add(zone);
    }

    private void StopListening()
    {
        AbortMission();
        _wishBase!.OnCompleted -= HandleCompleted;
    }

    /// <summary>
    /// Lets go after the first start; completion is still listened to.
    /// </summary>
    private void HandleStarted(WishBase wish) => wish.OnStarted -= HandleStarted;

    private void HandleCompleted(WishBase wish)
    {
        StopListening();
        Unregister();
        EndMission();
    }
}
