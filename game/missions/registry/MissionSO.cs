using System.Globalization;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Describes a mission: what it is made of, how panels show it, and how often it was done.</summary>
public sealed partial class MissionSO : IUsableItem
{
    internal string name = "";

    /// <summary>Saved with each pass: never used again for another mission, never changed.</summary>
    internal int _indexIdSO = -1;
    internal ITemplate<MissionBase>? _missionBase;

    /// <summary>Other ways to do it, between which the player may choose.</summary>
    internal List<MissionSO> _variants = [];
    internal ITemplate<UIMissionsPanelItemBase>? _uIMissionsPanelItemBase;
    internal RoomType _roomType;

    /// <summary>What lies in the room as long as the mission waits to be done.</summary>
    internal List<ITemplate<SceneObject>?> _preloadObjects = [];

    /// <summary>Only shown; a mission itself knows what it pays.</summary>
    internal int _rewardMoney;
    internal UsableType _usableType;

    /// <summary>Where people are sent who want to do it. In the middle of the world it counts as unknown.</summary>
    public Vector3 DragZonePosition { get; set; }

    public string Name => name;
    public int IndexIdSO => _indexIdSO;
    public string Id => _indexIdSO.ToString(CultureInfo.InvariantCulture);
    public List<MissionSO> Variants => _variants;
    public ITemplate<UIMissionsPanelItemBase>? UIMissionsPanelItemBase => _uIMissionsPanelItemBase;
    public RoomType RoomType => _roomType;
    public IReadOnlyList<ITemplate<SceneObject>?> PreloadObjects => _preloadObjects;
    public int RewardMoney => _rewardMoney;
    public UsableType UsableType => _usableType;

    /// <summary>The mission that never comes to life, to be asked whether it could start.</summary>
    public MissionBase? MissionBase
    {
        get
        {
            // Several configurations may share one template: it answers for whoever asks.
            MissionBase? model = _missionBase?.Model;
            model?.SetMissionSO(this);
            return model;
        }
    }

    public void SetPassed() => SetPassed(MissionBaseInstance);

    public bool IsPassedOnce() => GetPassedCount() > 0;

    public int GetPassedCount() => MissionCollection.TryGetParam(this, out MissionSE? record) ? record.passedCount : 0;

    private void SetPassed(MissionBase? mission)
    {
        MissionSE record = MissionCollection.TryGetOrCreateParam(_indexIdSO);
        record.passedCount++;

        // On the disk together with the coins of this frame: whatever ends the game now, they never come a second time.
        MissionCollection.AddOrUpdate(record);
        OnSetPassed?.Invoke(this, mission);
    }
}
