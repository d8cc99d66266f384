namespace Leaflock.Game;

/// <summary>Holds one of a scene's own missions and what lies in the room for it.</summary>
public sealed class MissionRootHolder : Component
{
    internal MissionSO? missionSO;
    internal List<SceneObject> preloadedObjs = [];

    public MissionBase? MissionBase { get; private set; }

    public void Init(MissionSO item, MissionBase missionBase)
    {
        missionSO = item;
        Init(missionBase);
    }

    public void Init(MissionBase missionBase) => MissionBase = missionBase;
}
