namespace Leaflock.Game;

/// <summary>The shopping list: what the family has set out to buy, on the way from scene to scene. Not saved.</summary>
public sealed class ShoppingMissionBufferController : Component
{
    public event Action<ShoppingMissionSO>? OnMissionAdded;
    public event Action<ShoppingMissionSO>? OnMissionCompleted;

    public static ShoppingMissionBufferController Instance { get; private set; } = null!;

    /// <summary>In the order in which they came.</summary>
    public List<ShoppingMissionSO> Missions { get; } = [];

    /// <summary>Once, when the game starts.</summary>
    public static void Init() =>
        Stage.Current.Kept.Children.Add(new SceneObject("ShoppingMissionBufferController") { Components = { new ShoppingMissionBufferController() } });

    protected override void OnInitialized() => Instance = this;

    protected override void OnDestroyed() => Missions.ForEach(mission => mission.OnMissionCompleted -= TellCompleted);

    public bool Has(ShoppingMissionSO mission) => Missions.Contains(mission);

    public void AddMission(ShoppingMissionSO? mission)
    {
        if (mission is null)
            return;

        Missions.Add(mission);
        OnMissionAdded?.Invoke(mission);
        mission.OnMissionCompleted += TellCompleted;
    }

    public void DeleteMission(ShoppingMissionSO mission)
    {
        Missions.Remove(mission);
        mission.OnMissionCompleted -= TellCompleted;
    }

    private void TellCompleted(ShoppingMissionSO mission) => OnMissionCompleted?.Invoke(mission);
}
