using System.Collections;

namespace Leaflock.Game;

/// <summary>
/// Something that grows outside is watered from one place beside it. Nobody walks there: it is for people who are put down
/// beside it.
/// </summary>
public abstract class WishWaterPlace : WishActivity
{
    private const int BeforeThePlant = 20;

    internal SceneObject _wayPoint = null!;
    internal bool _directionRight;
    private int _defSortingOrder;

    protected abstract SceneObject Plant { get; }
    protected abstract SceneObject Place { get; }

    /// <summary>The command is that of a dance; this is what it looks like here.</summary>
    protected abstract string Motion { get; }

    protected override IEnumerator IeLogic()
    {
        _defSortingOrder = Character.SortingGroup?.Order ?? 0;
        yield return Wait.EndOfFrame;
        Person.ChangeParentToActivityTransform(Plant);
        Movement.StopMovement();
        Movement.RefreshRotationLookAt(_directionRight);
        Person.ShowInstead(Motion);
        Person.Play(new AnimRandomDanceLoop(true));
        Character.SetSortingOrder(BeforeThePlant);
        Person.SwitchWalker(false);
        Person.Owner.Place = Place.Place;
        yield return IeWaitForTimer();

        Movement.PlaceNavOnNearest(_wayPoint.Place);
        Leave();
        SetCompleteWish();
    }

    protected override void AbortActivity() => Leave();

    private void Leave()
    {
        // Not the same command switched off: that one begins another dance.
        Person.Play(new AnimDanceLoop(false));
        Character.CharacterSkinController.RemoveAllProps();
        Character.SetSortingOrder(_defSortingOrder);
        Person.StepDown();
    }
}

/// <summary>A person waters a bush.</summary>
public sealed class WishWaterBush : WishWaterPlace
{
    internal SceneObject _bush = null!;
    internal SceneObject _waterBushPos = null!;

    protected override SceneObject Plant => _bush;
    protected override SceneObject Place => _waterBushPos;
    protected override string Motion => "water-bush";
}

/// <summary>A person waters a tree.</summary>
public sealed class WishWaterTree : WishWaterPlace
{
    internal SceneObject _tree = null!;
    internal SceneObject _waterTreePos = null!;

    protected override SceneObject Plant => _tree;
    protected override SceneObject Place => _waterTreePos;
    protected override string Motion => "water-tree";
}
