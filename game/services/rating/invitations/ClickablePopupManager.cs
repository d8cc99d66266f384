/*
 * Runs one endless routine that queues the pop-ups still allowed, then waits, shows and hides each
 * in turn. When the queue is empty it asks again who may come, and ends if nobody may. A tap hides
 * the current pop-up, follows its lead and launches the routine anew. _currentPopUp links the
 * routine with the tap handler and is null once the pop-up is hidden.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>Lets small pop-ups come one after another in free play, with long pauses, as long as one has a reason to.</summary>
public sealed class ClickablePopupManager : Component
{
    private const float DebugDelay = 2;

    internal bool _enableDebugShow;
    internal List<ClickablePopup> _popUps = [];
    private readonly Queue<ClickablePopup> _popupQueue = [];
    private ClickablePopup? _currentPopUp;
    private Routine? _popupSequenceAwaiter;

    public void Launch()
    {
        // The old routine and its queue must go first, or two would run side by side on the same
        // queue.
        Stop(_popupSequenceAwaiter);
        _popupQueue.Clear();
        _popupSequenceAwaiter = Run(EnqueuePopupsInLoop());
    }

    protected override void OnDestroyed() => StopAll();

    private IEnumerator EnqueuePopupsInLoop()
    {
        while (true)
        {
            foreach (ClickablePopup popup in _popUps)
                if (ShouldShowPopup(popup))
                    _popupQueue.Enqueue(popup);
            // Without this exit the loop would turn forever without a yield and block the game.
            if (_popupQueue.Count == 0)
                yield break;

            while (_popupQueue.TryDequeue(out _currentPopUp))
                yield return StartDelayBeforePrompt();
        }
    }

    private IEnumerator StartDelayBeforePrompt()
    {
        yield return Wait.Seconds(_enableDebugShow ? DebugDelay : _currentPopUp!.DelayInMinutes * 60);
        ShowRequiredPopup();
        // A tap during this wait sets _currentPopUp to null, but it also launches anew and so
        // stops this routine before it goes on.
        yield return Wait.Seconds(_currentPopUp!.SecondsForPopupShow);
        HidePopup();
    }

    private static bool ShouldShowPopup(ClickablePopup popup) =>
        popup.ClickablePopupType == ClickablePopupType.RateMe && ClickablePopupUtility.CanShowRateMePopup();

    private void ShowRequiredPopup()
    {
        if (_currentPopUp is not { } popup)
            return;

        popup.InitAndShow();
        popup.OnClick -= HandlePopupClick;
        popup.OnClick += HandlePopupClick;
        // The showing is what counts, whether or not the pop-up is tapped.
        ClickablePopupUtility.IncrementPopupShowCount(popup.ClickablePopupType);
    }

    private void HidePopup()
    {
        if (_currentPopUp is not { } popup)
            return;

        popup.Hide();
        popup.OnClick -= HandlePopupClick;
        _currentPopUp = null;
    }

    private void HandlePopupClick(ClickablePopupType type)
    {
        HidePopup();
        if (type == ClickablePopupType.RateMe)
            ClickablePopupUtility.HandleRateMePopupClick();
        Launch();
    }
}
