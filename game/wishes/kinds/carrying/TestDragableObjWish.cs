/*
 * Stops the person, lets a random dance loop run for DanceTime and then completes the wish. Ending
 * and aborting both go through LetGo, which empties the left hand and has the grids take in the
 * product's position again. The ending also switches the dance off.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>For trying what is carried: whoever has it dances for a while.</summary>
public sealed class TestDragableObjWish : WishActivity
{
    private const float Breath = 0.05f, DanceTime = 5;

    protected override IEnumerator IeLogic()
    {
        Log.Write("<color=red>IEProcess</color>", this);
        Movement.StopMovement();
        yield return Wait.Seconds(Breath);
        Person.Play(new AnimRandomDanceLoop(true));
        yield return Wait.Seconds(DanceTime);
        SetCompleteWish();
    }

    protected override void EndWishLogic()
    {
        Person.Play(new AnimDanceLoop(enable: false));
        LetGo();
    }

    protected override void AbortActivity() => LetGo();

    private void LetGo()
    {
        Character.GetItemHolder(ItemHolderType.LeftHand)?.Untake();
        // Without a product there is no position to refresh, so the grids are left alone.
        if (_productHolder?.ProductGO is { } product)
            GridAreas.Instance.Alive()?.RefreshPositionSetOnGrids(product);
    }
}
