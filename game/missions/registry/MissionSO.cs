namespace Leaflock.Game;

/// <summary>Describes a mission.</summary>
public class MissionSO
{
    /// <summary>Shows it in a panel of missions.</summary>
    internal ITemplate<UIMissionsPanelItemBase>? _uIMissionsPanelItemBase;
}
