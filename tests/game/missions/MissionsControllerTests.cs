/*
 * Tests the registry that offers missions, the preloader that fills it from a list, and the
 * component that registers the missions of furniture. _registry and _preloader are made with the
 * test class but belong to no scene object until Place puts them on the stage, so Place has to
 * come before any use of _registry.Owner. A test may fill the preloader's list before that and
 * call Init afterwards.
 */
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Missions;

public sealed class MissionsControllerTests : IDisposable
{
    private readonly GameRun _game = new();
    private readonly MissionsController _registry = new();
    private readonly DefaultMissionsPreloader _preloader = new();

    public MissionsControllerTests()
    {
        Variant.BeginUnguided(); // else no job waits for another
        _game.Open("BareStage");
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_most_important_job_that_can_be_done_is_offered_every_few_seconds()
    {
        Place();
        Job urgent = Add(3), plain = Add(1), hidden = Add(-1);
        urgent.MayStart = false;
        // Blocked before the launch, so that not even the first offer gets through; ten seconds
        // then pass without a start.
        _registry.AddBlocker(_registry.Owner, "later");
        _registry.Run(_registry.IELaunch());
        _game.Run(10);
        Assert.Equal(0, plain.Starts);

        _registry.RemoveBlocker(_registry.Owner);
        _game.Run(4.1f);
        // Urgent has the higher priority, 3 against 1, but refuses, so plain is started. Hidden,
        // with priority -1, isn't offered.
        Assert.Equal((0, 1, 0), (urgent.Starts, plain.Starts, hidden.Starts));

        urgent.MayStart = true;
        _game.Run(4.1f);
        Assert.Equal((1, 1, 0), (urgent.Starts, plain.Starts, hidden.Starts));
    }

    [Fact]
    public void A_job_that_waits_for_another_lies_about_until_it_can_be_done()
    {
        MissionSO first = Job.Describe(9001), second = Job.Describe(9002);
        second._missionBase = new Template<Job>("Missions/Second", () => new SceneObject("Second")
        {
            Components = { new Job(), new ClearAllDirtCanBeStartedRule { _missionSOs = [first] } },
        });
        second._preloadObjects = [new Template<SceneObject>("Dirt", static () => new SceneObject("Dirt"))];
        // The first mission is listed twice and must still be registered once.
        _preloader._missionSOs = [first, second, first];
        Place();
        _preloader.Init();

        Assert.Equal([first], _registry.Missions.Select(static mission => mission.MissionSO));
        // The second mission isn't registered yet, but its dirt already lies in the scene. Once
        // the first ends, this object is destroyed and the mission brings dirt of its own, which
        // the last assertion finds among its preloads.
        SceneObject idle = _game.Find("Dirt");
        _registry.GetMission(first)!.EndMission();

        Assert.Equal([first, second], _registry.Missions.Select(static mission => mission.MissionSO));
        Assert.True(idle.IsDestroyed);
        Assert.Equal([_game.Find("Dirt")], _registry.GetMission(second)!.Preloads!);
    }

    [Fact]
    public void Furniture_brings_its_jobs_and_takes_them_away()
    {
        Place();
        // One job comes as a template and one as a MissionSO; both lists have to be read to reach
        // the count of 2.
        ProductSO sofa = new() { name = "Sofa", _missions = [Job.Template(1)], _missionsSO = [Job.Describe(50)] };
        ProductGO product = new();
        _game.Stage.Scene.Children.Add(new SceneObject("Sofa") { Components = { product } });
        product.SetSO(sofa);
        _registry.Owner.Add(new MissionRegistratorOnProductCreate());

        _registry.TryInitMissionsFor(product);
        Assert.Equal(2, _registry.Missions.Count);
        _game.Stage.Scene.Add(new Trash()).DeleteItem(product);
        Assert.Empty(_registry.Missions);
    }

    private void Place() => _game.Stage.Scene.Children.Add(new SceneObject("MissionsController") { Components = { _registry, _preloader } });

    /// <summary>
    /// Registers the job twice, so the exact numbers of starts in the test also cover a job that is
    /// added again.
    /// </summary>
    private Job Add(int priority)
    {
        Job job = Job.Template(priority).Spawn();
        _registry.AddMission(job);
        _registry.AddMission(job);
        return job;
    }
}
