/*
 * Runs a countdown, shows the star for some seconds, hides it and counts down again. PanelHidden
 * closes this circle by starting the next countdown, unless the debug switch is on. A good answer
 * ends it, as do two stored showings when the panel starts. A tap stops the countdown, plays the
 * punch, hides the star and calls RateMeLauncher. _showDelayCoroutine holds the current countdown
 * so that the tap, the hiding and the destruction can stop it.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Every few minutes a star slides in and dances. A tap on it leads to the question how the player likes the house.</summary>
public sealed class UIRateMePanel : UIPanelBase
{
    public const string KeyForCountOfRatingPrompt = "CountOfRatingPrompt";
    private const float PunchScaleTweenDuration = 0.75f;
    private const float DebugDelay = 2;

    internal bool _enableDebugShow;
    internal Button _button = null!;
    internal List<Picture> _buttonSprites = [];
    internal List<SceneObject> _particles = [];
    internal int _delayInMinutes = 4;
    internal int _secondsForButtonShow;
    internal float _tweenAnimStepDuration = 0.2f;
    internal List<Tween> _idleAnimationTweens = [];
    internal Vector3 _leftRotationVector = new(0, 0, 20);
    internal Vector3 _rightRotationVector = new(0, 0, -20);
    private Vector3 _startScale;
    private Routine? _showDelayCoroutine;
    private bool _isTapped;

    private SceneObject Icon => _button.Owner;

    /// <summary>
    /// The flag is set only if the routine really started, so a failed start doesn't block later
    /// taps.
    /// </summary>
    public void Click()
    {
        // One finger often taps twice.
        if (!_isTapped && Run(IeClick()) is not null)
            _isTapped = true;
    }

    protected override void OnInitialized()
    {
        base.OnInitialized();
        _startScale = Owner.LocalScale;
        Icon.Get<Image>()!.Picture = Utils.GetRandomElement(_buttonSprites);
    }

    protected override void OnEnabled() => _button.OnClick += Click;

    protected override void OnFirstFrame()
    {
        // Checked at the start only: with 0 or 1 stored showings the countdown begins, with 2 it
        // doesn't. Later rounds on the same panel look at the good answer alone.
        if (Prefs.GetInt(KeyForCountOfRatingPrompt) > 1 || RateMeService.HasPositiveResult())
            DeactivateViews();
        else
            StartDelay();
    }

    protected override void OnDisabled() => _button.OnClick -= Click;

    protected override void OnDestroyed()
    {
        IconDance.Stop(_idleAnimationTweens);
        Stop(_showDelayCoroutine);
    }

    protected override void PanelStartShowing() => SetParticles(true);

    protected override void PanelShown() =>
        IconDance.Start(Icon, _idleAnimationTweens, _startScale, _tweenAnimStepDuration, _leftRotationVector, _rightRotationVector);

    protected override void PanelHidden()
    {
        // The dance has to end before the icon's scale and turn are put back.
        IconDance.Stop(_idleAnimationTweens);
        SetParticles(false);
        (Icon.LocalScale, Icon.LocalTurn) = (_startScale, default);
        // Ends the old countdown before a new one starts, so that two never show and hide the same
        // star.
        Stop(_showDelayCoroutine);
        if (!_enableDebugShow)
            StartDelay();
    }

    private void StartDelay() => _showDelayCoroutine = Run(StartDelayBeforeRatingPrompt());

    private IEnumerator StartDelayBeforeRatingPrompt()
    {
        // The default of 4 minutes makes 240 seconds.
        yield return Wait.Seconds(_enableDebugShow ? DebugDelay : _delayInMinutes * 60);
        // Asked again because a good answer may have been stored during the wait.
        if (RateMeService.HasPositiveResult())
        {
            DeactivateViews();
            yield break;
        }

        // DeactivateViews switches the icon off after a tap, so showing the panel alone wouldn't
        // bring it back.
        Icon.Active = true;
        Show();
        // ClickablePopupUtility reads the same count for its own limit.
        Prefs.SetInt(KeyForCountOfRatingPrompt, Prefs.GetInt(KeyForCountOfRatingPrompt) + 1);
        Report(" + showed");
        yield return Wait.Seconds(_secondsForButtonShow);
        Hide();
    }

    private IEnumerator IeClick()
    {
        // Otherwise the countdown could hide the panel in the middle of the punch.
        Stop(_showDelayCoroutine);
        IconDance.Stop(_idleAnimationTweens);
        // The change of scene waits for the 0.75 seconds of the punch.
        yield return IconDance.Punch(Icon, PunchScaleTweenDuration).CacheTween(this);

        Report(" has been clicked");
        Hide();
        DeactivateViews();
        // Does nothing if a change of scene is already running.
        RateMeLauncher.Launch();
        // The star can come back after a new countdown if the scene stays, and must then take a
        // tap again.
        _isTapped = false;
    }

    private void DeactivateViews()
    {
        SetParticles(false);
        Icon.Active = false;
    }

    private void SetParticles(bool on)
    {
        foreach (SceneObject particle in _particles)
            particle.Active = on;
    }

    private void Report(string what)
    {
        // The colour is what follows the last underscore: "star_red" gives "red". Without an
        // underscore the search gives -1, the cut starts at 0 and the whole path is reported.
        string name = Icon.Get<Image>()!.Picture!.Path, colour = name[(name.LastIndexOf('_') + 1)..];
        Kelmo.AnalyticsManager.Log(AnalyticsEvents.LogScreen, $"Scene: {SceneLoaderBase.GetCurrentSceneName()} : RateMe Icon with color: {colour}{what}");
    }
}
