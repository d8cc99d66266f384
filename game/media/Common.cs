/*
 * Forwards questions about a stream group to AudioController.
 */
namespace Leaflock.Game.Audio;

/// <summary>Older questions about a group; the group itself answers them too.</summary>
public static class Common
{
    public static bool IsMusicLikeGroup(StreamGroup group) => AudioController.GetGroup(group).IsMusicLike();

    /// <summary>
    /// Answers with the flag of MUSIC or FX, whichever matches the group's kind; a VOICE group that
    /// is not music-like reports the mute of FX.
    /// </summary>
    public static bool IsGroupSettingsMuted(StreamGroup group) =>
        AudioController.GetGroup(IsMusicLikeGroup(group) ? StreamGroup.MUSIC : StreamGroup.FX).IsMuted();

    public static float GetGroupVolume(StreamGroup group) => AudioController.GetGroupVolume(group);

    public static bool IsSoloGroup(StreamGroup group) => AudioController.GetGroup(group).Solo;
}
