/*
 * Maps kinds of animation to motions of the shared rig, for rooms and panels alike: both
 * CharacterAnimator and CharacterAnimationUI are given this asset. Plain makes an item with a
 * motion's name, and Once, Loop and End add the animator values that go with it. Names are looked
 * up by number in PersonMotions, so name and number cannot drift apart.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What the family does for those who ask for a kind of animation instead of giving a command.</summary>
public static class PersonTable
{
    public static readonly Asset<AnimationSO> Asset = new("Configs/PersonTable", static () => new AnimationSO
    {
        skeletonDataAsset = People.Rig,
        _anmations =
        [
            Plain(AnimType.IdleAnimation, "idle"), Plain(AnimType.WalkAnimation, "walk"),
            Plain(AnimType.walk_1, "walk"), Plain(AnimType.run_1, "walk"), Plain(AnimType.run_2, "walk"), Plain(AnimType.run_3, "walk"),
            Once(AnimType.Joy_1, 0), Once(AnimType.Joy_2, 1), Once(AnimType.Joy_3, 2), Once(AnimType.Joy_4, 3),
            Once(AnimType.dance_activity_trigger_1, 6), Once(AnimType.dance_activity_trigger_2, 7),
            Once(AnimType.Drink, 13), Once(AnimType.SitOnChairJoy, 30), Once(AnimType.sitGoodBye, 29), Once(AnimType.hitBallFront, 47),
            Loop(AnimType.dance_activity_1, 3), Loop(AnimType.dance_activity_2, 4), Loop(AnimType.dance_activity_3, 5), Loop(AnimType.dance_activity_4, 6),
            Loop(AnimType.sitOnChair_start, 10), End(AnimType.sitOnChair_end), Loop(AnimType.sunbed_start, 20), End(AnimType.sunbed_stop),
            Loop(AnimType.Activity_swingHappy, 25), Loop(AnimType.Activity_trampoline, 24), Loop(AnimType.Pool_SwimIdle, 55),
        ],
    });

    private static AnimationItemSO Plain(AnimType type, string motion) =>
        new() { skeletonDataAsset = People.Rig, _animType = type, _animName = motion };

    /// <summary>
    /// The number is a key of OneShotMotions, not of LoopMotions: 6 means "dance-turn" here but
    /// "dance-4" in Loop. A key that is missing there throws when the asset is made.
    /// </summary>
    private static AnimationItemSO Once(AnimType type, int index)
    {
        AnimationItemSO item = Plain(type, PersonMotions.OneShotMotions[index]);
        (item._useInteger, item._animatorIntegerValue, item._useTrigger) = (true, index, true);
        return item;
    }

    /// <summary>
    /// Sets the bool to true and puts the number into "ActionLoopIndex"; sitOnChair_start, for one,
    /// gives 10 and the motion "sit".
    /// </summary>
    private static AnimationItemSO Loop(AnimType type, int index)
    {
        AnimationItemSO item = Plain(type, PersonMotions.LoopMotions[index]);
        (item._useBool, item._animatorBoolValue) = (true, true);
        (item._useInteger, item._animatorIntegerName, item._animatorIntegerValue) = (true, "ActionLoopIndex", index);
        return item;
    }

    /// <summary>
    /// Counterpart of Loop: it uses the bool too but does not set it to true, and it gives no
    /// number.
    /// </summary>
    private static AnimationItemSO End(AnimType type)
    {
        AnimationItemSO item = Plain(type, "idle");
        item._useBool = true;
        return item;
    }
}
