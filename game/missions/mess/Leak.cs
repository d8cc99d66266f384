namespace Leaflock.Game;

/// <summary>A broken machine drips until it is repaired, and its boards shake while somebody works on them.</summary>
public sealed class Leak : Component
{
    private const float BlowTime = 0.7f;
    private const float ShakeDegrees = 3;
    private const float ShakeTime = 0.4f;

    /// <summary>So many, then it's quiet for a while: a house with a leak is still one to be in.</summary>
    private const int DripsInRow = 3;

    internal Dirt _damage = null!;
    internal WishBase? _repair;

    /// <summary>None where it doesn't spray.</summary>
    internal Particles? _drops;
    internal SoundChoice? _drip;
    private float _untilDrip = 1;
    private int _drips;
    private float _untilBlow;

    protected override void OnEnabled() => _damage.OnRemoved += Close;

    protected override void OnDisabled() => _damage.OnRemoved -= Close;

    protected override void OnFrame()
    {
        if (_damage.Done)
            return;

        Drip();
        if (_repair is { IsInUseNow: true, TimerIsActive: true })
            Shake();
    }

    private void Drip()
    {
        _untilDrip -= Clock.Delta;
        if (_untilDrip > 0)
            return;

        _untilDrip = ++_drips % DripsInRow == 0 ? Dice.Range(20f, 30f) : Dice.Range(0.8f, 1.3f);
        if (_damage._dirt.Owner.IsVisible())
            RoomSounds.Instance.Play(_drip);
    }

    private void Shake()
    {
        _untilBlow -= Clock.Delta;
        if (_untilBlow > 0)
            return;

        _untilBlow = BlowTime;
        _damage._dirt.Owner.PunchTurn(ShakeDegrees, ShakeTime);
    }

    private void Close(Dirt damage) => _drops?.Stop();
}
