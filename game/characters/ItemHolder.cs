namespace Leaflock.Game;

public enum ItemHolderType { LeftHand, RightHand }

/// <summary>Something that a hand can hold.</summary>
public interface ITakeable
{
    void OnTake(SceneObject parent, int sortingOrder, string sortingLayerName);

    void UnTake();
}

/// <summary>Anything that can be dressed.</summary>
public interface IEquipable
{
    CharacterSkinController CharacterSkinController { get; }
}

/// <summary>A person's hand.</summary>
public sealed class ItemHolder : Component
{
    internal ItemHolderType _itemHolderType;

    /// <summary>What is held is drawn where this is drawn.</summary>
    internal Figure _skeletonPartsRenderer = null!;

    private ITakeable? _takenItem;

    public ItemHolderType ItemHolderType => _itemHolderType;

    /// <summary>The last one, also after it was let go.</summary>
    public ITakeable? TakenItem => _takenItem;

    protected override void OnConfigure() => _skeletonPartsRenderer ??= Owner.GetAbove<Figure>()!;

    public void Take(ITakeable item)
    {
        _takenItem = item;
        item.OnTake(Owner, _skeletonPartsRenderer.Order, _skeletonPartsRenderer.SortingLayer);
    }

    public void Untake()
    {
        if (_takenItem.IsAlive())
            _takenItem.UnTake();
    }
}
