/*
 * A loop begun on the first frame picks a random free zone, activates it for four seconds,
 * deactivates it and rests for two before choosing again. A tap comes back through the zone's
 * OnWishSelected event and hands that zone's wish to a random entry of _persons.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>Lights up one tap target after the other. Who has to do what the player taps is left to chance.</summary>
public sealed class WishClickZoneController : Component
{
    private static readonly Wait _lit = Wait.Seconds(4), _dark = Wait.Seconds(2);

    internal List<WishClickZone> _clickZones = [];
    internal List<LocationPerson> _persons = [];
    private readonly List<WishClickZone> _free = [];

    protected override void OnEnabled()
    {
        foreach (WishClickZone zone in _clickZones)
            zone.OnWishSelected += HandleWishSelection;
    }

    protected override void OnFirstFrame() => Run(IeLight());

    protected override void OnDisabled()
    {
        foreach (WishClickZone zone in _clickZones)
            zone.OnWishSelected -= HandleWishSelection;
    }

    public void HandleWishSelection(WishClickZone zone)
    {
        if (zone.Wish is not { } wish || _persons.Count == 0)
            return;

        LocationPerson person = Utils.GetRandomElement(_persons);
        // Both sides are asked to break off, the person here and the wish below, before StartWish
        // brings them together.
        person.TryAbortWish();
        if (wish.IsInUseNow)
            wish.SetAbortWish(person);
        wish.StartWish(person, null);
    }

    private IEnumerator IeLight()
    {
        while (true)
        {
            FindFree();
            // With nothing free the round passes unlit, and the next look comes six seconds later.
            WishClickZone? zone = _free.Count > 0 ? Utils.GetRandomElement(_free) : null;
            zone?.Activate();
            yield return _lit;
            zone.Alive()?.Deactivate();
            yield return _dark;
        }
    }

    /// <summary>
    /// A wish that is idle, or held by nobody from _persons, makes its zone free.
    /// </summary>
    private void FindFree()
    {
        _free.Clear();
        foreach (WishClickZone zone in _clickZones)
        {
            if (!zone.IsAlive())
                continue;
            if (zone.Wish is null)
                Log.Write($"<color=red>item.Wish NULL</color>{zone.Owner.Name}", this);
            else if (!zone.Wish.IsInUseNow || zone.Wish.LocationPerson is not { } person || !_persons.Contains(person))
                _free.Add(zone);
        }
    }
}
