/*
 * Offers one mission at a time, at a fixed pause and also at once when a wish is given up.
 * LaunchMissions goes on only if unblocked, with a person available and somebody's cloud without a
 * mission; it then chooses between cleaning and furniture. IEUpdateLaunchMissions has to run
 * first, as it fills the list of people, without which LaunchMissions returns early.
 */
using System.Collections;

namespace Leaflock.Game;

// The variant in which every free person soon wants something.
public sealed partial class MissionsController
{
    internal float delayLaunchNewMission = 10;
    private List<ItemActivityMissionBase> _productMissions = [];
    private List<LocationPerson> _locationPersons = [];
    private LocationPerson? _locationPerson;

    public IEnumerator IEUpdateLaunchMissions()
    {
        _locationPersons = LocPersonsHolder.GetAll();
        _productMissions = [.. _missions.OfType<ItemActivityMissionBase>()];
        Wait pause = Wait.Seconds(delayLaunchNewMission);
        while (true)
        {
            LaunchMissions();
            yield return pause;
        }
    }

    /// <summary>Somebody has just given up a wish.</summary>
    public void FastLaunchMission() => LaunchMissions();

    public void LaunchMissions()
    {
        if (Blocked || !LocPersonsHolder.GetFreeOrBusyAuto(out _locationPerson)
            || !_locationPersons.Exists(static person => person.Character.CloudWish is { IsHaveMission: false }))
            return;

        RemoveCompletedMissions();
        // Without cloud missions the dice aren't thrown and furniture is chosen. With some, a
        // share of 0.3 means cleaning and 0.7 furniture.
        Run(_cloudMissions.Count > 0 && Dice.Share() < 0.5f ? IELaunchDirtRemovalMissionsABTest() : IELaunchProductMissions());
    }

    public void RemoveCompletedMissions()
    {
        _cloudMissions.RemoveAll(static mission => mission.IsCompleteMission);
        foreach (MisForCharClearDirt mission in _cloudMissions.OfType<MisForCharClearDirt>())
            mission.RemoveCompletedMissions();
    }

    public IEnumerator IELaunchDirtRemovalMissionsABTest()
    {
        if (!Blocked)
            StartAnew(_cloudMissions.OfType<MisForCharClearDirt>().Where(HasSomethingToClean).ToList().PickRandomSingle());
        yield break;
    }

    public IEnumerator IELaunchProductMissions()
    {
        // Nobody is asked CanBeStarted here, only priority counts: of 0, 2 and 2, each of the last
        // two has an even chance.
        if (!Blocked)
            StartAnew(PickByPriority(_productMissions, static _ => true));
        yield break;
    }

    private static bool HasSomethingToClean(MisForCharClearDirt mission) =>
        mission.MissionsActiveInScene.Any(static job => job is MissionWithWishOnlyOnce { WishBase.IsInUseNow: false });

    /// <summary>Also one that is under way: it turns to whoever is free now.</summary>
    private static void StartAnew(MissionBase? mission)
    {
        if (mission is null)
            return;

        // StartMission returns at once while Busy is set, so a running mission could not start
        // anew without this.
        mission.Busy = false;
        mission.StartMission();
    }
}
