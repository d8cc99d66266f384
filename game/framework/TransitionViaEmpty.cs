/*
 * Puts an empty scene between the old one and the target. Once covered, SceneFaded notes the old
 * scene's name and starts IeEmptyScene, which closes that scene and then checks the offers.
 * LoadAction loads the target and completes the transition.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>Closes the old scene first and loads the new one from an empty one: for heavy scenes.</summary>
public sealed class TransitionViaEmpty(string scene, float duration, FadeType fade_type) : TransitionHandler(scene, duration, fade_type)
{
    private string current_scene = "";
    private SceneLoading? operation;

    public override TransitionHandler AllowSceneActivation(bool allow)
    {
        base.AllowSceneActivation(allow);
        if (operation is not null)
            operation.MayOpen = allow;
        return this;
    }

    protected override void PrepareTransition()
    {
        KelmoDebug.SceneLoader.Log("Prepare transition via empty");
        Cover(SceneFaded);
    }

    protected override IEnumerator LoadAction()
    {
        ServiceFade.SetAlpha(1);
        double start = Stage.Current.Clock.RealNow;
        yield return IeWaitResources();

        operation = LoadTarget();
        if (operation is null)
            yield break;

        yield return IeWaitAnimation(start);
        while (operation.IsGoing)
        {
            // The load fills the upper part of the bar, above the 0.5 that emptying reaches: 0
            // shows as 0.6, 0.5 as 0.85, and from 0.8 on it stays at 1.
            SceneLoaderBase.ChangeLoadProgress(Math.Min(operation.Progress * 0.5f + 0.6f, 1));
            yield return null;
        }

        SceneLoaderBase.ChangeLoadProgress(1);
        while (!allow_done_transition || !SceneLoaderBase.IsSceneActive(target_scene))
            yield return null;
        Complete();
    }

    private void SceneFaded()
    {
        ScreenObscured();
        if (visible_loading_ui)
            ServiceFade.ShowLoadingUI();
        SceneLoaderBase.ChangeLoadProgress(0.01f);
        // Must be read before the empty scene comes to the front, because closing and the offers
        // both need the old name.
        current_scene = SceneLoaderBase.GetCurrentSceneName();
        CoroutineHandler.Start(IeEmptyScene());
    }

    private IEnumerator IeEmptyScene()
    {
        KelmoDebug.SceneLoader.Log("Load empty scene");
        Stage stage = Stage.Current;
        // Held by reference before the switch, so the loop below can tell when this very scene has
        // left the stage.
        SceneObject old = stage.Scene;
        stage.BringToFront(stage.OpenEmpty(SceneLoaderBase.none_scene));
        stage.Close(current_scene);
        // Closing may take several frames; the offers wait until the old scene is gone.
        while (stage.Scenes.Contains(old))
        {
            SceneLoaderBase.ChangeLoadProgress(0.25f);
            yield return null;
        }

        SceneLoaderBase.ChangeLoadProgress(0.5f);
        // This reply makes the cover transparent; LoadAction sets it opaque again when it begins.
        if (CheckAllOffers(current_scene) == OfferReply.ShowWithAds)
            ServiceFade.SetAlpha(0);
    }
}
