using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>The ring over somebody who was put to work: it empties with the time, and tells how much is left.</summary>
public sealed class WishCharacterTimer : Component
{
    private const int FindTask = 2;
    private const int LastSeconds = 3;
    private static string[]? _times;

    /// <summary>The one that the player put to work last. The others run out in silence.</summary>
    private static WishCharacterTimer? _latest;

    internal Label _textTimer = null!;
    internal SceneObject _canvasTrans = null!;
    internal LocationPerson? _locationPerson;
    internal List<ButtonWishControlBase> _buttonWishControls = [];
    internal Image _imageProgress = null!;
    internal UIShine? _uiShine;

    /// <summary>Shares of its size a second.</summary>
    internal float _speedShow = 3;
    internal float _speedHide = 2;
    internal Curve _showCurve = Curve.Linear(0, 0, 1, 1);

    /// <summary>The ring's look, and the one for when little is left.</summary>
    internal Picture? _progressPicture, _progressPictureLow;
    internal float _lowShare = 0.4f;

    /// <summary>Answers "start", "tick" and "done".</summary>
    internal SoundTable? _sounds;
    private WishBase? _wishBase;
    private bool _isHiding;
    private int _shownSeconds = -1;

    public event Action? OnShow;

    public WishBase? WishBase => _wishBase;
    public LocationPerson? LocationPerson => _locationPerson;

    private bool IsShown => _canvasTrans.LocalScale.X > 0 && !_isHiding;

    protected override void OnConfigure()
    {
        _locationPerson ??= Owner.GetAbove<LocationPerson>();
        _uiShine ??= Owner.GetBelow<UIShine>(alsoInactive: true);
    }

    protected override void OnInitialized() => _canvasTrans.LocalScale = Vector3.Zero;

    protected override void OnEnabled()
    {
        if (_locationPerson is null)
            return;

        _locationPerson.OnWishSet += HandleWishSet;
        _locationPerson.OnResetClearWish += HandleWishCleared;
    }

    protected override void OnFrame()
    {
        if (_wishBase is not { } wish)
            return;

        if (wish.TimerIsActive)
        {
            Tell(wish);
        }
        else if (IsShown)
        {
            End(wish);
        }
    }

    protected override void OnParentChanged() => Owner.LocalTurn = default;

    protected override void OnDisabled()
    {
        StopAll();
        _isHiding = false;
        _canvasTrans.LocalScale = Vector3.Zero;
        if (_locationPerson is null)
            return;

        _locationPerson.OnWishSet -= HandleWishSet;
        _locationPerson.OnResetClearWish -= HandleWishCleared;
    }

    public void Show()
    {
        if (_wishBase is not { TimerIsActive: true })
            return;

        StopAll();
        _isHiding = false;
        _uiShine?.StartShine();
        Run(IeShow());
    }

    public void Hide()
    {
        StopAll();
        _uiShine?.StopShine();
        Run(IeHide());
    }

    private static string TimeText(int seconds)
    {
        // Each is said many times; none is put together anew.
        _times ??= [.. Enumerable.Range(0, 601).Select(static s => $"{s / 60}:{s % 60}")];
        return seconds < _times.Length ? _times[seconds] : $"{seconds / 60}:{seconds % 60}";
    }

    private void HandleWishSet(LocationPerson person, WishBase wish)
    {
        if (GameRemoteConfig.GetValue(ConfigKey.AB_find_task) == FindTask
            && (wish.Config is not null || wish.WishCustomParam is { WishExecutionType: WishExecutionType.Auto }))
            return;

        _wishBase = wish;
        _shownSeconds = -1;
        foreach (ButtonWishControlBase button in _buttonWishControls)
            button.SetWish(wish);
        if (wish.WishCustomParam is { wishStartType: WishStartType.SilentAuto })
            return;

        _latest = this;
        Show();
        Sound("start");
    }

    private void HandleWishCleared(LocationPerson person, WishBase wish)
    {
        foreach (ButtonWishControlBase button in _buttonWishControls)
            button.ResetWish();
        _wishBase = null;
        if (IsShown)
            End(wish);
    }

    private void End(WishBase wish)
    {
        // Some activities are through a little before their time.
        if (wish.GetLeftTime < 1)
            Sound("done");
        Hide();
    }

    private void Tell(WishBase wish)
    {
        float left = wish.GetLeftTime, share = left / wish.TimerMaxValue;
        _imageProgress.FillAmount = share;
        _imageProgress.Picture = share < _lowShare ? _progressPictureLow : _progressPicture;
        int seconds = (int)left;
        if (seconds == _shownSeconds)
            return;

        // Only what is seen is heard.
        if (seconds < LastSeconds && _shownSeconds > seconds && IsShown && _latest == this)
            Sound("tick");
        _shownSeconds = seconds;
        _textTimer.Text = TimeText(seconds);
    }

    private void Sound(string call) => RoomSounds.Instance.Play(_sounds?.Find(call));

    private IEnumerator IeShow()
    {
        OnShow?.Invoke();
        for (float size = _canvasTrans.LocalScale.X; size < 1;)
        {
            size += _speedShow * Clock.Delta;
            _canvasTrans.LocalScale = new Vector3(_showCurve.At(Math.Min(size, 1)));
            yield return Wait.EndOfFrame;
        }

        _canvasTrans.LocalScale = Vector3.One;
    }

    private IEnumerator IeHide()
    {
        _isHiding = true;
        for (float size = _canvasTrans.LocalScale.X; size > 0; size = _canvasTrans.LocalScale.X - _speedHide * Clock.Delta)
        {
            _canvasTrans.LocalScale = new Vector3(size);
            yield return null;
        }

        _canvasTrans.LocalScale = Vector3.Zero;
        _isHiding = false;
    }
}
