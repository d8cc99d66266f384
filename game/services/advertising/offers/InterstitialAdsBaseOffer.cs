/*
 * Offers an interstitial on leaving a scene, provided the scene isn't excluded and an
 * advertisement is ready. Subclasses supply the excluded scenes and may narrow CanBeShown or react
 * in OnShow.
 */
namespace Leaflock.Game;

/// <summary>An advertisement between two scenes, when everybody else has nothing to offer.</summary>
public abstract class InterstitialAdsBaseOffer : ISceneOffer
{
    public virtual int priority => -300;
    public virtual bool type => true;

    public virtual bool IsEmpty() => false;

    public virtual bool IsValid() => true;

    public virtual string? OfferScene() => null;

    /// <summary>The scenes after which none is shown.</summary>
    public abstract HashSet<string> ScenesList();

    ICollection<string>? ISceneOffer.ScenesList() => ScenesList();

    public virtual OfferReply TryShow(string current_scene, string target_scene)
    {
        // Readiness is no promise: if showing fails, the reply is Skipped and OnShow isn't called.
        if (!AdsManager.ShowInternal(AdKind.Interstitial, AdsManager.current))
            return OfferReply.Skipped;

        OnShow(current_scene);
        return OfferReply.ShowWithAds;
    }

    public virtual bool CanBeShown(string current_scene) =>
        current_scene != SceneLoaderBase.zero_scene && !ScenesList().Contains(current_scene) && AdsManager.IsAdReady(AdKind.Interstitial);

    /// <summary>
    /// The target plays no part, so an override of the version with one argument governs both.
    /// </summary>
    public virtual bool CanBeShown(string current_scene, string? target_scene) => CanBeShown(current_scene);

    public virtual void OnShow(string current_scene) { }
}
