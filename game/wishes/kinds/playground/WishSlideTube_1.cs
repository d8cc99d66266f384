/*
 * Fills in WishSlideDown for the tube: the climb begins at the use position, the descent ends at a
 * separate final place, and person and tube are animated together for 2.333 seconds.
 */
using System.Collections;
using System.Numerics;
using Leaflock.Game.CustomProducts;

namespace Leaflock.Game;

/// <summary>The slide through a tube.</summary>
public sealed class WishSlideTube_1 : WishSlideDown
{
    private const float AnimTime = 2.333f;

    internal SceneObject _finalPos = null!;
    internal List<SceneObject> _masks = [];
    internal ProductSlideTube _slideTube = null!;

    protected override SceneObject Ladder => _useWishPos;

    protected override Vector2 Foot => _finalPos.Place;

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        base.AbortWishLogic(aborter);
        // An abort in mid-slide never reaches the Stop in IeSlide, so the tube is reset here.
        _slideTube.ResetToIdle();
    }

    protected override void EnableMasks() => ShowMasks(true);

    protected override void DisableMasks() => ShowMasks(false);

    protected override IEnumerator IeSlide()
    {
        Person.Play(new AnimWishSlideTube_1());
        _slideTube.Play();
        yield return Wait.Seconds(AnimTime);
        _slideTube.Stop();
    }

    private void ShowMasks(bool on)
    {
        foreach (SceneObject mask in _masks)
            mask.Active = on;
    }
}
