/*
 * Chooses for each film between its own track and a game sound held in audioInfo.
 * InitVideoPlayable calls ChooseSound before preparing, and the player's OnStarted calls
 * StartOwnSound, which ties the separate sound to the picture.
 */
namespace Leaflock.Game;

/// <summary>A film is heard by its own sound, or by one of the game's beside it.</summary>
public sealed partial class VideoPlayback
{
    private void ChooseSound(VideoHandler video)
    {
        StopOwnSound();
        AudioStreamContainer voices = AudioController.GetGroup(StreamGroup.VOICE);
        audioInfo = video.audioMode switch
        {
            AudioMode.AudioName => AudioControllerBase.Play([video.audioName]),
            AudioMode.AudioClip => AudioControllerBase.Play([video.audioClip]),
            _ => null,
        };
        audioInfo?.Group(StreamGroup.VOICE).Volume(video.volume);
        // The film's own track is silent if a separate sound replaces it or the voices are muted.
        player.Mute = audioInfo is not null || voices.IsMuted();
        // A group multiplier of 0.5 and a film volume of 0.8 give 0.4.
        player.Volume = voices.VolumeMultiplierForStreams() * video.volume;
    }

    private void StartOwnSound() => audioInfo?.Playing();

    private void StopOwnSound()
    {
        if (audioInfo?.audio_clips is [{ } clip, ..])
            AudioControllerBase.StopSound(clip.Name);
        audioInfo = null;
    }
}
