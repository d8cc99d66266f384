using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Somebody wants to use a piece of furniture. One for all of them: each that the family owns brings its own copy.</summary>
internal static class UseThing
{
    public static readonly Asset<MissionSO> Mission = new("Missions/UseThing", static () => new MissionSO
    {
        name = "UseThing", _indexIdSO = 50, _missionBase = _job, _rewardMoney = 3,
    });

    private static readonly Template<MissionBase> _job = new("Missions/UseThing/Job", static () => new SceneObject("UseThing")
    {
        Components = { new MissionGlobalUseItem { _priority = 1 } },
    });
}
