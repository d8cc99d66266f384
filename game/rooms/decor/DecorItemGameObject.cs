/*
 * Passes what happens to a decoration on to its listeners as events, so that editing, placing and
 * using it can be handled elsewhere. Itself it keeps just the config given by Init, the edit
 * permission, the sorting group and whether it is being deleted. Deletion is the one step that
 * takes time and ends with the object destroyed.
 */
namespace Leaflock.Game;

/// <summary>A decoration in a room.</summary>
public sealed class DecorItemGameObject : Component, IDecorItem, IDecorItemEventHandler, IPointerClick
{
    private const float ShrinkTime = 0.4f;

    internal bool _isItemAllowedForEdit = true;
    internal DecorItemConfig? _decorItemConfig;
    internal SortingGroup? _sortingGroup;
    internal Sprite? _spriteRenderer;
    private bool _isGoing;

    public event Action<SelectionType>? OnCreated;
    public event Action? OnStartEdit;
    public event Action? OnStopEdit;
    public event Action? OnSelected;
    public event Action<IDecorItem>? OnDeleted;
    public event Action<bool>? OnAllowEditChanged;
    public event Action<IDecorItem, IPlaceForMouseDrag>? OnPlaced;
    public event Action<IDecorItem, IPlaceForMouseDrag, bool>? OnPlacedFully;
    public event Action<IDecorItem>? OnFullyUsed;

    public bool IsAllowedForEdit => _isItemAllowedForEdit;
    public bool IsEnableToEdit => _isItemAllowedForEdit;
    public DecorItemConfig? DecorItemConfig => _decorItemConfig;
    public SortingGroup? SortingGroup => _sortingGroup;

    protected override void OnConfigure() => _spriteRenderer ??= Owner.GetBelow<Sprite>();

    protected override void OnInitialized() => _sortingGroup = Owner.Get<SortingGroup>();

    public void OnPointerClick(Pointer pointer) => OnSelected?.Invoke();

    public void Init(DecorItemConfig config) => _decorItemConfig = config;

    public void CreateInit(SelectionType selectionType) => OnCreated?.Invoke(selectionType);

    public void StartEdit()
    {
        // Without permission the request is dropped silently. StopEdit has no such check, so an
        // edit can still be ended after permission was withdrawn.
        if (_isItemAllowedForEdit)
            OnStartEdit?.Invoke();
    }

    public void StopEdit() => OnStopEdit?.Invoke();

    public void AllowOrDisallowForEdit(bool allow)
    {
        _isItemAllowedForEdit = allow;
        // Raised even if the value is the same as before, so listeners must bear repeats.
        OnAllowEditChanged?.Invoke(allow);
    }

    public void SetSortingGroupOrder(int order)
    {
        if (_sortingGroup is not null)
            _sortingGroup.Order = order;
    }

    public void Placed(IPlaceForMouseDrag place) => OnPlaced?.Invoke(this, place);

    public void PlacedFully(IPlaceForMouseDrag place, bool immediate) => OnPlacedFully?.Invoke(this, place, immediate);

    public void SetFullyUsed() => OnFullyUsed?.Invoke(this);

    /// <summary>Shrinks away.</summary>
    public void Delete()
    {
        // A second call during the 0.4 seconds of shrinking would otherwise start another tween
        // and raise OnDeleted twice.
        if (_isGoing)
            return;

        _isGoing = true;
        Owner.ScaleTo(0, ShrinkTime).Eased(Ease.Linear).OnComplete(() =>
        {
            // Listeners are told before the object is destroyed, so they can still read from it.
            OnDeleted?.Invoke(this);
            Owner.Destroy();
        });
    }
}
