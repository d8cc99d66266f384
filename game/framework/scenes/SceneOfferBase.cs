/*
 * Gives offers their common rules: when one may show, how it redirects the running transition and
 * how the way goes on afterwards. The loader calls TryShow, which checks the scenes and the pause,
 * lets OnShow decide and then makes the offer's scene the target. When that scene is done,
 * OnComplete starts the pause and calls CompleteOffer in SceneOfferExtension, which continues the
 * interrupted way.
 */
namespace Leaflock.Game;

/// <summary>An offer that shows a scene of its own and then resumes the way. It keeps a pause between two shows.</summary>
public abstract class SceneOfferBase : ISceneOffer
{
    public const float default_interval = 65;

    /// <summary>
    /// The lowest float lets the first show pass at once, as no pause has begun yet.
    /// </summary>
    protected float last_show_time = float.MinValue;
    protected bool allowOnSameScene;

    public static string target_scene => SceneLoaderBase.GetTargetSceneName();
    public abstract int priority { get; }
    public abstract bool type { get; }

    public abstract string? OfferScene();

    /// <summary>The scenes from which it may show.</summary>
    public abstract HashSet<string>? ScenesList();

    ICollection<string>? ISceneOffer.ScenesList() => ScenesList();

    public virtual OfferReply TryShow(string current_scene, string target_scene)
    {
        string? own = OfferScene();
        if (target_scene == own)
        {
            Log.Error($"You can't call transition to {own}! You must configure offer handler in CustomSettings scripts.");
            return OfferReply.Skipped;
        }

        if (current_scene == own || !allowOnSameScene && current_scene == target_scene || !IsDelayShowPassed(current_scene))
            return OfferReply.Skipped;

        OfferReply reply = OnShow(current_scene);
        // Any reply but Skipped redirects. This needs a running transition, since without one
        // SetTargetScene only logs an error.
        if (reply != OfferReply.Skipped)
            SceneLoaderBase.SetTargetScene(own!);
        return reply;
    }

    public virtual bool IsValid() => true;

    public virtual bool IsEmpty() => IsInvalidScenesList(ScenesList()) || IsInvalidOfferScene(OfferScene());

    /// <summary>
    /// Without a network or a scenes list the answer is false. GetOfferToShow and Ask consult this
    /// only for offers whose type is true.
    /// </summary>
    public virtual bool CanBeShown(string current_scene) =>
        Device.State.Network != Network.None && (ScenesList()?.Contains(current_scene) ?? false);

    public virtual bool CanBeShown(string current_scene, string? target_scene) => CanBeShown(current_scene);

    public virtual float Interval(string current_scene) => default_interval;

    public virtual OfferReply OnShow(string current_scene) => OfferReply.ShownNoAds;

    /// <summary>Called by the offer's scene when it is done.</summary>
    public virtual void OnComplete()
    {
        // Written before CompleteOffer, so the change of scene that it starts already finds the
        // pause running. The pause counts from the end of a show, not from its beginning.
        last_show_time = (float)Stage.Current.Clock.Now;
        this.CompleteOffer();
        OnClose();
    }

    public virtual bool OnClose() => false;

    protected static bool IsInvalidScenesList(ICollection<string>? list) => list is null or { Count: 0 };

    protected bool IsInvalidOfferScene(string? scene_name) =>
        string.IsNullOrEmpty(scene_name) || scene_name == SceneLoaderBase.none_scene || !SceneExistInBuild(scene_name);

    protected bool SceneExistInBuild(string scene_name)
    {
        bool exists = Stage.HasScene(scene_name);
        if (!exists && EditorBridge.isEditor)
            Log.Error($"{GetType().Name}: scene {scene_name} in build not found and offer logic is disabled.");
        return exists;
    }

    /// <summary>
    /// Strictly later: after a show that ended at 100, the default interval of 65 still blocks at
    /// 165 and passes just after it.
    /// </summary>
    protected bool IsDelayShowPassed(string current_scene) => Stage.Current.Clock.Now > last_show_time + Interval(current_scene);
}

public static class SceneOfferExtension
{
    /// <summary>The offer is finished: the real target comes next.</summary>
    public static void CompleteOffer(this ISceneOffer offer)
    {
        // A transition that still runs finishes the offer itself, as a new SwitchToScene would be
        // refused meanwhile.
        if (SceneLoaderBase.GetTransitionHandler() is { } running)
        {
            running.CompleteOffer(offer);
            return;
        }

        string suspended = SceneLoaderBase.GetSuspendedSceneName() ?? "";
        KelmoDebug.SceneLoader.Log("Complete Offer and continue load: " + suspended);
        SceneLoaderBase.SwitchToScene(suspended, -1);
    }
}
