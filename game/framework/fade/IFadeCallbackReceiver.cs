namespace Leaflock.Game;

/// <summary>Wants to know when the cover hides the screen and when it is all gone.</summary>
public interface IFadeCallbackReceiver
{
    void OnScreenBeganToGetDark();

    void OnScreenBecameFullyVisible();
}
