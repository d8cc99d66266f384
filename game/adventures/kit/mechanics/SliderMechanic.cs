/*
 * Lets one finger pull a handle from _from to _to. OnPointerDown notes the finger and where it
 * took hold, OnFrame turns its movement into movement along the way, and OnPointerUp lets go and
 * may finish. Done can be reached from either; it puts the handle on _to, switches it off and
 * raises OnComplete. A loop sounds meanwhile and pauses when the handle rests. Subclasses decide
 * through the two conditions when the end is reached.
 */
using System.Numerics;

namespace Leaflock.Game.Oru_Tessal;

/// <summary>A handle that is pulled from one end of a way to the other: a cord, a lever. A tap does it as well.</summary>
public class SliderMechanic : Component, IPointerDown, IPointerUp
{
    private const float SoundGoesOn = 0.5f, Stretch = 1.25f, StretchTime = 0.2f;

    internal Camera? _mainCamera;
    internal SoundClip? _onDragSound, _onDragDoneSound;
    internal SceneObject _to = null!, _from = null!;
    internal bool _isActive = true;
    internal float _finishClickOffset = 0.05f;
    internal float _finishMoveOffset = 0.03f;
    private float _startDistance;
    private Vector3 _lastPos;
    private Vector2 _clickOffset, _beginMousePos, _firstClickPos;
    private Pointer? _finger;
    private PlayingSound? _dragSound;
    private double _soundEnds;

    public event Action? OnDragStart, OnDragEnd, OnComplete;

    public bool IsActive { get => _isActive; set => _isActive = value; }

    /// <summary>Shows that it wants to be pulled.</summary>
    public Tween PulsateHandle() => Owner.ScaleTo(Stretch, StretchTime).Loops(2, LoopKind.BackAndForth);

    public void ResetScale() => Owner.LocalScale = Vector3.One;

    /// <summary>A second finger takes nothing away from the first.</summary>
    public void OnPointerDown(Pointer pointer)
    {
        if (!_isActive || _finger is not null)
            return;

        _finger = pointer;
        _firstClickPos = PlaceOf(pointer);
        _beginMousePos = Clamp(_firstClickPos, default);
        // How far beside the handle's place the finger took hold. Drag shifts the bounds and the
        // end by it, so the grip is kept.
        _clickOffset = _beginMousePos - Owner.Place;
        OnDragStart?.Invoke();
        _dragSound?.Stop();
        _dragSound = AudioController.PlayLoop(_onDragSound);
        _soundEnds = Clock.Now + SoundGoesOn;
        StayBetweenEnds();
    }

    /// <summary>
    /// A finger that leaves within _finishClickOffset of where it came down counts as a tap and
    /// finishes the way, however much of it is left.
    /// </summary>
    public void OnPointerUp(Pointer pointer)
    {
        if (pointer != _finger)
            return;

        // Forgotten even when inactive, since a finger still noted would keep out the next one.
        _finger = null;
        // If Drag has finished it meanwhile and it is still off, the release raises no OnDragEnd.
        if (!_isActive)
            return;

        OnDragEnd?.Invoke();

        // It may have come to the end just now.
        if (Vector2.Distance(PlaceOf(pointer), _firstClickPos) <= _finishClickOffset || OnDragEndCondition() || OnDragCondition())
            Done();
        StopSound();
    }

    public virtual void Done()
    {
        Owner.Place = _to.Place;
        // Setting IsActive later doesn't switch the collider on again.
        if (Owner.Get<Collider>() is { } collider)
            collider.Enabled = false;
        _isActive = false;

        // Nobody tells an inactive one that the finger has left.
        StopSound();
        AudioController.PlayOnce(_onDragDoneSound);
        OnComplete?.Invoke();
    }

    protected override void OnFirstFrame()
    {
        _mainCamera = _mainCamera.Alive() ?? Camera.Main;
        // Measured once, as the whole against which Along judges what is left.
        _startDistance = Vector3.Distance(_from.Position, _to.Position);
        _lastPos = Owner.Position;
    }

