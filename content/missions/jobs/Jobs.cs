using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>
/// The jobs of the house. Their things lie in the rooms from the start; whoever is put on the circle with the tool does the
/// job, once for ever.
/// </summary>
public static class Jobs
{
    private const int Reward = 3;

    /// <summary>What all have in common. They never start by themselves: people's clouds lead to them.</summary>
    private static readonly Template<MissionBase> Once = new("Missions/Job", static () => new SceneObject("Job")
    {
        Components = { new MissionWithWishOnlyOnce { _priority = -1 }, new OnlyOnceCanBeStartedRule() },
    });

    public static Asset<MissionSO>[] All =>
    [
        KitchenCrumbs.Mission, BathroomPuddles.Mission, BrokenShower.Mission, LeakingWasher.Mission, ParentsSheets.Mission, CotSheet.Mission,
        HallwayBoxes.Mission, HobbyBoxes.Mission, ParentsWall.Mission, LittleWall.Mission,
    ];

    /// <summary>With the people who think of them.</summary>
    internal static IEnumerable<MissionSO> InHouse => [.. Values, Tidying.Broom, Tidying.Hammer];

    /// <summary>As the list of all that is to be done shows them.</summary>
    internal static MissionsSequenceSO Sequence => new() { _missionsSequence = [.. Values] };

    internal static Resource[] Resources => [Once, .. All, Tidying.Broom, Tidying.Hammer];

    private static IEnumerable<MissionSO> Values => All.Select(static job => job.Value);

    /// <param name="id">Saved with the pass: its own for ever.</param>
    /// <param name="card">What the panel shows.</param>
    /// <param name="fill">Puts the mess into the room, and tells what people do with it.</param>
    internal static Asset<MissionSO> Describe(int id, string name, RoomType room, string card, string tool, (float X, float Y) circle, Func<JobSite, WishBase> fill) =>
        new("Missions/" + name, () => new MissionSO
        {
            name = name, _indexIdSO = id, _roomType = room, _rewardMoney = Reward,
            DragZonePosition = new Vector3(HousePlan.ToWorld(circle.X, circle.Y), 0),
            _missionBase = Once, _uIMissionsPanelItemBase = JobCard.For(card, tool, Reward),
            _preloadObjects = [new Template<SceneObject>($"Missions/{name}/Site", () =>
            {
                JobSite site = new(name, circle);
                return site.Finish(fill(site), tool);
            })],
        });
}
