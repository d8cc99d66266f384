namespace Leaflock.Game;

/// <summary>The furniture that the player owns and hasn't put up yet. Not built yet: it shows none.</summary>
public class UIProductCollectionPanel : DefaultMovePanel
{
    internal List<ProductUIGO> _productUIGOs = [];

    public IReadOnlyList<ProductUIGO> ProductUIGOs => _productUIGOs;

    public void LoadFromCollection(bool notPlacedOnly) { }

    public void InitSortButtons(IEnumerable<PanelSortingButtonBase> buttons) { }

    public void TryAddUIGO(ProductSO productSO) { }
}

/// <summary>Shows what the shop has besides. Not built yet: it shows nothing.</summary>
public sealed class UIProductCollectionPanelAdderNotBought : Component
{
    public void Init() { }
}
