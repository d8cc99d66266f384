using System.Collections;

namespace Leaflock.Game;

/// <summary>
/// A card over everything while its ring fills; then it goes by itself. The cross takes it away earlier, for nothing. The
/// game waits behind it, so it lives in real time.
/// </summary>
public sealed class AdCard : Component
{
    private const int Seconds = 3;
    private const float BreakOffSeconds = 0.5f, JoySeconds = 0.9f, PopSeconds = 0.35f, LeaveSeconds = 0.2f;

    internal SceneObject _face = null!;
    internal Image _ring = null!;
    internal SceneObject _reward = null!;
    internal Button _close = null!;
    internal SoundSource _sound = null!;
    internal SoundClip? _comes, _ticks, _isWatched, _leaves;
    private bool _isLeaving;
    private bool _isGone;

    public event Action? OnWatched;

    /// <summary>Hears whether it failed.</summary>
    public event Action<bool>? OnGone;

    /// <summary>Fails when it has just begun.</summary>
    public bool BreaksOff { get; set; }

    protected override void OnInitialized() => Stage.Current.Foreground = Owner.Get<Canvas>();

    protected override void OnFirstFrame()
    {
        _close.OnClick += Leave;
        _reward.Active = false;
        Run(IeShow());
    }

    protected override void OnDestroyed()
    {
        if (!Stage.Current.IsQuitting)
            End(hasFailed: false);
    }

    private void Leave()
    {
        if (_isLeaving)
            return;

        _isLeaving = true;
        StopAll();
        Run(IeLeave());
    }

    private IEnumerator IeShow()
    {
        Play(_comes);
        _face.LocalScale = new(0.7f);
        _face.ScaleTo(1, PopSeconds).Eased(Ease.BackOut).RealTime();
        _ring.FillAmount = 0;
        _ring.FillTo(1, Seconds).Eased(Ease.Linear).RealTime();
        if (BreaksOff)
        {
            yield return Wait.RealSeconds(BreakOffSeconds);
            End(hasFailed: true);
            yield break;
        }

        for (int second = 1; second < Seconds; second++)
        {
            yield return Wait.RealSeconds(1);
            Play(_ticks);
        }

        yield return Wait.RealSeconds(1);
        Play(_isWatched);
        _reward.Active = true;
        _reward.PunchScale(new(0.35f), 0.5f, 6).RealTime();
        OnWatched?.Invoke();
        yield return Wait.RealSeconds(JoySeconds);
        Leave();
    }

    private IEnumerator IeLeave()
    {
        Play(_leaves);
        yield return _face.ScaleTo(0, LeaveSeconds).Eased(Ease.BackIn).RealTime();
        End(hasFailed: false);
    }

    private void Play(SoundClip? clip)
    {
        _sound.Clip = clip;
        _sound.Play();
    }

    private void End(bool hasFailed)
    {
        if (_isGone)
            return;

        _isGone = true;

        // The game first: what follows is seen and heard there.
        Stage.Current.Foreground = null;
        Owner.Destroy();
        OnGone?.Invoke(hasFailed);
    }
}
