using System.Numerics;

namespace Leaflock.Game.Oru_Tessal;

/// <summary>A crank: a finger that circles around it turns it, one way only.</summary>
public class SpinningMechanic : Component, IPointerDown, IPointerUp
{
    private const float FullTurn = 360, NoWay = 1e-5f;

    internal Camera? _mainCamera;
    internal bool isActive = true;
    internal SceneObject _valve = null!;
    internal int _countOfturning = 3;

    /// <summary>How far it turns when the finger goes once around.</summary>
    internal float _speed = 0.5f;
    internal bool _spinLeft = true;
    private float _rotationLeft, _lastRotation;
    private Vector2 _clickPos;
    private Pointer? _finger;

    public event Action? OnComplete;

    /// <summary>0 to 1; the last turn of the hand may go a little beyond.</summary>
    public event Action<float>? OnProcess;

    public bool IsActive { get => isActive; set => isActive = value; }

    public float PercentageComplete => 1 - _rotationLeft / (_countOfturning * FullTurn);

    /// <summary>A second finger takes nothing away from the first.</summary>
    public void OnPointerDown(Pointer pointer)
    {
        if (!isActive || _finger is not null)
            return;

        _finger = pointer;
        _lastRotation = FingerAngle();
    }

    public void OnPointerUp(Pointer pointer)
    {
        if (pointer == _finger)
            _finger = null;
    }

    protected override void OnFirstFrame() => _rotationLeft = _countOfturning * FullTurn;

    protected override void OnFrame()
    {
        if (!isActive || _finger is null)
            return;

        if (_rotationLeft <= 0)
            Done();
        else
            SpinProcess();
    }

    protected override void OnDisabled() => _finger = null;

    protected virtual void SpinProcess()
    {
        float angle = FingerAngle(), step = (_lastRotation - angle) * _speed;
        bool isWanted = _spinLeft ? step < 0 : step > 0;

        // From 180 to -180 degrees would count as a turn back.
        if (isWanted && Math.Sign(_lastRotation) == Math.Sign(angle))
        {
            _rotationLeft -= Math.Abs(step);
            _valve.Angle = (_valve.Angle % FullTurn + FullTurn) % FullTurn - step;
        }

        OnSpinningProcess(PercentageComplete);
        _lastRotation = angle;
    }

    protected virtual void OnSpinningProcess(float percentageAmount) => OnProcess?.Invoke(percentageAmount);

    protected virtual void Done()
    {
        isActive = false;
        _finger = null;
        OnComplete?.Invoke();
        Log.Write("Done!", this);
    }

    private float FingerAngle()
    {
        _clickPos = _finger!.SeenBy(_mainCamera);
        Vector2 way = _clickPos - _valve.Place;
        return way.Length() <= NoWay ? 0 : float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
    }
}
