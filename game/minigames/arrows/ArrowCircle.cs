using System.Numerics;

namespace Leaflock.Game.ArrowWheel;

/// <summary>The turning wheel at which both players throw. Its hits and its bonuses stand in the other half.</summary>
public sealed partial class ArrowCircle : BlockerMonoBase
{
    private const float Whole = 360, HiddenY = 15;
    private const float ShowDelay = 0.1f, ShowTime = 0.9f, FallTime = 1;

    internal float _speed = 50;
    internal float _speedMultiplier = 1.2f;
    internal bool rotationIsOn;
    internal ArrowCircleBonus[] _arrowCircleBonuses = [];
    internal BonusSettingsCollectionSO _bonusSettingsCollectionSO = null!;
    internal Curve _moveDownCurve = null!;

    /// <summary>Heard when it drops in, and when it falls out of the picture.</summary>
    internal SoundChoice? _soundMove;

    private float _currentSpeed;
    private float _currentAngle;
    private bool _addSubscibeOnBonus;
    private bool _isFalling;

    /// <summary>Its last coin was taken, and it has fallen out of view.</summary>
    public event Action? OnCircleEnd;

    /// <summary>How far from the middle an arrow reaches it.</summary>
    public float radius { get; init; }

    public void StartRotation()
    {
        rotationIsOn = true;
        _currentSpeed = _speed;
    }

    public void HideCircle()
    {
        // It may be just on its way in or out.
        StopAll();
        Owner.KillTweens();
        _isFalling = false;

        ResetArrowsOnCircle();
        _currentSpeed = 0;
        Owner.Place = new Vector2(0, HiddenY);
        AddBlocker(Owner, "< on start >");
        InitAllBonus();
    }

    public void ShowCircle() => this.DelayedCall(ShowDelay, () =>
    {
        RoomSounds.Instance.Play(_soundMove);
        Owner.Place = new Vector2(0, HiddenY);
        Owner.MoveTo(default, ShowTime).Eased(_moveDownCurve);
        this.DelayedCall(ShowTime, () => RemoveBlocker(Owner));
    });

    public void ResetCircle()
    {
        _currentSpeed = _speed;

        // An arrow that was still flying may take something from the falling wheel: it doesn't fall twice.
        if (_isFalling)
            return;

        _isFalling = true;
        AddBlocker(Owner, " ResetProcess ");
        RoomSounds.Instance.Play(_soundMove);
        Owner.MoveTo(new Vector2(0, -HiddenY), FallTime).Eased(Ease.ExpoIn);
        this.DelayedCall(FallTime, () =>
        {
            _isFalling = false;
            InitAllBonus();
            ResetArrowsOnCircle();
            OnCircleEnd?.Invoke();
        });
    }

    protected override void OnFirstFrame() => HideCircle();

    protected override void OnFrame()
    {
        if (!rotationIsOn)
            return;

        _currentAngle += Clock.Delta * _currentSpeed;
        if (_currentSpeed > 0 && _currentAngle >= Whole)
            _currentAngle = 0;
        else if (_currentSpeed <= 0 && _currentAngle < 0)
            _currentAngle = Whole;
        Owner.Angle = _currentAngle;
    }
}
