/*
 * Hands the shopping missions of a room set to the shopping controller and waits for a purchase.
 * Starting fills _shoppingMissionSOs, queues the open missions, shows the coins and listens to the
 * product collection; the first completed mission then completes the step. EndStateLogic stops
 * listening and ends the missions that are completed.
 */
namespace Leaflock.Game;

/// <summary>Sends the player out to buy furniture for a room. It lasts until some of it is his.</summary>
public sealed class ShoppingMissionsStartState : LevelStateBase
{
    /// <summary>None means that for which the player works at present.</summary>
    internal RoomSetSO? _roomSetSO;
    internal ShoppingMissionsController _shoppingMissionsController = null!;
    /// <summary>
    /// Filled when the step starts, as a list of its own; before that it is empty, and forcing the
    /// step marks no mission.
    /// </summary>
    internal List<ShoppingMissionSO> _shoppingMissionSOs = [];

    public RoomSetSO? RoomSetSO => _roomSetSO;

    protected override void OnConfigure() => Owner.Name = $"ShoppingMission_[{_roomSetSO?.RoomType}]";

    protected override void OnDisabled() => StopListening();

    public override bool CanBeStared(out string reason)
    {
        reason = "Room set object is not assigned.";
        if (_roomSetSO is null)
            return false;

        // One mission that can't be started closes the whole step. All is true for an empty set,
        // so a set without missions counts as open.
        bool isOpen = _roomSetSO.ShoppingMissionSOs.All(static mission => mission.IsMissionCanBeStarted(out _));
        reason = isOpen ? $"Missions are ready to be started. Total available missions: {_roomSetSO.ShoppingMissionSOs.Count}" : "One mission is passed.";
        return isOpen;
    }

    public override void SetForceExecuteImmediate()
    {
        foreach (ShoppingMissionSO mission in _shoppingMissionSOs)
            mission.MarkMissionAsCompleted();
        SetCompleteState();
    }

    protected override void StateStartedLogic()
    {
        // A set that was assigned stays; otherwise the one last unlocked is taken and kept. If
        // there is none either, the list below is empty.
        _roomSetSO ??= RoomSetsController.Instance.Alive()?.GetLastUnlockedRoomSetSo();
        _shoppingMissionSOs = [.. _roomSetSO?.ShoppingMissionSOs ?? []];
        // Only missions that can start, aren't in the buffer yet and aren't completed are added,
        // so nothing is queued twice.
        foreach (ShoppingMissionSO mission in _shoppingMissionSOs)
            if (mission.IsMissionCanBeStarted(out _) && !ShoppingMissionBufferController.Instance.Has(mission) && !mission.IsMissionCompleted())
                _shoppingMissionsController.Add(mission);

        PanelCoinsSystem.Instance.Alive()?.Show();
        _shoppingMissionsController.StartUncompletedMissions();
        ProductCollection.OnCollectionChanged += HandleBought;
    }

    public override void EndStateLogic()
    {
        StopListening();
        foreach (ShoppingMissionSO mission in _shoppingMissionSOs)
            if (mission.IsCompleted())
                mission.EndMission();
    }

    /// <summary>
    /// Called both at the end of the step and when the component is disabled; removing a handler
    /// that isn't there does nothing.
    /// </summary>
    private void StopListening() => ProductCollection.OnCollectionChanged -= HandleBought;

    private void HandleBought()
    {
        // One is enough: of three missions, the first completed one ends the step.
        if (_shoppingMissionSOs.Exists(static mission => mission.IsCompleted()))
            SetCompleteState();
    }
}
