using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Somebody clears away all that belongs to one job. It goes at once when the time is over.</summary>
public abstract class WishClearing : WishExecutionChecker
{
    private Particles? _effect;

    protected abstract List<Dirt> Items { get; }

    /// <summary>The place of the job is that of its first thing.</summary>
    public Dirt GetDirt() => Items[0];

    public Vector3 GetPreloadObjectPosition() => GetDirt().Owner.Position;

    public void RemoveAllDirt() => Items.RemoveAll();

    public override void ForceExecute()
    {
        if (IsInUseNow)
            LeaveOff(LocationPerson is { } person && IsAtWork(person) ? person : null);

        IsForceExecute = true;
        StartWish();
        RemoveAllDirt();
        IsForceExecute = false;
        SetCompleteWish();
    }

    protected override void LeaveOff(LocationPerson? person)
    {
        StopEffect();
        person.Alive()?.Movement.StopMovement();
        base.LeaveOff(person);
    }

    /// <summary>Flies about while somebody works.</summary>
    protected void ShowEffect(Particles? effect)
    {
        StopEffect();
        _effect = effect;
    }

    protected void StopEffect()
    {
        ParticlePlayer.Instance?.StopParticle(_effect);
        _effect = null;
    }

    /// <summary>The way there costs no time.</summary>
    protected IEnumerator IeGoTo(Vector2 place)
    {
        TimerPause();
        yield return LocationPerson!.IeWalkTo(place);
        TimerUnPause();
    }

    /// <summary>In front of the furniture that is hidden, wherever that is sorted.</summary>
    internal static SortingGroup GroupOf(Dirt item) => (item as Cover)?.ProductGO?.SortingGroup ?? item.SortingGroup;
}
