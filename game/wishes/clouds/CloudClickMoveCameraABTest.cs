/*
 * Listens for the cloud's click while enabled and acts only in the find-task variant. A click is
 * turned into a scene position from the cloud's product or mission, then the camera glides there
 * and the drag zone is shown.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>The variant in which a tap on a cloud moves the view to what it thinks of, and shows the circle there.</summary>
public sealed class CloudClickMoveCameraABTest : BlockerMonoBase
{
    private const int FindTask = 2;

    internal CloudWish cloudWish = null!;
    internal CloudWishTwoPointFocus? cloudWishTwoPointFocus;

    /// <summary>Seconds.</summary>
    internal float speedCamera = 0.3f;

    protected override void OnConfigure()
    {
        cloudWish ??= Owner.Get<CloudWish>()!;
        cloudWishTwoPointFocus ??= Owner.Get<CloudWishTwoPointFocus>();
    }

    protected override void OnEnabled() => cloudWish.OnCloudClicked += HandleClicked;

    protected override void OnDisabled() => cloudWish.OnCloudClicked -= HandleClicked;

    private void HandleClicked()
    {
        if (Blocked || GameRemoteConfig.GetValue(ConfigKey.AB_find_task) != FindTask || Extensions.IsPointerOverUIObject())
            return;

        // Null means there is nowhere to go, so neither camera nor zone is touched.
        if (FindPlace() is not { } place)
        {
            Log.Write("No mission in the cloud, or the switches aren't loaded yet", this);
            return;
        }

        MoveCamera(place);
        cloudWish.WishDragZoneInScene.Alive()?.ShowDragZone();
    }

    private Vector2? FindPlace()
    {
        // A product goes first: if its second focus target is missing the result is null, with no
        // fallback to the mission.
        if (cloudWish.ProductGO is not null)
            return cloudWishTwoPointFocus?.Target2.Alive()?.Place;
        // Mission is tested because DragZonePosition keeps its old value after the cloud is
        // cleared.
        return cloudWish.Mission is null ? null : new Vector2(cloudWish.DragZonePosition.X, cloudWish.DragZonePosition.Y);
    }

    private void MoveCamera(Vector2 target)
    {
        // Uses the clamped position when a CameraObserve exists, otherwise the raw target; without
        // a CameraController the view stays put.
        Vector2 place = CameraObserve.Instance.Alive()?.GetClampCameraPosition(target) ?? target;
        Base.CameraController.Instance.Alive()?.MoveTo(place, speedCamera);
    }
}
