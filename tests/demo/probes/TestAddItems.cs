/*
 * Turns each listed product into a record and puts that same record into the player's collection
 * and, if there is one, into the panel.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>Gives the player some furniture.</summary>
public sealed class TestAddItems : Component
{
    internal List<ProductSO> _productSOs = [];
    internal UIProductCollectionPanel? _uIProductCollectionPanel;

    protected override void OnFirstFrame() => _uIProductCollectionPanel ??= Stage.Current.Find<UIProductCollectionPanel>();

    public void Add()
    {
        foreach (ProductSO product in _productSOs)
        {
            ProductParamSE record = product.ParseProductSE();
            ProductCollection.Add(record);
            // The panel may be missing or gone; the collection has the record by then all the
            // same.
            _uIProductCollectionPanel.Alive()?.Add(record);
        }

        Log.Write("<color=green>ADDED</color>", this);
    }
}
