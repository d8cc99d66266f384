using System.Numerics;

namespace Leaflock.Game;

/// <summary>One player's side of the screen. The first finger on it leads the racket until it is lifted.</summary>
public sealed class PingPongDragZone : BlockerMonoBase, IBeganOnMe, IMovedOnMe, IStationaryOnMe, IEnded, IStationaryNotOnMe
{
    private const int NoFinger = -1;

    internal DragableRocketBase _player = null!;
    private int _fingerID = NoFinger;
    private Tween? _refusal;

    private bool CanLead => !Blocked && !_player.Blocked;

    public void BeganOnMe(FingerData? fingerData)
    {
        if (fingerData is null || _fingerID != NoFinger)
            return;

        // Kept while it is blocked too: who is there before the countdown ends needn't press again.
        _fingerID = fingerData.fingerId;
        if (CanLead)
            Lead(fingerData);
        else
            _refusal = NotNow.Say(_player.Owner, _refusal);
    }

    public void MovedOnMe(FingerData fingerData) => Lead(fingerData);

    public void StationaryOnMe(FingerData fingerData) => Lead(fingerData);

    public void StationaryNotOnMe(FingerData fingerData)
    {
        if (Holds(fingerData) && CanLead)
            _player.SetPosition(new Vector3(_player.Owner.Place.X, fingerData.worldPos.Y, 0));
    }

    public void Ended(FingerData fingerData)
    {
        if (!Holds(fingerData))
            return;

        // Let go even while it is blocked, or no other finger could ever take it.
        _fingerID = NoFinger;
        if (CanLead)
            _player.ResetToStartPosition();
    }

    private bool Holds(FingerData finger) => finger.fingerId == _fingerID;

    private void Lead(FingerData finger)
    {
        if (Holds(finger) && CanLead)
            _player.SetPosition(new Vector3(finger.worldPos, 0));
    }
}
