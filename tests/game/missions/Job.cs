/*
 * Gives the tests a mission without any content of its own: it starts when MayStart allows it,
 * counts its starts and ends when told to. Describe makes a config around the shared template, and
 * Make turns such a config into a running object.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Missions;

/// <summary>A mission that a test ends.</summary>
internal sealed class Job : MissionBase
{
    private static readonly Template<Job> _template = Template(priority: 0);

    public int Starts { get; private set; }

    public bool MayStart { get; set; } = true;

    /// <summary>
    /// The rule added beside the job lets it be started one time, so a test that needs another
    /// start needs another config.
    /// </summary>
    public static Template<Job> Template(int priority) => new($"Missions/Job {priority}", () => new SceneObject("Job")
    {
        Components = { new Job { _priority = priority }, new OnlyOnceCanBeStartedRule() },
    });

    public static MissionSO Describe(int id) => new() { name = $"Job {id}", _indexIdSO = id, _missionBase = _template };

    /// <summary>
    /// The cast holds for configs from Describe or others whose template builds a Job.
    /// </summary>
    public static Job Make(MissionSO config) => (Job)config.Instantiate(null);

    /// <summary>
    /// Clears Busy without going through EndMission, unlike ForceExecute.
    /// </summary>
    public override void AbortMission() => Busy = false;

    public override void ForceExecute() => EndMission();

    public override bool CanLoadNotActivePreload(out string reason)
    {
        reason = "shown from the start";
        return true;
    }

    protected override bool CanBeStartedLogic(out string reason)
    {
        reason = "OK";
        return MayStart;
    }

    protected override void StartMissionLogic() => Starts++;

    protected override void EndMissionLogic() { }
}
