namespace Leaflock.Game;

// They stand for a job in a mission's configuration, which brings its mess, its activity and its circle. They do nothing themselves.

/// <summary>Lets something lie in a room that can be cleared away.</summary>
public abstract class JobMission : MissionBase
{
    internal WishBase? _wishBase;

    public override void AbortMission() { }

    public override void ForceExecute() { }

    protected override bool CanBeStartedLogic(out string reason)
    {
        reason = "OK";
        return true;
    }

    protected override void StartMissionLogic() { }

    protected override void EndMissionLogic() { }
}

public sealed class MissionClearBox : JobMission;

public sealed class MissionClearDirt : JobMission;

public sealed class MissionCoverClear : JobMission;

public sealed class MissionCoverRemove : JobMission;
