/*
 * Holds the traits of a group and the fixed indexes FX, VOICE and MUSIC, which must match the
 * order of the audio_groups settings.
 */
namespace Leaflock.Game;

/// <summary>How one group of sounds behaves.</summary>
public record struct AudioGroupSettings(bool isMusicLike, bool isSoloGroup, float volume_multiplier)
{
    public const int FX = 0;
    public const int VOICE = 1;
    public const int MUSIC = 2;

    public static string GetDefaultNameGroup(int index) => index switch
    {
        FX => "FX",
        VOICE => "VOICE",
        MUSIC => "MUSIC",
        _ => $"Id {index}",
    };
}
