/*
 * The element joins the living LayerSorter on its first frame and gets its order through SetOrder
 * from its place in the sorter's list, while ReturnDefault writes _defaulOrder back.
 */
namespace Leaflock.Game;

/// <summary>A group that a <see cref="LayerSorter"/> draws by its depth.</summary>
public sealed class LayerElement : Component
{
    internal int _defaulOrder;
    private SortingGroup? _sortingGroup;

    public SortingGroup? SortingGroup => _sortingGroup;
    public int DefaulOrder => _defaulOrder;

    protected override void OnInitialized() => _sortingGroup = Owner.Get<SortingGroup>();

    protected override void OnFirstFrame() => LayerSorter.Instance.Alive()?.LayerElement_OnCreated(this);

    public void ReturnDefault() => SetOrder(_defaulOrder);

    public void SetOrder(int order)
    {
        if (_sortingGroup.IsAlive())
            _sortingGroup.Order = order;
    }
}
