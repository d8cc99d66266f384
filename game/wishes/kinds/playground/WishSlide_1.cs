/*
 * Fills in WishSlideDown for a slide with a single mask and a descent of 2.49 seconds; the climb
 * begins at the way point, and the use position serves as the foot.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>The slide in the garden.</summary>
public sealed class WishSlide_1 : WishSlideDown
{
    private static readonly Wait _slideTime = Wait.Seconds(2.49f);

    internal SceneObject _mask = null!;

    protected override SceneObject Ladder => _wayPoint;

    protected override Vector2 Foot => _useWishPos.Place;

    protected override void EnableMasks() => _mask.Active = true;

    protected override void DisableMasks() => _mask.Active = false;

    protected override IEnumerator IeSlide()
    {
        Person.Play(new AnimWishSlide_1());
        yield return _slideTime;
    }
}
