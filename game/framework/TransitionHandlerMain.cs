/*
 * Loads the target scene while the picture is covered. PrepareTransition hands ChangeScene to
 * Cover, and LoadAction is the routine that waits for resources, starts the load, reports progress
 * and completes. AllowSceneActivation reaches into a running load through the shared operation
 * field.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>The ordinary way: cover, load, uncover.</summary>
public sealed class TransitionHandlerMain(string scene, float duration, FadeType fade_type) : TransitionHandler(scene, duration, fade_type)
{
    private SceneLoading? operation;

    public override TransitionHandler AllowSceneActivation(bool allow)
    {
        base.AllowSceneActivation(allow);
        // Until LoadAction has set the operation, only the base class hears of the choice.
        if (operation is not null)
            operation.MayOpen = allow;
        return this;
    }

    protected override void PrepareTransition()
    {
        KelmoDebug.SceneLoader.Log("Prepare default transition " + FadeTypeName);
        Cover(ChangeScene);
    }

    protected override IEnumerator LoadAction()
    {
        if (visible_loading_ui)
            ServiceFade.ShowLoadingUI();
        SceneLoaderBase.ChangeLoadProgress(0.01f);
        // Taken before the resources are awaited, so that wait lies within the time
        // IeWaitAnimation is given.
        double start = Stage.Current.Clock.RealNow;
        yield return IeWaitResources();

        operation = LoadTarget();
        if (operation is null)
            yield break;

        yield return IeWaitAnimation(start);
        while (operation.IsGoing)
        {
            // Shown a little ahead and capped: 0.5 appears as 0.55, 0.97 as 1.
            SceneLoaderBase.ChangeLoadProgress(Math.Min(operation.Progress + 0.05f, 1));
            yield return null;
        }

        if (operation.HasFailed)
        {
            // Back where the player was: better than a cover that never goes.
            Complete();
            yield break;
        }

        SceneLoaderBase.ChangeLoadProgress(1);
        // A finished load isn't enough: permission must be given and the target must be the
        // current scene.
        while (!allow_done_transition || !SceneLoaderBase.IsSame(SceneLoaderBase.GetCurrentSceneName(), target_scene))
            yield return null;
        Complete();
    }

    private void ChangeScene()
    {
        ScreenObscured();
        CheckAllOffers(SceneLoaderBase.GetCurrentSceneName());
    }
}
