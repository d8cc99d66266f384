/*
 * Shows the card, lets a hand point the way after three seconds, and on a match plays two card
 * animations before raising OnComplete. ShowCard and the end of a drag start the wait for the
 * hand; the start of a drag, a match and disabling end it through StopTutorial. The wait lives in
 * completeTaskTip and the moving hand in fingerTutorial, so StopTutorial has to deal with both.
 */
using System.Collections;
using Leaflock.Game.Kelmo_Tutorials;
using Leaflock.Game.Oru_Tessal.Mechanics;

namespace Leaflock.Game.DressingUpScene;

/// <summary>The card is drawn through the reader, which then opens the gate.</summary>
public sealed class TicketTask : Component
{
    private const float TipDelay = 3, HandTime = 1.1f, Appearing = 0.35f;

    internal MatchSlot cardTarget = null!;
    internal Animator cardAnimator = null!;
    internal int swipeTrigger = Animator.Hash("swipe"), checkedTrigger = Animator.Hash("checked");
    internal Motion swipeAnimation = null!, checkedAnimation = null!;

    /// <summary>Where the hand takes the card.</summary>
    internal SceneObject _card = null!;
    internal FingerTutorial? fingerTutorial;
    internal Routine? completeTaskTip;
    private readonly HintTimer _timer = new();

    public event Action? OnComplete;

    protected override void OnInitialized() => Owner.Add(_timer);

    protected override void OnEnabled() => cardTarget.OnMatch += MatchCardHandler;

    protected override void OnDisabled()
    {
        cardTarget.OnMatch -= MatchCardHandler;
        StopTutorial();
    }

    public void StartTask() => ShowCard();

    public void ShowCard()
    {
        // Ends an earlier wait first; otherwise two would run, and completeTaskTip would hold only
        // the newer one.
        StopTutorial();
        AudioController.PlaySound("SFX_pass_card_whoosh", StreamGroup.FX);
        _card.Active = true;
        // From turns the tween round: the card grows from nothing to its own size.
        _card.ScaleTo(0, Appearing).From().Eased(Ease.BackOut);
        completeTaskTip = Run(CompleteTaskTipRoutine());
    }

    public void MatchCardHandler()
    {
        // Not kept in completeTaskTip, so the StopTutorial below ends the hint and leaves the
        // swipe running.
        Run(SwipeCard());
        StopTutorial();
    }

    public IEnumerator SwipeCard()
    {
        AudioController.PlaySound("SFX_check_in_pass_card");
        cardAnimator.SetTrigger(swipeTrigger);
        // The second trigger waits out the first motion, and OnComplete the second, so the gate
        // scene goes on only after both have had their time.
        yield return Wait.Seconds(swipeAnimation.Length);
        AudioController.PlaySound("SFX_pass_ok");
        cardAnimator.SetTrigger(checkedTrigger);
        yield return Wait.Seconds(checkedAnimation.Length);
        OnComplete?.Invoke();
    }

    public void StopTutorial()
    {
        Stop(completeTaskTip);
        completeTaskTip = null;
        fingerTutorial?.Stop();
    }

    public void OnCardDragStart() => StopTutorial();

    /// <summary>Whoever dropped it elsewhere is shown the way again.</summary>
    public void OnCardDragEnd()
    {
        StopTutorial();
        completeTaskTip = Run(CompleteTaskTipRoutine());
    }

    public IEnumerator CompleteTaskTipRoutine()
    {
        yield return _timer.Await(TipDelay);
        // The wait is over and only the hand is left to stop, so the field no longer points at
        // this routine.
        completeTaskTip = null;
        // Loops of -1 repeat the drag until StopTutorial ends it.
        fingerTutorial = new FingerTutorial(new DragNDrop(_card, cardTarget.Owner, HandTime).SetLoops(-1));
        fingerTutorial.Play();
    }
}
