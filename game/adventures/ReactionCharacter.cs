/*
 * Plays moods on a puppet, all of them on one track. The two static routines go through a list and
 * call the instance methods in turn, with a short random wait before each. A reaction plays once
 * and falls back to the idle loop, while a ready motion loops until something else is played.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>Somebody who looks on, and is glad or sad about what happens.</summary>
public sealed class ReactionCharacter : Component
{
    private const int Body = 0;

    internal Puppet characterSkeleton = null!;
    internal string idleAnimation = "Idle";
    internal string[] readyAnimations = [], happyAnimations = [], sadAnimations = [];

    /// <summary>Several react one after another, never in step.</summary>
    public static IEnumerator IeReact(IReadOnlyList<ReactionCharacter> all, bool happy)
    {
        foreach (ReactionCharacter one in all)
        {
            // The first one waits as well, so four of them take 0.4 to 1 second in all.
            yield return Wait.Seconds(Dice.Range(0.1f, 0.25f));
            one.PlayReaction(happy);
        }
    }

    public static IEnumerator IeGetReady(IReadOnlyList<ReactionCharacter> all)
    {
        foreach (ReactionCharacter one in all)
        {
            yield return Wait.Seconds(Dice.Range(0.1f, 0.25f));
            one.PlayReadyAnimation();
        }
    }

    public void PlayReaction(bool happy)
    {
        characterSkeleton.Play(Body, GetRandomAnimation(happy ? happyAnimations : sadAnimations));
        characterSkeleton.Queue(Body, idleAnimation, loop: true);
    }

    public void PlayReadyAnimation()
    {
        if (!CompareAnimation(readyAnimations))
            characterSkeleton.Play(Body, GetRandomAnimation(readyAnimations), loop: true);
    }

    /// <summary>
    /// Needs at least one name: the arrays start out empty, and drawing from an empty one throws.
    /// </summary>
    public string GetRandomAnimation(string[] names) => names[Dice.Range(0, names.Length)];

    public bool CompareAnimation(string[] names) => Array.IndexOf(names, characterSkeleton.Playing(Body)) >= 0;

    protected override void OnConfigure() => characterSkeleton ??= Owner.GetBelow<Puppet>(alsoInactive: true)!;
}
