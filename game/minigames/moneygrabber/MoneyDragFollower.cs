/*
 * Ties one finger number to one piece of money, from InitFollower to StopFollow. SetPosition moves
 * the handle, tells the money how far it is pulled sideways and turns the pictures to the side of
 * the movement, while OnLateFrame redraws the arm after the money has moved. The finger number is
 * also the busy mark: at NoFinger the handle is free to be used again.
 */
using System.Numerics;

namespace Leaflock.Game.MoneyGrabber;

/// <summary>A finger's pull on a piece of money: a spring that drags it along, drawn as an arm with a paw.</summary>
public sealed class MoneyDragFollower : Component
{
    private const int NoFinger = -1;
    private const float SmallestStep = 0.25f;

    internal Spring _springJoint = null!;
    internal SceneObject _linePivot = null!;
    internal SceneObject _pointOnTarget = null!;
    internal SceneObject _pawPivot = null!;
    internal float _lineSizeY = 0.5f;
    internal Sprite _pawRenderer = null!;
    internal Sprite _mainRenderer = null!;
    internal Sprite? _gripRenderer;
    internal Picture? _mainRight;
    internal Picture? _mainLeft;
    internal Picture? _pawRight;
    internal Picture? _pawLeft;
    internal Picture? _gripRight;
    internal Picture? _gripLeft;
    private int _fingerId = NoFinger;
    private Money? _targetMoney;
    private Vector2 _lastPosition;
    private float _lastDelta;
    private float _lastDistanse;

    public event Action? OnStopFollow;

    public int FingerID => _fingerId;

    public float LastDistanse => _lastDistanse;

    /// <summary>
    /// True also when there is no money or it has been destroyed; false needs a living, unblocked
    /// piece.
    /// </summary>
    public bool MoneyIsBloked => _targetMoney.Alive() is not { Blocked: false };

    public bool IsBusy() => _fingerId != NoFinger;

    public void InitFollower(int fingerId, Vector2 position, Money money)
    {
        Owner.Active = true;
        Owner.Place = position;
        (_fingerId, _targetMoney) = (fingerId, money);
        (_lastPosition, _lastDelta, _lastDistanse) = (position, 0, 0);

        // In its own space: a piece that lies turned would else jump under the finger.
        _springJoint.Other = money.moneyRB;
        _springJoint.OtherAnchor = money.Owner.ToLocal(position);
        money.OnCollected += TargetMoney_OnCollected;
        money.AddFollower(this);
        DrawArm();
    }

    public void SetPosition(Vector2 position)
    {
        if (_targetMoney.Alive() is not { } money)
            return;

        Owner.Place = position;
        DrawArm();
        // Smaller steps move the handle and the arm only. _lastPosition stays behind, so slow
        // steps add up until they reach 0.25 and count.
        if (Vector2.Distance(position, _lastPosition) < SmallestStep)
            return;

        // Signed, and sideways only: a finger at X 7 with the grabbed point at X 4 gives 3, at X 1
        // it gives -3. Money needs the sign to tell opposite pulls apart.
        _lastDistanse = position.X - GrabPoint.X;
        float change = _lastPosition.X - position.X;
        _lastPosition = position;
        // This may tear the money and end the pull, so _targetMoney can be null from here on.
        money.OnFollowerUpdate();
        ChengeSpriteColor(change);
    }

    /// <summary>
    /// May be called on a free handle; OnStopFollow is raised then too.
    /// </summary>
    public void StopFollow(Money? money = null)
    {
        _fingerId = NoFinger;
        _springJoint.Other = null;
        _linePivot.LocalScale = Vector3.Zero;
        OnStopFollow?.Invoke();
        if (_targetMoney is not null)
        {
            _targetMoney.OnCollected -= TargetMoney_OnCollected;
            _targetMoney.RemoveFollower(this);
            _targetMoney = null;
        }

        Owner.Active = false;
    }

    public void TargetMoney_OnCollected(Money money) => StopFollow(money);

    /// <param name="change">How far it went to the left.</param>
    public void ChengeSpriteColor(float change)
    {
        // The pictures change only with the direction. _lastDelta starts at 0, so the first
        // sideways step sets them: from X 2 to X 3 the change is -1, which means right.
        if (change == 0 || MathF.Sign(change) == MathF.Sign(_lastDelta))
            return;

        _lastDelta = change;
        bool isRight = change < 0;
        _pawRenderer.Picture = isRight ? _pawRight : _pawLeft;
        _mainRenderer.Picture = isRight ? _mainRight : _mainLeft;
        if (_gripRenderer is not null)
            _gripRenderer.Picture = isRight ? _gripRight : _gripLeft;
    }

    /// <summary>Degrees of the line from one point to the other.</summary>
    public static float AngleBetweenVectors(Vector2 from, Vector2 to) => float.RadiansToDegrees(MathF.Atan2(to.Y - from.Y, to.X - from.X));

    protected override void OnLateFrame()
    {
        // The money has moved since the finger did.
        if (_targetMoney.IsAlive())
            DrawArm();
    }

    /// <summary>
    /// A handle can be destroyed in the middle of a pull, and the money would otherwise go on
    /// calling it.
    /// </summary>
    protected override void OnDestroyed()
    {
        if (_targetMoney is not null)
            _targetMoney.OnCollected -= TargetMoney_OnCollected;
    }

    /// <summary>
    /// Needs a target; callers check for one or have just set it.
    /// </summary>
    private Vector2 GrabPoint => _targetMoney!.Owner.ToWorld(_springJoint.OtherAnchor);

    /// <summary>
    /// With the handle at (0, 0) and the grabbed point at (3, 4), the line is turned by about 53
    /// degrees and scaled to 5 along its length.
    /// </summary>
    private void DrawArm()
    {
        Vector2 grabbed = GrabPoint;
        _pointOnTarget.Place = grabbed;
        _linePivot.Angle = AngleBetweenVectors(Owner.Place, grabbed);
        _linePivot.LocalScale = new Vector3(Vector2.Distance(Owner.Place, grabbed), _lineSizeY, 1);
        _pawPivot.Place = grabbed;
        _pawPivot.Angle = _linePivot.Angle;
    }
}
