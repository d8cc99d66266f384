namespace Leaflock.Game;

/// <summary>What the rest of the framework must know about advertisements without knowing who shows them.</summary>
public static class AdsInterop
{
    private static SafeEvent<Action<bool>>? fullscreenAdVisibilityChanged;
    private static SafeEvent<Action<bool>>? mutedSoundsChange;
    private static AdTypeFlags enabledAdsFlags = AdTypeFlags.Everything;
    private static bool muteSoundsField;
    private static bool fullscreenAdVisibleField;
    private static bool children_audience;

    /// <summary>Told of every write, also when nothing changes.</summary>
    public static event Action<bool> OnFullscreenAdVisibilityChanged
    {
        add => fullscreenAdVisibilityChanged += value;
        remove => fullscreenAdVisibilityChanged -= value;
    }

    public static event Action<bool> OnMuteSoundsChanged
    {
        add => mutedSoundsChange += value;
        remove => mutedSoundsChange -= value;
    }

    /// <summary>Everything, until the service has been asked.</summary>
    public static AdTypeFlags enabledAds { get => enabledAdsFlags; internal set => enabledAdsFlags = value; }

    public static bool isChildrenAudience { get => children_audience; set => children_audience = value; }

    /// <summary>An interstitial or a rewarded one is on the screen.</summary>
    public static bool isFullscreenAdVisible
    {
        get => fullscreenAdVisibleField;
        set
        {
            fullscreenAdVisibleField = value;
            fullscreenAdVisibilityChanged?.Invoke(value);
        }
    }

    public static bool muteSounds
    {
        get => muteSoundsField;
        set
        {
            if (muteSoundsField == value)
                return;
            muteSoundsField = value;
            mutedSoundsChange?.Invoke(value);
        }
    }
}
