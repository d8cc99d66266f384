/*
 * Keeps one row in step with its mission. InitDebugItemMission stores the mission, writes its name
 * and hands it to the IDebugMissionInit parts below the row; OnFrame then asks it anew for the
 * colour and the reason. UIPanelDebug calls DebugItem.Init first, because the name begins with the
 * text of the DebugSO.
 */
namespace Leaflock.Game;

/// <summary>Tells testers whether a mission runs or could start, and why.</summary>
public class DebugItemMission : DebugItem
{
    private const string Prefix = "Mission_";

    internal MissionBase? _missionBase;
    internal Label _mainText = null!;
    internal Label _textStatus = null!;
    internal Image _imageBG = null!;
    internal DebugButtonExecute _debugButtonExecute = null!;
    internal Color _colCanBeStarted;
    internal Color _colActive;
    internal Color _colNotActive;

    public MissionBase? MissionBase => _missionBase;

    public void InitDebugItemMission(MissionBase? missionBase)
    {
        if (missionBase is null)
        {
            Log.Write("<color=red>Внимание!</color> Debug _missionBase = NULL " + Owner.Name, Owner);
            return;
        }

        _missionBase = missionBase;
        _mainText.Text = DebugSO?.MainText + " " + missionBase.Owner.Name.Replace(Prefix, "");
        foreach (IDebugMissionInit part in Owner.GetAllBelow<IDebugMissionInit>(alsoInactive: true))
            part.Init(missionBase, this);
    }

    protected override void OnFrame()
    {
        if (_missionBase is null)
        {
            Log.Write("Внимание! Debug _missionBase = NULL " + Owner.Name, Owner);
            return;
        }

        bool canStart = _missionBase.CanBeStarted(out string reason);
        // Being able to start wins over being busy: a busy mission that may start still gets
        // _colCanBeStarted.
        _imageBG.Tint = canStart ? _colCanBeStarted : _missionBase.Busy ? _colActive : _colNotActive;
        _textStatus.Text = reason;
    }
}
