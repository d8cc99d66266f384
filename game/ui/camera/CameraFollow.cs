/*
 * Puts its owner at the target's place plus the offsets in each late frame, on the axes that are
 * switched on, and then announces the height. Initialize notes the ceiling and the dead zone, on
 * the first frame and whenever SetTarget is called. StartFollow doesn't call it: it glides
 * sideways first and switches the axes at the end. FollowHeight compares the target with its
 * height at the previous step, so MoveVertical stores that height only afterwards.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Keeps the view on somebody who moves: always, or only once he has dropped far enough.</summary>
public sealed class CameraFollow : Component
{
    internal SceneObject? _targer;

    /// <summary>Added to both axes.</summary>
    internal float camXSmooth = 3;

    internal Vector2 offset;
    internal bool _isMoveHorizontal;
    internal bool _isMoveVertical;

    /// <summary>The view never rises above the height at which it first found its target.</summary>
    internal bool haveMaxY;

    internal float maxY;
    internal bool haveDeadYZone;

    /// <summary>How far the target drops before the view goes down with it.</summary>
    internal float y_dead_zone;

    internal float _z = -10;
    private Vector2 _startPositionForTarget;
    /// <summary>
    /// Set once the target falls below _YDead and cleared when the view hits its ceiling. While it
    /// is set, a rising target lifts the view too.
    /// </summary>
    private bool _leftDeadZone;
    private float _YDead;
    private float _lastPointY;
    private Routine? _glide;

    /// <summary>The height of the view, after every frame.</summary>
    public static event Action<float>? OnCameraFollowMoveEnd;

    public Vector2 StartPositionForTarget => _startPositionForTarget;

    protected override void OnFirstFrame() => Initialize();

    protected override void OnLateFrame()
    {
        if (!_targer.IsAlive())
            return;

        MoveHorizontal();
        MoveVertical();
        OnCameraFollowMoveEnd?.Invoke(Owner.Position.Y);
    }

    public void SetTarget(SceneObject? target)
    {
        _targer = target;
        Initialize();
    }

    public void SetFollowTarget(SceneObject? target) => SetTarget(target);

    /// <summary>Glides there first; from then on it follows on the axes asked for.</summary>
    public void StartFollow(SceneObject? target, float duration, bool horizontal, bool vertical)
    {
        _targer = target;
        // An older glide would go on moving the view and later switch the axes to its own wishes.
        Stop(_glide);
        _glide = Run(IeGlide(duration, horizontal, vertical));
    }

    public Vector2 InitStartPosition(SceneObject target) => _startPositionForTarget = Goal(target);

    public void MoveHorizontal()
    {
        if (_isMoveHorizontal && _targer.IsAlive())
            Owner.Position = new Vector3(Goal(_targer).X, Owner.Position.Y, _z);
    }

    public void MoveVertical()
    {
        if (!_targer.IsAlive())
            return;

        if (_isMoveVertical)
            FollowHeight(_targer);
        // Stored even while vertical following is off, so that switching it on doesn't compare
        // with a stale height.
        _lastPointY = _targer.Place.Y;
    }

    public void StopFollowVertical() => _isMoveVertical = false;

    public void StartFollowVertical() => _isMoveVertical = true;

    private void Initialize()
    {
        if (!_targer.IsAlive())
            return;

        if (haveMaxY && _isMoveVertical)
        {
            // This step is itself capped by the present maxY, so the ceiling read from it can stay
            // or sink, but not rise.
            MoveVertical();
            maxY = Owner.Position.Y;
        }

        _lastPointY = _targer.Place.Y;
        // A target at height 5 with a zone of 2 gives 3: the view stays until the target is below
        // that.
        if (haveDeadYZone)
            _YDead = _lastPointY - y_dead_zone;
    }

    private void FollowHeight(SceneObject target)
    {
        float height = target.Place.Y;
        bool hasDropped = haveDeadYZone && height < _YDead;
        _leftDeadZone |= hasDropped;
        // With _YDead at 3, a target at 2.5 takes the view down. Rising from 2.5 to 3.5 lifts the
        // view again, but sinking from 3.5 to 3.2 leaves it where it is.
        if (!haveDeadYZone || hasDropped || height > _lastPointY && _leftDeadZone)
            SetHeight(Goal(target).Y);
        if (!haveMaxY || Owner.Position.Y <= maxY)
            return;

        // Back at the ceiling, the target must leave the dead zone anew before the view moves with
        // it.
        _leftDeadZone = false;
        SetHeight(maxY);
    }

    private void SetHeight(float height) => Owner.Position = new Vector3(Owner.Position.X, height, _z);

    private Vector2 Goal(SceneObject target) => target.Place + new Vector2(camXSmooth) + offset;

    private IEnumerator IeGlide(float duration, bool horizontal, bool vertical)
    {
        for (float elapsed = 0; elapsed < duration; elapsed += Clock.Delta)
        {
            // A target lost on the way ends the glide before the axes are switched, so they keep
            // their former settings.
            if (!_targer.IsAlive())
                yield break;

            Vector3 place = Owner.Position;
            // Each step starts from the present place with a growing share, and only X approaches
            // the goal; the height stays.
            Owner.Position = Vector3.Lerp(place, new Vector3(Goal(_targer).X, place.Y, _z), elapsed / duration);
            yield return null;
        }

        _isMoveHorizontal = horizontal;
        _isMoveVertical = vertical;
    }
}
