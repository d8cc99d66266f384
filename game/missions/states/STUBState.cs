namespace Leaflock.Game;

/// <summary>Holds a scene where it is: nothing comes after it.</summary>
public sealed class STUBState : LevelStateBase
{
    public override bool CanBeStared(out string reason)
    {
        reason = "ok";
        return true;
    }

    protected override void StateStartedLogic() { }

    public override void EndStateLogic() { }
}
