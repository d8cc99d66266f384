/*
 * Runs the plain transition: PrepareTransition covers the screen, ChangeScene asks the offers, and
 * LoadAction loads the target behind the cover.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>The ordinary way: cover, load, uncover.</summary>
public sealed class TransitionHandlerMain(string scene, float duration, FadeType fade_type) : TransitionHandler(scene, duration, fade_type)
{
    protected override void PrepareTransition()
    {
        KelmoDebug.SceneLoader.Log("Prepare default transition " + FadeTypeName);
        Cover(ChangeScene);
    }

    protected override IEnumerator LoadAction()
    {
        // LoadAction isn't an iterator itself, so the bar and its 0.01 appear as soon as it is
        // called, before the steps of IeLoadTarget run.
        if (visible_loading_ui)
            ServiceFade.ShowLoadingUI();
        SceneLoaderBase.ChangeLoadProgress(0.01f);
        return IeLoadTarget(static progress => progress + 0.05f);
    }

    private void ChangeScene()
    {
        ScreenObscured();
        CheckAllOffers(SceneLoaderBase.GetCurrentSceneName());
    }
}
