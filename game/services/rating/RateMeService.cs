/*
 * Records in the preferences that the question was reached and whether a good star was tapped.
 * Initialization uses up the request that RateMeLauncher left and raises the launch counter. While
 * enabled, the component listens to the stars and to the confirm button, which leads back to the
 * earlier scene unless a good result is stored.
 */
namespace Leaflock.Game;

/// <summary>Notes that the player has been asked, and what he thinks of the game.</summary>
public sealed class RateMeService : Component
{
    internal RateMeConfirm _rateMeConfirmButton = null!;

    public static int GetCurrentLaunchCounter() => Prefs.GetInt(RateMeConstants.RateMeLaunchCounterKey);

    public static bool HasPositiveResult() => Prefs.GetInt(RateMeConstants.PositiveResultKey) != 0;

    protected override void OnInitialized()
    {
        // RateMeOffer shows only while this key exists, so the next showing needs a new launch.
        Prefs.Delete(RateMeConstants.KeyForShow);
        Prefs.SetInt(RateMeConstants.RateMeLaunchCounterKey, GetCurrentLaunchCounter() + 1);
    }

    protected override void OnEnabled()
    {
        StarScript.OnStarClicked += NoteStar;
        _rateMeConfirmButton.OnButtonPressed += Leave;
    }

    protected override void OnDisabled()
    {
        StarScript.OnStarClicked -= NoteStar;
        _rateMeConfirmButton.OnButtonPressed -= Leave;
    }

    private static void NoteStar(bool positive, float xOffset)
    {
        if (positive && !HasPositiveResult())
            Prefs.SetInt(RateMeConstants.PositiveResultKey, 1);
    }

    private static void Leave(UIButtonBase button)
    {
        if (!HasPositiveResult())
            RateMeLauncher.ReturnToPreviousScene();
    }
}
