namespace Leaflock.Game;

/// <summary>The view stays with whoever was just put to use, until the player pushes it. While somebody is carried it rests.</summary>
public sealed class WishDragZoneCamera : Component
{
    private const float FollowSpeed = 1;

    internal CameraObserve _cameraObserve = null!;
    private WishDragController _wishDragController = null!;
    private LocationPerson? _carried;

    protected override void OnConfigure() => _wishDragController = Owner.Get<WishDragController>()!;

    protected override void OnEnabled() => _wishDragController.OnWishStarted += Follow;

    protected override void OnFirstFrame()
    {
        foreach (LocationPerson person in _wishDragController.Persons)
            AddPerson(person);
    }

    protected override void OnDisabled() => _wishDragController.OnWishStarted -= Follow;

    public void AddPerson(LocationPerson person)
    {
        person.OnDragStarted += HandleDragStarted;
        person.OnDragEnded += HandleDragEnded;
    }

    /// <summary>Following leaves the size of the view as it is, so there is nothing to undo.</summary>
    public void UnScale() { }

    private void HandleDragStarted(LocationPerson person)
    {
        _carried = person;
        _cameraObserve.EnableDisable(false);
    }

    private void HandleDragEnded(LocationPerson person, Collider[] hits) => _cameraObserve.EnableDisable(true);

    private void Follow(LocationPerson person, WishDragZone zone, WishBase wish)
    {
        // Tapped circles call several people at once: the view would swing from one arrival to the next.
        if (DragZonesShowABTest.Remote_AB_targets_click == WishDragZone.AlwaysShown && person != _carried)
            return;

        _cameraObserve.EnableDisable(true);
        _cameraObserve.SetTarget(person.Owner, FollowSpeed);
    }
}
