/*
 * Turns the configuration into a living mission. Instantiate asks the template whether it may
 * start, spawns the preloads if so, then the mission, and introduces them to each other before
 * OnMissionCreated is raised. When the mission ends, its pass is counted through SetPassed.
 * Preloads are kept in two lists: those in use, and inactive ones laid out ahead by
 * CreateNotActivePreload, which are destroyed as soon as usable ones are made.
 */
namespace Leaflock.Game;

// Puts the mission and its things into the scene.
public sealed partial class MissionSO
{
    private List<SceneObject> _preloadObjectsInstances = [];
    private List<SceneObject> _preloadObjectsNotActiveInstances = [];

    public event Action<MissionBase>? OnMissionCreated;
    public event Action<MissionSO, MissionBase?>? OnSetPassed;

    /// <summary>The one made last.</summary>
    public MissionBase? MissionBaseInstance { get; private set; }

    /// <summary>Also when it can't start: then without its things.</summary>
    public MissionBase Instantiate(SceneObject? parent)
    {
        // Stays null when the template can't start, and that null is what InitPreloads receives
        // below.
        TryCreatePreload(out List<SceneObject>? created, parent);
        MissionBase mission = (_missionBase ?? throw new InvalidOperationException($"{name} has no mission")).Spawn(parent);
        MissionBaseInstance = mission;
        mission.SetMissionSO(this);
        mission.OnMissionEnd += MissionBase_OnMissionEnd;

        // The things learn of their mission first, so they already know it when the mission is
        // handed its preloads.
        Introduce(mission, created);
        foreach (IInitMissionPreload part in mission.Owner.GetAllBelow<IInitMissionPreload>())
            part.InitPreloads(created);
        OnMissionCreated?.Invoke(mission);
        return mission;
    }

    public bool TryCreatePreload(out List<SceneObject>? createdObjs, SceneObject? parent)
    {
        createdObjs = null;
        if (MissionBase?.CanBeStarted(out _) != true)
            return false;

        // Inactive things have to go before the usable ones are spawned, or the same dirt would
        // lie there twice.
        ClearPreloadObjectsInstances();
        createdObjs = [];
        foreach (SceneObject thing in SpawnPreloads(parent))
        {
            _preloadObjectsInstances.Add(thing);
            createdObjs.Add(thing);
            foreach (IInitPreloadObj part in thing.GetAllBelow<IInitPreloadObj>())
                part.InitSO(this);
        }

        return true;
    }

    /// <summary>The dirt already lies there, but nobody can clean it yet.</summary>
    public void CreateNotActivePreload(out List<SceneObject> createdObjs, SceneObject? parent)
    {
        createdObjs = [.. SpawnPreloads(parent)];
        // A copy of its own, so a caller may change the list it got without altering what is
        // destroyed later.
        _preloadObjectsNotActiveInstances = [.. createdObjs];
        foreach (SceneObject thing in createdObjs)
        {
            if (thing.Get<WishDragZoneHolder>()?.WishDragZone is { } zone)
                zone.Owner.Active = false;
            if (thing.Get<MissionBase>() is not { } mission)
                continue;

            // The blocker makes CanBeStarted answer false with this text as part of the reason.
            mission.AddBlocker(thing, ":: NotActivePreload ::");
            mission.Enabled = false;
        }
    }

    /// <summary>Things in use belong to their mission and stay.</summary>
    public void ClearPreloadObjectsInstances()
    {
        _preloadObjectsInstances = [];
        foreach (SceneObject thing in _preloadObjectsNotActiveInstances)
            thing.Destroy();
        _preloadObjectsNotActiveInstances = [];
    }

    public void InitPreloadsAndMission(List<SceneObject?> preloads)
    {
        if (MissionBaseInstance.Alive() is not { } mission)
            return;

        foreach (SceneObject? thing in preloads)
        {
            if (thing.IsAlive())
                thing.GetBelow<IInitPreloadObj>()?.InitMissionBase(mission);
            else
                Log.Error("NULL=");
        }

        mission.InitPreloads(_preloadObjectsInstances);
    }

    public UIMissionsPanelItemBase InstantiateUI(SceneObject? parent)
    {
        if (_uIMissionsPanelItemBase is null)
            Log.Write("<color=red>WARNING! Error NULL UIMissionsPanelItemBase</color>");
        UIMissionsPanelItemBase item = (_uIMissionsPanelItemBase ?? throw new InvalidOperationException($"{name} has no picture for panels")).Spawn(parent);
        item.Init(this);
        return item;
    }

    /// <summary>Before its end: the mission is done, and only celebrates.</summary>
    internal void CountPass(MissionBase mission) => MissionBase_OnMissionEnd(mission);

    /// <summary>The mission that ended, not the newest: two of one kind count one pass each.</summary>
    private void MissionBase_OnMissionEnd(MissionBase mission)
    {
        // Unsubscribed before counting, so a mission counted early by CountPass isn't counted
        // again at its end: passedCount goes from 0 to 1 there, and EndMission leaves it at 1.
        // CountPass itself has no such guard and must be called only once per mission, before its
        // end.
        mission.OnMissionEnd -= MissionBase_OnMissionEnd;
        SetPassed(mission);
    }

    private void Introduce(MissionBase mission, List<SceneObject>? preloads)
    {
        try
        {
            foreach (SceneObject thing in preloads ?? [])
            {
                if (!thing.IsAlive())
                    Log.Error("NULL=");
                else
                    Tell(thing);
            }

            Tell(mission.Owner);
        }
        catch (Exception error)
        {
            // Logged and thrown on, so Instantiate stops here and OnMissionCreated isn't raised
            // for a mission that is only half introduced.
            Log.Caught(error, "<color=red>Возникла ошибка</color>");
            throw;
        }

        void Tell(SceneObject thing)
        {
            foreach (IInitPreloadObj part in thing.GetAllBelow<IInitPreloadObj>())
                part.InitMissionBase(mission);
        }
    }

    private IEnumerable<SceneObject> SpawnPreloads(SceneObject? parent)
    {
        // Runs lazily: a thing is spawned only when the caller asks for the next one, and going
        // through the result twice would spawn everything twice. Empty entries are logged and
        // skipped, so three templates with one null give two things.
        foreach (ITemplate<SceneObject>? template in _preloadObjects)
        {
            if (template is null)
                Log.Error("NULL item in _preloadObjects " + name);
            else
                yield return template.SpawnObject(parent);
        }
    }
}
