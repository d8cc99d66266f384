namespace Leaflock.Game;

/// <summary>Listens to an icon of furniture, for who wants to do something with it.</summary>
public class PanelItemCreator : Component
{
    private PanelDecorItem<ProductSO>? _panelDecorItem;

    protected override void OnInitialized() => _panelDecorItem = Owner.Get<PanelDecorItem<ProductSO>>();

    protected override void OnEnabled()
    {
        if (_panelDecorItem is not null)
            _panelDecorItem.OnDecorSelected += HandleSelected;
    }

    protected override void OnDisabled()
    {
        if (_panelDecorItem is not null)
            _panelDecorItem.OnDecorSelected -= HandleSelected;
    }

    protected virtual void HandleSelected(SelectionType type, ProductSO product) { }
}

/// <summary>Furniture to be looked through by its author.</summary>
public sealed class ProductValidator
{
    internal MissionSO? _missionSO;
    internal List<ProductSO> _productSOs = [];

    public IReadOnlyList<ProductSO> ProductSOs => _productSOs;
}
