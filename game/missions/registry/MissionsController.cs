namespace Leaflock.Game;

/// <summary>Knows all missions of a scene, and in free play offers them to the family. While it is blocked it offers none.</summary>
public sealed partial class MissionsController : BlockerMonoBase
{
    private const string Root = "_MISSIONS";

    internal List<MissionBase> _startupMissions = [];
    internal UIPanelDebug? _uIPanelDebug;

    /// <summary>For trying some missions alone: those of these products, or with these names.</summary>
    internal List<string> _debugSONames = [];
    private readonly List<MissionBase> _missions = [];

    /// <summary>Missions of the scene that wait for others to be done.</summary>
    private readonly List<MissionSO> _missionsCantBeStarted = [];
    private readonly List<MissionSO> _missionsToRemove = [];
    private readonly List<MissionBase> _activeNow = [];
    private SceneObject? _parent;

    public static MissionsController? Instance { get; private set; }

    /// <summary>In the order in which they came.</summary>
    public IReadOnlyList<MissionBase> Missions => _missions;

    protected override void OnInitialized() => Instance = this;

    protected override void OnEnabled() => CloudWish.OnResetProductCloud += FastLaunchMission;

    protected override void OnDisabled() => CloudWish.OnResetProductCloud -= FastLaunchMission;

    public void Init(RoomDecorController? products)
    {
        Instance = this;
        foreach (MissionBase mission in _startupMissions)
            AddMission(mission);

        _parent = new SceneObject(Root);
        Stage.Current.Scene.Children.Add(_parent);
        Scenes scene = SceneLoader.GetCurrentScene();
        foreach (ProductParamSE record in ProductCollection.GetParams().savableParams.ToArray())
            if (record.scenesUsedIn.Contains(scene) && record.GetLoadProductSO() is { } product)
                TryInitMissionsFor(product);
    }

    public void AddMission(MissionBase missionBase)
    {
        if (_debugSONames.Count > 0)
        {
            string? name = missionBase.Owner.Get<ProductHolder>()?.ProductGO?.Owner.Name ?? missionBase.MissionSO?.Name;
            if (name is null || !_debugSONames.Contains(name))
                return;
            Log.Write("<color=magenta>DEBUG ADD </color>" + missionBase.Owner.Name, this);
        }

        TryAdd(missionBase);
    }

    public void TryAdd(MissionBase missionBase)
    {
        if (_missions.Contains(missionBase))
            return;

        _missions.Add(missionBase);
        missionBase.OnMissionStart += MissionBase_OnMissionStart;
        missionBase.OnMissionEnd += MissionBase_OnMissionEnd;
    }

    /// <summary>The mission itself stays where it is.</summary>
    public void RemoveMission(MissionBase missionBase)
    {
        if (!_missions.Remove(missionBase))
            return;

        missionBase.OnMissionStart -= MissionBase_OnMissionStart;
        missionBase.OnMissionEnd -= MissionBase_OnMissionEnd;
        DebugRemove(missionBase);
    }

    public void DebugAdd(MissionBase missionBase) { }

    public void DebugRemove(MissionBase missionBase) => (_uIPanelDebug ?? UIPanelDebug.Instance).Alive()?.RemoveItem(missionBase);

    public void AddCantBeStartedMission(MissionSO mission) => _missionsCantBeStarted.Add(mission);

    public MissionBase? GetMission(MissionSO missionConfig) => _missions.Find(mission => mission.MissionSO == missionConfig);

    /// <summary>For one that the player has just put up: its missions go with it.</summary>
    public void TryInitMissionsFor(ProductGO product)
    {
        if (product.ProductSO is not { } productSO)
            return;

        foreach (MissionBase mission in MakeMissionsFor(productSO))
            product.ProductMissionsHolder?.SetHoldMission(mission);
    }

    public void TryInitMissionsFor(ProductSO productSO) => MakeMissionsFor(productSO);

    /// <summary>Makes one of the scene's own missions, on an object named after it.</summary>
    internal void Launch(MissionSO config, SceneObject parent)
    {
        SceneObject root = new(config.Name);
        parent.Children.Add(root);
        MissionRootHolder holder = root.Add(new MissionRootHolder());
        MissionBase mission = config.Instantiate(root);
        AddMission(mission);
        holder.Init(config, mission);
    }

    private List<MissionBase> MakeMissionsFor(ProductSO productSO)
    {
        List<MissionBase> made = [.. productSO.Missions.Select(template => template.Spawn(_parent)), .. productSO.MissionsSO.Select(config => config.Instantiate(_parent))];
        foreach (MissionBase mission in made)
        {
            (mission as IProductSOHandler)?.InitProductSO(productSO);
            AddMission(mission);
        }

        return made;
    }

    private void MissionBase_OnMissionStart(MissionBase mission)
    {
        // Started anew it is still one.
        if (!_activeNow.Contains(mission))
            _activeNow.Add(mission);
    }

    private void MissionBase_OnMissionEnd(MissionBase mission)
    {
        // One that starts now may end at once, and bring this up again.
        foreach (MissionSO parked in _missionsCantBeStarted.ToArray())
        {
            if (_missionsToRemove.Contains(parked) || parked.MissionBase?.CanBeStarted(out _) != true)
                continue;

            _missionsToRemove.Add(parked);
            Launch(parked, Owner);
        }

        _missionsCantBeStarted.RemoveAll(_missionsToRemove.Contains);
        _activeNow.Remove(mission);
    }
}
