/*
 * Plays a transition that ends in the scene it began in and lets offers act while the screen is
 * covered. PrepareTransition covers the screen, then Covered asks the offers and takes one of
 * three ways: open an offer's scene beside this one, wait for an ad to close, or go straight to
 * ContinueLoad. Once an offer's scene is finished, CompleteOffer covers again and LoadAction
 * closes that scene before uncovering the old one. While target_scene differs from
 * transition_name, it names the offer's scene.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>Covers the screen without leaving the scene and lets the offers act; one may open its scene over this one.</summary>
public sealed class SimulationTransitionOffersHandler : TransitionHandler
{
    private readonly Action? screen_changed;
    private readonly string transition_name;

    public SimulationTransitionOffersHandler(string name, Action? screen_changed, float duration, FadeType fade_type)
        : base(name, duration, fade_type)
    {
        transition_name = name;
        this.screen_changed = screen_changed;
        visible_loading_ui = false;
        fade_color = Color.Black;
    }

    public override void CompleteOffer(ISceneOffer sceneOffer)
    {
        KelmoDebug.SceneLoader.Log("Complete offer");
        Cover(ContinueLoad);
    }

    protected override void PrepareTransition()
    {
        KelmoDebug.SceneLoader.Log("Prepare simulation transition without change scene");
        Cover(Covered);
    }

    protected override IEnumerator LoadAction()
    {
        // Both names start equal, so they differ only if target_scene was set to an offer's scene
        // meanwhile. The loop keeps the cover down until that scene has left the stage.
        if (target_scene != transition_name)
        {
            Stage.Current.Close(target_scene);
            while (Stage.Current.Scenes.Any(s => s.Name == target_scene))
                yield return null;
            target_scene = transition_name;
        }

        yield return IeStay(() =>
        {
            Kelmo.AnalyticsManager.Log(AnalyticsEvents.LogScreen, transition_name);
            // Complete comes first, so the loader has been told that the transition is over before
            // screen_changed runs.
            Complete();
            SimulationTransitionHandler.CallScreenChanged(screen_changed);
        });
    }

    private void Covered()
    {
        ScreenObscured();
        switch (SceneLoaderBase.CheckAllOffers(transition_name, SceneLoaderBase.transition_simulation))
        {
            case OfferReply.ShownNoAds:
                ShowOfferScene();
                break;
            case OfferReply.ShowWithAds:
                AdsInterop.OnFullscreenAdVisibilityChanged += ContinueLoadAfterAdsOfferDone;
                break;
            default:
                ContinueLoad();
                break;
        }
    }

    private void ShowOfferScene()
    {
        if (visible_loading_ui)
            ServiceFade.ShowLoadingUI();
        KelmoDebug.SceneLoader.Log("Load Offer scene: " + target_scene);
        if (Stage.Current.Load(target_scene, beside: true) is { } operation)
            BeginLoading(IeOfferScene(operation));
        else
            ContinueLoad();
    }

    private IEnumerator IeOfferScene(SceneLoading operation)
    {
        if (animation_duration > 0)
            yield return Wait.RealSeconds(animation_duration);
        yield return operation;

        if (Stage.Current.Scenes.FirstOrDefault(s => s.Name == target_scene) is { } scene)
            Stage.Current.BringToFront(scene);
        ServiceFade.HideLoadingUI();
        // BeginLoading marked the handler as used. Without this reset, the ContinueLoad that
        // follows CompleteOffer would be ignored and the offer's scene would stay open.
        ForgetLoading();
        Uncover();
        CanvasConstructor.CreateEventSystemIfNotExist();
    }
}
