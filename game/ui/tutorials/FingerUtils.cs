/*
 * Keeps the lengths of the hand's motions and starts clips on its skeleton. FingerManager calls
 * Init with the template's motions before it spawns the first hand, and gestures read the lengths
 * when they build their tweens. Until then every length is 0. Finger starts its motions through
 * SetSkeletonAnimation, which plays one clip and may queue a second.
 */
namespace Leaflock.Game.Kelmo_Tutorials;

/// <summary>How long the hand's motions last, and how to start them.</summary>
public static class FingerUtils
{
    /// <summary>Seconds of a step without an end.</summary>
    public const float INFINITY = 1000;

    /// <summary>
    /// Seconds for a motion that isn't found, so that its step still takes some time.
    /// </summary>
    private const float UnknownLength = 0.1f;

    public static float SWIPE_ANIM_LEENGTH { get; private set; }
    public static float TAP_ANIM_LENGTH { get; private set; }
    public static float TAP_DOWN_ANIM_LENGTH { get; private set; }
    public static float TAP_UP_ANIM_LENGTH { get; private set; }
    public static float SHAKE_ANIM_LENGTH { get; private set; }
    public static float ZOOM_ANIM_LENGTH { get; private set; }
    public static float DOUBLE_TAP_ANIM_LENGTH { get; private set; }
    public static float TWIST_ANIM_LENGTH { get; private set; }
    public static float POINT_ANIM_LENGTH { get; private set; }
    public static float WIPE_ANIM_LENGTH { get; private set; }

    public static void Init(IReadOnlyList<Motion>? skeletonData)
    {
        // One motion stands for its family: the other swipe directions aren't measured.
        SWIPE_ANIM_LEENGTH = GetAnimLength(skeletonData, "Swipe_Up");
        TAP_ANIM_LENGTH = GetAnimLength(skeletonData, "Tap");
        TAP_DOWN_ANIM_LENGTH = GetAnimLength(skeletonData, "Tap_Down");
        TAP_UP_ANIM_LENGTH = GetAnimLength(skeletonData, "Tap_Up");
        SHAKE_ANIM_LENGTH = GetAnimLength(skeletonData, "Shake");
        ZOOM_ANIM_LENGTH = GetAnimLength(skeletonData, "Zoom_In");
        DOUBLE_TAP_ANIM_LENGTH = GetAnimLength(skeletonData, "Double_Tap");
        TWIST_ANIM_LENGTH = GetAnimLength(skeletonData, "Twist_ClockWise");
        POINT_ANIM_LENGTH = GetAnimLength(skeletonData, "Point_Up");
        WIPE_ANIM_LENGTH = GetAnimLength(skeletonData, "Wipe");
    }

    /// <summary>
    /// A null list or an unknown name gives 0.1; among equal names the first counts.
    /// </summary>
    public static float GetAnimLength(IReadOnlyList<Motion>? skeletonData, string name) =>
        skeletonData?.FirstOrDefault(motion => motion.Name == name)?.Length ?? UnknownLength;

    /// <summary>With a delay it starts after a time by chance between two, and then alone and once.</summary>
    public static void SetSkeletonAnimation(FingerSkeleton? skeleton, string clip1, string clip2 = "",
        bool delay = false, float delayFrom = 0, float delayTo = 0, bool loop = false)
    {
        if (!skeleton.IsAlive())
        {
            Log.Write("SetAnimation: Anim is null");
            return;
        }

        if (delay)
        {
            // The inner call leaves delay at false, so it doesn't wait again, and it checks anew
            // whether the skeleton is still alive.
            skeleton.Owner.After(Dice.Range(delayFrom, delayTo), () => SetSkeletonAnimation(skeleton, clip1, clip2));
            return;
        }

        if (clip1.Length == 0)
            return;

        // Only the last clip may loop, or the second would never get its turn: with loop set,
        // Tap_Down and Tap_Down_Idle play the first once and repeat the second. SetAnimation comes
        // first because it drops whatever is queued.
        skeleton.SetAnimation(clip1, loop && clip2.Length == 0);
        if (clip2.Length > 0)
            skeleton.AddAnimation(clip2, loop);
    }

    /// <summary>
    /// The caller's own variable isn't changed and still refers to the killed tween.
    /// </summary>
    public static void KillAndClear(Tween? tween) => tween.KillIfValid();

    public static Rig SetAnimationAtRandomFrame(Rig state, int trackIndex, string animationName, bool loop) =>
        state.SetAnimationAtRandomFrame(trackIndex, animationName, loop);
}
