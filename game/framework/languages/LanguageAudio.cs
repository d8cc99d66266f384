using static Leaflock.Game.Languages;

namespace Leaflock.Game;

/// <summary>The way of the audio code to its clips.</summary>
public static class LanguageAudio
{
    public static SoundClip? GetSoundByName(string name, bool multilanguage) => LocalizationManager.GetSound(name);
}
