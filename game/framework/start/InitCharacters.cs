/*
 * Goes through the listed skeletons one by one, moving the bar after each, then preloads the
 * persons and switches scene. The target is chosen before the loop and used after it. Loaded
 * assets go into a static list, which outlives this component.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>Warms up the people's figures behind a bar, then enters the game.</summary>
public sealed class InitCharacters : Component
{
    public const string CutSceneLaunchKey = MainMenuSkip.CutSceneLaunchKey;

    /// <summary>Kept for the life of the game, so that nothing is read twice.</summary>
    public static List<Asset<RigData>>? SkeletonDataAssets;

    internal UIProgressbar? _uIProgressbar;
    internal List<Asset<RigData>> _otherSkeletons = [];
    private Scenes _sceneToLaunch;

    protected override void OnFirstFrame() => Run(IeWarmUp());

    private IEnumerator IeWarmUp()
    {
        // Must come before CutSceneLaunchKey is written below: FirstTarget tests that key, and
        // asking later would send a first-time player to HouseInside instead of CutScene.
        _sceneToLaunch = MainMenuSkip.FirstTarget();
        for (int i = 0; i < _otherSkeletons.Count; i++)
        {
            _ = _otherSkeletons[i].Value;
            (SkeletonDataAssets ??= []).Add(_otherSkeletons[i]);
            yield return Wait.EndOfFrame;
            yield return Wait.EndOfFrame;
            UpdateProgressBar(GetProgressValue(i));
        }

        LocPersonsPreloader.Preload();
        FrameworkHooks.ReportFirstLaunch("InitCharDone");
        Prefs.SetInt(CutSceneLaunchKey, 1);
        SceneLoader.SwitchToScene(_sceneToLaunch, -1);
    }

    /// <summary>
    /// With four skeletons the bar shows 0.25, 0.5, 0.75 and 1. An empty list never gets here, so
    /// there is no division by zero.
    /// </summary>
    private float GetProgressValue(int i) => (i + 1f) / _otherSkeletons.Count;

    private void UpdateProgressBar(float progress) => _uIProgressbar?.SetValue(progress);
}
