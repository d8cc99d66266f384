/*
 * Pulls dust sheets off furniture, with a cloud of dust while the person is at it. The base class
 * starts one of the two step lists, or a variation instead of them. Both lists wait a frame, check
 * that there is a person, go to the place through IeBegin, and take the sheets away only after the
 * timer, just before completing.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Somebody pulls the dust sheets off the furniture.</summary>
public sealed class WishCoverClear : WishClearing
{
    internal PreloadMissionClearRoomCover _missionCoverClearPreload = null!;
    internal SceneObject? _lookAtPosition;
    internal SceneObject? _wishUsePosition;

    /// <summary>For furniture that has something before it.</summary>
    internal bool _needToIncreaseByTwo;

    protected override List<Dirt> Items => _missionCoverClearPreload.Covers;

    protected override void OnValidate()
    {
        base.OnValidate();
        _missionCoverClearPreload ??= Owner.Get<PreloadMissionClearRoomCover>()!;
    }

    public void ResetAllDoneDirt() => Items.PutBack();

    /// <summary>
    /// Does nothing unless the first item is a Cover. The dust is sorted with the hidden furniture
    /// if that has a sorting group, else with the sheet.
    /// </summary>
    public void PlayRemoveCoverDustPfx()
    {
        if (GetDirt() is Cover cover)
            ShowEffect(ParticlePlayer.Instance?.PlayRemoveCoverDust(cover.Owner.Position + OffsetForParticle, GroupOf(cover), ScaleForParticle, _needToIncreaseByTwo));
    }

    protected override IEnumerator ExecuteInAutoMode()
    {
        yield return Wait.EndOfFrame;
        if (LocationPerson is null)
            yield break;

        yield return IeBegin();
        PlayRemoveCoverDustPfx();
        LocationPerson.Play(new AnimClearCover(true));
        ShowAutoWishViewAndStopPersonLaunchActivity(new AnimClearCover(false));
        TryClearMissionCharacter();
        yield return IeWaitForTimer();

        StopEffect();
        RemoveAllDirt();
        SetCompleteWish();
    }

    protected override IEnumerator ExecuteWithPersonMode()
    {
        yield return Wait.EndOfFrame;
        if (LocationPerson is null)
            yield break;

        yield return IeBegin();
        // One step behind the person: order 5 gives the dust 4, and no sorting group gives 0 - 1 =
        // -1.
        int behind = (LocationPerson.Character.SortingGroup?.Order ?? 0) - 1;
        ShowEffect(ParticlePlayer.Instance?.PlayRemoveCoverDust(GetPreloadObjectPosition() + Vector3.UnitY, behind));
        LocationPerson.Play(new AnimClearCover(true));
        yield return IeWaitUntilLeft(0.2f);

        // The person is held from the last motion until the timer is over, and let go before the
        // sheets disappear.
        this.KeepPerson();
        this.EndWork(new AnimClearCover(false));
        StopEffect();
        yield return IeWaitForTimer();

        this.ReleasePerson();
        RemoveAllDirt();
        SetCompleteWish();
    }

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        // Its own steps take the sheets off last of all; other ways do so a little earlier.
        bool isInAnotherWay = CurrentWishVariant is not null;
        // This clears CurrentWishVariant by way of LeaveOff, so the flag above has to be read
        // first.
        base.AbortWishLogic(aborter);
        if (isInAnotherWay)
            ResetAllDoneDirt();
        aborter.Alive()?.Character.CharacterAnimations.ResetToIdleImmediate();
    }

    /// <summary>
    /// Both callers have checked LocationPerson just before, so it is used without a check. Where
    /// no use or look position is set, the first sheet serves for both.
    /// </summary>
    private IEnumerator IeBegin()
    {
        Vector2 sheets = GetDirt().Owner.Place;
        LocationPerson!.Movement.PlaceNavOnNearest(sheets);
        yield return IeGoTo(_wishUsePosition?.Place ?? sheets);
        LocationPerson.Movement.RefreshRotation(_lookAtPosition?.Place ?? sheets);
    }
}
