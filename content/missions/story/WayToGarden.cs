using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>When kitchen and bathroom are clean, the family finds the way into the garden.</summary>
public static class WayToGarden
{
    public const int Id = 9;

    public static readonly Asset<MissionSO> Mission = new("Missions/WayToGarden", static () => new MissionSO
    {
        name = "WayToGarden", _indexIdSO = Id, _missionBase = Hint, _uIMissionsPanelItemBase = MissionCard.For("swing", coins: 0),
    });

    private static readonly Template<MissionBase> Hint = new("Missions/WayToGarden/Hint", static () => new SceneObject("Way to the garden")
    {
        Components =
        {
            // Nothing can be touched while it waits.
            new MissionGoOutsideTutorial { _priority = 5, _timerToStart = 1 }, new FingerMakeClickLocal(),
            new ClearAllDirtCanBeStartedRule { _missionSOs = [KitchenCrumbs.Mission, BathroomPuddles.Mission] },
        },
    });

    public static Resource[] All => [Mission, Hint];
}
