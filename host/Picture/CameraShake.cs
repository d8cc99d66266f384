using System.Numerics;

namespace Leaflock.Host;

/// <summary>Shakes its object about the place at which it was created, as long as there is time left to shake.</summary>
public sealed class CameraShake : Component
{
    private Vector3 _rest;
    private bool _isShaking;

    /// <summary>Seconds still to come. Set it to shake, also again while it shakes.</summary>
    public float Duration { get; set; }

    /// <summary>How far it jerks at most, in units.</summary>
    public float Strength { get; set; } = 0.12f;

    protected internal override void OnInitialized() => _rest = Owner.LocalPosition;

    protected internal override void OnLateFrame()
    {
        if (Duration > 0 && Clock.Delta > 0)
        {
            Duration -= Clock.Delta;
            _isShaking = true;
            Owner.LocalPosition = _rest + Strength * new Vector3(Dice.Range(-1f, 1f), Dice.Range(-1f, 1f), 0);
        }
        else if (Duration <= 0)
        {
            Rest();
        }
    }

    protected internal override void OnDisabled()
    {
        Duration = 0;
        Rest();
    }

    /// <summary>Once: whoever moves the camera when it has come to rest isn't held back.</summary>
    private void Rest()
    {
        if (_isShaking)
            Owner.LocalPosition = _rest;
        _isShaking = false;
    }
}
