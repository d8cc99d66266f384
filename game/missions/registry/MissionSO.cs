namespace Leaflock.Game;

/// <summary>Describes a mission. Not built yet: it only knows its button in a panel.</summary>
public class MissionSO
{
    /// <summary>Shows it in a panel of missions.</summary>
    internal ITemplate<UIMissionsPanelItemBase>? _uIMissionsPanelItemBase;
}
