/*
 * Keeps two answers apart: shouldVisible is what scene and game want, visibleNow is what the order
 * of views has granted. RestoreImpression works out the wish and the position; ShowInternal then
 * enters this object among the ordered views, and OnVisibilityChanged switches the real strip on
 * or off. A fade clears the game's wishes at its start and holds back new ones until it ends. Only
 * the instance held in AdsManager.bannerLifecycle may show anything, and a successor takes over
 * the state of its predecessor in the constructor.
 */
namespace Leaflock.Game;

/// <summary>
/// Decides whether the strip may be on the screen and where: by the scene, by what the game has asked for since the last
/// change of scene, and never while something lies above it.
/// </summary>
public abstract class BaseBannerLifecycle : IFadeCallbackReceiver, IOrderedView
{
    private const byte FromScene = 0, ForcedShow = 1, ForcedHide = 2;

    /// <summary>
    /// Holds one of the three constants above; anything but FromScene overrules the scene's own
    /// rule.
    /// </summary>
    private byte visibleByAPI;
    private BannerPosition positionByAPI = BannerPosition.Undefined;
    private bool visibleNow;
    private bool shouldVisible;
    private bool screenIsFaded;

    protected BaseBannerLifecycle(BaseBannerLifecycle? predecessor)
    {
        if (predecessor is not null)
        {
            // The state is copied before the predecessor leaves the views and loses its wish, so a
            // strip that was wanted stays wanted. Without a predecessor nothing is registered
            // here, and IsAllowedToShow refuses until AdsManager.bannerLifecycle holds this
            // instance.
            ServiceFade.RemoveReceiver(predecessor);
            (visibleNow, shouldVisible) = (predecessor.visibleNow, predecessor.shouldVisible);
            (visibleByAPI, positionByAPI) = (predecessor.visibleByAPI, predecessor.positionByAPI);
            predecessor.RemoveView();
            predecessor.shouldVisible = false;
            AdsManager.bannerLifecycle = this;
        }

        ServiceFade.AddReceiver(this);
        // This runs before the constructor body of a subclass, so an override of GetVisibleOrder
        // can't rely on anything set there.
        if (shouldVisible)
            ShowInternal();
    }

    /// <summary>
    /// Two lifecycles of the same class are equal here, while IsAllowedToShow uses != and so
    /// compares the references.
    /// </summary>
    public override bool Equals(object? obj) => obj is BaseBannerLifecycle && obj.GetType() == GetType();

    public override int GetHashCode() => GetType().GetHashCode();

    public virtual void OnScreenBeganToGetDark()
    {
        (visibleByAPI, positionByAPI) = (FromScene, BannerPosition.Undefined);
        screenIsFaded = true;
        BannerPosition position = GetPositionOnScreenFade();
        if (position == BannerPosition.Undefined)
        {
            KelmoDebug.ADS.Log("Banner Hidden on screen began to get dark");
            HideInternal();
        }
        else if (IsAllowedToShow())
        {
            // A strip that stays during the fade is switched on directly, without going through
            // the ordered views or touching visibleNow.
            SetPositionNative(position);
            AdsManager.SetBannerActiveInternal(true);
        }
    }

    public virtual void OnScreenBecameFullyVisible()
    {
        screenIsFaded = false;
        RestoreImpression();
    }

    public virtual void OnVisibilityChanged(bool visible)
    {
        if (!shouldVisible || visible == visibleNow)
            return;

        // Returning before visibleNow changes lets a later call with the same value still take
        // effect.
        if (AdsManager.bannerView is null)
        {
            KelmoDebug.ADS.Warning("Banner not visible: there is no view yet");
            return;
        }

        visibleNow = visible;
        KelmoDebug.ADS.Log(visible ? "Banner switched on" : "Banner not visible: found view with higher order");
        AdsManager.SetBannerActiveInternal(visible);
    }

    public virtual bool IsVisibleOnScene(string scene_name) => true;

    /// <summary>Below everything else.</summary>
    public virtual int GetVisibleOrder() => int.MinValue;

    public virtual BannerPosition GetPositionOnScene(string scene_name) => BannerPosition.BottomCenter;

    /// <summary>Undefined hides it while scenes change.</summary>
    public virtual BannerPosition GetPositionOnScreenFade() => BannerPosition.Undefined;

    public virtual void OnPositionChanged(BannerPosition position) { }

