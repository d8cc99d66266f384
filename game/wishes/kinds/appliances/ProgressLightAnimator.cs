namespace Leaflock.Game;

/// <summary>What the lamp of a machine says.</summary>
public enum LightStatusType { none, powerOn, inWork, complited, powerOff }

/// <summary>The little lamp of a machine: each state has its colour, into which the last one changes with a flutter.</summary>
public sealed class ProgressLightAnimator : Component
{
    internal Sprite _progressLight = null!;
    internal Color _colorComplited = new(0, 1, 0, 1);
    internal Color _colorInWork = new(1, 0, 0, 1);
    internal Color _colorPowerOn = new(1, 235 / 255f, 4 / 255f, 1);
    internal Color _colorPowerOff = new(1, 235 / 255f, 4 / 255f, 1);
    internal float _transitionTime;
    internal LightStatusType _currentStatus = LightStatusType.powerOff;
    private Tween? _currentTween;

    protected override void OnFirstFrame() => StartColorAnimation(_currentStatus);

    public void StartColorAnimation(LightStatusType lightStatus)
    {
        _currentStatus = lightStatus;
        _currentTween?.Kill();
        _currentTween = _progressLight.ColorTo(GetLightStatusColor(lightStatus), _transitionTime).Eased(Ease.ElasticOut);
    }

    public void ChengeLightStatus(LightStatusType lightStatus)
    {
        if (lightStatus != _currentStatus)
            StartColorAnimation(lightStatus);
    }

    public Color GetLightStatusColor(LightStatusType lightStatus) => lightStatus switch
    {
        LightStatusType.powerOn => _colorPowerOn,
        LightStatusType.inWork => _colorInWork,
        LightStatusType.complited => _colorComplited,
        _ => _colorPowerOff,
    };
}
