namespace Leaflock.Game;

/// <summary>Some people aren't there when a mission starts. Whoever wants them back brings them back.</summary>
public sealed class LocPersonsDisabler : Component
{
    internal List<CharacterType> _characters = [];
    internal MissionBase _missionBase = null!;

    protected override void OnConfigure() => _missionBase ??= Owner.Get<MissionBase>()!;

    protected override void OnEnabled() => _missionBase.OnMissionStart += HandleStart;

    protected override void OnDisabled() => _missionBase.OnMissionStart -= HandleStart;

    private void HandleStart(MissionBase mission)
    {
        foreach (CharacterType who in _characters)
        {
            if (LocPersonsHolder.Get(who) is not { } person)
                continue;

            // Else what it does would wait for it for ever.
            person.TryAbortWish();
            person.Disable();
        }
    }
}
