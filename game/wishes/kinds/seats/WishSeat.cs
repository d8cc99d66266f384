/*
 * Gives a seat its shared behaviour: where to enter, where to rest and look, and whether it is
 * free. Subclasses supply the marks and the routine, which calls TellStarted and PlaceOnSeat.
 * Borrowers claim the seat with SetWishBusy and hand it back with RemoveWishBusy, while
 * OnSittingPositionDestroy tells them that the activity was broken off or the product deselected.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A seat with an activity of its own, which others may borrow as long as nobody uses it.</summary>
public abstract class WishSeat : WishActivity, ISittingPosition
{
    internal SceneObject _wayPoint = null!;
    internal SceneObject? _lookAtPosition;
    internal CustomCharPositionsHolder? _fixedPositionHolder;
    private ProductEditor? _editor;

    public event Action? OnWishStarted;
    public event Action<ISittingPosition>? OnSittingPositionDestroy;

    public bool IsSittingPositionBussy => Blocked || IsInUseNow;

    /// <summary>Where a person's hips rest.</summary>
    protected abstract SceneObject SitPosition { get; }

    /// <summary>What a seated person looks at when nothing else is said.</summary>
    protected virtual SceneObject LookFallback => SitPosition;

    protected virtual string BusyReason => "WishSitInArmchair";

    protected override void OnEnabled()
    {
        // Kept in a field so that OnDisabled unsubscribes from this same editor, even if
        // ProductHolder leads to another one by then.
        _editor = ProductHolder?.ProductGO?.ProductEditor;
        if (_editor is not null)
            _editor.OnClickAsButtonDeselected += HandleDeselected;
    }

    protected override void OnDisabled()
    {
        if (_editor is not null)
            _editor.OnClickAsButtonDeselected -= HandleDeselected;
    }

    public override void BreakOff()
    {
        base.BreakOff();
        OnSittingPositionDestroy?.Invoke(this);
    }

    public Vector2 GetWayPoint() => _wayPoint.Place;

    public Vector2 GetPointToSit(CharacterType charType) => SitPosition.Place + _fixedPositionHolder.OffsetOf(charType);

    public Vector2 GetlookPoint()
    {
        if (_lookAtPosition is { } look)
            return look.Place;

        Log.Write($"_lookAtPosition == null :: {Owner.Name}", this);
        return LookFallback.Place;
    }

    public void SetWishBusy(SceneObject busy) => AddBlocker(busy, BusyReason);

    public void RemoveWishBusy(SceneObject busy) => RemoveBlocker(busy, "no");

    public abstract SittingPositionType GetSittingPositionType();

    public abstract SceneObject GetParentPosition();

    public bool TryGetCustomPoints(out SitingPosition[] sitPositions)
    {
        // With false, SeatSearch.TryTakeCustomPoint stops at once and leaves the place held so far
        // untouched.
        sitPositions = [];
        return false;
    }

    /// <summary>
    /// An event can be raised only inside the class that declares it, so subclasses go through
    /// here.
    /// </summary>
    protected void TellStarted() => OnWishStarted?.Invoke();

    /// <summary>The person's hips come to rest.</summary>
    protected void PlaceOnSeat() => Person.Owner.Place = GetPointToSit(Character.CharacterType);

    /// <summary>
    /// The seat itself may still stand here, so a listener can't take the event as proof that it is
    /// gone.
    /// </summary>
    private void HandleDeselected(ProductEditor editor) => OnSittingPositionDestroy?.Invoke(this);
}
