/*
 * Opens the locked room that belongs to a room set. OnInitialized finds the room and the point to
 * look at, and CanBeStared allows the step only while that room is locked. If the set already
 * counts as unlocked, the room opens at once; otherwise IeUnlock moves the camera, waits, opens
 * the room and lets the padlock finish before the step completes.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>The view goes to a closed room, and its padlock springs open.</summary>
public sealed class UnlockRoomState : LevelStateBase
{
    private const float WayTime = 1, LookTime = 1;

    internal RoomSetSO? _roomSetSO;

    /// <summary>The room of the set, found by itself.</summary>
    internal RoomObject? _roomObject;

    /// <summary>Usually the padlock.</summary>
    internal SceneObject? _lookPoint;

    protected override void OnConfigure()
    {
        // A name that already contains the room type is left as it is.
        if (_roomSetSO?.RoomType.ToString() is { } room && !Owner.Name.Contains(room))
            Owner.Name = $"[{room}]_UnlockRoomState";
    }

    protected override void OnInitialized()
    {
        // A room assigned by hand is replaced if its type doesn't match the set. When no room
        // matches, the field becomes null and CanBeStared refuses.
        if (_roomSetSO is { RoomType: var room } && _roomObject?.RoomSetController?.RoomType != room)
            _roomObject = Stage.Current.FindAll<RoomObject>().Find(other => other.RoomSetController?.RoomType == room);
        // Must come after the search, since it takes the padlock of the room found there; a point
        // that was assigned is kept.
        _lookPoint ??= _roomObject?.RoomLock?.Owner;
    }

    public override bool CanBeStared(out string reason)
    {
        reason = _roomSetSO is null || _roomObject is null ? "Задай _roomSetSO или _roomObject"
            : _roomObject.Locked ? "Комната закрыта. Можно открывать."
            : "Уже открыта. Не нужно открывать повторно";
        return _roomSetSO is not null && _roomObject is { Locked: true };
    }

    protected override void StateStartedLogic()
    {
        if (_roomObject!.RoomSetController?.RoomSetSO?.IsMeUnlocked() == true)
        {
            _roomObject.SetUnlockRoom(immediate: false);
            SetCompleteState();
        }
        else
        {
            Run(IeUnlock());
        }
    }

    public override void EndStateLogic() { }

    private IEnumerator IeUnlock()
    {
        if (_lookPoint is not null)
            Base.CameraController.Instance.Alive()?.MoveTo(_lookPoint, WayTime);
        yield return null;
        // The wait runs alongside the camera's move, not after it: both last one second, so the
        // room opens about when the view arrives.
        yield return Wait.Seconds(LookTime);
        _roomObject!.SetUnlockRoom(immediate: false);

        // What comes next would hide how the padlock springs open.
        yield return Wait.Seconds(_roomObject.RoomLock is null ? 0 : RoomLock.FarewellTime);
        SetCompleteState();
    }
}
