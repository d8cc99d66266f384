/*
 * Shows and hides one strip, where the living object itself is the state: Active asks whether it
 * is alive, showing spawns a new one and hiding destroys it. Load decides IsReady in the next
 * frame and reports it; showing doesn't depend on it.
 */
namespace Leaflock.Game;

/// <summary>The strip of nobody: the template "AdStrip".</summary>
internal sealed class LocalBanner(LocalMediation service) : IBannerView
{
    private const string Strip = "AdStrip";
    private static readonly AdImpression _impression = new(0, "Leaflock", "strip");

    private AdStrip? _strip;

    public event Action? OnLoaded;
    public event Action<AdError>? OnFailed;
    public event Action<AdImpression>? OnImpression;

    public bool IsReady { get; private set; }

    public BannerPosition Position
    {
        get;
        set
        {
            // Kept even without a strip, so that Show can stand the next one there.
            field = value;
            _strip.Alive()?.Stand(value);
        }
    } = BannerPosition.BottomCenter;

    public bool Active
    {
        get => _strip.IsAlive();
        set
        {
            if (value == Active)
                return;

            if (value)
                Show();
            else
                _strip.Alive()?.Owner.Destroy();
        }
    }

    public Rect RectInPixels => _strip.Alive()?.RectInPixels ?? default;

    public void Load() => NextFrameCall.Add(() =>
    {
        IsReady = service.Answer != AdAnswer.NothingLoaded;
        if (IsReady)
            OnLoaded?.Invoke();
        else
            OnFailed?.Invoke(new AdError(AdErrorCode.NoFill, "Nobody advertises"));
    });

    private void Show()
    {
        _strip = Resources.Template<AdStrip>(Strip)?.Spawn(ServiceContainer.gameObject);
        _strip?.Stand(Position);
        // Without the template there is no strip, so Active stays false and no impression is told.
        if (_strip is not null)
            NextFrameCall.Add(() => OnImpression?.Invoke(_impression));
    }
}
