namespace Leaflock.Game;

/// <summary>Counts a step of many missions, and again with each that is done: "HouseInside_State_3_Repair_compl_2/5".</summary>
public sealed class AnalyticEventOnStateStart_PassMany : AnalyticEventOnStateStartBase
{
    internal string _customString = "";
    internal MissionPassManyMissions _mpmm = null!;

    internal override void Author(string scene)
    {
        base.Author(scene);
        _customString = NameOf(_mpmm.MissionSO);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        foreach (MissionSO config in _mpmm.MissionSOs)
            config.OnSetPassed += HandlePassed;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        foreach (MissionSO config in _mpmm.MissionSOs)
            config.OnSetPassed -= HandlePassed;
    }

    protected override void HandleStateStarted(LevelStateBase state) => SendAnalytics(_sceneMessage = GetName());

    private void HandlePassed(MissionSO config, MissionBase? mission) => SendAnalytics(GetName());

    // Asked of the missions themselves: the list of what is left may hear of a pass later than we do.
    private string GetName() =>
        $"{GetBaseStringName()}_{_customString}_compl_{_mpmm.MissionSOs.Count(static config => config.IsPassedOnce())}/{_mpmm.MissionSOs.Count}";
}
