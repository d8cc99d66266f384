namespace Leaflock.Game;

/// <summary>The family puts up one piece from the inventory at a time.</summary>
public sealed class MissionRuleOnlyOneSameTypeFromPanel : Missions.OneAtATimeRule
{
    protected override bool IsWatched(MissionBase mission) => mission is MissionInstallFromPanel;
}
