namespace Leaflock.Game;

/// <summary>A source of its own whose loudness follows a slider.</summary>
public sealed class AudioManager : Singleton<AudioManager>
{
    internal SoundSource source = null!;

    public void SetLevel(float sliderValue) => source.Volume = sliderValue;
}
