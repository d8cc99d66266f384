namespace Leaflock.Game;

/// <summary>The play button's way: to the family's story the first time, to the house ever after.</summary>
public sealed class MainMenuSkip : Component
{
    public const string CutSceneLaunchKey = "CutSceneLaunchKey";

    private Scenes _sceneToLaunch;

    public static Scenes FirstTarget() => Prefs.Has(CutSceneLaunchKey) ? Scenes.HouseInside : Scenes.CutScene;

    public void LaunchNextScene()
    {
        Prefs.SetInt(CutSceneLaunchKey, 1);
        SceneLoader.GoTo(_sceneToLaunch);
    }

    protected override void OnInitialized()
    {
        _sceneToLaunch = FirstTarget();
        FrameworkHooks.ReportFirstLaunch("MainMenuSkip");
    }

    protected override void OnDestroyed() => StopAll();
}
