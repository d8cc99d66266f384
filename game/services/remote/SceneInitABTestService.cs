/*
 * Raises OnTryStartABTest on the first frame and again at each GameRemoteConfig.OnChangeConfig
 * while enabled.
 */
namespace Leaflock.Game;

/// <summary>Tells a scene's variants when to look at their switches.</summary>
public sealed class SceneInitABTestService : Component
{
    public static event Action? OnTryStartABTest;

    protected override void OnEnabled() => GameRemoteConfig.OnChangeConfig += TryStartABTest;

    protected override void OnFirstFrame() => TryStartABTest();

    protected override void OnDisabled()
    {
        // The event is static, so without this each enabling would add one more call per change.
        GameRemoteConfig.OnChangeConfig -= TryStartABTest;
        GameRemoteConfigController.OnRemoteLoadingDone -= TryStartABTest;
    }

    private static void TryStartABTest() => OnTryStartABTest?.Invoke();
}
