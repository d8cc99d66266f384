/*
 * Takes the people of the listed character types out of play for as long as a listed mission has
 * never been passed. The step completes in the same call that starts it, so it holds nothing up.
 */
namespace Leaflock.Game;

/// <summary>Some of the family aren't here yet: they come with a mission.</summary>
public sealed class LevelStateLocPersDisabler : LevelStateBase
{
    internal List<MissionSO> _missionSOs = [];
    internal List<CharacterType> _characterTypes = [];

    public override bool CanBeStared(out string reason)
    {
        // Find gives null for an empty list as well, so a step without missions is refused.
        MissionSO? open = _missionSOs.Find(static mission => !mission.IsPassedOnce());
        reason = open is null ? "not need. All Missions in array been passed" : $"Not Passed {open.Name} need disable chars";
        return open is not null;
    }

    protected override void StateStartedLogic()
    {
        foreach (CharacterType who in _characterTypes)
            LocPersonsHolder.Get(who)?.Disable();
        SetCompleteState();
    }

    public override void EndStateLogic() { }
}
