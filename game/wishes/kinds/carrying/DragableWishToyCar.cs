using System.Collections;

namespace Leaflock.Game;

/// <summary>A child pushes the toy car about on the floor.</summary>
public sealed class DragableWishToyCar : WishActivity
{
    private const float Breath = 0.05f, PlayTime = 2.7f;

    internal Collider _collider = null!;
    internal SceneObject _parentTr = null!;

    /// <summary>What is seen of it besides its picture.</summary>
    internal SceneObject _visualGo = null!;
    internal Sprite _mainImageGo = null!;
    internal CharacterType[] _characterTypesToCanUse = [];

    protected override void OnConfigure()
    {
        base.OnConfigure();
        _collider ??= _parentTr.Get<Collider>()!;
    }

    protected override void StartWishLogic()
    {
        if (Array.IndexOf(_characterTypesToCanUse, Character.CharacterType) < 0)
            SetCompleteWish();
        else
            base.StartWishLogic();
    }

    protected override IEnumerator IeLogic()
    {
        _collider.Enabled = false;
        Movement.StopMovement();
        yield return Wait.Seconds(Breath);

        // The motion has a car of its own.
        Show(false);
        Person.Play(new AnimWishToyCar());
        yield return Wait.Seconds(PlayTime);

        Show(true);
        _collider.Enabled = true;
        Animations.StopLoopAction();
        RefreshOnGrids();
        SetCompleteWish();
    }

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        base.AbortWishLogic(aborter);
        Show(true);
        _collider.Enabled = true;
        RefreshOnGrids();
    }

    private void Show(bool isShown) => (_visualGo.Active, _mainImageGo.Enabled) = (isShown, isShown);

    private void RefreshOnGrids()
    {
        if (_productHolder?.ProductGO is { } product)
            GridAreas.Instance.Alive()?.RefreshPositionSetOnGrids(product);
    }
}
