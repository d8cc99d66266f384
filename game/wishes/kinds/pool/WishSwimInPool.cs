using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Somebody changes, leaps into the pool and swims, while the player plays one of the pool's games.</summary>
public sealed class WishSwimInPool : WishActivity
{
    private const string Undressed = "Blocked to safe dress";
    private const float LeapTime = 2, RootMotionPause = 0.2f;

    internal SceneObject _pool = null!;
    internal SceneObject _wayPoint = null!;

    /// <summary>Drifts on the water while nobody swims.</summary>
    internal SceneObject _swimmingCircle = null!;
    internal SceneObject _swimInPoolPosition = null!;
    internal List<DressPack> _swimDressPacks = [];
    internal List<ClickGameBase> _clickGames = [];
    internal List<PoolActivityParams> _activityParams = [];
    private PoolActivityParams? _currentActivityParams;
    private ClickGameBase? _currentClickGame;

    protected override IEnumerator IeLogic()
    {
        _currentActivityParams = _activityParams.Find(entry => entry.CharacterType == Character.CharacterType);
        if (_currentActivityParams is null)
        {
            yield return Wait.EndOfFrame;
            SetAbortWish(null);
            yield break;
        }

        Person.AddBlocker(Owner, Undressed);
        AdjustActivity();
        yield return null;
        yield return Person.IeWalkTo(_wayPoint.Place);

        GetIn();
        yield return Wait.Seconds(LeapTime);

        Person.RemoveBlocker(Owner, Undressed);
        _currentClickGame = _clickGames.PickRandom();
        _currentClickGame.StartGame(Person);
        yield return Wait.Seconds(_currentActivityParams.DelayForEnablingRootMotion);

        if (Movement.SkeletonRootMotion is { } motion)
            (motion.Enabled, motion._transferVertical) = (true, false);
        yield return Wait.Seconds(RootMotionPause);
        yield return IeWaitForTimer();

        GetOut();
        SetCompleteWish();
    }

    protected override void AbortActivity()
    {
        if (_currentActivityParams is not null)
            GetOut();
    }

    private void AdjustActivity()
    {
        _swimmingCircle.Active = false;
        _swimInPoolPosition.Place = _currentActivityParams!.GetInPoolPosition.Place;
        Character.BoneFollowerHolder?.EnableBodyBoneFollower(true);
        Character.BoneFollowerHolder?.EnableHeadBoneFollower(true);
    }

    private void GetIn()
    {
        DressToSwimClothes();
        Person.StandFacing(_pool);
        Vector2 edge = Person.Owner.Place;

        // Between the pool's back and its front edge.
        Person.ChangeParentToActivityTransform(_pool);
        Person.SwitchWalker(false);
        if (Movement.SkeletonRootMotion is { } motion)
            motion.Enabled = false;
        Person.Owner.Place = _swimInPoolPosition.Place;
        Person.Owner.Get<CharacterAfloat>()?.LeapFrom(edge);
        Person.Play(new AnimWishSwimInPool(true));
    }

    /// <summary>Onto the floor beside the pool; who is still on the way stays where he is.</summary>
    private void GetOut()
    {
        // A game that is over must not get hold of the next one who aborts.
        _currentClickGame.Alive()?.EndGame();
        _currentClickGame = null;
        Animations.ResetToIdleImmediate();
        Person.Owner.Get<CharacterAfloat>()?.GetOut();
        Person.GetOff(_pool, _wayPoint);
        DressToDefault();
        ResetSkeletonRootMotion();
        _swimmingCircle.Active = true;
        Person.RemoveBlocker(Owner, Undressed);
    }

    private DressPack? GetDressPack() => _swimDressPacks.Find(pack => pack.CharacterType == Character.CharacterType);

    private void DressToSwimClothes() => Dress(GetDressPack()?.SwimClothesParams);

    private void DressToDefault() => Dress(GetDressPack()?.DefaultClothesParams);

    private void Dress(List<ClothesParams>? clothes)
    {
        foreach (ClothesParams item in clothes ?? [])
            Character.CharacterSkinController.Equip(item);
    }

    /// <summary>Clouds and hints hang on the same bones as the splashes, so those are followed from now on as before.</summary>
    private void ResetSkeletonRootMotion()
    {
        if (Movement.SkeletonRootMotion is { } motion)
            (motion._transferVertical, motion.Enabled) = (true, true);
    }
}
