/*
 * Keeps the list of registered zones and turns the dragging of a person into a started wish. Drag
 * start shows the unblocked zones, each update stores in _nearest the zone that FindMeant picks
 * and lights it, and drag end takes that entry out and tries to launch there. Zones come in
 * through AddRegisterZone and go through RemoveUnregisterZone, while taps and gifts enter by
 * TryLaunchWish and Give. Other classes reach the controller through Instance, which is set on
 * initialization.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Shows where a dragged person can do something, and lets it begin where it is put down.</summary>
public sealed partial class WishDragController : BlockerMonoBase
{
    private const float CatchDistance = 3;
    private const float TapDistance = 2;

    internal WishDragZone? _debugZoneToCheck;
    /// <summary>
    /// Searched at drag start for the wish that the lifted person is still part of.
    /// </summary>
    private readonly List<WishBase> _wishes = [];
    private readonly List<WishDragZone> _wishDragZones = [];

    /// <summary>Where each carried person would land. Two hands may carry two people.</summary>
    private readonly Dictionary<LocationPerson, WishDragZone> _nearest = [];

    /// <summary>With what lies under the person, and the circle that was lit.</summary>
    public event Action<LocationPerson, Collider[], WishDragZone?>? OnDragEnded;

    public event Action<LocationPerson>? OnDragStarted;
    public event Action? OnRegisterZones;
    public event Action<LocationPerson, WishDragZone, WishBase>? OnWishStarted;

    public static WishDragController? Instance { get; private set; }

    public IReadOnlyList<WishDragZone> WishDragZones => _wishDragZones;

    public IReadOnlyList<LocationPerson> Persons => LocPersonsHolder.GetAll();

    /// <summary>Whether circles are shown now: somebody is carried, or the variant that always shows them is on.</summary>
    internal bool ShowsZones => DragZonesShowABTest.Remote_AB_targets_click == WishDragZone.AlwaysShown || IsAnybodyCarried();

    protected override void OnInitialized() => Instance = this;

    protected override void OnFirstFrame()
    {
        foreach (LocationPerson person in Persons)
        {
            person.OnDragStarted += HandleDragStarted;
            person.OnDragUpdate += HandleDragUpdate;
            person.OnDragEnded += HandleDragEnded;
        }
    }

    public void AddRegisterZone(WishDragZone? zone)
    {
        // One without a wish has said so itself.
        if (!zone.IsAlive() || zone.Wish is not { } wish)
            return;

        if (!_wishes.Contains(wish))
            _wishes.Add(wish);
        if (!_wishDragZones.Contains(zone))
            _wishDragZones.Add(zone);
        // Raised even if the zone was listed already, so listeners must bear repeats.
        OnRegisterZones?.Invoke();
    }

    public void RemoveUnregisterZone(WishDragZone zone)
    {
        if (zone.Wish is { } wish)
            _wishes.Remove(wish);
        _wishDragZones.Remove(zone);
        zone.HideDragZone();
    }

    /// <summary>
    /// The caller has to make sure that the zone has a wish and isn't blocked, as TryLaunchWish
    /// does.
    /// </summary>
    public void LaunchWish(WishDragZone zone, LocationPerson person)
    {
        zone.LaunchWish(person);
        OnWishStarted?.Invoke(person, zone, zone.Wish!);
    }

    /// <summary>Whoever took it up unasked makes room. False where this person can't begin.</summary>
    public bool TryLaunchWish(WishDragZone? zone, LocationPerson person)
    {
        if (zone.Alive() is not { Blocked: false, Wish: { } wish } free || !wish.CanBeStarted(person, out _))
            return false;

        // If breaking off raises OnAborted, the zone plans to reopen 0.3 seconds later. The launch
        // below raises its _timesLaunched, and so that reopening is dropped.
        if (wish.IsInUseNow)
            wish.SetAbortWish(person);
        LaunchWish(free, person);
        return true;
    }

    /// <summary>To somebody who has the thing in his hands already, wherever its circle lies.</summary>
    internal void Give(WishBase wish, LocationPerson person)
    {
        if (wish.Owner.Get<WishDragZone>() is not { } zone)
            return;

        // Begin skips the Blocked check that the zone's LaunchWish makes, so a closed circle
        // doesn't stop the wish.
        zone.Begin(person);
        OnWishStarted?.Invoke(person, zone, wish);
    }

    public Vector3? GetDragZonePosition(WishBase wish)
    {
        foreach (WishDragZone zone in _wishDragZones)
            if (zone.Wish == wish)
                return zone.Owner.Position;
        return null;
    }

    public WishDragZone? TryToFindClosestWishDragZone(Vector2 point) => FindNearest(point, TapDistance);

    /// <summary>Where whoever is carried would begin something if he were let go now.</summary>
    internal WishDragZone? CircleFor(LocationPerson carried) => _nearest.GetValueOrDefault(carried);

    public void TestContains() => Log.Write(_wishDragZones.Contains(_debugZoneToCheck!)
        ? "<color=green>CONTAINS OK</color>"
        : "<color=red>CONTAINS FALSE</color>");

    /// <summary>For a scene whose zones don't register themselves.</summary>
    public void EditorFillAll()
    {
        // Both lists are replaced, not extended. The wishes come from below this object only, the
        // zones from the whole stage.
        _wishes.Clear();
        _wishes.AddRange(Owner.GetAllBelow<WishBase>(alsoInactive: true));
        _wishDragZones.Clear();
        _wishDragZones.AddRange(Stage.Current.FindAll<WishDragZone>(alsoInactive: true));
    }

    private static bool IsAnybodyCarried()
    {
        foreach (LocationPerson person in LocPersonsHolder.GetAll())
            if (person.IsAlive() && person.MouseDrag is { IsDraggingNow: true })
                return true;
        return false;
    }

    private void HandleDragStarted(LocationPerson person)
    {
        // Let go before the first update, the person must have no landing place.
        _nearest.Remove(person);
        // A circle blocked by its launch stays blocked until it reopens, 0.3 seconds after the
        // abort. The loop below therefore passes over it, and the zone's Reopen brings it back if
        // somebody is still carried then.
        _wishes.Find(wish => wish.LocationPersons.Contains(person))?.SetAbortWish(person);
        person.Busy = true;
        person.Character.CharacterMovement.StopMovement();
        for (int i = 0; i < _wishDragZones.Count; i++)
            if (!_wishDragZones[i].Blocked)
                _wishDragZones[i].ShowDragZone();
        OnDragStarted?.Invoke(person);
    }

    private void HandleDragUpdate(LocationPerson person)
    {
        if (FindMeant(person) is { } nearest)
            _nearest[person] = nearest;
        else
            _nearest.Remove(person);

        for (int i = 0; i < _wishDragZones.Count; i++)
        {
            WishDragZone zone = _wishDragZones[i];
            if (zone.Blocked)
                continue;

            // Lit for whoever is carried, not just this person: with two people held, the update
            // of one must not put out the circle of the other.
            bool isLit = _nearest.ContainsValue(zone);
            // Has to be set before SetStateCircle, which reads it to choose between the near and
            // the far sprite.
            zone.IsDragZoneNotPurpleSprite = isLit;
            zone.SetStateCircle(isLit);
        }
    }

    private void HandleDragEnded(LocationPerson person, Collider[] hits)
    {
        person.Busy = false;
        // Null if nothing was meant, which TryLaunchWish answers with false.
        _nearest.Remove(person, out WishDragZone? nearest);
        TryLaunchWish(nearest, person);
        // While somebody is still carried, or in the variant that always shows them, the circles
        // stay up.
        if (!ShowsZones)
            for (int i = 0; i < _wishDragZones.Count; i++)
                _wishDragZones[i].HideDragZone();
        OnDragEnded?.Invoke(person, hits, nearest);
    }

    /// <summary>
    /// Each zone taken narrows the limit to its own distance, so a later one must be strictly
    /// nearer and a tie goes to the one listed first. With a limit of 3 and zones at 2.5, 1.2 and
    /// 1.2, the second is returned. A zone at or beyond its own _catchDistance is passed over, and
    /// null means that none was near enough.
    /// </summary>
    private WishDragZone? FindNearest(Vector2 point, float within)
    {
        WishDragZone? nearest = null;
        foreach (WishDragZone zone in _wishDragZones)
        {
            if (zone.Blocked || zone.DistanceTo(point) is var distance && (distance >= within || distance >= zone._catchDistance))
                continue;

            (nearest, within) = (zone, distance);
        }

        return nearest;
    }
}
