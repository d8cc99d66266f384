/*
 * Holds one drawn kind of bonus at a fixed angle of the wheel, shows its picture, and reports
 * through OnBonusUse when an arrow takes it. The same object is filled again for the next wheel.
 */
namespace Leaflock.Game.ArrowWheel;

/// <summary>A place on the wheel's rim where an arrow can win something.</summary>
public sealed class ArrowCircleBonus : Component
{
    private const float TakeTime = 0.1f;

    internal Sprite _renderer = null!;
    internal Particles? _pfxCoin;
    internal Particles? _pfxSpeed;
    private BonusSettings _bonusSettings = new();
    private bool _collected;

    public event Action<BonusSettings, Arrow>? OnBonusUse;

    public float Angle { get; set; }

    public bool Collected => _collected;

    public bool isCoin => _bonusSettings.type == ArrowCircleBonusType.coin;

    public void Initialize(BonusSettings settings, float angle)
    {
        // Set first, as the other overload reads picture and scale from it.
        _bonusSettings = settings;
        Initialize(angle);
    }

    public void Initialize(float angle)
    {
        // A shrinking that still runs would make the new picture vanish.
        _renderer.Owner.KillTweens();
        _renderer.Picture = _bonusSettings.sprite;
        _renderer.Owner.LocalScale = new System.Numerics.Vector3(_bonusSettings.localScale);
        _collected = false;
        Angle = angle;
        // Against the wheel's turn: a bonus at 90 is level with player 1 when the wheel has turned
        // by 90.
        Owner.Angle = -angle;
    }

    public void CollectBonus(Arrow arrow)
    {
        // Before the event, whose handler asks whether any coin is left.
        _collected = true;
        _renderer.Owner.ScaleTo(0, TakeTime);
        OnBonusUse?.Invoke(_bonusSettings, arrow);
        (isCoin ? _pfxCoin : _pfxSpeed)?.Play();
    }

    /// <summary>The wheel turns, its pictures stay upright.</summary>
    protected override void OnLateFrame() => _renderer.Owner.WorldAngle = 0;
}
