/*
 * Holds the running transition and the scene names around it. The SwitchToScene overloads and
 * SwitchViaEmpty build a handler and give it to ApplyTransition, which stores it in
 * transition_handler; until CompleteTransition sets that field back to null, further handlers are
 * refused. Meanwhile an offer may redirect the way through SetTargetScene, and progress is told
 * through ChangeLoadProgress. StaticAwake starts the first change from the boot scene.
 */
namespace Leaflock.Game;

public enum FadeType { Standard, FillAmount, Animation }

/// <summary>
/// Every change of scene goes through here. One runs at a time: the screen is covered, offers may act, waiting work is
/// done, the scene is loaded, and the cover goes.
/// </summary>
public abstract partial class SceneLoaderBase
{
    public const string zero_scene = "InitScene";
    public const string none_scene = "None";
    public const string transition_simulation = "Simulation-Scene";

    private static SafeEvent<Action>? screenObscured;
    private static TransitionHandler? transition_handler;
    /// <summary>
    /// The target that an offer without ads pushed aside; SceneOfferExtension.CompleteOffer goes
    /// there when no transition runs.
    /// </summary>
    private static string? suspended_scene;
    private static string previous_scene = none_scene;

    /// <summary>Raised when the screen is covered and nothing of the old scene is seen any more.</summary>
    public static event Action OnScreenObscured
    {
        add => screenObscured += value;
        remove => screenObscured -= value;
    }

    public static event Action<float>? OnLoadProgressChange;

    public static string first_scene => KelmoSettings.settings.first_scene_name;
    public static float transition_duration => KelmoSettings.settings.transition_duration;

    public static TransitionHandler? SwitchToScene(string target_scene, float fade_duration) =>
        ApplyTransition(new TransitionHandlerMain(target_scene, fade_duration, GetFadeType()));

    /// <summary>Scenes always replace the open ones, whatever the mode says.</summary>
    public static TransitionHandler? SwitchToScene(string target_scene, float fade_duration, int scene_load_mode) =>
        SwitchToScene(target_scene, fade_duration);

    public static TransitionHandler? SwitchToScene(string target_scene, TransitionMethod transition_type, float fade_duration, int scene_load_mode)
    {
        // Default is replaced by the settings' method first, so a None that comes from there also
        // gives a duration of 0.
        if (transition_type == TransitionMethod.Default)
            transition_type = KelmoSettings.settings.transition_method;
        return SwitchToScene(target_scene, transition_type == TransitionMethod.None ? 0 : fade_duration);
    }

    public static TransitionHandler? SwitchViaEmpty(string target_scene) =>
        ApplyTransition(new TransitionViaEmpty(target_scene, -1, GetFadeType()));

    /// <summary>Gives the running transition when there is one already.</summary>
    public static TransitionHandler? ApplyTransition(TransitionHandler handler)
    {
        // The new handler is dropped and the caller gets the running one, whose target may be
        // another scene than the one asked for.
        if (transition_handler is not null)
        {
            KelmoDebug.SceneLoader.Error("There is still a transition to the scene, so the next transition is impossible!");
            return transition_handler;
        }

        // An invalid handler isn't stored, and as nothing runs at this point the caller gets null.
        if (handler.IsValid())
        {
            transition_handler = handler;
            KelmoDebug.SceneLoader.Log($"Apply {handler.GetType().Name}: {handler.target_scene}");
        }

        return transition_handler;
    }

    public static bool IsLoadingLevel() => transition_handler is not null;

    public static TransitionHandler? GetTransitionHandler() => transition_handler;

    public static FadeType GetFadeType()
    {
        if (!AdsInterop.isChildrenAudience)
            return FadeType.Standard;

        // More than a query: the result is kept for Ask, which lets children see only the
        // advertising offer of that priority, and invalid offers met on the way leave the list. A
        // result of -5 gives FillAmount, 0 or 3 gives Standard.
        priority = GetOfferToShow(GetCurrentSceneName(), null);
        return priority < 0 ? FadeType.FillAmount : FadeType.Standard;
    }

    public static string GetCurrentSceneName() => Stage.Current.Scene.Name;

    public static string GetStringCurrentScene() => GetCurrentSceneName();

    /// <summary>
    /// Without a transition the current scene counts as the target.
    /// </summary>
    public static string GetTargetSceneName() => transition_handler?.target_scene ?? GetCurrentSceneName();

    public static void SetTargetScene(string scene)
    {
        if (transition_handler is not null)
            transition_handler.target_scene = scene;
        else
            KelmoDebug.SceneLoader.Error("You can set the target scene only when switching the scene transition.");
    }

    public static string? GetSuspendedSceneName() => suspended_scene;

    public static string GetPreviousSceneName() => previous_scene;

    public static bool IsSceneActive(string scene_name)
    {
        string active = GetCurrentSceneName();
        // The boot scene also answers to none_scene: while InitScene is open, asking for None
        // gives true.
        return IsSame(active, scene_name) || IsSame(active, zero_scene) && IsSame(scene_name, none_scene);
    }

    public static bool IsSceneLoaded(string scene_name) => false;

    public static void ScreenObscured()
    {
        KelmoDebug.SceneLoader.Log("Call Screen Obscured event");
        screenObscured?.Invoke();
    }

    public static void ChangeLoadProgress(float percent)
    {
        // LoadResources calls this in the middle of its work, so a listener's exception is logged
        // here and doesn't break off the load.
        try
        {
            OnLoadProgressChange?.Invoke(percent);
        }
        catch (Exception error)
        {
            KelmoDebug.SceneLoader.Exception("OnLoadProgressChange", error);
        }
    }

    public static void CompleteTransition()
    {
        if (transition_handler is null)
            return;

        KelmoDebug.SceneLoader.Log($"Complete {transition_handler.GetType().Name}: {transition_handler.target_scene}");
        transition_handler = null;
    }

    /// <summary>Runs once, right after the boot scene has opened.</summary>
    public static void StaticAwake()
    {
        AwakeStatic.Done(typeof(SceneLoaderBase));
        // From the boot scene the first switch waits for the end of the frame. When the game
        // starts in another scene there is no switch, and only in the editor is an event system
        // made if it lacks one.
        if (IsSame(GetCurrentSceneName(), zero_scene))
            CoroutineHandler.Start(Wait.EndOfFrame, SwithToFirstScene, bindOnScene: false);
        else if (EditorBridge.isEditor)
            CanvasConstructor.CreateEventSystemIfNotExist();
    }

    public static void SwithToFirstScene() => SwitchToScene(first_scene, -1);

    internal static bool IsSame(string a, string b) => a.Equals(b, StringComparison.OrdinalIgnoreCase);
}
