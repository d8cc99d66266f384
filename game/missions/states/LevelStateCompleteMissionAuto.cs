using System.Collections;

namespace Leaflock.Game;

/// <summary>A mission that begins with its step, may be done in several ways, and can be finished by a booster.</summary>
public sealed class LevelStateCompleteMissionAuto : LevelStateMissionWithVariants
{
    private const float Rest = 1;

    internal bool _hidePanelOnClick = true;

    /// <summary>Whether the end has begun: a mission may end while it is finished by force.</summary>
    private bool _panelHided;

    public MissionSO? MissionSO => _missionSO;

    /// <summary>The template's, never alive.</summary>
    public MissionBase? MissionBase => _missionSO?.MissionBase;

    protected override void OnDisabled() => StopListening();

    public override void SetForceExecuteImmediate()
    {
        StopBooster();
        _missionBase?.ForceExecute();
        Finish();
    }

    protected override void StateStartedLogic()
    {
        TryInit();
        ListenToMission();
        _debugItem = UIPanelDebug.TryAdd(_missionBase);
        AddItem();
        if (_uIMissionsPanelItemBase is not null)
            _uIMissionsPanelItemBase.OnGetBooster += SetForceExecuteImmediate;
        _missionBase?.StartMission();
        ShowPanelIfNeeded();
    }

    public override void EndStateLogic()
    {
        foreach (WishDragZone zone in Zones())
            zone.RemoveBlocker(Owner);
    }

    protected override void HidePanelOnSelection()
    {
        if (_hidePanelOnClick)
            base.HidePanelOnSelection();
    }

    protected override void HandleMissionEnd(MissionBase mission)
    {
        StopListening();
        Finish();
    }

    private static IEnumerable<WishDragZone> Zones() => WishDragController.Instance.Alive()?.WishDragZones ?? [];

    private void StopBooster()
    {
        if (_uIMissionsPanelItemBase is not null)
            _uIMissionsPanelItemBase.OnGetBooster -= SetForceExecuteImmediate;
    }

    private void Finish()
    {
        if (_panelHided)
            return;

        _panelHided = true;

        // The card can still be tapped while it bows: the mission would pay once more.
        StopBooster();
        Run(IeFinish());
    }

    private IEnumerator IeFinish()
    {
        // Nobody is put to work while the panel celebrates.
        foreach (WishDragZone zone in Zones())
            zone.AddBlocker(Owner, Owner.Name);

        if (_needShowPanel && _uIMissionsPanelItemBase.Alive() is UIMissionsPanelItem item)
            yield return item.IE_CompletedAnimation(static () => Panel?.Hide());
        Panel?.Remove(_missionSO!);

        yield return Wait.Seconds(Rest);
        SetCompleteState();
        UIPanelDebug.TryRemove(_missionBase);
    }
}
