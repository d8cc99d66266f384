/*
 * Brings the listed people to within _dist of a mission's circle each time the mission starts. The
 * Init calls must come first: they supply the mission to listen to and the holder of the circle,
 * where a later holder replaces an earlier one but a missing one doesn't erase it. HandleStart
 * then hands each person found to Bring, which lets them walk or sets them down at once.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Some people come to a mission's circle when it starts, so that nobody has to be looked for.</summary>
public sealed class NearestCharComeCloser : Component, IInitMissionPreload, IInitPreloadObj
{
    private const float TooShort = 0.00001f;

    internal float _dist = 3;
    internal bool _immediateTeleport;
    internal List<CharacterType> _characterTypes = [];
    private MissionBase? _missionBase;
    private WishDragZoneHolder? _wishDragZoneHolder;

    protected override void OnDestroyed()
    {
        if (_missionBase is not null)
            _missionBase.OnMissionStart -= HandleStart;
    }

    public void InitSO(MissionSO missionConfig) => _wishDragZoneHolder = Owner.Get<WishDragZoneHolder>() ?? _wishDragZoneHolder;

    public void InitMissionBase(MissionBase missionBase)
    {
        _missionBase = missionBase;
        missionBase.OnMissionStart += HandleStart;
    }

    public void InitPreloads(List<SceneObject>? preloads) => _wishDragZoneHolder = MissionPlace.In(preloads).Holder ?? _wishDragZoneHolder;

    /// <summary>On the straight way; who is near enough stays where it is.</summary>
    public Vector2 GetNearestPosition(SceneObject requiredPoint, SceneObject objectToMove, float dist)
    {
        Vector2 way = objectToMove.Place - requiredPoint.Place;
        float length = way.Length();
        // With the circle at (0, 0), a person at (6, 8) and dist 3, the length is 10 and the
        // result (1.8, 2.4). At a length of 2 the person's own place comes back. Almost no
        // distance gives the circle itself, as dividing by it would yield no usable direction.
        return requiredPoint.Place + (length > TooShort ? way / length * Math.Min(length, dist) : default);
    }

    private void HandleStart(MissionBase mission)
    {
        if (_wishDragZoneHolder?.WishDragZone.Alive() is not { } zone)
            return;

        foreach (CharacterType who in _characterTypes)
            if (LocPersonsHolder.Get(who) is { } person)
                Bring(person, zone.Owner);
    }

    private void Bring(LocationPerson person, SceneObject zone)
    {
        // What the person was doing ends first, so that it doesn't compete with the new way, and
        // the target is reckoned from where the person stopped.
        person.TryAbortWish();
        person.Movement.StopMovement();
        Vector2 target = GetNearestPosition(zone, person.Owner, _dist);
        if (!_immediateTeleport)
        {
            person.TryStroll(target);
            return;
        }

        person.SwitchWalker(false);
        person.Owner.Place = target;

        // A wall or a cupboard may stand there.
        person.SwitchWalker(true);
    }
}
