namespace Leaflock.Game;

/// <summary>The music of the house, unless it plays already.</summary>
public sealed class ResetMusicHouseInside : Component
{
    internal string[] audioClipsName = [];

    protected override void OnFirstFrame()
    {
        if (audioClipsName.Length > 0 && !audioClipsName.Any(static name => AudioController.IsSoundPlaying(name, StreamGroup.MUSIC)))
            AudioControllerBase.PlayMusic(Utils.GetRandomElement(audioClipsName), MusicController.TrackVolume);
    }
}
