/*
 * Draws one day's gift card and passes a tap on as a claim; UIDailyRewardPanel, listening to
 * OnGetReward, pays the gift and saves it. The panel calls Init to show a record at once, and
 * AnimatedInit when the record differs from the one on the card. Init has to come first, since
 * only it sets the DailyRewardSO that AnimatedInit draws from. Both switch the card on or off and
 * go on to picture, text and glow only if the day is open.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>The card of one day. It isn't there before its day has come; a tap opens its gift.</summary>
public sealed class UIDailyRewardButton : UIButtonBase
{
    private const string TEXT_DAY = "DAY", TEXT_TODAY = "TODAY";
    private const string SfxOpened = "SFX_gift_open";

    internal bool _isBigButton;
    internal Image _mainImage = null!;
    internal Image _rewardImage = null!;
    internal int _dayId;
    internal Label _text = null!;
    internal float _yOffSet = -18;
    internal SceneObject _rewardCollectedGO = null!;
    internal float _openAnimationTime = 0.5f;
    internal Curve? _openAnimationCurve;
    internal float _todayAnimationTime = 0.2f;
    internal Curve? _todayAnimationCurve;

    /// <summary>Shines behind the gift of today, until it is taken.</summary>
    internal SceneObject? _todayGlow;
    internal Particles? _pfxOpened;
    /// <summary>
    /// Kept apart from _data.Collected, which the panel sets only while OnGetReward runs and clears
    /// again when a new week begins. Until the next ShowState this flag keeps a taken card from
    /// paying twice.
    /// </summary>
    private bool _rewardCollected;
    private DailyRewardData _data = new();
    private DailyRewardSO _dailyRewardSO = null!;

    public event Action<UIDailyRewardButton>? OnGetReward;

    public DailyRewardData Data => _data;
    public DailyRewardSO DailyRewardSO => _dailyRewardSO;

    public override void ButtonPressed()
    {
        if (_rewardCollected)
            return;

        _rewardCollected = true;
        _rewardCollectedGO.Active = true;
        _rewardCollectedGO.LocalScale = Vector3.Zero;
        _rewardCollectedGO.ScaleTo(1, _openAnimationTime).Eased(Ease.BackOut);
        _pfxOpened?.Play();
        AudioController.PlaySound(SfxOpened);
        ShowGlow();
        // Comes last, when the card already counts as taken: the handler may press other cards or
        // begin the new week from in here.
        OnGetReward?.Invoke(this);
    }

    public void Init(DailyRewardSO dailyRewardSO, DailyRewardData data)
    {
        (_dailyRewardSO, _data) = (dailyRewardSO, data);
        SetButtonOn(data.Open);
        if (!data.Open)
            return;

        _rewardImage.Picture = dailyRewardSO.rewardSprite;
        ShowState();
        SetText(data.Today);
    }

    public void AnimatedInit(DailyRewardData data)
    {
        _data = data;
        SetButtonOn(data.Open);
        if (!data.Open)
            return;

        _rewardImage.Picture = _dailyRewardSO.rewardSprite;
        // Today's card grows from 0 as a plain "DAY n", and IeToday turns it into TODAY after its
        // yield. Other open days grow from 0.8 and show their state at once.
        SetText(isToday: false);
        if (data.Today)
        {
            Grow(0, _todayAnimationTime, _todayAnimationCurve);
            Run(IeToday());
            return;
        }

        ShowState();
        Grow(0.8f, _openAnimationTime, _openAnimationCurve);
    }

    private IEnumerator IeToday()
    {
        yield return null;
        ShowState();
        SetText(isToday: true);
    }

    private void Grow(float from, float seconds, Curve? curve)
    {
        // Must follow SetButtonOn, which puts the scale back to 1.
        Owner.LocalScale = new Vector3(from);
        Tween grow = Owner.ScaleTo(1, seconds);
        if (curve is not null)
            grow.Eased(curve);
    }

    private void SetButtonOn(bool on)
    {
        _mainImage.Enabled = _rewardImage.Enabled = _text.Enabled = on;
        PlaceGift();
        Owner.LocalScale = new Vector3(on ? 1 : 0);
    }

    private void PlaceGift()
    {
        // _yOffSet is added to the gift's own height: 30 with the default -18 gives 12.
        _rewardImage.Owner.LocalPosition = new Vector3(_dailyRewardSO.fixedXPosition, _dailyRewardSO.fixedYPosition + _yOffSet, 0);
        _rewardImage.Owner.LocalScale = new Vector3(_dailyRewardSO.fixedSize, _dailyRewardSO.fixedSize, 0);
    }

    private void ShowState()
    {
        _rewardCollected = _data.Collected;
        _rewardCollectedGO.Active = _rewardCollected;
        _mainImage.Picture = _isBigButton ? _dailyRewardSO.bigSprite : _data.Today ? _dailyRewardSO.todaySprite : _dailyRewardSO.yesterdaySprite;
        ShowGlow();
    }

    private void ShowGlow()
    {
        if (_todayGlow is not null)
            _todayGlow.Active = _data.Today && !_rewardCollected;
    }

    private void SetText(bool isToday) => _text.Text = isToday ? TEXT_TODAY : string.Create(CultureInfo.InvariantCulture, $"{TEXT_DAY} {_dayId}");
}
