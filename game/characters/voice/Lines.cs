using System.Collections;

namespace Leaflock.Game;

/// <summary>What members of the family say in a story: one at a time.</summary>
public static class Lines
{
    /// <summary>As soon as everybody else is silent.</summary>
    /// <param name="phrase">Asked when it is said.</param>
    public static IEnumerator IeSay(this CharacterType who, Func<string> phrase)
    {
        AudioStreamContainer voices = AudioController.GetGroup(StreamGroup.VOICE);
        while (voices.IsSoundPlayingAny())
            yield return null;

        voices.StopSounds(0);
        if (LocPersonsHolder.Get(who) is { } person)
            person.Character.Voice?.Talk(phrase());
        else
            Log.Error($"ERROR Person {who} not found!");
    }
}
