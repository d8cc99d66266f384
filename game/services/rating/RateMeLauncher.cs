using System.Collections;

namespace Leaflock.Game;

/// <summary>
/// Leads to the rating scene and back. The way goes to an empty scene, from which this component returns; on the way there
/// the rating may show itself.
/// </summary>
public sealed class RateMeLauncher : Component
{
    public static void Launch()
    {
        // The loader would refuse a second change: whoever is just leaving isn't asked.
        if (SceneLoaderBase.IsLoadingLevel())
            return;

        Prefs.SetInt(RateMeConstants.KeyForShow, 1);
        Prefs.SetInt(RateMeConstants.CurrentActiveSceneKey, (int)SceneLoader.GetCurrentScene());
        KelmoDebug.ADS.Log("<color=yellow> Rate Me Fake Launch is active. All required data is saved. </color>");
        SceneLoader.SwitchToScene(Scenes.RateMeFakeLauncher);
    }

    /// <summary>As soon as no change of scene runs, which would refuse it. If that one leads elsewhere, the player stays there.</summary>
    public static void ReturnToPreviousScene() => CoroutineHandler.Start(IeReturn(), bindOnScene: true);

    protected override void OnFirstFrame() => ReturnToPreviousScene();

    private static IEnumerator IeReturn()
    {
        while (SceneLoaderBase.IsLoadingLevel())
            yield return null;

        Scenes scene = (Scenes)Prefs.GetInt(RateMeConstants.CurrentActiveSceneKey);
        SceneLoader.SwitchToScene(Stage.HasScene(scene.ToString()) ? scene : Scenes.HouseInside);
    }
}
