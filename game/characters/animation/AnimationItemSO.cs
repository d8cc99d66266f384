/*
 * Describes a person's animations and ways to walk as data that the animation components read. An
 * entry serves two kinds of player: one starts the named motion on a rig directly, the other sets
 * the animator values that the entry switches on. Both answer with the entry's duration, which
 * comes from the rig and is looked up on first use.
 */
namespace Leaflock.Game;

/// <summary>A motion and how long one round of it takes.</summary>
public sealed record AnimationClip(string Name, float Duration);

/// <summary>One line of a person's table of animations.</summary>
public sealed class AnimationItemSO
{
    internal RigData? skeletonDataAsset;
    internal string _animName = "";
    internal AnimType _animType;
    /// <summary>
    /// Each Use switch guards the name and value that follow it; CharacterAnimator skips a
    /// parameter whose switch is off. It sets the trigger last, when the other values are already
    /// in place.
    /// </summary>
    internal bool _useTrigger;
    internal string _animatorTriggerName = "Action";
    internal bool _useBool;
    internal string _animatorBoolName = "ActionLoop";
    internal bool _animatorBoolValue;
    internal bool _useInteger;
    internal string _animatorIntegerName = "ActionTriggerIndex";
    internal int _animatorIntegerValue;
    internal bool _useFloat;
    internal string _animatorFloatName = "";
    internal float _animatorFloatValue;
    private AnimationClip? _animation;
    /// <summary>
    /// Tells "not looked up yet" from "looked up and not found", since _animation is null in both
    /// cases.
    /// </summary>
    private bool _isResolved;

    public AnimType AnimType => _animType;
    public string AnimName => _animName;
    public bool UseTrigger => _useTrigger;
    public string AnimatorTriggerName => _animatorTriggerName;
    public bool UseBool => _useBool;
    public string AnimatorBoolName => _animatorBoolName;
    public bool AnimatorBoolValue => _animatorBoolValue;
    public bool UseInteger => _useInteger;
    public string AnimatorIntegerName => _animatorIntegerName;
    public int AnimatorIntegerValue => _animatorIntegerValue;
    public bool UseFloat => _useFloat;
    public string AnimatorFloatName => _animatorFloatName;
    public float AnimatorFloatValue => _animatorFloatValue;

    /// <summary>None when the rig has no such motion.</summary>
    public AnimationClip? Animation
    {
        get
        {
            if (!_isResolved)
                Resolve();
            return _animation;
        }
    }

    /// <summary>
    /// 0 when there is no rig or no such motion, so a caller that waits for it doesn't wait.
    /// </summary>
    internal float Duration => Animation?.Duration ?? 0;

    private void Resolve()
    {
        // Set before the lookup, so a failure counts as well and the warning comes once per entry.
        // A rig or name assigned later is therefore not seen.
        _isResolved = true;
        if (skeletonDataAsset is null)
            return;

        if (skeletonDataAsset.HasAnimation(_animName))
            _animation = new AnimationClip(_animName, skeletonDataAsset.Duration(_animName));
        else
            Log.Warn($"The rig of {string.Join(", ", skeletonDataAsset.People)} has no motion {_animName}");
    }
}

/// <summary>The beginning of a table entry of another kind.</summary>
public abstract class AnimationItemSOBase<T>
{
    /// <summary>
    /// For a reference type this is null until somebody fills it in.
    /// </summary>
    internal T _animType = default!;

    public T AnimType => _animType;
}

/// <summary>One way in which a person can walk.</summary>
public sealed class MovementParam
{
    internal MovementType _movementType;
    internal float _speed;
    internal float _animMultiplyer;

    public MovementType MovementType => _movementType;

    /// <summary>Units a second.</summary>
    public float Speed => _speed;

    /// <summary>Rate of the steps.</summary>
    public float AnimMultiplyer => _animMultiplyer;
}
