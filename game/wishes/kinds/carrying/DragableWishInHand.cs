using System.Numerics;

namespace Leaflock.Game;

/// <summary>A toy for one hand, drawn before whoever holds it.</summary>
public abstract class DragableWishInHand : DragableWish
{
    internal ItemHolderType _targetHolder = ItemHolderType.RightHand;
    internal Sprite _mainSprite = null!;
    internal int _targetLayerID = 11;
    internal Vector2 _fixedPositionInHand;

    /// <summary>Its shadow, as long as it stands somewhere.</summary>
    internal SceneObject? _shadow;
    private int _savedLayerID;
    private bool _isTaken;

    protected void Take()
    {
        if (Product is not ProductGOTakable item || Character.GetItemHolder(_targetHolder) is not { } hand)
            return;

        hand.Take(item);
        _isTaken = true;
        _savedLayerID = _mainSprite.Order;
        _mainSprite.Order = _targetLayerID;
        _sortingGroup.Enabled = false;
        ShowShadow(false);
    }

    /// <summary>A hand remembers what it held last, so only what it holds is let go.</summary>
    protected void UnTake()
    {
        if (!_isTaken)
            return;

        _isTaken = false;
        Character.GetItemHolder(_targetHolder)?.Untake();
        Straighten();
        _mainSprite.Order = _savedLayerID;
        _sortingGroup.Enabled = true;
        ShowShadow(true);
    }

    /// <summary>Called away: whatever the hand holds falls to the floor.</summary>
    protected void Drop()
    {
        bool wasTaken = _isTaken;
        UnTake();
        if (wasTaken)
            DropBeside(Person);
    }

    private void ShowShadow(bool isShown)
    {
        if (_shadow is not null)
            _shadow.Active = isShown;
    }
}
