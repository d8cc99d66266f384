/*
 * Unpacks a pile of boxes by one of two step lists, which the base class picks when the job
 * starts: one for a person who stays to the end, one for a person who only begins. Both open with
 * IeBegin and wait for the timer. The boxes must go before SetCompleteWish and after the last use
 * of GetDirt, which reads the first of them.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Somebody unpacks a pile of boxes, once for ever.</summary>
public sealed class WishClearBox : WishClearing
{
    internal PreloadMissionClearRoomBoxes _missionClearRoomBoxesPreload = null!;

    protected override List<Dirt> Items => _missionClearRoomBoxesPreload.Boxes;

    protected override void OnValidate()
    {
        base.OnValidate();
        _missionClearRoomBoxesPreload ??= Owner.Get<PreloadMissionClearRoomBoxes>()!;
    }

    /// <summary>
    /// The handover to the ring is only scheduled here, so these steps go on and wait out the timer
    /// themselves.
    /// </summary>
    protected override IEnumerator ExecuteInAutoMode()
    {
        yield return IeBegin();
        yield return Wait.Seconds(0.1f);
        ShowEffect(ParticlePlayer.Instance?.PlayUnpackingBoxParticle(GetPreloadObjectPosition()));
        ShowAutoWishViewAndStopPersonLaunchActivity(new AnimClearBoxLoop(false));
        TryClearMissionCharacter();
        yield return IeWaitForTimer();

        RemoveAllDirt();
        StopEffect();
        SetCompleteWish();
    }

    protected override IEnumerator ExecuteWithPersonMode()
    {
        yield return IeBegin();
        ShowEffect(ParticlePlayer.Instance?.PlayUnpackingBoxParticle(GetPreloadObjectPosition()));
        yield return IeWaitUntilLeft(0.2f);

        StopEffect();
        this.KeepPerson();
        // At 0.2 s left there is more than the 0.1 s EndWork asks for, so the last motion plays.
        this.EndWork(new AnimClearBoxLoop(false));
        yield return IeWaitForTimer();

        RemoveAllDirt();
        this.ReleasePerson();
        SetCompleteWish();
    }

    protected override void EndWishLogic()
    {
        base.EndWishLogic();
        AddBlocker(Owner, "already completed");
    }

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        base.AbortWishLogic(aborter);
        Items.PutBack();
    }

    /// <summary>
    /// Walks to one unit beside the first box, then turns back to it: boxes at (3, 2) put the
    /// person at (4, 2). IeGoTo starts the paused clock again.
    /// </summary>
    private IEnumerator IeBegin()
    {
        TimerPause();
        yield return Wait.EndOfFrame;
        Vector2 boxes = GetDirt().Owner.Place;
        yield return IeGoTo(boxes + Vector2.UnitX);
        LocationPerson!.Movement.RefreshRotation(boxes);
        LocationPerson.Play(new AnimClearBoxLoop(true));
    }
}
