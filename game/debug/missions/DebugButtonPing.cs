/*
 * Writes the row and its mission to the log on a press, both of them handed over through Init by
 * DebugItemMission; pressed earlier than that, it logs nulls and no name.
 */
namespace Leaflock.Game;

/// <summary>Names a row and its mission in the log.</summary>
public sealed class DebugButtonPing : UIButtonBase, IDebugMissionInit
{
    internal MissionBase? _missionBase;
    internal DebugItemMission? _debugItemMission;

    public void Init(MissionBase missionBase, DebugItemMission debugItemMission) =>
        (_missionBase, _debugItemMission) = (missionBase, debugItemMission);

    public override void ButtonPressed()
    {
        Log.Write("<color=green>DebugItemMission </color>", _debugItemMission);
        Log.Write("<color=green>PING </color>" + _missionBase?.Owner.Name, _missionBase);
    }
}
