/*
 * Splits seven gestures into three interfaces of one method each, so that a component takes part
 * in just those it implements. InputListener searches its owner's components by interface type and
 * calls the ones that are still alive.
 */
namespace Leaflock.Game;

// What a component next to an InputListener can be told: a gesture anywhere, on its own object, or elsewhere.

public interface IBegan { void Began(FingerData fingerData); }
public interface IBeganOnMe { void BeganOnMe(FingerData fingerData); }
public interface IBeganNotOnMe { void BeganNotOnMe(FingerData fingerData); }

public interface IMoved { void Moved(FingerData fingerData); }
public interface IMovedOnMe { void MovedOnMe(FingerData fingerData); }
public interface IMovedNotOnMe { void MovedNotOnMe(FingerData fingerData); }

/// <summary>
/// Release raises this phase also for a finger whose lifting was missed while the input was off, so
/// an end can come without a click.
/// </summary>
public interface IEnded { void Ended(FingerData fingerData); }
public interface IEndedOnMe { void EndedOnMe(FingerData fingerData); }
public interface IEndedNotOnMe { void EndedNotOnMe(FingerData fingerData); }

public interface IStationary { void Stationary(FingerData fingerData); }
public interface IStationaryOnMe { void StationaryOnMe(FingerData fingerData); }
public interface IStationaryNotOnMe { void StationaryNotOnMe(FingerData fingerData); }

public interface IClickAsButton { void ClickAsButton(FingerData fingerData); }
public interface IClickAsButtonOnMe { void ClickAsButtonOnMe(FingerData fingerData); }
public interface IClickAsButtonNotOnMe { void ClickAsButtonNotOnMe(FingerData fingerData); }

/// <summary>
/// The name gives no measure: the limit is what the service passes to CountHold, 0.2 in
/// MobileInput. It is told once until the next press or release.
/// </summary>
public interface IHoldOnMoreThanHalfSec { void HoldOnMoreThanHalfSec(FingerData fingerData); }
public interface IHoldOnMoreThanHalfSecOnMe { void HoldOnMoreThanHalfSecOnMe(FingerData fingerData); }
public interface IHoldOnMoreThanHalfSecNotOnMe { void HoldOnMoreThanHalfSecNotOnMe(FingerData fingerData); }

public interface IMovedAfterHoldOnMoreThanHalfSec { void MovedAfterHoldOnMoreThanHalfSec(FingerData fingerData); }
public interface IMovedAfterHoldOnMoreThanHalfSecOnMe { void MovedAfterHoldOnMoreThanHalfSecOnMe(FingerData fingerData); }
public interface IMovedAfterHoldOnMoreThanHalfSecNotOnMe { void MovedAfterHoldOnMoreThanHalfSecNotOnMe(FingerData fingerData); }
