/*
 * Hoovers up a room's dirt, or lets a variation do the job in another way. StartWishLogic asks for
 * a variation that suits the person; if there is none, IeHoover walks there, runs the machine and
 * removes the dirt. Either way ends in SetCompleteWish. LeaveOff undoes whatever is under way and
 * serves both an abort and ForceExecute, which clears the room without running any steps.
 */
using System.Collections;
using System.Diagnostics.CodeAnalysis;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Somebody hoovers up the dirt of a room, once for ever. There may be other ways to do it.</summary>
public sealed class WishClearDirt : WishBase
{
    private const float SwitchOnTime = 1.3f;
    private const float SwitchOffTime = 0.3f;

    /// <summary>What flies up when somebody small plays at it.</summary>
    internal Particles? _particleInProgress;
    internal MissionClearRoomPreload _missionClearRoomPreload = null!;
    internal WishVariationBase[] _wishVariations = [];
    internal SceneObject? _pointToUse;
    internal SceneObject? _pointToLook;
    private readonly Hoover _hoover = new();
    private Routine? _ieProcess;
    /// <summary>
    /// True only while ForceExecute starts the wish, so that StartWishLogic launches nothing.
    /// </summary>
    private bool _forceExecute;
    private WishVariationBase? _currentWishVariation;

    public MissionClearRoomPreload MissionClearRoomPreload => _missionClearRoomPreload;

    /// <summary>
    /// Running work is stopped first, and the flag must be up before StartWish. The dirt then goes
    /// at once, without walk or timer.
    /// </summary>
    public override void ForceExecute()
    {
        LeaveOff();
        _forceExecute = true;

        // She counts as the one who did it, unless she is at something else.
        if (!IsInUseNow && LocPersonsHolder.Get(CharacterType.Mama) is { Busy: false, CurrentWish: null } mama)
            StartWish(mama, null);
        else
            StartWish();
        RemoveAllDirt();
        _forceExecute = false;
        SetCompleteWish();
    }

    public void RemoveAllDirt() => _missionClearRoomPreload.Dirts.RemoveAll();

    public bool TryGetWishVariation([NotNullWhen(true)] out WishVariationBase? variation, LocationPerson? person) =>
        _wishVariations.TryPickFor(person, out variation);

    /// <summary>
    /// Without a point of its own the job is done at the first dirt, so the list must not be empty
    /// then.
    /// </summary>
    public Vector2 GetWayPoint() => (_pointToUse ?? _missionClearRoomPreload.Dirts[0].Owner).Place;

    public bool IsAdultPerson() => LocationPerson is { IsParent: true };

    protected override void OnValidate()
    {
        base.OnValidate();
        _missionClearRoomPreload ??= Owner.Get<MissionClearRoomPreload>()!;
    }

    protected override void StartWishLogic()
    {
        if (_forceExecute)
            return;

        if (!TryGetWishVariation(out _currentWishVariation, LocationPerson))
        {
            _ieProcess = Run(IeHoover());
            return;
        }

        // The handler is attached before the routine runs, so an end signalled in its first step
        // is heard too.
        _currentWishVariation.OnVariationEnd += OnWishVariationComplete;
        _ieProcess = Run(_currentWishVariation.WithPersonLogic(LocationPerson!));
    }

    protected override void EndWishLogic() => AddBlocker(Owner, "alredy completed");

    protected override void UpdateLogic() { }

    /// <summary>
    /// The aborter is set to idle separately, because LeaveOff looks only at LocationPerson.
    /// </summary>
    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        LeaveOff();
        _missionClearRoomPreload.Dirts.PutBack();
        aborter.Alive()?.Character.CharacterAnimations.ResetToIdleImmediate();
    }

    /// <summary>
    /// The handler is taken off before completion, so a later signal from the same variation can't
    /// complete the job again.
    /// </summary>
    private void OnWishVariationComplete()
    {
        ForgetVariation();
        SetCompleteWish();
    }

    private void ForgetVariation()
    {
        if (_currentWishVariation is not null)
            _currentWishVariation.OnVariationEnd -= OnWishVariationComplete;
        _currentWishVariation = null;
    }

    /// <summary>
    /// Can be called when nothing is under way. AbortProcess must come before ForgetVariation,
    /// which clears the field it is called on.
    /// </summary>
    private void LeaveOff()
    {
        Stop(_ieProcess);
        StopHoover();
        _currentWishVariation?.AbortProcess();
        ForgetVariation();
        if (LocationPerson.Alive() is not { } person)
            return;

        this.ReleasePerson();
        person.Character.CharacterAnimations.ResetToIdleImmediate();
    }

    private IEnumerator IeHoover()
    {
        yield return Wait.EndOfFrame;
        // With nobody there the dirt goes at once and the job still completes.
        if (LocationPerson is not { } person)
        {
            RemoveAllDirt();
            SetCompleteWish();
            yield break;
        }

        TimerPause();
        yield return person.IeWalkTo(GetWayPoint());
        TimerUnPause();
        if (IsAdultPerson())
            _hoover.StartSound();
        person.Play(new AnimWishHoover(true));
        if (_pointToLook is not null)
            person.Movement.RefreshRotation(_pointToLook.Place);
        // Lets the switching-on motion play for 1.3 s: with 10 s left, it waits until 8.7 s are
        // left. Only then does the dust start.
        yield return IeWaitUntilLeft(GetLeftTime - SwitchOnTime);

        if (IsAdultPerson())
            _hoover.StartDust(person);
        else
            _particleInProgress?.Play();
        yield return IeWaitUntilLeft(SwitchOffTime);

        // From here the dirt disappears, so the person is held until the timer has run out. The
        // 0.3 s left are enough for EndWork's last motion.
        this.KeepPerson();
        this.EndWork(new AnimWishHoover(false));
        StopHoover();
        RemoveAllDirt();
        yield return IeWaitForTimer();

        this.ReleasePerson();
        SetCompleteWish();
    }

    private void StopHoover()
    {
        _particleInProgress?.Stop();
        _hoover.Stop(LocationPerson);
    }
}
