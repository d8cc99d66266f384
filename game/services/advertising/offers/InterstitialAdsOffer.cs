namespace Leaflock.Game;

/// <summary>Leaves who plays for the first time in peace, up to the first finished errand.</summary>
[InitializeSceneOffer]
public sealed class InterstitialAdsOffer : InterstitialAdsBaseOffer
{
    private static readonly HashSet<string> not_allowed_interstitial =
    [
        nameof(Scenes.InitCharacters), nameof(Scenes.RateMeScene), nameof(Scenes.MainMenu), nameof(Scenes.RateMeFakeLauncher),
        HiddenInformation.SceneName,
    ];

    public override HashSet<string> ScenesList() => not_allowed_interstitial;

    public override bool CanBeShown(string current_scene) =>
        (AppLauchCounter.GetAppLauchCount != 1 || Buffer.IsMissionShopWINmisPassedAndAdsAllowed) && base.CanBeShown(current_scene);
}
