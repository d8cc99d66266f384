namespace Leaflock.Game;

/// <summary>What is heard in the old flat besides voices and steps.</summary>
public sealed class CutSceneSoundProvider : Component
{
    public SoundData WashingDishesSoundData = new();
    public SoundData BrokenGlassSoundData = new();
    public SoundData ChildCryingSoundData = new();
    public SoundData DadDrillSoundData = new();

    /// <summary>Of all that may still sound when the scene is skipped, lines included.</summary>
    internal List<string> _allSoundClipNames = [];

    public void StopAllSounds()
    {
        foreach (string name in _allSoundClipNames)
            AudioControllerBase.StopSound(name);
    }
}
