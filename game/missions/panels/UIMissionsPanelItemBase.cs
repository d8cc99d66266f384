namespace Leaflock.Game;

/// <summary>A mission in a panel.</summary>
public class UIMissionsPanelItemBase : UIButtonBase
{
    internal MissionSO? _missionSO;

    public MissionSO? MissionSO => _missionSO;

    public override void ButtonPressed() { }

    public virtual void Init(MissionSO missionSO) => _missionSO = missionSO;
}
