using System.Collections;

namespace Leaflock.Game;

/// <summary>A person looks into the mirror over the basin. The boys need a stool.</summary>
public sealed class WishLookInSmallMirror : WishActivity
{
    internal SceneObject _wayPoint = null!;
    internal SceneObject _mirror = null!;
    internal SceneObject _lookInMirrorPos = null!;
    internal SceneObject _stool = null!;
    internal CustomCharPositionsHolder? _fixedPositionHolder;

    protected override IEnumerator IeLogic()
    {
        yield return Wait.EndOfFrame;
        yield return Person.IeWalkTo(_wayPoint.Place);

        Person.StandFacing(_mirror);
        Person.Play(new AnimWishLookInMirror(true));
        if (Person.IsHero)
            Stool(true);
        Person.Owner.Place = _lookInMirrorPos.Place + OffsetFor(_fixedPositionHolder);
        yield return IeWaitForTimer();

        Person.Play(new AnimWishLookInMirror(false));
        Stool(false);
        Movement.PlaceNavOnNearest(_wayPoint.Place);
        SetCompleteWish();
    }

    protected override void AbortActivity()
    {
        Stool(false);
        Character.CharacterSkinController.RemoveAllProps();
        Person.SwitchWalker(true);
    }

    private void Stool(bool show) => _stool.Active = show;
}
