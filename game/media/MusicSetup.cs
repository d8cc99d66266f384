/*
 * Sets the music when its first frame comes: a track that already plays is left running, not
 * restarted, and without a track the music group is released. The volume is applied in either
 * case.
 */
namespace Leaflock.Game;

/// <summary>Gives a scene one track that goes on and on.</summary>
public sealed class MusicSetup : Component
{
    internal SoundClip? _music;
    internal float _volume = 1;

    protected override void OnFirstFrame()
    {
        if (_music is null)
        {
            Log.Warn("Here is null in music setup, StreamGroup.MUSIC was released!");
            AudioController.Release(StreamGroup.MUSIC);
        }
        else if (!AudioControllerBase.IsSoundPlaying(_music.Name, false))
        {
            AudioControllerBase.PlayMusic(_music, 1, true);
        }

        AudioControllerBase.SetMusicVolume(_volume, false);
    }
}