    protected override void OnFrame()
    {
        if (_isActive && _finger is not null)
            Drag();
        if (_dragSound is not null)
            SoundWhileMoving();
        // Noted last, so that SoundWhileMoving compares with the frame before.
        _lastPos = Owner.Position;
    }

    protected override void OnDisabled()
    {
        // Its release might not be heard while this is off, and a finger kept here would bar all
        // later ones.
        _finger = null;
        StopSound();
    }

    protected virtual bool OnDragCondition() => Vector2.Distance(Owner.Place, _to.Place) <= _finishMoveOffset;

    protected virtual bool OnDragEndCondition() => false;

    private void Drag()
    {
        NoteMissing();
        // Asked before the move, so a handle that arrives in this frame is finished in the next.
        if (OnDragCondition())
        {
            Done();
            return;
        }

        Vector2 mouse = Clamp(PlaceOf(_finger!), _clickOffset);
        // Adds a difference instead of setting a place, so the handle doesn't jump to the finger:
        // if Along goes from 2 to 3, the handle moves by 1.
        Owner.Place += Along(mouse) - Along(_beginMousePos);
        StayBetweenEnds();
        _beginMousePos = mouse;
    }

    /// <summary>For authors.</summary>
    private void NoteMissing()
    {
        if (!_mainCamera.IsAlive())
            Log.Write("MAIN CAMERA NULL", this);
        if (!_to.IsAlive())
            Log.Write("TO POINT NULL", this);
        if (!_from.IsAlive())
            Log.Write("FROM POINT NULL", this);
        if (_dragSound is null)
            Log.Write("DRAG SOUND NULL", this);
    }

    /// <summary>The nearer to the end, the further along the way.</summary>
    private Vector2 Along(Vector2 point)
    {
        // On a way from 0 to 10 with no offset, a finger at 4 has 0.6 left and gives the place 4.
        // A way without length always gives _to, so the differences in Drag are zero.
        float left = _startDistance > 0 ? Vector2.Distance(point, _to.Place + _clickOffset) / _startDistance : 0;
        return Vector2.Lerp(_from.Place, _to.Place, Math.Clamp(1 - left, 0, 1));
    }

    private Vector2 Clamp(Vector2 point, Vector2 offset) =>
        Vector2.Clamp(point, Vector2.Min(_from.Place, _to.Place) + offset, Vector2.Max(_from.Place, _to.Place) + offset);

    /// <summary>Judged along the way, which may run anywhere.</summary>
    private void StayBetweenEnds()
    {
        Vector2 way = _to.Place - _from.Place;
        // The sign tells whether the handle is past an end. From 0 to 10, a handle at 12 gives 2 *
        // 10, above 0, and goes to _to; at -1 the second test gives -10 and it goes to _from.
        if (Vector2.Dot(Owner.Place - _to.Place, way) > 0)
            Owner.Place = _to.Place;
        else if (Vector2.Dot(Owner.Place - _from.Place, way) < 0)
            Owner.Place = _from.Place;
    }

    private void SoundWhileMoving()
    {
        if (Owner.Position != _lastPos)
        {
            // Each movement grants another half second, so short halts don't chop up the sound. It
            // is paused rather than stopped, to go on with the next movement.
            _soundEnds = Clock.Now + SoundGoesOn;
            if (_dragSound!.IsPaused())
                _dragSound.Pause(false);
        }
        else if (Clock.Now >= _soundEnds && _dragSound!.IsPlaying())
        {
            _dragSound.Pause(true);
        }
    }

    private void StopSound()
    {
        _dragSound?.Stop();
        // Null tells OnFrame that there is no sound left to look after.
        _dragSound = null;
    }

    private Vector2 PlaceOf(Pointer pointer) => pointer.SeenBy(_mainCamera);
}
