/*
 * Drives one change of scene through covering, offers, loading and uncovering, while subclasses
 * supply PrepareTransition and LoadAction. IsValid queues NextFrameInit, which calls
 * PrepareTransition; once the cover is down, the subclass checks the offers, and ContinueLoad
 * starts LoadAction as a coroutine. Complete uncovers the screen and tells SceneLoaderBase that
 * the transition is over. Two guards keep the order: loadState lets the preparation begin once for
 * a queued start, and _isUsed lets the load begin once unless ForgetLoading clears it. The fluent
 * setters work by changing fields that later steps read, so each must be called before its step.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>
/// One change of scene. Whoever asked for it may still adjust it until the next frame, when it starts.
/// </summary>
public abstract class TransitionHandler
{
    public const byte loadStateAwake = 0;
    public const byte loadStateWaitOfPrepare = 1;
    public const byte loadStatePrepare = 2;

    protected float fade_out_duration;
    protected float fade_in_duration;
    protected float animation_duration;
    protected bool visible_loading_ui = true;
    protected bool handle_loadables = true;
    protected bool allow_screen_obscured_event = true;
    protected Color fade_color;
    protected bool allow_done_transition = true;
    protected Routine? loadAction;
    private readonly FadeType fade_type;
    /// <summary>
    /// Stays null until LoadTarget has returned, so AllowSceneActivation has to check it.
    /// </summary>
    private SceneLoading? operation;
    private byte loadState;
    /// <summary>
    /// True from the moment a load begins or Stop is called; it blocks both IsValid and
    /// ContinueLoad.
    /// </summary>
    private bool _isUsed;

    protected TransitionHandler(string scene, float duration, FadeType fade_type)
    {
        target_scene = scene;
        fade_in_duration = fade_out_duration = OrDefault(duration);
        this.fade_type = fade_type;
    }

    public string target_scene { get; internal set; }

    public static void Stop()
    {
        if (SceneLoaderBase.GetTransitionHandler() is not { } running)
            return;

        KelmoDebug.SceneLoader.Log("Stop transition action");

        // One that hasn't come to its load yet mustn't get there any more.
        running.loadState = loadStatePrepare;
        // Covering or an ad may still be under way and call ContinueLoad later; this flag makes
        // that call do nothing.
        running._isUsed = true;
        CoroutineHandler.Stop(running.loadAction);
        // With no fade time, Complete takes the cover away at once instead of playing the usual
        // fade.
        running.fade_out_duration = 0;
        running.Complete();
    }

    public TransitionHandler FadeInDuration(float in_fade)
    {
        fade_in_duration = OrDefault(in_fade);
        return this;
    }

    public TransitionHandler FadeOutDuration(float out_fade)
    {
        fade_out_duration = OrDefault(out_fade);
        return this;
    }

    public TransitionHandler VisibleLoading(bool visible_loading_ui)
    {
        this.visible_loading_ui = visible_loading_ui;
        return this;
    }

    public TransitionHandler HandleILoadable(bool handle_all_resources)
    {
        handle_loadables = handle_all_resources;
        return this;
    }

    public TransitionHandler FadeColor(Color fade_color)
    {
        // Only the plain fade uses this colour; Cover and Uncover don't pass it on for FillAmount.
        this.fade_color = fade_color;
        return this;
    }

    /// <summary>The least time between covering and uncovering.</summary>
    public TransitionHandler AnimationDuration(float duration)
    {
        animation_duration = duration;
        return this;
    }

    public TransitionHandler AllowScreenObscuredEvent(bool allow)
    {
        allow_screen_obscured_event = allow;
        KelmoDebug.SceneLoader.Log("Set Wait of allowance to complete transition");
        return this;
    }

    /// <summary>While it isn't allowed, the new scene waits behind the cover.</summary>
    public virtual TransitionHandler AllowSceneActivation(bool allow)
    {
        KelmoDebug.SceneLoader.Log($"Allow scene activation state changed to {allow}");
        allow_done_transition = allow;
        // Before the load exists only the flag is kept, and LoadTarget copies it to the new
        // operation. The call therefore works both before and during loading.
        if (operation is not null)
            operation.MayOpen = allow;
        return this;
    }

    public virtual TransitionHandler AllowSceneActivation() => AllowSceneActivation(true);

    public bool IsSceneActivationAllowed() => allow_done_transition;

    public bool IsValid()
    {
        // More than a check: on success this method also schedules the start, so call it when the
        // transition is really meant to run.
        if (target_scene is null or "" or SceneLoaderBase.none_scene)
        {
            KelmoDebug.SceneLoader.Error("Switch to Null scene is impossible!");
            return false;
        }

        if (_isUsed)
        {
            KelmoDebug.SceneLoader.Error("The current transition is considered completed and cannot be reused.");
            return false;
        }

        loadState = loadStateWaitOfPrepare;
        NextFrameCall.Add(NextFrameInit);
        return true;
    }

    public void NextFrameInit()
    {
        // Two IsValid calls in the same frame may queue this twice. The first run moves loadState
        // from 1 to 2, and the second finds 2 and leaves. Stop relies on the same test.
        if (loadState != loadStateWaitOfPrepare)
        {
            KelmoDebug.SceneLoader.Log("The call init the scene transition, was ignored since init already started.");
            return;
        }

        loadState = loadStatePrepare;
        PrepareTransition();
    }

    /// <summary>An offer of this way is finished.</summary>
    public virtual void CompleteOffer(ISceneOffer sceneOffer) { }

    public virtual void Complete()
    {
        CanvasConstructor.CreateEventSystemIfNotExist();
        Uncover(visible_loading_ui ? ServiceFade.HideLoadingUI : null);
        SceneLoaderBase.CompleteTransition();
    }

    /// <summary>Begins to cover the screen.</summary>
    protected abstract void PrepareTransition();

    /// <summary>What happens behind the cover.</summary>
    protected abstract IEnumerator LoadAction();

    protected void ScreenObscured()
    {
        if (allow_screen_obscured_event)
            SceneLoaderBase.ScreenObscured();
    }

    protected OfferReply CheckAllOffers(string current_scene)
    {
        // An ad postpones the load until it has closed; any other reply starts it before this
        // method returns. The reply is handed back so that a caller can adjust the cover.
        OfferReply reply = SceneLoaderBase.CheckAllOffers(current_scene, target_scene);
        if (reply == OfferReply.ShowWithAds)
            AdsInterop.OnFullscreenAdVisibilityChanged += ContinueLoadAfterAdsOfferDone;
        else
            ContinueLoad();
        return reply;
    }

    protected void ContinueLoadAfterAdsOfferDone(bool adsVisible)
    {
        if (adsVisible)
            return;

        // Unsubscribes before going on, so that an ad shown later can't call this handler again.
        // The earlier event with adsVisible true leaves the subscription in place.
        AdsInterop.OnFullscreenAdVisibilityChanged -= ContinueLoadAfterAdsOfferDone;
        KelmoDebug.SceneLoader.Log("Continue transition after all offers done");
        ContinueLoad();
    }

    protected void ContinueLoad()
    {
        if (_isUsed)
        {
            KelmoDebug.SceneLoader.Log("The call to continue loading the scene, after processing the Scene Offers, was ignored since the load already started.");
            return;
        }

        KelmoDebug.SceneLoader.Log($"Start load: {target_scene}");
        BeginLoading(LoadAction());
    }

    protected void BeginLoading(IEnumerator steps)
    {
        // Set before the coroutine starts, so that a second ContinueLoad is refused even if it
        // comes from within the first steps.
        _isUsed = true;
        loadAction = CoroutineHandler.Start(steps);
    }

    /// <summary>The offer's scene is open; the real way may still begin.</summary>
    protected void ForgetLoading()
    {
        _isUsed = false;
        loadAction = null;
    }

    protected void Cover(Action covered)
    {
        // Only the filling cover is told whether to show the loading bar; the plain fade takes the
        // colour instead.
        if (fade_type == FadeType.FillAmount)
            ServiceFade.FadeScreenFillAmount(1, fade_in_duration, covered, visible_loading_ui);
        else
            ServiceFade.FadeScreen(1, fade_in_duration, covered, fade_color);
    }

    /// <param name="hideLoading">A bar fades away with the cover: gone before it, it would seem to blink.</param>
    protected void Uncover(Action? hideLoading = null)
    {
        if (fade_type != FadeType.FillAmount)
        {
            // Here hideLoading is handed to the fade as its callback, while the filling cover
            // below has it run before its fade starts.
            ServiceFade.FadeScreen(0, fade_out_duration, hideLoading, fade_color);
            return;
        }

        hideLoading?.Invoke();
        ServiceFade.FadeScreenFillAmount(0, fade_out_duration, null, false);
    }

    protected string FadeTypeName => fade_type.ToString();

    /// <summary>Loads the target behind the cover and uncovers it.</summary>
    /// <param name="shown">What the bar shows of the scene's own progress.</param>
    protected IEnumerator IeLoadTarget(Func<float, float> shown)
    {
        // Taken before the resources load, so their time counts towards animation_duration: with 2
        // seconds asked and 0.5 spent, IeWaitAnimation waits up to 1.5 more.
        double start = Stage.Current.Clock.RealNow;
        if (handle_loadables)
            yield return SceneLoaderBase.LoadResourcesAction();

        operation = LoadTarget();
        if (operation is null)
            yield break;

        yield return IeWaitAnimation(start);
        while (operation.IsGoing)
        {
            // The subclass's formula may run past the end, for example 0.97 + 0.05 = 1.02, so the
            // value is cut to 1.
            SceneLoaderBase.ChangeLoadProgress(Math.Min(shown(operation.Progress), 1));
            yield return null;
        }

        if (operation.HasFailed)
        {
            // Back where the player was: better than a cover that never goes.
            Complete();
            // The empty scene is in front when the old one was closed before loading, so there is
            // nothing to go back to. The first scene is opened then, unless it is the very one
            // that failed.
            if (SceneLoaderBase.IsSceneActive(SceneLoaderBase.none_scene) && target_scene != SceneLoaderBase.first_scene)
                SceneLoaderBase.SwithToFirstScene();
            yield break;
        }

        SceneLoaderBase.ChangeLoadProgress(1);
        // Two conditions hold the cover: the caller's permission and the target being the active
        // scene. target_scene may by now be the first scene, if LoadTarget fell back to it.
        while (!allow_done_transition || !SceneLoaderBase.IsSceneActive(target_scene))
            yield return null;
        Complete();
    }

    /// <summary>Does the waiting work behind the cover and uncovers the scene that never left.</summary>
    protected IEnumerator IeStay(Action uncovering)
    {
        double start = Stage.Current.Clock.RealNow;
        // The bar appears only if resources are really waiting; otherwise the cover lasts just for
        // animation_duration and the permission. The callback must call Complete itself, since
        // nothing here does.
        if (handle_loadables && SceneLoaderBase.IsResourcesAreWaiting())
        {
            if (visible_loading_ui)
                ServiceFade.ShowLoadingUI();
            yield return SceneLoaderBase.LoadResourcesAction();
        }

        yield return IeWaitAnimation(start);
        while (!allow_done_transition)
            yield return null;
        uncovering();
    }

    /// <summary>
    /// A negative duration asks for the loader's default, while 0 is kept and means no fade time.
    /// </summary>
    protected static float OrDefault(float duration) => duration < 0 ? SceneLoaderBase.transition_duration : duration;

    private IEnumerator IeWaitAnimation(double start)
    {
        // Both times must come from the same real-time clock. Nothing is waited for if the work
        // already took longer than animation_duration.
        double left = start + animation_duration - Stage.Current.Clock.RealNow;
        if (animation_duration > 0 && left > 0)
            yield return Wait.RealSeconds(left);
    }

    /// <summary>The target, else the first scene; none when even that is missing.</summary>
    private SceneLoading? LoadTarget()
    {
        KelmoDebug.SceneLoader.Log("Load target scene: " + target_scene);
        SceneLoading? operation = Stage.Current.Load(target_scene);
        if (operation is null && target_scene != SceneLoaderBase.first_scene)
        {
            // The field is changed too, because the wait for the active scene and the failure
            // check in IeLoadTarget must look at the scene that is really loading.
            target_scene = SceneLoaderBase.first_scene;
            operation = Stage.Current.Load(target_scene);
        }

        if (operation is null)
        {
            KelmoDebug.SceneLoader.Error($"First scene {target_scene} are not found.");
            FrameworkHooks.ShowNoConnection();
            return null;
        }

        operation.MayOpen = allow_done_transition;
        return operation;
    }
}
