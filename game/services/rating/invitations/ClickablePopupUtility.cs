/*
 * Allows the rating pop-up while no good answer is stored and fewer than three showings are
 * counted, and sends its tap to RateMeLauncher.
 */
namespace Leaflock.Game;

/// <summary>Whether a pop-up may still come, and where it leads.</summary>
public static class ClickablePopupUtility
{
    /// <summary>
    /// UIRateMePanel counts under the same key, so its showings use up this limit too.
    /// </summary>
    public const string KeyForCountOfRatingPrompt = UIRateMePanel.KeyForCountOfRatingPrompt;
    private const int MostPrompts = 3;

    public static bool CanShowRateMePopup() => !RateMeService.HasPositiveResult() && Prefs.GetInt(KeyForCountOfRatingPrompt) < MostPrompts;

    public static void IncrementPopupShowCount(ClickablePopupType type)
    {
        if (type == ClickablePopupType.RateMe)
            Prefs.SetInt(KeyForCountOfRatingPrompt, Prefs.GetInt(KeyForCountOfRatingPrompt) + 1);
    }

    public static void HandleRateMePopupClick() => RateMeLauncher.Launch();
}
