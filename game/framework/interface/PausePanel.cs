/*
 * Ties a DialoguePanel to PauseManager: the pause event shows or hides it, and Escape or a tap on
 * the curtain changes the pause rather than the panel. While shown it clears the device's sleep
 * delay, and closing puts the stored one back. Disabling it ends a running pause.
 */
namespace Leaflock.Game;

/// <summary>Shown as long as the game is paused, and alive meanwhile.</summary>
public class PausePanel : DialoguePanel
{
    private const int NotReadYet = -10;
    private const int NeverSleeps = -1;

    internal bool show_on_esc = true;
    internal bool ignore_application_pause = true;
    private int defaultSleepTimeout = NotReadYet;

    public void IgnoreApplicationPause(bool param) => ignore_application_pause = param;

    public override void ShowPannel(bool param, bool use_tween)
    {
        base.ShowPannel(param, use_tween);
        // Read once, at the first call. With 30 stored, showing sets null and closing sets 30
        // again; a missing delay is kept as -1, and KeepAwake then changes nothing.
        if (defaultSleepTimeout == NotReadYet)
            defaultSleepTimeout = Device.State.SleepAfter ?? NeverSleeps;
        KeepAwake(param);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // Catches up with a pause that began before this panel was listening.
        HandlePause(PauseManager.IsPaused);
        PauseManager.OnPause += HandlePause;
        if (show_on_esc)
            KeyListener.AddKey(Key.Escape, HandleKey);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        PauseManager.OnPause -= HandlePause;
        // The handler is already detached, so ending the pause starts no closing animation on a
        // panel being disabled.
        if (PauseManager.IsPaused)
            PauseManager.SetPause(false);
        if (show_on_esc)
            KeyListener.OnKeyPressed -= HandleKey;

        // It may go while it is shown, and nobody else would let the screen sleep again. Otherwise the next scene has decided.
        if (isVisible)
            KeepAwake(false);
    }

    protected override void OnApplicationPause(bool paused)
    {
        if (paused && !ignore_application_pause)
            PauseManager.SetPause(true);
    }

    protected override void OnBlockerClick() => PauseManager.SetPause(false);

    private static void HandleKey(Key key)
    {
        if (key == Key.Escape)
            PauseManager.TogglePause();
    }

    private void KeepAwake(bool awake)
    {
        if (defaultSleepTimeout is not (NotReadYet or NeverSleeps))
            Device.State.SleepAfter = awake ? null : defaultSleepTimeout;
    }

    private void HandlePause(bool pause)
    {
        if (!AdsInterop.isFullscreenAdVisible)
            ShowPannel(pause, true);
    }
}
