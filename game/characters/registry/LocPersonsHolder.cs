/*
 * Keeps the persons of a scene and the markers where they start, and answers who is free.
 * OnInitialized fills the list, and OnFirstFrame puts each person on the marker with the same
 * CharacterType; a person without a marker stays where it is. When ScenePositionSaver has moved
 * markers, it calls HandleThatStartupPositionsWasUpdated, which places the persons again through
 * their movement. Other code reaches the list through Instance or the static searches.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>Everybody in a location. It puts them in their places when the scene opens.</summary>
public sealed class LocPersonsHolder : Component
{
    /// <summary>Their order decides who is found first.</summary>
    internal List<LocationPerson> _locationPersons = [];
    internal List<LocPersStartupPos> _locPersStartupPos = [];
    private bool _preventPositionUpdate;

    public static LocPersonsHolder? Instance { get; private set; }

    protected override void OnConfigure()
    {
        // Markers that are already listed are kept; the search is only for an empty list.
        if (_locPersStartupPos.Count == 0)
            Owner.GetAllBelow(alsoInactive: true, _locPersStartupPos);
    }

    protected override void OnInitialized()
    {
        Instance = this;
        if (_locationPersons.Count == 0)
            _locationPersons = Stage.Current.FindAll<LocationPerson>(alsoInactive: true);
        // Comes last, so that preloaded persons win over both listed and found ones.
        TakePreloaded();
    }

    protected override void OnFirstFrame()
    {
        foreach (LocationPerson person in _locationPersons)
        {
            if (FindMarker(person) is not { } marker)
                continue;

            // Position takes Z along, while Place, used for the later placing, is flat.
            person.Owner.Position = marker.Owner.Position;
            person.Character.CharacterMovement.RefreshRotationLookAt(marker.LookOnRight);
        }
    }

    public static LocationPerson? Get(CharacterType characterType)
    {
        // GetAll throws without a registry, so null from here means that nobody has this type.
        foreach (LocationPerson person in GetAll())
            if (person.Character.CharacterType == characterType)
                return person;
        return null;
    }

    public static bool GetFree(out LocationPerson? person)
    {
        // The first match in list order wins. Without a registry this throws, whereas
        // GetFreeOrBusyAuto answers false.
        person = GetAll().Find(static p => p is { Busy: false, CurrentMission: null, Owner.IsActive: true });
        return person is not null;
    }

    /// <summary>Whoever could do something now, without being called away from what it began by itself.</summary>
    public static bool GetFreeOrBusyAuto(out LocationPerson? person)
    {
        // Somebody without a wish passes too, since null differs from SilentAuto.
        person = Instance.Alive()?._locationPersons.Find(static p =>
            p is { Busy: false, IsBusyMoving: false, CurrentMission: null, Blocked: false, Owner.IsActive: true }
            && p.CurrentWish?.WishCustomParam?.wishStartType != WishStartType.SilentAuto);
        return person is not null;
    }

    /// <summary>The list itself: look, don't change.</summary>
    public static List<LocationPerson> GetAll() =>
        Instance?._locationPersons ?? throw new InvalidOperationException("This scene has no registry of persons");

    public List<LocationPerson> GetAllNonStatic() => _locationPersons;

    /// <summary>For scripted beginnings that place everybody themselves.</summary>
    public void PreventPositionUpdate() => _preventPositionUpdate = true;

    public void ResetAllCharacterCloudMissions()
    {
        // Who is busy keeps the mission, even if it is of this kind.
        foreach (LocationPerson person in _locationPersons)
            if (person is { CurrentMission: MisForCharClearDirt, Busy: false })
                person.ClearCurrentMission();
    }

    /// <summary>The markers were moved to where everybody stood the last time.</summary>
    public void HandleThatStartupPositionsWasUpdated()
    {
        // The list has to be settled first, because the routine goes through it after its wait.
        TakePreloaded();
        Run(PlaceOnNavMeshWithFrameDelay());
    }

    private IEnumerator PlaceOnNavMeshWithFrameDelay()
    {
        yield return Wait.EndOfFrame;
        // Asked after the wait, so a PreventPositionUpdate called later in the same frame still
        // counts.
        if (_preventPositionUpdate)
            yield break;

        foreach (LocationPerson person in _locationPersons)
            if (FindMarker(person) is { } marker)
                person.Character.CharacterMovement.PlaceNavOnNearest(marker.Owner.Place);
    }

    private void TakePreloaded()
    {
        // An empty preloaded list must not replace the persons already known.
        if (LocPersonsPreloader.LocPersons.Count > 0)
            _locationPersons = LocPersonsPreloader.LocPersons;
    }

    /// <summary>
    /// Null when there is no marker for this type; of two with the same type, the first counts.
    /// </summary>
    private LocPersStartupPos? FindMarker(LocationPerson person) =>
        _locPersStartupPos.Find(marker => marker.CharacterType == person.Character.CharacterType);
}
