/*
 * Holds one extra place of a seat as two marks, one to walk to and one to sit on, plus a busy flag
 * that SeatSearch sets for a borrower and clears again before that borrower gets another place.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A further place on a seat.</summary>
public sealed class SitingPosition
{
    internal SceneObject _wayPoint = null!;
    internal SceneObject _sitPosition = null!;
    internal SittingPositionType _sittingPositionType;
    internal CustomCharPositionsHolder? _fixedPositionHolder;
    internal bool _rotorDirection;
    private bool _busy;

    public bool Busy => _busy;
    public bool RefreshRotationDirection => _rotorDirection;
    public SittingPositionType SitType => _sittingPositionType;

    public void SetBusy(bool busy) => _busy = busy;

    public Vector2 GetWayPoint() => _wayPoint.Place;

    public Vector2 GetPointToSit(CharacterType charType) => _sitPosition.Place + _fixedPositionHolder.OffsetOf(charType);
}
