/*
 * Replaces the old scene with an empty one before the target loads, so that both needn't be held
 * at once. SceneFaded remembers the old scene and starts IeEmptyScene, which waits for it to go
 * and only then asks the offers; their reply leads to LoadAction.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>Closes the old scene first and loads the new one from an empty one: for heavy scenes.</summary>
public sealed class TransitionViaEmpty(string scene, float duration, FadeType fade_type) : TransitionHandler(scene, duration, fade_type)
{
    private string current_scene = "";

    protected override void PrepareTransition()
    {
        KelmoDebug.SceneLoader.Log("Prepare transition via empty");
        Cover(SceneFaded);
    }

    protected override IEnumerator LoadAction()
    {
        ServiceFade.SetAlpha(1);
        // Carries on from the 0.5 reached by the empty scene: progress 0 shows 0.6, 0.4 shows 0.8,
        // and from 0.8 on the bar is full.
        return IeLoadTarget(static progress => progress * 0.5f + 0.6f);
    }

    private void SceneFaded()
    {
        ScreenObscured();
        if (visible_loading_ui)
            ServiceFade.ShowLoadingUI();
        SceneLoaderBase.ChangeLoadProgress(0.01f);
        // Read before the empty scene comes to the front, so that the closing and the offers both
        // name the scene being left.
        current_scene = SceneLoaderBase.GetCurrentSceneName();
        CoroutineHandler.Start(IeEmptyScene());
    }

    private IEnumerator IeEmptyScene()
    {
        KelmoDebug.SceneLoader.Log("Load empty scene");
        Stage stage = Stage.Current;
        SceneObject old = stage.Scene;
        // The empty scene is opened and brought forward before the old one closes, so the stage
        // isn't left without a scene.
        stage.BringToFront(stage.OpenEmpty(SceneLoaderBase.none_scene));
        stage.Close(current_scene);
        while (stage.Scenes.Contains(old))
        {
            SceneLoaderBase.ChangeLoadProgress(0.25f);
            yield return null;
        }

        SceneLoaderBase.ChangeLoadProgress(0.5f);
        // The cover is made transparent while an ad is awaited; LoadAction sets it back to 1
        // before loading.
        if (CheckAllOffers(current_scene) == OfferReply.ShowWithAds)
            ServiceFade.SetAlpha(0);
    }
}
