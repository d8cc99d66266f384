/*
 * Offers a mission variation that Init switches on, Hide switches off and a press reports by
 * event.
 */
namespace Leaflock.Game;

/// <summary>One of several ways to do a mission.</summary>
public class MissionVariationButton : UIMissionsPanelItemBase
{
    public event Action<MissionVariationButton>? OnMissionButtonPressed;

    public override void Init(MissionSO missionSO)
    {
        base.Init(missionSO);
        Owner.Active = true;
    }

    public void Hide() => Owner.Active = false;

    /// <summary>
    /// Without a base call, OnMissionSelected is not raised here.
    /// </summary>
    public override void ButtonPressed() => OnMissionButtonPressed?.Invoke(this);
}
