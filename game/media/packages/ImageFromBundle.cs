using static Leaflock.Game.Languages;

namespace Leaflock.Game;

/// <summary>Shows a picture of a package, and its own one as long as there is none.</summary>
public sealed class ImageFromBundle : BundleBehaviour
{
    internal string sprite_name = "";
    [BundleIndex] internal int bundle;

    private ManagedBundle Source => BundlesManager.GetBundle(bundle);

    protected override void Init() { }

    protected override void OnEnabled()
    {
        Refresh(Language.None);
        if (Source.localized)
            LocalizationManager.OnLanguageLoaded += Refresh;
    }

    protected override void OnDisabled() => LocalizationManager.OnLanguageLoaded -= Refresh;

    private void Refresh(Language lang)
    {
        if (Source.TryLoadAsset(sprite_name, out Picture? picture) && Owner.Get<Image>() is { } image)
            image.Picture = picture;
    }
}
