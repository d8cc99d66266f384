namespace Leaflock.Game;

/// <summary>What the rest of the framework must know about advertisements without knowing who shows them.</summary>
public static class AdsInterop
{
    internal static bool children_audience;
    private static bool fullscreenAdVisibleField;
    private static bool _muteSounds;
    private static SafeEvent<Action<bool>>? _fullscreenAdVisibilityChanged;
    private static SafeEvent<Action<bool>>? _muteChanged;

    public static event Action<bool> OnFullscreenAdVisibilityChanged
    {
        add => _fullscreenAdVisibilityChanged += value;
        remove => _fullscreenAdVisibilityChanged -= value;
    }

    public static event Action<bool> OnMuteSoundsChanged
    {
        add => _muteChanged += value;
        remove => _muteChanged -= value;
    }

    public static bool isChildrenAudience => children_audience;

    public static bool isFullscreenAdVisible
    {
        get => fullscreenAdVisibleField;
        set
        {
            fullscreenAdVisibleField = value;
            _fullscreenAdVisibilityChanged?.Invoke(value);
        }
    }

    public static bool muteSounds
    {
        get => _muteSounds;
        set
        {
            if (_muteSounds == value)
                return;
            _muteSounds = value;
            _muteChanged?.Invoke(value);
        }
    }
}
