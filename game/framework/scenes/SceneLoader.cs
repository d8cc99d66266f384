/*
 * Puts the Scenes enum in front of SceneLoaderBase, which works with scene names as strings:
 * values go out through ToString and names come back through Parse. The switching overloads hold
 * no logic of their own and hand the work to the base, which runs one transition at a time. The
 * only state here is the list of OnSceneLoaded listeners, tied to the stage's own event while
 * somebody listens.
 */
namespace Leaflock.Game;

/// <summary>The game's way to change scenes, by <see cref="Scenes"/>.</summary>
public sealed class SceneLoader : SceneLoaderBase
{
    public delegate void OnSceneLoadedDelegate(Scenes from, Scenes to);

    private static OnSceneLoadedDelegate? onSceneLoaded;

    public static event OnSceneLoadedDelegate OnSceneLoaded
    {
        add
        {
            // The stage is hooked for the first listener only; hooking it for each would run
            // SceneLoadedReady, and so all listeners, several times per change.
            if (onSceneLoaded is null)
                Stage.Current.OnSceneChanged += SceneLoadedReady;
            onSceneLoaded += value;
        }
        remove
        {
            onSceneLoaded -= value;
            if (onSceneLoaded is null)
                Stage.Current.OnSceneChanged -= SceneLoadedReady;
        }
    }

    /// <summary>A negative duration is the settings' own.</summary>
    public static TransitionHandler? SwitchToScene(Scenes target_scene, float fade_duration = -1) =>
        SwitchToScene(target_scene.ToString(), fade_duration);

    public static TransitionHandler? SwitchToScene(Scenes target_scene, float fade_duration, int scene_load_mode) =>
        SwitchToScene(target_scene.ToString(), fade_duration, scene_load_mode);

    public static TransitionHandler? SwitchToScene(Scenes target_scene, TransitionMethod transition_type, float fade_duration, int scene_load_mode) =>
        SwitchToScene(target_scene.ToString(), transition_type, fade_duration, scene_load_mode);

    /// <summary>For ways that a finger begins, or a game's end: whoever is on his way already stays on it.</summary>
    public static void GoTo(Scenes scene) => GoTo(scene.ToString());

    public static void GoTo(string scene)
    {
        // Checked here because SwitchToScene would log an error for a second transition; this way
        // the request is quietly dropped.
        if (!IsLoadingLevel())
            SwitchToScene(scene, -1);
    }

    /// <summary>None for a scene that isn't among the game's.</summary>
    public static Scenes GetCurrentScene() => Parse(GetCurrentSceneName());

    /// <summary>
    /// Without a ready interstitial null is passed on, and the handler then continues behind the
    /// cover without waiting for an ad.
    /// </summary>
    public static TransitionHandler? SimulateTransition(Action? on_screen_obscured, bool show_ads = false, float override_duration = -1) =>
        SimulateTransition(on_screen_obscured, show_ads && FrameworkHooks.IsInterstitialReady() ? FrameworkHooks.ShowInterstitial : null, override_duration);

    public static void OverrideBannerSettings(bool? visible, int pos)
    {
        FrameworkHooks.SetBannerPosition(pos);
        // Null leaves the banner's visibility as it is; only the position has changed.
        if (visible is { } show)
            FrameworkHooks.ShowSmallBanner(show);
    }

    private static void SceneLoadedReady(string last, string next) => onSceneLoaded?.Invoke(Parse(last), Parse(next));

    /// <summary>
    /// A name that is no enum value, such as the boot scene's InitScene, becomes None.
    /// </summary>
    private static Scenes Parse(string name) => Utils.ToEnum(name, Scenes.None);
}
