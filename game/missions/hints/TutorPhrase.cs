namespace Leaflock.Game;

/// <summary>Somebody explains what to do.</summary>
public sealed class TutorPhrase : Component
{
    /// <summary>For authors.</summary>
    internal string _debugDesctiption = "";
    internal string _phrase = "";
    internal CharacterType _characterType = CharacterType.Mama;

    /// <summary>For events of the scene.</summary>
    public void PlayPhrase() => Run(_characterType.IeSay(() => _phrase));
}
