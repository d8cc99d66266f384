using System.Collections;

namespace Leaflock.Game;

/// <summary>
/// Stops the game's time and sounds. It follows the application into the background and back, unless the player paused
/// by hand: only the player ends that.
/// </summary>
public static class PauseManager
{
    private static SafeEvent<Action<bool>>? pauseEvent;
    private static bool pauseState;
    private static bool allowAppPause = true;

    public static event Action<bool> OnPause
    {
        add => pauseEvent += value;
        remove => pauseEvent -= value;
    }

    public static bool IsPaused => pauseState;

    public static void StaticAwake()
    {
        AwakeStatic.Done(typeof(PauseManager));
        ApplicationEventAgent.OnPause += OnApplicationPause;
    }

    public static void SetPause(bool pause)
    {
        if (pause == allowAppPause)
        {
            allowAppPause = !pause;
            KelmoDebug.SceneLoader.Log("App pause " + (pause ? "locked" : "unlocked"));
        }

        ApplyPauseState(pause);
    }

    public static void TogglePause() => SetPause(!pauseState);

    private static void OnApplicationPause(bool appPause)
    {
        if (!allowAppPause || AdsInterop.isFullscreenAdVisible)
            return;

        KelmoDebug.SceneLoader.Log($"Pause changed to {appPause} by application event");
        ApplyPauseState(appPause);
    }

    private static void ApplyPauseState(bool newState)
    {
        if (newState == pauseState)
            return;

        pauseState = newState;
        Stage.Current.Clock.Scale = newState ? 0 : 1;
        AudioControllerBase.Pause(newState);
        if (newState)
            CoroutineHandler.Start(new UpdateTimeScale());
        pauseEvent?.Invoke(newState);
    }

    /// <summary>Whoever lets time run during the pause is overruled with the next physics step.</summary>
    private sealed class UpdateTimeScale : IEnumerator
    {
        public object Current => Wait.PhysicsStep;

        public bool MoveNext()
        {
            if (pauseState)
                Stage.Current.Clock.Scale = 0;
            return pauseState;
        }

        public void Reset() { }
    }
}
