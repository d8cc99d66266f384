/*
 * Turns the number of zones still to be cleaned into the panel's text and slider, and pays for the
 * room when the count reaches the total. RefreshPanel is the usual way in: it counts, draws and
 * starts the check, which leads to IEComplete only while isAllCompleted is false. IEComplete then
 * waits for its turn with RewardCompleted before voice, gift, coins and hiding follow one another.
 */
using System.Collections;

namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

// From the count to the gift.
public sealed partial class UIPanelCleaningController
{
    private const float PressedGift = 0.85f;

    public void RefreshPanel()
    {
        // Must come first: the text, the slider and the check for completion read countCompleted.
        CalculateCompletedDragZones();
        RefreshText();
        RefreshSlider();
        Run(IETrySetPanelCompleted());
    }

    /// <summary>
    /// Derived from what is left, not counted up: a total of 8 with 5 zones left gives 3.
    /// </summary>
    public void CalculateCompletedDragZones() => countCompleted = countTotalDragZonesInRoom - CountLeft();

    public void RefreshText() => counterText.Text = $"{countCompleted}/{countTotalDragZonesInRoom}";

    public void RefreshSlider()
    {
        slider.Max = countTotalDragZonesInRoom;
        slider.Set(countCompleted, silently: true);
    }

    public IEnumerator IETrySetPanelCompleted()
    {
        // Judged at the call, not when the routine is stepped. Until the record is read,
        // isAllCompleted may be false for a room that was paid long ago.
        bool isDone = FurnitureVariant.HasTargets && _isRecordRead && !isAllCompleted && countCompleted >= countTotalDragZonesInRoom;
        return isDone ? IEComplete(1) : Nothing();
    }

    public void PlayAnimationCompeted() => GiftFlyController.Leave(giftPanelGO, giftPanelPos);

    public void TEST_SetCompletedPanel()
    {
        countCompleted = countTotalDragZonesInRoom;
        RefreshText();
        RefreshSlider();
        Run(IEComplete(delayPlayVoice));
    }

    public void TEST_PlayAnimationCompleted()
    {
        giftPanelGO.LocalScale = new System.Numerics.Vector3(PressedGift);
        this.DelayedCall(1, PlayAnimationCompeted);
    }

    private static IEnumerator Nothing()
    {
        yield break;
    }

    private IEnumerator IEComplete(float delayVoice)
    {
        // Set before the first wait, so a refresh during the praise can't start a second payment.
        isAllCompleted = true;

        // Written together, so that a game that ends now has its coins the next time, and has them once.
        Save();
        RewardCompleted? reward = RewardCompleted.Instance.Alive();
        reward?.Promise();
        yield return reward?.IeAwaitTurn();
        AudioHolder.Instance.Alive()?.PlayRandomVoice_CompletedCleaning();
        PlayAnimationCompeted();
        yield return Wait.Seconds(delayAddReward);
        // Looked up again, since the component may have gone during the wait.
        reward.Alive()?.AddReward();
        yield return Wait.Seconds(delayHidePanel);
        uiPanelCleaningShow.Hide();
        OnCompletedAllCleaning?.Invoke();
        yield return Wait.Seconds(delayVoice);
        // About 2 + 0.8 + 1 = 3.8 seconds after its start this room's turn of 3 seconds is over,
        // so praise that still runs belongs to another room and keeps the voice.
        if (reward.Alive() is not { IsPraising: true })
            AudioHolder.Instance.Alive()?.PlayRandomVoice_SetFurnitures();
    }
}
