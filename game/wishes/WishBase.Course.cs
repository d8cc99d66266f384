using System.Numerics;

namespace Leaflock.Game;

// From the start to the end, or to the abort. Per-wish events come first, class-wide ones second.
public abstract partial class WishBase
{
    /// <summary>Above the circle, where the person's head is.</summary>
    private static readonly Vector3 _praisePlace = new(0, 1, 0);

    /// <summary>Whether the last start was one after which it goes on without its person.</summary>
    public bool IsAuto => WishCustomParam?.WishExecutionType == WishExecutionType.Auto;

    public void StartWish(LocationPerson person, WishCustomParam? param)
    {
        // One that runs by itself keeps its person after its end.
        if (!IsInUseNow)
            _locationPersons.Clear();

        _timer.ResetToDefault(IsTutorialMode);
        WishCustomParam = param;
        _locationPersons.Add(person);
        if (param is not null)
        {
            _timer.LaunchTimer();
            if (param.WishExecutionType == WishExecutionType.Auto)
                person.AddAutoWish(this);
            else
                GiveToPersons();
        }

        IsInUseNow = true;
        StartWishLogic();
        OnStarted?.Invoke(this);
        OnSStarted?.Invoke(this);
    }

    /// <summary>Nobody carries it: the activity goes on by itself.</summary>
    public void StartWish()
    {
        IsInUseNow = true;
        _timer.ResetToDefault(IsTutorialMode).LaunchTimer();
        StartWishLogic();
        OnStarted?.Invoke(this);
    }

    /// <summary>For trying an activity with the persons it was given in advance.</summary>
    public void DebugEditorStart()
    {
        if (_locationPersons.Count == 0)
        {
            Log.Write("<color=black>Добавить персов сперва</color>", this);
            return;
        }

        _timer.ResetToDefault(IsTutorialMode).LaunchTimer();
        IsInUseNow = true;
        GiveToPersons();
        StartWishLogic();
        OnStarted?.Invoke(this);
    }

    public void SetAbortWish(LocationPerson? aborter)
    {
        if (!IsAuto)
            Abort(aborter);
    }

    /// <summary>Its thing goes away: what runs by itself ends too.</summary>
    public virtual void BreakOff()
    {
        if (!IsInUseNow)
            return;

        if (IsAuto)
            ForgetWhoWentOn();
        Abort(null);
    }

    public void SetCompleteWish() => Complete(isPraised: true, isPaid: true);

    /// <summary>They stayed all the time, which is paid like everything else; but nobody cheers, as they didn't get what they came for.</summary>
    protected void SetCompleteInVain() => Complete(isPraised: false, isPaid: true);

    /// <summary>It isn't for them. Trying again and again earns nothing.</summary>
    protected void SetRefused() => Complete(isPraised: false, isPaid: false);

    private void Complete(bool isPraised, bool isPaid)
    {
        IsPaid = isPaid;
        LocationPerson? person = LocationPerson.Alive();
        isPraised &= WishCustomParam?.wishStartType == WishStartType.Regular;
        if (isPraised && person?.Character.Voice is { IsTalkingNow: false } voice)
            voice.TalkRandomPositive();
        if (IsAuto)
            person?.RemoveAutoWish(this);

        EndWishLogic();
        IsInUseNow = false;

        // One that is meant to go on by itself may still have been given to somebody to carry.
        if (WishExecutionType != WishExecutionType.Auto || WishCustomParam is { WishExecutionType: WishExecutionType.WithPerson })
            ClearCharacter();
        OnCompleted?.Invoke(this);
        OnSCompleted?.Invoke(this);
        IsComplete = true;

        if (isPraised && WishDragController.Instance.Alive()?.GetDragZonePosition(this) is { } place)
            ParticlePlayer.Instance?.PlayWellDoneParticle(place + _praisePlace);
    }

    private void Abort(LocationPerson? aborter)
    {
        AbortWishLogic(aborter);
        IsInUseNow = false;
        ClearCharacter();
        _timer.AbortTimer();
        OnAborted?.Invoke(this);
        OnSAborted?.Invoke(this);
    }

    /// <summary>Of those who began what goes on by itself, only the ones it still blocks are at it.</summary>
    private void ForgetWhoWentOn()
    {
        foreach (LocationPerson person in _locationPersons.ToArray())
        {
            person.RemoveAutoWish(this);
            if (!Holds(person))
                _locationPersons.Remove(person);
            person.RemoveBlocker(Owner);
        }
    }

    /// <summary>Also of those who began what goes on by itself: whether this one is still at it.</summary>
    public bool IsAtWork(LocationPerson person) => _locationPersons.Contains(person) && (!IsAuto || Holds(person));

    private protected bool Holds(LocationPerson person) => person.Blockers.Any(blocker => blocker.goBlocker == Owner);

    private void GiveToPersons()
    {
        foreach (LocationPerson person in _locationPersons.ToArray())
            person.SetWish(this);
    }

    private void ClearCharacter()
    {
        // Listeners may start the next wish at once.
        LocationPerson[] persons = [.. _locationPersons];
        _locationPersons.Clear();
        foreach (LocationPerson person in persons)
            person.Alive()?.ResetClearWish(this);
    }
}
