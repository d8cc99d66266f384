namespace Leaflock.Game;

/// <summary>Asks how the player likes the house when he has tapped the star there.</summary>
[InitializeSceneOffer]
public sealed class RateMeOffer : RataMeBaseOffer
{
    private static readonly HashSet<string> rate_me_after_end = [nameof(Scenes.HouseInside)];

    public override HashSet<string> ScenesList() => rate_me_after_end;

    public override string OfferScene() => nameof(Scenes.RateMeScene);

    public override bool CanBeShown(string current_scene) => Prefs.Has(RateMeConstants.KeyForShow) && base.CanBeShown(current_scene);
}
