namespace Leaflock.Game;

/// <summary>What was bought is put up. Whoever has done it before only has to let something go.</summary>
public sealed class LevelStateInstallShopMis : InstallFromPanelState
{
    protected override void OnEnabled() => MouseDrag.OnSTouchUp += HandleLetGo;

    protected override void OnDisabled() => MouseDrag.OnSTouchUp -= HandleLetGo;

    public override bool CanBeStared(out string reason) => HasOpen("Not need start, - No one passed mission", out reason);

    protected override void StateStartedLogic() => Watch();

    public override void EndStateLogic() { }

    private void HandleLetGo(MouseDrag drag, Collider[] hits)
    {
        if (IsActiveNow && !Registered.Any(static mission => mission.Busy || mission.CheckIsProductPresentAndCanBeInstalled(out _)))
            SetCompleteState();
    }
}
