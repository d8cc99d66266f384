/*
 * Runs the sweeping job as a coroutine: the person walks to the first dirt and sweeps until the
 * job's timer is nearly out, and the dirt goes once the timer has ended. The automatic path ends
 * at once without doing anything.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>Sweeps the dirt up with a broom.</summary>
public sealed class WishVariantClearDirt_Broom : CleaningVariation
{
    internal WishClearDirt _parentWish = null!;

    protected override void OnValidate()
    {
        _parentWish ??= Owner.Get<WishClearDirt>()!;
        _parentWishBase ??= _parentWish;
    }

    public override IEnumerator AutoWishLogic(LocationPerson locationPerson)
    {
        yield break;
    }

    public override IEnumerator WithPersonLogic(LocationPerson locationPerson)
    {
        // Takes the first dirt as the goal, so the list must hold at least one.
        yield return IeGoTo(locationPerson, _parentWish.MissionClearRoomPreload.Dirts[0].Owner, isFree: false);
        locationPerson.Play(new AnimWishBroomLoop(true));
        yield return _parentWish.IeWaitUntilLeft(0.2f);

        _parentWish.KeepPerson();
        yield return _parentWish.IeWaitForTimer();
        locationPerson.Play(new AnimWishBroomLoop(false));
        _parentWish.RemoveAllDirt();
        _parentWish.ReleasePerson();
        WishVariationEnd();
    }
}
