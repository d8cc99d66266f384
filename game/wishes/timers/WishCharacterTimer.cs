/*
 * Follows the wishes of one person and shows the time left as a ring with text and sounds.
 * OnWishSet stores the wish, passes it to the buttons and may show the ring; OnFrame then redraws
 * it until the timer stops, and OnResetClearWish takes everything back. Whether the ring counts as
 * shown rests on the canvas scale together with _isHiding. Show and Hide both stop the running
 * routines first, so that growing and shrinking never work on the scale together.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>The ring over somebody who was put to work: it empties with the time, and tells how much is left.</summary>
public sealed class WishCharacterTimer : Component
{
    private const int FindTask = 2;
    private const int LastSeconds = 3;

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

    /// <summary>Answers "start", "tick" and "done".</summary>
    internal SoundTable? _sounds;
    private WishBase? _wishBase;
    /// <summary>
    /// Tells a shrinking ring from a shown one, since both have a scale above zero.
    /// </summary>
    private bool _isHiding;
    private int _seconds;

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
        if (_wishBase is not { } wish || !IsShown)
            return;

        // Once the shrinking has begun, IsShown is false and this branch is no longer reached, so
        // the end isn't announced again.
        if (!wish.TimerIsActive)
        {
            End(wish);
            return;
        }

        TimeFace.ShowTimeOf(wish, _textTimer, _imageProgress);
        Tick((int)wish.GetLeftTime);
    }

    protected override void OnParentChanged() => Owner.LocalTurn = default;

    protected override void OnDisabled()
    {
        StopAll();
        _isHiding = false;
        // Growing starts from the present size, so the next ring has to find zero here and not a
        // half-shrunk canvas.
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
        // StopAll may have cut IeHide off before its last line, and a flag left true would keep
        // OnFrame from drawing the new ring.
        _isHiding = false;
        _uiShine?.StartShine();
        OnShow?.Invoke();
        Run(_canvasTrans.IeGrow(_speedShow, _showCurve));
    }

    public void Hide()
    {
        StopAll();
        _uiShine?.StopShine();
        Run(IeHide());
    }

    private void HandleWishSet(LocationPerson person, WishBase wish)
    {
        // In this variant such wishes get neither ring nor buttons, as the return comes before
        // anything is stored.
        if (GameRemoteConfig.GetValue(ConfigKey.AB_find_task) == FindTask
            && (wish.Config is not null || wish.WishCustomParam is { WishExecutionType: WishExecutionType.Auto }))
            return;

        _wishBase = wish;
        foreach (ButtonWishControlBase button in _buttonWishControls)
            button.SetWish(wish);

        // Whoever is only on the way to it has no time to lose yet.
        if (!wish.TakesTime || !wish.TimerIsActive || wish.WishCustomParam is { wishStartType: WishStartType.SilentAuto })
            return;

        // A wish left out above doesn't take over the ticking. Its ring appears only if Show is
        // called once its timer runs.
        _latest = this;
        Show();
        Sound("start");
    }

    private void HandleWishCleared(LocationPerson person, WishBase wish)
    {
        foreach (ButtonWishControlBase button in _buttonWishControls)
            button.ResetWish();
        // Emptied first so that OnFrame stops drawing; End gets the wish as an argument because it
        // still needs the time left.
        _wishBase = null;
        if (IsShown)
            End(wish);
        else
            Hide(); // also what hasn't begun to grow yet
    }

    private void End(WishBase wish)
    {
        // Some activities are through a little before their time.
        if (wish.GetLeftTime < 1)
            Sound("done");
        Hide();
    }

    private void Tick(int seconds)
    {
        // Sounds once for each whole second that is newly reached below 3. From 3.1 to 2.9 seconds
        // the number falls from 3 to 2 and ticks; at 2.8 it is still 2 and stays silent.
        if (seconds < LastSeconds && seconds < _seconds && _latest == this)
            Sound("tick");
        _seconds = seconds;
    }

    private void Sound(string call) => RoomSounds.Instance.Play(_sounds?.Find(call));

    private IEnumerator IeHide()
    {
        _isHiding = true;
        yield return _canvasTrans.IeShrink(_speedHide);
        _isHiding = false;
    }
}
