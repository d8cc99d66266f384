using static Leaflock.Game.Languages;

namespace Leaflock.Game;

/// <summary>The chosen language's flag fills up over the grey old one while its voices arrive.</summary>
public sealed class LanguageBundleProgress : BundleLoadingProgress
{
    private static readonly Color _grey = new(0.5f, 0.5f, 0.5f);

    private LangButton langButton = null!;

    private static LocalizationBundles? Storage => LocalizationManager.storage as LocalizationBundles;

    protected override void Init()
    {
        base.Init();
        langButton = Owner.Get<LangButton>()!;
        progress ??= Owner.GetBelow<Image>(alsoInactive: true)!;
        percent ??= Owner.GetBelow<Label>(alsoInactive: true);
        progress.Enabled = false;
    }

    protected override void OnFirstFrame()
    {
        if (Storage is { } storage)
            storage.OnTargetChanged += OnTargetChanged;
    }

    protected override void OnDestroyed()
    {
        if (Storage is { } storage)
            storage.OnTargetChanged -= OnTargetChanged;
    }

    protected override void OnDone()
    {
        langButton.GetButtonImage().Tint = Color.White;
        progress!.Picture = null;
        progress.Enabled = false;
    }

    private void OnTargetChanged(Language lang)
    {
        langButton.GetButtonImage().Tint = _grey;
        progress!.Picture = langButton.GetLangSprite(lang);
        progress.FillAmount = 0;
        progress.Enabled = true;
        Enabled = true;

        // What lies in the cache is there at once: its end has to be noticed too.
        lastValue = 0;
    }
}