    /// <summary>Lasts until the next change of scene begins, like the other wishes of the game.</summary>
    public void Show()
    {
        // During a fade only the wish is stored, and RestoreImpression carries it out once the
        // screen is fully visible.
        visibleByAPI = ForcedShow;
        KelmoDebug.ADS.Log("Force show banner until end of scene");
        if (!screenIsFaded)
            ShowInternal();
    }

    public void Hide()
    {
        visibleByAPI = ForcedHide;
        KelmoDebug.ADS.Log("Force hide banner until end of scene");
        if (!screenIsFaded)
            HideInternal();
    }

    public void SetPositionInternal(BannerPosition position)
    {
        positionByAPI = position;
        KelmoDebug.ADS.Log($"Force change banner position to {position} until end of scene");
        if (!screenIsFaded)
            SetPositionNative(position);
    }

    public void RefreshForCurrentScene()
    {
        (visibleByAPI, positionByAPI) = (FromScene, BannerPosition.Undefined);
        RestoreImpression();
    }

    public void RestoreImpression()
    {
        if (screenIsFaded)
            return;

        string scene = SceneLoaderBase.GetCurrentSceneName();
        if (!IsVisible(scene))
        {
            HideInternal();
            return;
        }

        BannerPosition position = GetPosition(scene);
        KelmoDebug.ADS.Log($"Banner can be visible with position {position}");
        SetPositionNative(position);
        ShowInternal();
    }

    public bool IsVisible() => visibleNow;

    private bool IsVisible(string scene)
    {
        // ForcedShow wins even on zero_scene or a scene the subclass refuses; ForcedHide fails
        // both tests below.
        bool byScene = visibleByAPI == FromScene && scene != SceneLoaderBase.zero_scene && IsVisibleOnScene(scene);
        if (visibleByAPI == ForcedShow || byScene)
            return true;

        KelmoDebug.ADS.Log(visibleByAPI != FromScene
            ? "Banner not visible: lifecycle is overridden until end of scene."
            : $"Banner not visible: Scene {scene} in lifecycle black list");
        return false;
    }

    private BannerPosition GetPosition(string? scene)
    {
        // The game's wish comes first, then the scene's place; without a scene name the present
        // position stays.
        if (positionByAPI != BannerPosition.Undefined)
            return positionByAPI;
        return string.IsNullOrEmpty(scene) ? AdsManager.GetAdPos() : GetPositionOnScene(scene);
    }

    private void SetPositionNative(BannerPosition position)
    {
        if (AdsManager.bannerView is { } view && view.Position != position)
        {
            view.Position = position;

            // Whoever made room for it has to do so at the other edge.
            if (visibleNow)
                AdsManager.SetBannerActiveInternal(true);
        }

        // OnPositionChanged is called even if there is no view or the position is the same. An
        // error in an override is logged here, so that the ShowInternal which follows in
        // RestoreImpression still runs.
        try
        {
            OnPositionChanged(position);
        }
        catch (Exception error)
        {
            KelmoDebug.ADS.Exception("On position changed", error);
        }
    }

    private void ShowInternal()
    {
        // Set before AddView, because OnVisibilityChanged ignores every call while this is false.
        // It stays true when showing is refused, and a successor inherits it.
        shouldVisible = true;
        if (IsAllowedToShow())
            this.AddView(GetVisibleOrder());
    }

    private void HideInternal()
    {
        // With the wish cleared first, a call of OnVisibilityChanged during RemoveView returns at
        // once, and the strip is switched off by the last line.
        visibleNow = shouldVisible = false;
        this.RemoveView();
        AdsManager.SetBannerActiveInternal(false);
    }

    private bool IsAllowedToShow()
    {
        // One that was replaced never shows anything again.
        if (AdsManager.bannerLifecycle != this)
            return false;

        // The first obstacle that applies is the one logged. The editor passes the platform test
        // on any machine.
        string? obstacle = !EditorBridge.isEditor && !Platforms.IsPhone ? "current runtime platform not supported!"
            : AdsManager.bannerView is null ? "there is no view yet"
            : Mediation.Current.HasOwnBanner ? "the service has placed its own"
            : !AdsManager.IsAdsEnabled(AdTypeFlags.Small) ? "the format is switched off"
            : null;
        if (obstacle is not null)
            KelmoDebug.ADS.Log($"Banner not visible: {obstacle}");
        return obstacle is null;
    }
}
