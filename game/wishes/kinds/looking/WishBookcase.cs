using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A person looks for something on a shelf.</summary>
public sealed class WishBookcase : WishActivity
{
    internal SceneObject _bookcase = null!;
    internal SceneObject _searchInBookcasePos = null!;
    internal CustomCharPositionsHolder? _fixedPositionHolder;

    protected override IEnumerator IeLogic()
    {
        TimerPause();
        Vector2 offset = OffsetFor(_fixedPositionHolder);
        yield return Person.IeWalkTo(_searchInBookcasePos.Place + offset);

        TimerUnPause();
        Person.StandFacing(_bookcase);
        Person.SwitchWalker(false);
        Person.Owner.Place = _searchInBookcasePos.Place + offset;
        Person.Play(new AnimWishBookcaseLoop(true));
        yield return IeWaitForTimer();

        Person.Play(new AnimWishBookcaseLoop(false));
        Person.SwitchWalker(true);
        SetCompleteWish();
    }

    protected override void AbortActivity() => Person.SwitchWalker(true);
}
