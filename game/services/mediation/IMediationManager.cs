namespace Leaflock.Game;

/// <summary>The advertisements of one game.</summary>
public interface IMediationManager
{
    IFullscreenAd Interstitial { get; }

    /// <summary>The one that pays when it is watched to its end.</summary>
    IFullscreenAd Rewarded { get; }

    /// <summary>Whether one shows when the player comes back to the game.</summary>
    bool ShowsOnReturn { set; }

    IBannerView GetBanner(BannerSize size);
}

/// <summary>An advertisement that fills the screen. After each showing the next one is loaded.</summary>
public interface IFullscreenAd
{
    event Action OnLoaded;
    event Action<AdError> OnFailedToLoad;
    event Action OnShown;

    /// <summary>Nothing else follows.</summary>
    event Action<string> OnFailedToShow;

    /// <summary>Watched to its end; it closes later.</summary>
    event Action OnCompleted;

    event Action OnClicked;
    event Action OnClosed;
    event Action<AdImpression> OnImpression;

    bool IsLoaded { get; }

    void Show();
}

/// <summary>A strip at the edge of the screen.</summary>
public interface IBannerView
{
    event Action OnLoaded;
    event Action<AdError> OnFailed;
    event Action<AdImpression> OnImpression;

    BannerPosition Position { get; set; }
    bool IsReady { get; }
    bool Active { get; set; }

    /// <summary>Empty while it is hidden; else its lower edge is above 0 wherever it is.</summary>
    Rect RectInPixels { get; }
}

public enum BannerSize { None = 0, Standard = 1, Thin = 2 }

public enum BannerPosition { TopCenter, TopLeft, TopRight, BottomCenter, BottomLeft, BottomRight, MiddleCenter, MiddleLeft, MiddleRight, Undefined }

public enum AdErrorCode { Other, NoFill }

public sealed record AdError(AdErrorCode Code, string Message)
{
    public override string ToString() => $"{Code} {Message}";
}
