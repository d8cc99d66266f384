/*
 * Turns a drag into one shot and reports how it ended. A touch starts the aim in BeganOnMe, Follow
 * redraws it, and Ended launches through OnDragEndInteractable; the computer player enters at the
 * drag methods, past the finger and blocker checks. OnTryLaunch then blocks the ball and runs
 * IE_WaitToStop, which waits for the hole or for standstill and finishes in EndMove. LookForHole
 * runs on physics steps and on frames, which share _seenAt and _wasAtHole. SetTarget must come
 * before a shot for the hole to count.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game.MiniGolf;

/// <summary>Is pulled back like a slingshot, rolls, and drops into the hole.</summary>
public sealed class MiniGolfBall : BlockerMonoBase, IBegan, IBeganOnMe, IMoved, IStationary, IEnded
{
    private const int NoFinger = -1;
    private const float DropTime = 0.15f, RestInHole = 0.2f;
    private const float AppearDelay = 0.1f, AppearTime = 0.3f;
    private const float NudgeSize = 0.25f, NudgeTime = 0.3f;
    private const float AudibleSpeed = 1, LoudSpeed = 20;

    internal SceneObject _dragVectorPivot = null!;
    internal float _maxDragDistanse = 5;
    internal float _launchForse = 10;
    internal Body _rigidbody2D = null!;
    internal float _minimalSpeedToStop = 0.1f;
    internal Sprite _spriteRenderer = null!;
    internal Picture? _ball1;
    internal Picture? _ball2;
    internal float _distanseToHole = 0.15f;
    internal Particles _pfxWin = null!;
    internal Line _lineRenderer = null!;

    /// <summary>A wider line below the other, so that it stands out from any ground.</summary>
    internal Line? _lineRim;

    internal SoundChoice? _soundAppear;
    internal SoundChoice? _soundTouch;
    internal Color _color1 = Color.White;
    internal Color _color2 = Color.White;

    /// <summary>Shows how it is pulled.</summary>
    internal FingerDragNDrop _hand = null!;
    internal SceneObject _handGoal = null!;
    private SceneObject? _target;
    private int _touchID = NoFinger;
    private bool _inMove;
    private bool _wasAtHole;
    private Vector2 _seenAt;
    private Tween? _nudge;

    /// <summary>It has come to rest; true when that is in the hole.</summary>
    public event Action<bool>? OnMoveComplete;

    public void SetPosition(Vector2 position)
    {
        Owner.Place = position;
        _rigidbody2D.Velocity = default;
        // A drop into the hole leaves the picture at scale 0. The tweens have to go first, or one
        // still running would overwrite the restored size.
        _spriteRenderer.Owner.KillTweens();
        _spriteRenderer.Owner.LocalScale = Vector3.One;
    }

    /// <summary>Pops up on its tee.</summary>
    public void Appear()
    {
        _spriteRenderer.Owner.LocalScale = Vector3.Zero;
        _spriteRenderer.Owner.ScaleTo(1, AppearTime).Eased(Ease.BackOut).Delay(AppearDelay);
        RoomSounds.Instance.Play(_soundAppear);
    }

    public void SetPlayerColor(bool firstPlayer)
    {
        _spriteRenderer.Picture = firstPlayer ? _ball1 : _ball2;
        _lineRenderer.Tint = firstPlayer ? _color1 : _color2;
    }

    public void SetTarget(SceneObject point) => _target = point;

    /// <summary>Until somebody touches the screen, and again when nothing follows.</summary>
    public void ShowPull(Vector2 point)
    {
        _handGoal.Place = point;
        _hand.Play(Owner, _handGoal);
    }

    /// <summary>Whoever touches anything else is shown what to take.</summary>
    public void Began(FingerData fingerData)
    {
        if (Blocked)
            return;

        // Completing the old punch first restores the size, so quick touches don't build on a
        // half-swung scale.
        _nudge.KillIfValid(complete: true);
        _nudge = _spriteRenderer.Owner.PunchScale(new Vector3(NudgeSize), NudgeTime, swings: 4);
        RoomSounds.Instance.Play(_soundTouch);
    }

    public void BeganOnMe(FingerData fingerData)
    {
        // The first finger keeps the ball; further ones are ignored until it lifts.
        if (_touchID != NoFinger || Blocked)
            return;

        _inMove = false;
        _touchID = fingerData.fingerId;
        OnDragStartInteractable(fingerData.worldPos);
    }

    public void Moved(FingerData fingerData) => Follow(fingerData);

    public void Stationary(FingerData fingerData) => Follow(fingerData);

    public void Ended(FingerData fingerData)
    {
        if (fingerData.fingerId != _touchID)
            return;

        // Freed even when blocked, or no later finger could take the ball. A block that came
        // during the drag cancels the shot.
        _touchID = NoFinger;
        if (Blocked)
            ShowAim(false);
        else
            OnDragEndInteractable(fingerData.worldPos);
    }

    public void OnDragStartInteractable(Vector2 point)
    {
        ShowAim(true);
        OnDragInteractable(point);
    }

    public void OnDragInteractable(Vector2 point)
    {
        _dragVectorPivot.Angle = CalculateCircleRotation(point);
        Draw(_lineRenderer, point);
        if (_lineRim is not null)
            Draw(_lineRim, point);
    }

    public void OnDragEndInteractable(Vector2 point)
    {
        ShowAim(false);
        OnTryLaunch(point);
    }

    /// <summary>Degrees from the finger through the ball.</summary>
    public float CalculateCircleRotation(Vector2 point)
    {
        // With the finger at (-1, 0) and the ball at (0, 0) the way is (1, 0), so 0 degrees; from
        // (0, -1) it is 90.
        Vector2 way = Owner.Place - point;
        return float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
    }

    public Vector2 CalculateLaunchDir(Vector2 point)
    {
        Vector2 way = Owner.Place - point;
        // Normalizing a zero vector would give NaN, so a release right on the ball yields no
        // direction and no push.
        return way == default ? default : Vector2.Normalize(way);
    }

    public void OnTryLaunch(Vector2 point)
    {
        if (_inMove)
            return;

        _hand.Stop();
        // The hole search starts afresh from here; an old _seenAt would draw a line from some
        // earlier place across the course and could count a hole on it.
        AddBlocker(Owner, "StartMove");
        (_inMove, _wasAtHole, _seenAt) = (true, false, Owner.Place);
        // A release 3 away pushes with 3 * 10 = 30, and one 8 away is cut to 5 * 10 = 50.
        float pull = Math.Min(_maxDragDistanse, Vector2.Distance(point, Owner.Place));
        _rigidbody2D.Push(CalculateLaunchDir(point) * pull * _launchForse);
        PlayHit();
        Run(IE_WaitToStop());
    }

    protected override void OnFirstFrame() => ShowAim(false);

    protected override void OnPhysicsStep() => LookForHole();

    protected override void OnCollisionEnter(Collider other)
    {
        if (_rigidbody2D.Velocity.Length() > AudibleSpeed)
            PlayHit();
    }

    /// <summary>
    /// Clears what a finger or a roll left behind: with _inMove still set OnTryLaunch would refuse
    /// the computer's next shot, and with _touchID set BeganOnMe would refuse the next finger.
    /// </summary>
    protected override void OnDisabled()
    {
        // A finger may still hold it when its course goes.
        (_touchID, _inMove) = (NoFinger, false);
        _hand.Stop();
        RemoveBlocker(Owner);
        ShowAim(false);
    }

    private void PlayHit() => MiniGameSoundProvider.Play(static sounds => sounds.BallHit, Math.Min(1, _rigidbody2D.Velocity.Length() / LoudSpeed));

    private void Follow(FingerData finger)
    {
        if (finger.fingerId == _touchID && !Blocked)
            OnDragInteractable(finger.worldPos);
    }

    private void ShowAim(bool show)
    {
        _dragVectorPivot.Active = show;
        _lineRenderer.Enabled = show;
        if (_lineRim is not null)
            _lineRim.Enabled = show;
    }

    private void Draw(Line line, Vector2 finger)
    {
        line.Points.Clear();
        line.Points.Add(Owner.Place);
        line.Points.Add(finger);
    }

    private IEnumerator IE_WaitToStop()
    {
        // Two frames for the push to show as speed, or the standstill check below could end the
        // shot at once.
        yield return null;
        yield return null;
        while (true)
        {
            LookForHole();
            if (_wasAtHole)
            {
                yield return IE_MoveToHole();
                EndMove(true);
                yield break;
            }

            if (_rigidbody2D.Velocity.Length() < _minimalSpeedToStop)
            {
                MiniGameSoundProvider.Play(static sounds => sounds.BallHitAout);
                EndMove(false);
                yield break;
            }

            yield return null;
        }
    }

    /// <summary>A fast ball leaps over the hole between two steps, so the whole way counts.</summary>
    private void LookForHole()
    {
        // Takes the point of the way since the last look that is nearest to the hole. From (0, 0)
        // to (2, 0) with the hole at (1, 0.1), share is 2 / 4 = 0.5, the point is (1, 0), and its
        // distance of 0.1 is within 0.15. Without movement share is 0, which avoids dividing by
        // zero.
        if (!_inMove || _target is not { } hole)
            return;

        Vector2 way = Owner.Place - _seenAt;
        float share = way == default ? 0 : Math.Clamp(Vector2.Dot(hole.Place - _seenAt, way) / way.LengthSquared(), 0, 1);
        // Once true it stays so for this shot, since a physics step may find the hole before
        // IE_WaitToStop asks.
        _wasAtHole |= Vector2.Distance(_seenAt + way * share, hole.Place) <= _distanseToHole;
        _seenAt = Owner.Place;
    }

    private IEnumerator IE_MoveToHole()
    {
        // Before the next frame it would already have rolled on, or hit the wall behind.
        _rigidbody2D.Velocity = default;
        yield return null;
        _pfxWin.Owner.Place = _target!.Place;
        _pfxWin.Play();
        MiniGameSoundProvider.Play(static sounds => sounds.CoinGet);
        _rigidbody2D.Velocity = default;
        Owner.MoveTo(_target.Place, DropTime);
        // The punch and the shrinking both drive the scale, so the punch ends first.
        _nudge.KillIfValid(complete: true);
        _spriteRenderer.Owner.ScaleTo(0, RestInHole).Eased(Ease.QuadIn);
        yield return Wait.Seconds(RestInHole);
    }

    private void EndMove(bool win)
    {
        _rigidbody2D.Velocity = default;
        // Block and flag are cleared before the event, so a listener can set up the next shot at
        // once.
        RemoveBlocker(Owner);
        _inMove = false;
        OnMoveComplete?.Invoke(win);
    }
}
