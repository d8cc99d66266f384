/*
 * Plays a full-screen advertisement by spawning a card and turning its signals into the events of
 * the interface. Load and Show report through NextFrameCall, so their results come after the call
 * has returned. Showing spends the loaded state, and closing as well as failing calls Load again
 * for the next one.
 */
namespace Leaflock.Game;

/// <summary>A full-screen advertisement of nobody: the card "AdCard".</summary>
internal sealed class LocalAd(LocalMediation service, AdKind kind) : IFullscreenAd
{
    private const string Card = "AdCard";

    /// <summary>Nobody pays for it.</summary>
    private static readonly AdImpression _impression = new(0, "Leaflock", "card");

    private bool _isLoaded;

    public event Action? OnLoaded;
    public event Action<AdError>? OnFailedToLoad;
    public event Action? OnShown;
    public event Action<string>? OnFailedToShow;
    public event Action? OnCompleted;

    /// <summary>The card leads nowhere.</summary>
    public event Action OnClicked { add { } remove { } }

    public event Action? OnClosed;
    public event Action<AdImpression>? OnImpression;

    /// <summary>
    /// Asks the service at each reading, so an Answer changed to NothingLoaded counts without a new
    /// load; the quiet time holds back interstitials only.
    /// </summary>
    public bool IsLoaded => _isLoaded && service.Answer != AdAnswer.NothingLoaded && (kind == AdKind.Rewarded || !service.IsQuietTime);

    public void Load() => NextFrameCall.Add(() =>
    {
        _isLoaded = service.Answer != AdAnswer.NothingLoaded;
        if (_isLoaded)
            OnLoaded?.Invoke();
        else
            OnFailedToLoad?.Invoke(new AdError(AdErrorCode.NoFill, "Nobody advertises"));
    });

    public void Show()
    {
        _isLoaded = false;
        // A missing template ends like a refusal.
        if (service.Answer == AdAnswer.Refuses || Resources.Template<AdCard>(Card) is not { } template)
        {
            NextFrameCall.Add(() => Fail("Refused"));
            return;
        }

        AdCard card = template.Spawn(ServiceContainer.gameObject);
        // Fixed at spawning: a later change of Answer leaves this card alone.
        card.BreaksOff = service.Answer == AdAnswer.BreaksOff;
        card.OnWatched += () => OnCompleted?.Invoke();
        card.OnGone += HandleGone;
        NextFrameCall.Add(() =>
        {
            OnShown?.Invoke();
            OnImpression?.Invoke(_impression);
        });
    }

    private void HandleGone(bool hasFailed)
    {
        if (hasFailed)
        {
            Fail("Broken off");
            return;
        }

        // One that broke off has returned above and starts no quiet time.
        if (kind == AdKind.Interstitial)
            service.RestartInterval();
        OnClosed?.Invoke();
        Load();
    }

    private void Fail(string why)
    {
        OnFailedToShow?.Invoke(why);
        Load();
    }
}
