namespace Leaflock.Game;

/// <summary>Only shows the old look: the colours to choose from do the painting.</summary>
public sealed class MissionVariationPreloadAll : MissionBase
{
    public override void InitPreloads(List<SceneObject>? preloads)
    {
        base.InitPreloads(preloads);
        this.LayOldLook(preloads);
    }

    public override void AbortMission() => StopAll();

    public override void ForceExecute() => EndMission();

    public void HideButtons() { }

    protected override bool CanBeStartedLogic(out string reason) => IsNotPassed(out reason);

    protected override void StartMissionLogic() { }

    protected override void EndMissionLogic() { }
}
