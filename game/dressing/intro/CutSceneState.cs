/*
 * Runs the cut scene as a level state. The skip button and the scene's own finish both lead to
 * SetCompleteState, so either way the same EndStateLogic cleans up and fades.
 */
namespace Leaflock.Game;

/// <summary>The family in its old flat, until the scene has been played or skipped.</summary>
public sealed class CutSceneState : LevelStateBase
{
    private const float CoverTime = 0.25f;

    internal CutSceneVariantBase _cutSceneVariant = null!;
    internal SkipButton _skipButton = null!;

    protected override void OnEnabled()
    {
        _skipButton.OnClick += SetCompleteState;
        _cutSceneVariant.OnCutSceneFinish += SetCompleteState;
    }

    protected override void OnDisabled()
    {
        _skipButton.OnClick -= SetCompleteState;
        _cutSceneVariant.OnCutSceneFinish -= SetCompleteState;
    }

    public override bool CanBeStared(out string reason)
    {
        reason = "cut scene";
        return true;
    }

    public override void EndStateLogic()
    {
        _skipButton.Disable();
        _cutSceneVariant.CleanUp();
        FakeFade.Instance.DoFadeOnly(CoverTime);
    }

    protected override void StateStartedLogic()
    {
        // Initialize fills the persons and the shots that Launch uses at once, so it has to come
        // first.
        _cutSceneVariant.Initialize();
        _cutSceneVariant.Launch();
    }
}
