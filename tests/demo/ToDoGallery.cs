/*
 * Shows the house with a mission list of its own. Each row of the table becomes a MissionSO with a
 * card and a reward of 3, and the first is marked as passed. The list then replaces the sequence
 * of the page inside a newly built house, before that house is handed out.
 */
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>The list of everything there is to do, half of it done, with a bed and more to buy.</summary>
internal static class ToDoGallery
{
    private static readonly (RoomType Room, string Mess, string Tool)[] _jobs =
    [
        (RoomType.Kitchen, "crumbs-1", "tool-broom"), (RoomType.Bathroom, "puddle-1", "tool-broom"), (RoomType.Bathroom, "shower-cabin", "tool-hammer"),
        (RoomType.DraffRoom, "washing-machine", "tool-hammer"), (RoomType.BedroomParents, "cover-big-bed", "tool-broom"), (RoomType.YelvaBedroom, "cover-cot", "tool-broom"),
    ];

    public static readonly Template<SceneObject> Template = new("Scenes/ToDoGallery", static () =>
    {
        // The index follows the order of the table, from 9021 to 9026, so moving a row gives its
        // job another id.
        MissionSO[] jobs = [.. _jobs.Select(static (job, i) => new MissionSO
        {
            name = job.Mess, _indexIdSO = 9021 + i, _roomType = job.Room, _rewardMoney = 3, _uIMissionsPanelItemBase = JobCard.For(job.Mess, job.Tool, 3),
        })];
        if (!jobs[0].IsPassedOnce())
            jobs[0].SetPassed();
        SceneObject house = HouseInside.Scene.BuildTree();
        house.GetBelow<UIMissionsPage>()!._mIssionsSequenceSO = new MissionsSequenceSO { _missionsSequence = [.. jobs] };
        return house;
    });
}
