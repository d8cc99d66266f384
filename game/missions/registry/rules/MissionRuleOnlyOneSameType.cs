namespace Leaflock.Game;

/// <summary>The family puts up one first piece of furniture at a time.</summary>
public sealed class MissionRuleOnlyOneSameType : Missions.OneAtATimeRule
{
    protected override bool IsWatched(MissionBase mission) => mission is MissionInstallProductFirstTime;
}
