/*
 * Keeps an effect's sorting order a fixed step above another group's. PlayWithListen only starts
 * the routine that follows that group, so the particles must be started separately; the routine
 * ends with the group or in OnDisabled.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>An effect that stays just in front of a thing, wherever that thing is sorted.</summary>
public sealed class ParticleWithSortingGroup : Component
{
    internal SortingGroup _sortingGroup = null!;
    private Routine? _listening;

    public Particles ParticleSystem { get; internal set; } = null!;

    public void ChangeSortingOrder(int sortingOrder) => _sortingGroup.Order = sortingOrder;

    public void Play() => ParticleSystem.Play();

    public void PlayWithListen(SortingGroup groupToListen, bool needToIncreaseByTwo = false)
    {
        // A reused effect may still follow its last group, and two routines would overwrite each
        // other's order.
        Stop(_listening);
        _listening = Run(ListenToSortingGroup(groupToListen, needToIncreaseByTwo));
    }

    protected override void OnConfigure()
    {
        ParticleSystem ??= Owner.GetBelow<Particles>(alsoInactive: true)!;
        _sortingGroup ??= Owner.Get<SortingGroup>()!;
    }

    protected override void OnDisabled() => Stop(_listening);

    private IEnumerator ListenToSortingGroup(SortingGroup groupToListen, bool needToIncreaseByTwo)
    {
        // For a group at order 5 the effect gets 6, or 7 with needToIncreaseByTwo.
        int offset = needToIncreaseByTwo ? 2 : 1;
        // Null equals no order, so the first pass always sets one.
        int? followed = null;

        // The thing may be sold while the effect still plays.
        while (groupToListen.IsAlive())
        {
            if (followed != groupToListen.Order)
            {
                followed = groupToListen.Order;
                ChangeSortingOrder(groupToListen.Order + offset);
            }

            yield return null;
        }
    }
}
