/*
 * Runs a transition that stays in the scene: PrepareTransition covers the screen, and Covered then
 * either continues at once or shows the advertisement and continues after it. LoadAction completes
 * the transition and runs the caller's action. The target name is transition_simulation, a marker
 * and not a value of Scenes.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>Covers and uncovers the screen without leaving the scene, with an advertisement in between when asked.</summary>
public sealed class SimulationTransitionHandler : TransitionHandler
{
    private readonly Action? show_ads;
    private readonly Action? screen_changed;

    public SimulationTransitionHandler(Action? screen_changed, Action? show_ads, float duration, FadeType fade_type)
        : base(SceneLoaderBase.transition_simulation, duration, fade_type)
    {
        this.screen_changed = screen_changed;
        this.show_ads = show_ads;
        visible_loading_ui = false;
        fade_color = Color.Black;
    }

    internal static void CallScreenChanged(Action? screen_changed)
    {
        KelmoDebug.SceneLoader.Log("Simulation call Screen Changed event");
        try
        {
            screen_changed?.Invoke();
        }
        catch (Exception error)
        {
            KelmoDebug.SceneLoader.Exception("On Screen Changed", error);
        }
    }

    protected override void PrepareTransition()
    {
        KelmoDebug.SceneLoader.Log("Prepare simulation transition without change scene");
        Cover(Covered);
    }

    protected override IEnumerator LoadAction() => IeStay(() =>
    {
        // Complete comes first and CallScreenChanged logs what the action throws, so a failing
        // action can't keep the transition from completing.
        Complete();
        CallScreenChanged(screen_changed);
    });

    private void Covered()
    {
        ScreenObscured();
        // No second ad is opened while one already fills the screen.
        if (show_ads is null || AdsInterop.isFullscreenAdVisible)
        {
            ContinueLoad();
            return;
        }

        // Subscribed before show_ads, so a change of visibility raised inside that call isn't
        // missed.
        AdsInterop.OnFullscreenAdVisibilityChanged += ContinueLoadAfterAdsOfferDone;
        show_ads();
    }
}
