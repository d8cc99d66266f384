namespace Leaflock.Game;

/// <summary>A decoration that can be edited.</summary>
public interface IDecorItem
{
    bool IsAllowedForEdit { get; }

    void StopEdit();

    void SetSortingGroupOrder(int order);

    void AllowOrDisallowForEdit(bool allow);
}

/// <summary>Tells what happens to a decoration.</summary>
public interface IDecorItemEventHandler
{
    event Action? OnSelected;
    event Action? OnStartEdit;
    event Action? OnStopEdit;
    event Action<IDecorItem>? OnDeleted;
    event Action<bool>? OnAllowEditChanged;
    event Action<IDecorItem, IPlaceForMouseDrag>? OnPlaced;
    event Action<IDecorItem, IPlaceForMouseDrag, bool>? OnPlacedFully;
    event Action<IDecorItem>? OnFullyUsed;
}

/// <summary>Where a decoration can be put.</summary>
public interface IPlaceForMouseDrag
{
    string Name { get; }

    void PlaceDecoration(DecorItemGameObject item, bool immediate);
}

/// <summary>Tells that the player has chosen something.</summary>
public interface IUsableSelectHandler<T>
{
    event Action<SelectionType, T>? OnDecorSelected;
}
