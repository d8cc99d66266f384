/*
 * Keeps the score in progressPoints and runs the result window. ShowResultsWindow settles the
 * money in Earn, then OpenWindow grows the panel, ShowStars lets the reached stars fly, and
 * ShowBalance counts the coins before the continue button appears. Because the money is settled
 * before anything is shown, the animations can be cut short without loss. The button's own handler
 * only blocks further touches; GoOn closes the window and changes the scene.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>
/// Counts the points of an adventure and, at its end, turns them into stars and coins: the stars fly to their places, the
/// coins into the purse.
/// </summary>
public sealed partial class GameLevelProgressManager : Component
{
    private const float Dimmed = 0.75f, Away = 400;

    internal int progressPoints;
    internal Star[] stars = [];
    internal Area startPoint = null!;
    internal float starsShowDelay = 0.3f, starsQeueTime = 0.25f, starsMoveTime = 0.4f;

    /// <summary>What the first star is worth; the second pays twice as much, the third three times.</summary>
    internal int levelCompleteBalance;
    internal int gainedBalance;
    internal Label gainedBalanceCounter = null!;
    internal Area panel = null!;
    internal Image fade = null!;
    internal float showTime = 0.3f;

    /// <summary>So long what was done is admired before the window covers it.</summary>
    internal float _admireTime;
    internal Animator? _animator;
    internal Button _continueButton = null!;
    internal Area continueButtonRect = null!;
    internal float continueButtonShowDelay = 2;
    /// <summary>
    /// Stays true after the window has closed, which keeps Earn from paying twice.
    /// </summary>
    private bool _isShowed;
    private Routine? _starShow;

    public event Action? OnMenuShow;
    public event Action? OnStarsShowComplete;
    public event Action? OnMenuHide;

    /// <summary>How many were won or lost.</summary>
    public event Action<int>? OnPointsChange;

    public static GameLevelProgressManager? Instance { get; private set; }

    public bool IsShowed => _isShowed;

    protected override void OnInitialized() => Instance = this;

    protected override void OnEnabled() => _continueButton.OnClick += HandleContinue;

    protected override void OnFirstFrame() => panel.Owner.LocalScale = Vector3.Zero;

    protected override void OnDisabled()
    {
        _continueButton.OnClick -= HandleContinue;
        CountRest();
    }

    protected override void OnDestroyed()
    {
        // A newer instance may have registered already, and its entry must stay.
        if (Instance == this)
            Instance = null;
    }

    public void AddPoints(int points)
    {
        progressPoints += points;
        OnPointsChange?.Invoke(points);
    }

    /// <summary>
    /// The score stops at 0, but listeners get the full number asked for: 5 taken from 2 leaves 0
    /// and reports 5. The number is positive, as in AddPoints.
    /// </summary>
    public void SubtractPoitns(int points)
    {
        progressPoints = Math.Max(0, progressPoints - points);
        OnPointsChange?.Invoke(points);
    }

    /// <summary>
    /// The index counts from 0 and must lie within stars.
    /// </summary>
    public int NeedPoints(int star) => stars[star].GetTargetPoints;

    /// <summary>Those from the first on that were reached without a gap.</summary>
    public int StarsInResult()
    {
        // With targets 3, 6 and 9, a score of 7 gives 2.
        int reached = 0;
        while (reached < stars.Length && stars[reached].IsGetPoints(progressPoints))
            reached++;
        return reached;
    }

    /// <summary>Once in a scene.</summary>
    public void ShowResultsWindow()
    {
        if (_isShowed)
            return;

        _isShowed = true;
        // Comes before the admiring, so whoever leaves during it keeps the coins.
        Earn();
        if (_admireTime > 0)
            Owner.After(_admireTime, OpenWindow);
        else
            OpenWindow();
    }

    public void ShowStars()
    {
        // A show still running would send the stars off a second time.
        Stop(_starShow);
        _starShow = Run(IeShowStars(StarsInResult()));
    }

    public void HideResultWindow()
    {
        // Puts the uncounted coins into the purse before the counter slides away.
        StopCoins();
        fade.FadeTo(0, showTime).OnComplete(() => fade.Owner.Active = false);
        _balanceCounter.SpotTo(new Vector2(0, _offsetBalanceCounter + Away), 0.15f).Eased(Ease.BackIn);
        panel.Owner.ScaleTo(0, showTime).Eased(Ease.BackIn).OnComplete(() => OnMenuHide?.Invoke());
    }

    /// <summary>Closes, and leads on when it has gone.</summary>
    public void GoOn(Scenes next)
    {
        HideResultWindow();
        // At the default showTime of 0.3 the closing is over by then.
        this.Wait(1, () => SceneLoader.GoTo(next));
    }

    private void OpenWindow()
    {
        ShowContinue(false);
        OnMenuShow?.Invoke();
        AdsManager.HideSmallBanner();
        fade.Owner.Active = true;
        fade.Tint = fade.Tint.Fade(0);
        fade.FadeTo(Dimmed, showTime);
        // Held at speed 0 while the panel grows, and let go when it has its full size.
        if (_animator is not null)
            (_animator.Enabled, _animator.Speed) = (true, 0);

        panel.Owner.LocalScale = Vector3.Zero;
        panel.Owner.ScaleTo(1, showTime).Eased(Ease.Linear).OnComplete(() =>
        {
            if (_animator is not null)
                _animator.Speed = 1;
            ShowStars();
        });
    }

    private void Earn()
    {
        // With a levelCompleteBalance of 10, three stars give 10 + 20 + 30 = 60.
        for (int i = 0; i < stars.Length; i++)
            if (stars[i].IsGetPoints(progressPoints))
                gainedBalance += (i + 1) * levelCompleteBalance;
        gainedBalanceCounter.Text = gainedBalance.ToString(CultureInfo.InvariantCulture);

        // Theirs from now on; what follows only shows it.
        _uncounted = gainedBalance;
        // The purse is still without this sum, so it is passed along for the saved total to
        // contain it already.
        BalanceManager.SaveBalanceGlobal(_uncounted);
    }

    private IEnumerator IeShowStars(int count)
    {
        yield return Wait.Seconds(starsShowDelay);
        for (int i = 0; i < count; i++)
        {
            yield return Wait.Seconds(starsQeueTime);
            // Points can still be lost during the show; the coins stay as Earn settled them.
            if (!stars[i].IsGetPoints(progressPoints))
                break;
            stars[i].Show(startPoint, starsMoveTime);
        }

        // The last star has only just set off; with starsMoveTime at 0.4 it lands before the purse
        // comes.
        this.Wait(0.75f, ShowBalance);
        OnStarsShowComplete?.Invoke();
    }

    private void HandleContinue()
    {
        // Once: what follows takes a while.
        if (_continueButton.Face is { } face)
            face.CatchesTouches = false;
    }

    private void ShowContinue(bool isShown)
    {
        SceneObject button = continueButtonRect.Owner;
        // Active in both directions, so that the shrinking is seen too; only the end of hiding
        // switches it off.
        button.Active = true;
        button.ScaleTo(isShown ? 1 : 0, 0.25f).OnComplete(() => button.Active = isShown);
    }

    /// <summary>One star: from how many points on, and where it flies.</summary>
    public sealed class Star
    {
        internal int targetPoints;
        internal Area star = null!;
        internal Area starTargetPosition = null!;
        internal float targetScale = 1;

        public event Action? OnShowComplete;

        public int GetTargetPoints => targetPoints;

        /// <summary>
        /// Reaching the target exactly is enough.
        /// </summary>
        public bool IsGetPoints(int points) => points >= targetPoints;

        internal void Show(Area from, float seconds)
        {
            SceneObject picture = star.Owner;
            picture.Active = true;
            picture.LocalScale = Vector3.Zero;
            picture.Place = from.Owner.Place;
            picture.ScaleTo(targetScale, seconds).Eased(Ease.Linear);
            picture.MoveTo(starTargetPosition.Owner.Place, seconds).Eased(Ease.Linear).OnComplete(() => OnShowComplete?.Invoke());
        }
    }
}
