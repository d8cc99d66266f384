using System.Collections;
using System.Diagnostics.CodeAnalysis;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>
/// A job that a person does to the end, or only begins: then it goes on by itself under a ring, and the person is free. Who
/// puts somebody to work on it decides which. Some jobs can be done in several ways.
/// </summary>
public abstract class WishExecutionChecker : WishBase
{
    private const int FindTask = 2;
    private const string AutoReason = "Blocked by wish to launch in auto mode";

    /// <summary>Seconds in which somebody leaves off with the work.</summary>
    private const float LeavingTime = 2.5f;

    /// <summary>Seconds in which the person's cloud stays away.</summary>
    private const float CloudPause = 3;

    internal WishVariationBase[] _wishVariations = [];
    private IEnumerator? _enumeratorProcess;

    /// <summary>For the dust and the tools that fly about.</summary>
    public Vector3 ScaleForParticle { get; set; } = Vector3.One;

    public Vector3 OffsetForParticle { get; set; }

    /// <summary>The way in which it is done now, unless it is the job's own.</summary>
    protected WishVariationBase? CurrentWishVariant { get; set; }

    /// <summary>Everything happens at once, and nobody walks there.</summary>
    protected bool IsForceExecute { get; set; }

    private static bool IsFindTask => GameRemoteConfig.GetValue(ConfigKey.AB_find_task) == FindTask;

    /// <summary>The steps of somebody who begins the job and leaves it to itself, up to the job's end.</summary>
    protected abstract IEnumerator ExecuteInAutoMode();

    protected abstract IEnumerator ExecuteWithPersonMode();

    protected override void StartWishLogic()
    {
        if (IsForceExecute)
            return;

        if (!IsAuto)
        {
            StartProcessWithVariationOrDefault(ExecuteWithPersonMode);
            return;
        }

        LocationPerson person = LocationPerson!;
        person.Busy = true;
        person.AddBlocker(Owner, AutoReason);
        StartProcessWithVariationOrDefault(ExecuteInAutoMode);
        if (IsFindTask)
            KeepCloudAway(person);
    }

    protected override void EndWishLogic()
    {
        TryToStopEnumerator();
        CurrentWishVariant = null;

        // It was over before the person could leave it to itself.
        if (!IsAuto || LocationPerson.Alive() is not { } person || !Holds(person))
            return;

        person.Character.CharacterAnimations.ResetToIdleImmediate();
        SetFree(person);
    }

    protected override void UpdateLogic() { }

    protected override void AbortWishLogic(LocationPerson? aborter) => LeaveOff(LocationPerson);

    /// <summary>Whatever is done here stops.</summary>
    /// <param name="person">Whoever is at it now, if anybody.</param>
    protected virtual void LeaveOff(LocationPerson? person)
    {
        TryToStopEnumerator();
        CurrentWishVariant?.AbortProcess();
        CurrentWishVariant = null;
        if (!person.IsAlive())
            return;

        person.Character.CharacterAnimations.ResetToIdleImmediate();
        this.ReleasePerson();
        if (IsAuto)
            person.Busy = false;
    }

    /// <summary>For the steps that only begin the job, as soon as the person is at work. They go on meanwhile.</summary>
    /// <param name="anim">Ends the work.</param>
    protected internal void ShowAutoWishViewAndStopPersonLaunchActivity(Anim anim)
    {
        LocationPerson person = LocationPerson!;
        AutoWishViewConfig config = Config!;

        // Not this wish's own call: the person is to be free even when the job has gone by then.
        DelayedCallHandler.DelayedCall(() => HandOver(person, config, anim), config.TimeToStopAnimation);
    }

    protected internal void TryClearMissionCharacter()
    {
        if (IsFindTask && LocationPerson?.CurrentMission is not null)
            LocationPerson.ClearCurrentMission();
    }

    protected void TryToStopEnumerator() => this.TryToStopEnumerator(_enumeratorProcess);

    protected void StartProcessIfNotNull()
    {
        if (_enumeratorProcess is not null)
            Run(_enumeratorProcess);
    }

    private bool TryGetWishVariation([NotNullWhen(true)] out WishVariationBase? variation) => _wishVariations.TryPickFor(LocationPerson, out variation);

    private void StartProcessWithVariationOrDefault(Func<IEnumerator> mode)
    {
        CurrentWishVariant = TryGetWishVariation(out WishVariationBase? variation) ? variation : null;
        _enumeratorProcess = variation is null ? mode() : IeVariation(variation);
        StartProcessIfNotNull();
    }

    private IEnumerator IeVariation(WishVariationBase variation)
    {
        yield return IsAuto ? variation.AutoWishLogic(LocationPerson!) : variation.WithPersonLogic(LocationPerson!);
        SetCompleteWish();
    }

    private void HandOver(LocationPerson person, AutoWishViewConfig config, Anim anim)
    {
        if (this.IsAlive() && IsInUseNow)
            AutoWishViewFactory.Instance?.CreateAutoWishView(config, this);
        if (!person.IsAlive() || !Holds(person))
            return;

        person.Play(anim);
        DelayedCallHandler.DelayedCall(() => SetFree(person), LeavingTime);
    }

    private void SetFree(LocationPerson person)
    {
        if (!person.IsAlive() || !Holds(person))
            return;

        person.Busy = false;
        person.RemoveBlocker(Owner, AutoReason);
    }

    private void KeepCloudAway(LocationPerson person)
    {
        person.SetWish(this);
        CloudWish? cloud = person.Character.CloudWish;
        cloud?.HideCloud();
        DelayedCallHandler.DelayedCall(() =>
        {
            if (person.Alive()?.CurrentWish == this)
                person.ClearCurrentWish();
            cloud.Alive()?.RemoveBlocker(Owner);
        }, CloudPause);
    }
}
