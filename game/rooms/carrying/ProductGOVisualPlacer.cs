/*
 * Shows a second picture in place of the main one while a piece is dragged, raising _visualTrans
 * by _jumpVal and letting it fall back at the end. Both drag handlers kill the tween in _move
 * before starting their own, so one move runs at a time. The main picture returns when the fall
 * has finished, not when the finger lets go.
 */
namespace Leaflock.Game;

/// <summary>A carried piece is lifted, so that its cells can be seen, and falls back elastically.</summary>
public sealed class ProductGOVisualPlacer : Component
{
    private const float MoveTime = 0.5f;

    internal ProductGO? _productGO;
    internal float _jumpVal = 0.5f;
    internal SceneObject? _mainSprite;

    /// <summary>The same picture once more; the real one has people and doors to sort.</summary>
    internal SceneObject? _visualSprite;
    internal SceneObject? _visualTrans;
    private MouseDrag? _mouseDrag;
    private float _defHeight;
    private Tween? _move;

    protected override void OnConfigure()
    {
        _productGO ??= Owner.Get<ProductGO>();
        _mainSprite ??= Owner.Find("MainImg");
        _visualSprite ??= Owner.Find("_visualSprite");
        _visualTrans ??= Owner.Find("_visualTrans");
    }

    protected override void OnInitialized()
    {
        _mouseDrag = Owner.Get<MouseDrag>();
        // The resting height from which both moves are reckoned: at 0.2, a _jumpVal of 0.5 lifts
        // to 0.7. Measured once and not at each drag start, it doesn't creep upwards when a piece
        // is caught in mid-fall.
        _defHeight = _visualTrans?.LocalPosition.Y ?? 0;
        if (_visualSprite is null)
            Log.Warn($"<color=orange>Warning! NULL. If Inside static need remove </color>{Owner.Name}", this);
        else
            _visualSprite.Active = false;
    }

    protected override void OnEnabled()
    {
        if (_mouseDrag is null)
            return;

        _mouseDrag.OnDragStart += HandleStart;
        _mouseDrag.OnDragEnd += HandleEnd;
    }

    protected override void OnDisabled()
    {
        if (_mouseDrag is null)
            return;

        _mouseDrag.OnDragStart -= HandleStart;
        _mouseDrag.OnDragEnd -= HandleEnd;
    }

    private void HandleStart(MouseDrag drag)
    {
        ShowLifted(true);
        // A fall left running would reach its OnComplete during the new drag and hide the lifted
        // picture.
        _move.KillIfValid();
        _move = _visualTrans?.MoveYTo(_defHeight + _jumpVal, MoveTime, local: true).CacheTween(Owner);
    }

    private void HandleEnd(MouseDrag drag, Collider[] hits)
    {
        _move.KillIfValid();
        _move = _visualTrans?.MoveYTo(_defHeight, MoveTime, local: true).Eased(Ease.ElasticOut).OnComplete(() => ShowLifted(false)).CacheTween(Owner);
    }

    private void ShowLifted(bool isLifted)
    {
        // Without a picture to lift it is carried as it is.
        if (_visualSprite is null)
            return;

        _visualSprite.Active = isLifted;
        if (_mainSprite is not null)
            _mainSprite.Active = !isLifted;
    }
}
