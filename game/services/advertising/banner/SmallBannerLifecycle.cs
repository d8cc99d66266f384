namespace Leaflock.Game;

/// <summary>The game's own rules: where the family lives and plays, there is no strip.</summary>
public sealed class SmallBannerLifecycle : SmallBannerAdLifecycle
{
    private static readonly HashSet<string> not_allowed_scenes =
    [
        .. new[]
        {
            Scenes.RateMeScene, Scenes.HouseInside, Scenes.Supermarket, Scenes.OutDoors, Scenes.InitCharacters,
            Scenes.Supermarket_Base, Scenes.IslandWay, Scenes.ShipsFight, Scenes.Dolphins,
        }.Select(static scene => scene.ToString()),
    ];

    /// <summary>Nobody has a place of its own.</summary>
    private static readonly Dictionary<string, BannerPosition> position_override_scenes = [];

    public SmallBannerLifecycle(BaseBannerLifecycle? predecessor) : base(predecessor) { }

    /// <summary>Takes over once the first scene is there.</summary>
    public static void Init()
    {
        AwakeStatic.Done(typeof(SmallBannerLifecycle));
        _ = new SmallBannerLifecycle(AdsManager.bannerLifecycle);
    }

    public override bool IsVisibleOnScene(string scene_name) => !not_allowed_scenes.Contains(scene_name) && base.IsVisibleOnScene(scene_name);

    public override BannerPosition GetPositionOnScene(string scene_name) =>
        position_override_scenes.TryGetValue(scene_name, out BannerPosition position) ? position : base.GetPositionOnScene(scene_name);
}
