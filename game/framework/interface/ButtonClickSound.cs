namespace Leaflock.Game;

/// <summary>Every tap on its object clicks and shakes a little.</summary>
public sealed class ButtonClickSound : Component, IPointerClick
{
    private const long Shake = 20;

    public static void Play()
    {
        AudioControllerBase.Play([KelmoSettings.settings.click_btn_sound]).IgnorePause(true).Start();
        Vibration.Vibrate(Shake);
    }

    public void OnPointerClick(Pointer pointer) => Play();
}
