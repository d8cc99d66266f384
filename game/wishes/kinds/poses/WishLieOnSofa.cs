/*
 * Brings a person to the sofa, lays it on the sleeping place and gets it off again when the timer
 * has run out. An abort skips the closing animation, but clears the props and leaves by the same
 * way point.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A person takes a nap on the sofa.</summary>
public sealed class WishLieOnSofa : WishActivity
{
    internal SceneObject _wayPoint = null!;
    internal SceneObject _sunbed = null!;
    internal SceneObject _sleepPos = null!;
    internal CustomCharPositionsHolder? _fixedPositionHolder;
    internal bool _directionRight;

    protected override IEnumerator IeLogic()
    {
        yield return Wait.EndOfFrame;
        yield return Person.IeWalkNearOrFar(_wayPoint.Place);

        // Measured for somebody who lies the other way round.
        Vector2 offset = OffsetFor(_fixedPositionHolder);
        // Only the sideways part is mirrored: an offset of (0.4, 0.1) becomes (-0.4, 0.1).
        if (_directionRight)
            offset.X = -offset.X;
        Person.GetOn(_sunbed, _sleepPos.Place + offset, new AnimWishLie(true), _directionRight);
        yield return IeWaitForTimer();

        Person.Play(new AnimWishLie(false));
        Person.GetOff(_sunbed, _wayPoint);
        SetCompleteWish();
    }

    protected override void AbortActivity()
    {
        Character.CharacterSkinController.RemoveAllProps();
        Person.GetOff(_sunbed, _wayPoint);
    }
}
