namespace Leaflock.Game;

/// <summary>Somebody says what there is to do when a mission starts.</summary>
public sealed class MissionStartPhrase : Component
{
    internal List<string> _phrases = [];

    /// <summary>The narrator speaks, and nobody moves a mouth.</summary>
    internal bool _dictor;
    internal CharacterType _characterType;
    internal MissionBase _missionBase = null!;

    protected override void OnConfigure() => _missionBase ??= Owner.Get<MissionBase>()!;

    protected override void OnEnabled() => _missionBase.OnMissionStart += Speak;

    protected override void OnDisabled() => _missionBase.OnMissionStart -= Speak;

    private void Speak(MissionBase mission)
    {
        AudioController.Release(StreamGroup.VOICE);
        if (_phrases.Count == 0)
            return;

        string phrase = Utils.GetRandomElement(_phrases);
        if (_dictor)
            AudioControllerBase.PlayVoice(phrase);
        else
            LocPersonsHolder.Get(_characterType)?.Character.Voice?.Talk(phrase);
    }
}
