/*
 * Plays voice clips and keeps the mouth moving as long as they last. Both Talk calls give back the
 * length at once and leave the rest to an IeTalk routine, which opens the mouth, waits and closes
 * it. Mixed speech has a track of its own, so the body's motion goes on beneath it.
 */
using System.Collections;

namespace Leaflock.Game.Oru_Tessal;

/// <summary>Lines, said with the whole body or, mixed, besides whatever it does.</summary>
public sealed partial class Character
{
    private Routine? _talking;
    private PlayingSound? _talkSound;

    public float Talk(string audioClipName, bool mix = false)
    {
        _talkSound = AudioController.PlaySound(audioClipName, StreamGroup.VOICE);
        float length = _talkSound.Length();
        _talking = Run(IeTalk(length, mix));
        return length;
    }

    /// <summary>One line after another.</summary>
    public float Talk(string[] audioClipName, float delayBetween, bool mix = false)
    {
        // Three lines of 2 seconds with a delay of 0.5 give 2 * 0.5 + 6 = 7. Max keeps an empty
        // array from giving a negative time.
        float length = Math.Max(0, audioClipName.Length - 1) * delayBetween;
        foreach (string name in audioClipName)
            length += AudioControllerBase.GetSound(name)?.Seconds ?? 0;
        _talking = Run(IeTalk(audioClipName, delayBetween, mix));
        return length;
    }

    public void StopTalk()
    {
        _talkSound?.Stop();
        _skeletonAnimation.Clear(TALK_MIX_TRACK_INDEX);
        Stop(_talking);
        SetIdleState(0);
    }

    private IEnumerator IeTalk(float length, bool mix)
    {
        OpenMouth(mix);
        yield return Wait.Seconds(length);
        CloseMouth(mix);
    }

    private IEnumerator IeTalk(string[] lines, float delayBetween, bool mix)
    {
        OpenMouth(mix);
        for (int i = 0; i < lines.Length; i++)
        {
            _talkSound = AudioController.PlaySound(lines[i], StreamGroup.VOICE);
            // Waits for the sound itself, not for a length worked out beforehand.
            yield return _talkSound;
            if (i + 1 < lines.Length)
                yield return Wait.Seconds(delayBetween);
        }

        CloseMouth(mix);
    }

    private void OpenMouth(bool mix) =>
        _skeletonAnimation.Play(mix ? TALK_MIX_TRACK_INDEX : BodyTrack, mix ? _speakMixAnimation : _speakAnimation, loop: true);

    private void CloseMouth(bool mix)
    {
        // Mixed speech clears only its own track; StopTalk would also put the body back to idle
        // and break off a walk.
        if (mix)
            _skeletonAnimation.Clear(TALK_MIX_TRACK_INDEX);
        else
            StopTalk();
    }
}
