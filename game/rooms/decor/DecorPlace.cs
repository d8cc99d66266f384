/*
 * Swaps in a decoration, brings it to this object's place and tells listeners twice: once when it
 * is accepted, once when it has arrived. PlaceDecoration stores the item and calls PlacingProcess,
 * which either lets it glide for a second or sets it down at once; both ways end in
 * PlacingFullyCompleted. They share the held item, against which a late arrival is checked before
 * it is announced.
 */
namespace Leaflock.Game;

/// <summary>Holds one decoration. A new one takes the place of the old one.</summary>
public class DecorPlace : Component, IPlaceForMouseDrag
{
    private const float MoveTime = 1;
    private const float MarkerAlpha = 0.4f;

    internal Sprite? _mainSprite;
    internal bool _useMyParent;
    internal bool _useMyPosition = true;
    internal bool _useMyScale;
    internal Collider? _collider2D;
    internal DecorItemGameObject? _decorItemGameObject;

    public event Action<DecorPlace, DecorItemGameObject, bool>? OnDecorationPlaced;
    public event Action<DecorPlace, DecorItemGameObject, bool>? OnDecorationPlacingFullyCompleted;
    public event Action<DecorPlace>? OnDecorDeleted;

    public string Name => Owner.Name;
    public DecorItemGameObject? DecorItemGameObject => _decorItemGameObject.Alive();

    protected override void OnConfigure()
    {
        _mainSprite ??= Owner.GetBelow<Sprite>();
        _collider2D ??= Owner.Get<Collider>();
    }

    public void PlaceDecoration(DecorItemGameObject item, bool immediate)
    {
        // Placing the item that is already held skips this block, so it is neither deleted nor
        // listened to twice; it is still announced and moved again.
        if (DecorItemGameObject != item)
        {
            DecorItemGameObject?.Delete();
            _decorItemGameObject = item;
            item.OnDeleted += HandleDeleted;
        }

        OnDecorationPlaced?.Invoke(this, item, immediate);
        PlacingProcess(immediate);
        item.Placed(this);
    }

    public void ShowHelper(bool show, bool immediate)
    {
        if (_mainSprite is null)
            return;

        float alpha = show ? MarkerAlpha : 0;
        if (immediate)
            _mainSprite.SetColorA(alpha);
        else
            _mainSprite.FadeTo(alpha, MoveTime);
    }

    public void Enable(bool enable)
    {
        if (_collider2D is not null)
            _collider2D.Enabled = enable;
    }

    /// <summary>
    /// PlacingFullyCompleted is private, so an override that doesn't call this method leaves the
    /// arrival unannounced.
    /// </summary>
    protected virtual void PlacingProcess(bool immediate)
    {
        DecorItemGameObject item = _decorItemGameObject!;
        if (_useMyParent)
            item.Owner.SetParent(Owner.Parent);

        // Only a glide delays the arrival. With _useMyPosition off the item stays where it is and
        // counts as arrived at once, even if immediate is false.
        if (_useMyPosition && !immediate)
        {
            item.Owner.MoveTo(Owner.Place, MoveTime).BelongsTo(Owner).OnComplete(() => PlacingFullyCompleted(item, immediate));
        }
        else
        {
            if (_useMyPosition)
                item.Owner.Place = Owner.Place;
            PlacingFullyCompleted(item, immediate);
        }

        // Nobody waits for the scaling: it takes MoveTime even with immediate set, and the arrival
        // may be announced before it ends.
        if (_useMyScale)
            item.Owner.ScaleTo(Owner.LocalScale, MoveTime).BelongsTo(Owner);
    }

    private void PlacingFullyCompleted(DecorItemGameObject item, bool immediate)
    {
        // Another one may have taken its place on the way.
        if (item != DecorItemGameObject)
            return;

        item.PlacedFully(this, immediate);
        OnDecorationPlacingFullyCompleted?.Invoke(this, item, immediate);
    }

    private void HandleDeleted(IDecorItem item)
    {
        OnDecorDeleted?.Invoke(this);
        // A replaced item may report its end after the new one is stored; the comparison keeps the
        // new one from being forgotten.
        if (item == _decorItemGameObject)
            _decorItemGameObject = null;
    }
}
