/*
 * Turns finger events into pulls on money. Began gives the piece under the finger a handle, Moved
 * and Stationary pass the position on, and Ended lets go; these three find the handle by its
 * finger number. While the component is blocked, finger events are ignored. Handles stay in the
 * list for reuse until ClearFollowerList destroys them.
 */
using System.Numerics;

namespace Leaflock.Game.MoneyGrabber;

/// <summary>Gives every finger that comes down on money a pull of its own, also several on the same piece.</summary>
public sealed class MoneyGrabberDragControll : BlockerMonoBase, IBegan, IMoved, IStationary, IEnded
{
    internal ITemplate<MoneyDragFollower> _followerPrefab = null!;
    internal MoneyGrabberSpawner _spawner = null!;
    internal SoundData? _grabSound;
    private List<MoneyDragFollower> _followerList = [];

    public void Began(FingerData fingerData)
    {
        if (Blocked || TryFindMoneyToGrabb(fingerData.worldPos) is not { } money)
            return;

        GetMoneyDragFollower().InitFollower(fingerData.fingerId, fingerData.worldPos, money);
        AudioLauncher.PlaySound(_grabSound);
    }

    public void Moved(FingerData fingerData)
    {
        if (Blocked)
            return;

        foreach (MoneyDragFollower handle in _followerList)
        {
            if (handle.FingerID != fingerData.fingerId)
                continue;

            if (!handle.Owner.IsActive)
                handle.StopFollow();
            else if (!handle.MoneyIsBloked)
                handle.SetPosition(fingerData.worldPos);
        }
    }

    public void Stationary(FingerData fingerData)
    {
        if (Blocked)
            return;

        foreach (MoneyDragFollower handle in _followerList)
            if (handle.FingerID == fingerData.fingerId && handle.Owner.IsActive)
                handle.SetPosition(fingerData.worldPos);
    }

    public void Ended(FingerData fingerData)
    {
        if (Blocked)
            return;

        foreach (MoneyDragFollower handle in _followerList)
            if (handle.FingerID == fingerData.fingerId && !handle.MoneyIsBloked)
                handle.StopFollow();
    }

    /// <summary>
    /// The spawner searches in the order of making, so where pieces overlap the oldest one is
    /// grabbed.
    /// </summary>
    public Money? TryFindMoneyToGrabb(Vector2 point) => _spawner.FirstOnField(money => money.PointOnMe(point));

    /// <summary>
    /// The handle counts as free until InitFollower gives it a finger number, so initialize it
    /// before asking for another, or the same one may come back.
    /// </summary>
    public MoneyDragFollower GetMoneyDragFollower()
    {
        if (_followerList.Find(static handle => !handle.IsBusy()) is { } free)
            return free;

        MoneyDragFollower made = _followerPrefab.Spawn(Owner);
        _followerList.Add(made);
        return made;
    }

    public void ClearFollowerList()
    {
        foreach (MoneyDragFollower handle in _followerList)
            handle.Owner.Destroy();
        _followerList = [];
    }

    /// <summary>
    /// Ends the pulls but keeps the handles for the next fingers, unlike ClearFollowerList.
    /// </summary>
    public void StopControll()
    {
        foreach (MoneyDragFollower handle in _followerList)
            if (handle.IsBusy())
                handle.StopFollow();
    }
}
