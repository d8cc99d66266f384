using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A child pushes the toy car to and fro on the floor.</summary>
public sealed class DragableWishToyCar : WishActivity
{
    private const float PlayTime = 2.7f;

    /// <summary>Until the hand has got there, and before it lets go.</summary>
    private const float ReachTime = 0.4f;

    internal Collider _collider = null!;
    internal SceneObject _parentTr = null!;

    /// <summary>What is seen of it, and rolls.</summary>
    internal SceneObject _visualGo = null!;

    /// <summary>Its nose, on the floor below. From there it looks where it rolls.</summary>
    internal SceneObject _grip = null!;
    internal CharacterType[] _characterTypesToCanUse = [];

    protected override void OnConfigure()
    {
        base.OnConfigure();
        _collider ??= _parentTr.Get<Collider>()!;
    }

    protected override IEnumerator IeLogic() => _characterTypesToCanUse.Contains(Character.CharacterType) ? IePlay() : IeRefuse();

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        base.AbortWishLogic(aborter);
        PutBack();
    }

    private IEnumerator IePlay()
    {
        Hold(true);
        TimerPause();
        yield return Person.IeWalkNearOrFar(Owner.Place);

        TimerUnPause();
        Person.StandFacing(_parentTr);
        Person.Play(new AnimWishToyCar());
        for (float time = 0; time < PlayTime; time += Clock.Delta)
        {
            Roll(Math.Clamp(Math.Min(time, PlayTime - time) / ReachTime, 0, 1));
            yield return null;
        }

        PutBack();
        Animations.StopLoopAction();
        SetCompleteWish();
    }

    /// <param name="hold">How firmly it follows the hand. In between it stands where it stood.</param>
    private void Roll(float hold)
    {
        if (Character.GetItemHolder(ItemHolderType.RightHand) is not { } hand)
            return;

        Vector2 home = _parentTr.Place, nose = _grip.Place - home;
        _visualGo.Place = home + nose * ((hand.Owner.Place.X - home.X) / nose.X - 1) * hold;
    }

    /// <summary>No finger takes it away meanwhile, and nobody has to make way for it.</summary>
    private void Hold(bool isHeld)
    {
        _collider.Enabled = !isHeld;
        if (_parentTr.Get<ProductOnItsWay>() is { } way)
            way.IsHeld = isHeld;
    }

    private void PutBack()
    {
        _visualGo.LocalPosition = default;
        Hold(false);
        if (_productHolder?.ProductGO is { } product)
            GridAreas.Instance.Alive()?.RefreshPositionSetOnGrids(product);
    }
}
