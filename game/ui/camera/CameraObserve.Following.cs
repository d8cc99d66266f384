/*
 * Lets the camera follow a person, and zoom meanwhile, when no finger is pushing. SetTarget
 * switches following on; a new press or StopFollowing switches it off. GoOnAlone calls
 * FollowTarget, which stands back while a zoom runs, because the zoom's own updates then move the
 * camera through KeepTargetInSight.
 */
using System.Numerics;

namespace Leaflock.Game;

// Following a person by itself, until the player pushes again.
public sealed partial class CameraObserve
{
    private bool isCameraInMoveByScript;
    private SceneObject? target;
    private float speedScriptMove = 1;
    private float scriptDeltaX;
    private float scriptDeltaY;
    private bool _zooming;
    private Tween? _zoomer;

    /// <summary>
    /// Needs a target, so callers check that it is alive first.
    /// </summary>
    private Vector2 Goal => target!.Place + new Vector2(scriptDeltaX, scriptDeltaY);

    /// <summary>
    /// A frame of 0.02 seconds at speed 5 covers 0.1 of the way; the clamp stops a long frame from
    /// overshooting.
    /// </summary>
    private float FollowShare => Math.Clamp(Clock.Delta * speedScriptMove, 0, 1);

    public CameraObserve SetTarget(SceneObject target, float speed)
    {
        this.target = target;
        speedScriptMove = speed;
        isCameraInMoveByScript = true;
        return this;
    }

    /// <summary>The view is wanted elsewhere.</summary>
    public void StopFollowing() => isCameraInMoveByScript = false;

    public CameraObserve SetScriptMoveDelta(float x, float y)
    {
        (scriptDeltaX, scriptDeltaY) = (x, y);
        return this;
    }

    /// <summary>Zooms by itself, keeping whom it follows in sight. A finger ends it, and then nothing is called.</summary>
    public CameraObserve Size(float size, float duration, Action? onComplete = null, Ease ease = Ease.Linear)
    {
        // Two zooms at once would both set the size.
        AbortZoomer();
        _zooming = true;
        _zoomer = _camera.SizeTo(size, duration).Eased(ease).OnUpdate(KeepTargetInSight).OnComplete(() =>
        {
            _zooming = false;
            onComplete?.Invoke();
        });
        return this;
    }

    public void AbortZoomer()
    {
        if (_zoomer is null)
            return;

        _zoomer.KillIfValid();
        _zoomer = null;

        // Else it would never follow anybody again.
        _zooming = false;
    }

    private void FollowTarget()
    {
        if (!isCameraInMoveByScript || !target.IsAlive() || _zooming)
            return;

        Vector2 goal = Clamp(Goal, _minBorders, _maxBorders);
        if (onlyXScroll)
            goal.Y = Owner.Place.Y;
        Owner.Position = Vector3.Lerp(Owner.Position, new Vector3(goal, Depth), FollowShare);
    }

    private void KeepTargetInSight()
    {
        if (!target.IsAlive())
            return;

        // The zoom has just changed the size, and the borders depend on it.
        CalculateBorders();
        Vector2 place = Owner.Place;
        Owner.Position = new Vector3(
            Approach(place.X, Goal.X, _minBorders.X, _maxBorders.X),
            Approach(place.Y, Goal.Y, _minBorders.Y, _maxBorders.Y),
            Depth);
    }

    /// <summary>
    /// With borders 0 and 10, a goal of 12 gives 10 at once, whereas a goal of 8 from 6 with a
    /// share of 0.1 gives 6.2.
    /// </summary>
    private float Approach(float at, float goal, float min, float max) =>
        goal < min || goal > max ? Clamp(goal, min, max) : float.Lerp(at, goal, FollowShare);
}
