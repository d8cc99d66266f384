/*
 * Holds the state of the rating dialog and turns taps into stored counts. Listen connects it to
 * the stars, the rate button and the close button; a star sets positive, and the two buttons then
 * decide which count rises. OnReviewCompleted hides the dialog and passes the result to the
 * OnCloseDialogue subscribers. The counts lie in the preferences with a copy in memory, and
 * IsValidEvaluation reads them to decide whether the question may come again.
 */
namespace Leaflock.Game;

/// <summary>"Do you like our house?": counts the answers, and asks no more after a good one or too many others.</summary>
public static partial class RateMeModule
{
    public const string prefCloseCountKey = "RateMeModule:closed";
    public const string prefNegativeCountKey = "RateMeModule:negative";
    public const string prefPositiveCountKey = "RateMeModule:positive";
    public const int blockDialogAfterNegativeReviewLimit = 2;
    public const int blockDialogAfterCloseLimit = 3;

    /// <summary>After a good answer the review comes without a further press.</summary>
    private const float AutoReviewDelay = 1;

    private static int? _closed;
    private static int? _negative;
    private static int? _positive;
    private static float dialogInterval = 60;
    /// <summary>
    /// Holds the time after which the dialog may come again, not the time it was last seen: hidden
    /// at 100 with an interval of 60, it becomes 160.
    /// </summary>
    private static float lastDialogTime;
    private static DialogState dialogState;
    private static Routine? delayToAutoReciew;
    private static bool positive;
    private static SceneObject? rate_me_panel;
    private static bool _isListening;

    public enum DialogState
    {
        Hide,
        ShowWithScene,

        /// <summary>Over the open scene.</summary>
        ShowTemplateOnly,
    }

    public static event Action<bool>? OnCloseDialogue;

    internal static bool IsSupported => Platforms.IsPhone || EditorBridge.isEditor;

    private static int countOfCloseDialog
    {
        // The first read fills the copy and the setter writes both. A value written straight to
        // the preference isn't seen here while the copy is filled; ForgetAnswers empties it.
        get => _closed ??= Prefs.GetInt(prefCloseCountKey);
        set => Prefs.SetInt(prefCloseCountKey, (_closed = value).Value);
    }

    private static int countOfNegativeReview
    {
        get => _negative ??= Prefs.GetInt(prefNegativeCountKey);
        set => Prefs.SetInt(prefNegativeCountKey, (_negative = value).Value);
    }

    private static int countOfPositiveReview
    {
        get => _positive ??= Prefs.GetInt(prefPositiveCountKey);
        set => Prefs.SetInt(prefPositiveCountKey, (_positive = value).Value);
    }

    /// <summary>The preferences have gone: they are read again.</summary>
    internal static void ForgetAnswers() => _closed = _negative = _positive = null;

    /// <summary>
    /// The limits are separate and not added up: one bad answer and two closes still pass, while a
    /// second bad answer, a third close or a first good answer ends the asking.
    /// </summary>
    public static bool IsValidEvaluation() =>
        countOfPositiveReview <= 0 && countOfNegativeReview < blockDialogAfterNegativeReviewLimit && countOfCloseDialog < blockDialogAfterCloseLimit;

    public static bool CanShow(float t) => Device.State.Network != Network.None && t > lastDialogTime && IsValidEvaluation();

    public static bool ShowDialogue(bool show, bool ignoreInternalDelay = false, bool load_scene = false)
    {
        if (!show)
            return SetDialogueState(DialogState.Hide);

        // ignoreInternalDelay skips the whole of CanShow, so the network and the answer limits
        // aren't checked either, only the platform.
        return (ignoreInternalDelay || CanShow(Now)) && SetDialogueState(load_scene ? DialogState.ShowWithScene : DialogState.ShowTemplateOnly);
    }

    /// <summary>Whether the dialog shows now.</summary>
    public static bool SetDialogueState(DialogState state)
    {
        if (!IsSupported)
            return false;
        if (state == DialogState.Hide)
        {
            // Hiding also returns false, because the result tells whether the dialog shows and not
            // whether the call worked.
            HideDialogue();
            return false;
        }

        // A star from an earlier showing must not turn a plain close of this one into a good
        // answer.
        positive = false;
        // If the template can't be built, dialogState stays as it was and the dialog doesn't count
        // as visible through this call.
        if (state == DialogState.ShowTemplateOnly && !ShowTemplate())
            return false;

        dialogState = state;
        return true;
    }

    public static bool IsVisible() => dialogState != DialogState.Hide;

    public static void SetInterval(float delay) => dialogInterval = delay;

    public static void SetIntervalNotScene(float delay) => dialogInterval = delay;

    /// <summary>Where there are no stars to choose from.</summary>
    internal static void SetPositive() => positive = true;

    public static void RateApplication() => InAppReview.Launch(null);

    private static float Now => (float)Stage.Current.Clock.Now;

    /// <summary>From the first time the dialog is seen.</summary>
    internal static void Listen()
    {
        // The handlers are never removed, so a second subscription would count each answer twice.
        if (_isListening)
            return;

        _isListening = true;
        RateButtonScript.OnRateClicked += OnRateButtonClicked;
        CloseButton.OnClose += OnDialogClosed;
        StarScript.OnStarClicked += OnRateStarClicked;
    }

    private static void HideDialogue()
    {
        // Only a visible dialog moves the time on, so hiding twice doesn't lengthen the pause.
        // Both checks here read dialogState, which is why it is reset last.
        if (IsVisible())
            lastDialogTime = Now + dialogInterval;
        StopVoice();
        if (dialogState == DialogState.ShowTemplateOnly && rate_me_panel.IsAlive())
            rate_me_panel.Active = false;
        dialogState = DialogState.Hide;
    }

    private static void OnRateStarClicked(bool positive, float xOffset)
    {
        RateMeModule.positive = positive;
        // A new star cancels the waiting review: a lower star after a good one stops it, and
        // another good one starts the second anew.
        StopAutoReview();
        if (positive)
            delayToAutoReciew = DelayedCallHandler.DelayedCall(OnRateButtonClicked, AutoReviewDelay);
    }

    private static void OnRateButtonClicked()
    {
        // A press can come before the delayed call; without this the same answer would be counted
        // a second time.
        StopAutoReview();
        if (positive)
        {
            countOfPositiveReview++;
            // The dialog stays open until the review calls back; a bad answer completes at once.
            InAppReview.Launch(OnReviewCompleted);
            return;
        }

        countOfNegativeReview++;
        OnReviewCompleted();
    }

    private static void OnDialogClosed()
    {
        // Closing after a good star counts as the good answer and not as a close.
        if (positive)
        {
            OnRateButtonClicked();
            return;
        }

        countOfCloseDialog++;
        OnReviewCompleted();
    }

    private static void OnReviewCompleted()
    {
        SetDialogueState(DialogState.Hide);
        // Comes after hiding, so subscribers find the dialog already hidden. Hiding leaves
        // positive untouched, so the answer is still there to pass on.
        OnCloseDialogue?.Invoke(positive);
    }

    private static void StopAutoReview()
    {
        DelayedCallHandler.StopDelayedCall(delayToAutoReciew);
        delayToAutoReciew = null;
    }
}
