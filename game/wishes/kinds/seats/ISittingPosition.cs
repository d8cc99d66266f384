using System.Numerics;

namespace Leaflock.Game;

/// <summary>What a person sits on; it also chooses how.</summary>
public enum SittingPositionType { none, Sofa, Chair, Chair1, Armchair }

/// <summary>A seat that other activities may borrow: for a meal, for television.</summary>
public interface ISittingPosition
{
    /// <summary>Somebody sits down here for its own sake.</summary>
    event Action? OnWishStarted;

    event Action<ISittingPosition>? OnSittingPositionDestroy;

    bool IsSittingPositionBussy { get; }

    Vector2 GetWayPoint();

    Vector2 GetPointToSit(CharacterType charType);

    Vector2 GetlookPoint();

    void SetWishBusy(SceneObject busy);

    void RemoveWishBusy(SceneObject busy);

    SittingPositionType GetSittingPositionType();

    /// <summary>Carries the person while it sits.</summary>
    SceneObject GetParentPosition();

    bool TryGetCustomPoints(out SitingPosition[] sitPositions);
}
