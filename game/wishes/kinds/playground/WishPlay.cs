using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>
/// Something to climb, swing or bounce on. The two boys play; whoever is too big or too small for it tries on the floor,
/// and gives up.
/// </summary>
public abstract class WishPlay : WishActivity
{
    private const float TryTime = 1.2f;

    internal SceneObject _wayPoint = null!;

    /// <summary>The part that carries the player along.</summary>
    internal SceneObject _goParent = null!;
    internal SceneObject _useWishPos = null!;
    internal CustomCharPositionsHolder? _fixedPositionHolder;

    /// <summary>On a thing that stands at a right-hand wall.</summary>
    internal bool _directionRight;

    protected Vector2 PlayPlace => _useWishPos.Place + OffsetFor(_fixedPositionHolder);

    protected override void AbortActivity() => RemoveFromParent();

    /// <summary>Laughs or sulks, and the activity is over without a coin.</summary>
    protected IEnumerator IeGiveUp(Anim command, float seconds = TryTime)
    {
        Person.ShowInstead(Person.IsParent ? "try-big" : "try-small");
        Person.Play(command);
        yield return Wait.Seconds(seconds);
        Character.Voice?.TalkRandomBad();
        SetAbortWish(Person);
    }

    protected void SetCharInParent()
    {
        Movement.StopMovement();
        Person.ChangeParentToActivityTransform(_goParent);
        Movement.RefreshRotationLookAt(_directionRight);
        Person.SwitchWalker(false);

        // The last player's swing may still be on its way to rest.
        Person.Owner.Angle = 0;
    }

    /// <summary>Down from wherever it was, and as it was before.</summary>
    protected void RemoveFromParent()
    {
        Character.CharacterMask?.SetMaskInteraction(MaskUse.None);
        Person.SortAsOne(true);
        SwitchRootMotion(true);
        if (Person.Owner.Parent == _goParent)
            Movement.PlaceNavOnNearest(_wayPoint.Place);
        Person.StepDown();
    }

    protected void SwitchRootMotion(bool on)
    {
        if (Movement.SkeletonRootMotion is { } motion)
            motion.Enabled = on;
    }
}
