namespace Leaflock.Game;

/// <summary>Stands for free play: it can always begin, and never ends.</summary>
public sealed class GameLoopMission : MissionBase
{
    public override void AbortMission() { }

    public override void ForceExecute() { }

    protected override bool CanBeStartedLogic(out string reason)
    {
        reason = "___. Game Loop is Active";
        return true;
    }

    protected override void StartMissionLogic() { }

    protected override void EndMissionLogic() { }
}
