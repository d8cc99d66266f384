/*
 * Repairs furniture with a drill and clears the damage, and on request the dirty spots round it.
 * Both step lists open with IeBegin, which puts the person in place without a walk, and close with
 * Finish. With _useCleaningSprite set, the spots begin to clear at the start of the work in auto
 * mode, but only after the timer when the person stays.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Somebody repairs a piece of furniture with a drill. What goes then is the damage.</summary>
public sealed class WishCoverRemove : WishClearing
{
    internal PreloadMissionClearRoomCover _missionCoverRemovePreload = null!;
    internal SceneObject? _lookAtPosition;
    internal SceneObject? _wishUsePosition;

    /// <summary>An effect of the scene that goes when the work ends, done or not.</summary>
    internal Particles? _pFXRemove;
    internal bool _useCleaningSprite;
    internal CleaningSpriteTypeInRoom _spriteToCleanType;
    internal RoomType _roomType;

    protected override List<Dirt> Items => _missionCoverRemovePreload.Covers;

    protected override void OnValidate()
    {
        base.OnValidate();
        _missionCoverRemovePreload ??= Owner.Get<PreloadMissionClearRoomCover>()!;
    }

    /// <summary>
    /// The base removes the damage and completes the job; only the spots are left to do here, and
    /// they still fade with their animation.
    /// </summary>
    public override void ForceExecute()
    {
        base.ForceExecute();
        TryToClearSprites();
    }

    public void TryToClearSprites()
    {
        if (_useCleaningSprite)
            ClearSprites(fast: false);
    }

    /// <summary>The dirty spots round it.</summary>
    public void ClearSprites(bool fast)
    {
        // No controller, room or holder means there are no spots to clean, and the job goes on
        // regardless.
        if (RoomSetsController.Instance.Alive()?.GetRoomObject(_roomType)?.CleaningSpriteHolder is not { } spots)
            return;

        if (fast)
            spots.SetClean(_spriteToCleanType);
        else
            spots.SetCleanAnimated(_spriteToCleanType, null);
    }

    protected override IEnumerator ExecuteInAutoMode()
    {
        yield return IeBegin();
        yield return Wait.Seconds(1);
        PlayRepairPfxOnDirt();
        TryToClearSprites();
        ShowAutoWishViewAndStopPersonLaunchActivity(new AnimRapairDirtKitchenDril(false));
        TryClearMissionCharacter();
        yield return IeWaitForTimer();
        Finish();
    }

    protected override IEnumerator ExecuteWithPersonMode()
    {
        yield return IeBegin();
        yield return Wait.Seconds(0.3f);
        PlayRepairPfxOnDirt();
        yield return IeWaitForTimer();

        TryToClearSprites();
        // The person may be missing, as IeBegin lets the steps go on without one.
        LocationPerson?.Play(new AnimRapairDirtKitchenDril(false));
        Finish();
    }

    /// <summary>
    /// Reached from an abort, and from ForceExecute when the job is in use. The scene's effect
    /// isn't the one the base keeps, so it is stopped here.
    /// </summary>
    protected override void LeaveOff(LocationPerson? person)
    {
        _pFXRemove?.Stop();
        base.LeaveOff(person);
    }

    private IEnumerator IeBegin()
    {
        yield return Wait.EndOfFrame;
        // This ends only IeBegin; the calling steps carry on.
        if (LocationPerson is not { } person)
            yield break;

        Vector2 damage = GetDirt().Owner.Place;
        person.Movement.StopMovement();
        person.Movement.PlaceNavOnNearest(_wishUsePosition?.Place ?? damage);
        person.Movement.RefreshRotation(_lookAtPosition?.Place ?? damage);
        person.Play(new AnimRapairDirtKitchenDril(true));
    }

    /// <summary>
    /// Must run before the damage is removed, since it takes position and sorting from the first
    /// item. ShowEffect keeps the effect so that StopEffect can end it.
    /// </summary>
    private void PlayRepairPfxOnDirt()
    {
        Dirt damage = GetDirt();
        ShowEffect(ParticlePlayer.Instance?.PlayBaseRepairPfx(damage.Owner.Position + OffsetForParticle, damage.SortingGroup, ScaleForParticle));
    }

    private void Finish()
    {
        _pFXRemove?.Stop();
        StopEffect();
        RemoveAllDirt();
        SetCompleteWish();
    }
}
