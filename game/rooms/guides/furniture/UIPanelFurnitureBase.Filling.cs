/*
 * Ticks off shapes when fitting furniture is placed or already stands in the room, and pays once
 * all of them are full. Both ways end in Fill, which marks the shapes, saves and starts
 * IETrySetCompletedAllFurnitures. That routine waits for its turn with RewardCompleted, then
 * brings voice, gift, coins and hiding in that order and tells the listeners last.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

// From a piece that is put up to the gift.
public abstract partial class UIPanelFurnitureBase
{
    private const string LastLine = "qx_mt_mom-40";
    private const float PressedGift = 0.85f, DelayFirstTime = 0.7f;

    /// <summary>Whatever the player hangs or puts up while he looks at the shapes counts, in any room.</summary>
    public void TryEnableCheckmark(ProductGridPlacer placer)
    {
        // A placement without a product record is passed over. A hidden panel takes only pieces
        // whose record names its own room.
        if (placer.ProductGO?.ProductParamSE is { } record && (uiPanelShowFurniture.IsShown || record.roomType == roomType))
            Fill(record.indexIdSO);
    }

    /// <summary>What the player had before he saw the first shape fills them as well, once.</summary>
    public void EnableCheckmarkFurnitureFloor_FirstTimeShow()
    {
        if (Prefs.Has(FirstTimeShow_KEY))
            return;

        // Written before the routine starts, so a second call during its delay finds the key and
        // returns.
        Prefs.SetInt(FirstTimeShow_KEY, 1);
        Run(IeFillFromRoom());
    }

    public IEnumerator IETrySetCompletedAllFurnitures()
    {
        // Fill can start this routine more than once for one piece; the flag lets only the first
        // one pay.
        if (isAllCompleted || !activeProductUIGOSilhouette.TrueForAll(static shape => shape.IsCompleted))
            yield break;

        // Sets isAllCompleted before the first wait and announces the state well before the gift
        // arrives.
        SetStatePanelCompleted();
        RewardCompleted? reward = RewardCompleted.Instance.Alive();
        // Promised before the wait, so the coins are still paid if RewardCompleted is disabled in
        // the meantime.
        reward?.Promise();
        yield return reward?.IeAwaitTurn();
        AudioController.Release(StreamGroup.VOICE);
        AudioController.PlaySound(AudioHolder.Instance.Alive()?.mom_40 ?? LastLine, StreamGroup.VOICE);
        PlayAnimationCompleted();
        yield return Wait.Seconds(delayAddReward);
        reward.Alive()?.AddReward();
        yield return Wait.Seconds(delayHidePanel);
        uiPanelShowFurniture.Hide();
        OnCompletedAllFurniture?.Invoke();
        OnCompletedAllFurnitureRoomType?.Invoke(roomType);
    }

    public void PlayAnimationCompleted() => GiftFlyController.Leave(giftPanelGO, giftPanelPos);

    public void TEST_SetCompletedPanel()
    {
        activeProductUIGOSilhouette.ForEach(static shape => shape.isCompleted = true);
        // Cleared so that the routine runs through even for a room that was finished before.
        isAllCompleted = false;
        Run(IETrySetCompletedAllFurnitures());
    }

    public void TEST_PlayAnimationCompleted()
    {
        giftPanelGO.LocalScale = new Vector3(PressedGift);
        this.DelayedCall(1, PlayAnimationCompleted);
    }

    private IEnumerator IeFillFromRoom()
    {
        yield return Wait.Seconds(DelayFirstTime);
        // Pieces that are gone are left out, and without a live controller the list is simply
        // empty.
        _productGOs = [.. (RoomDecorController.Instance.Alive()?.ProductGOs ?? []).Where(product => product.IsAlive() && product.ProductParamSE.roomType == roomType)];
        foreach (ProductGO product in _productGOs)
            Fill(product.ProductParamSE.indexIdSO);
    }

    private void Fill(int productID)
    {
        // There is no stop at the first match: one piece fills every open shape that accepts its
        // ID.
        foreach (ProductUIGOSilhouette shape in activeProductUIGOSilhouette)
        {
            if (shape.IsCompleted || !shape.IsHaveIdProduct(productID))
                continue;

            shape.SetCompleted(productID);
            UpdateTextCountCompleted();

            // At once, and together with what it brings: ticks are never given twice.
            Save();
            Run(IETrySetCompletedAllFurnitures());
        }
    }
}
