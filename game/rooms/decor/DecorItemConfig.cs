/*
 * Holds the data of one decoration: the template to spawn, its panel picture, usable type, id and
 * a price that is 40 unless set otherwise, exposed through read-only properties.
 */
namespace Leaflock.Game;

/// <summary>A decoration that can be had.</summary>
public sealed class DecorItemConfig : IUsableItem, IPrice
{
    internal ITemplate<DecorItemGameObject> _invitationDecorItem = null!;
    internal Picture? _panelSprite;
    internal UsableType _usableType;

    /// <summary>Its own name.</summary>
    internal string _id = "";
    internal int _price = 40;

    public ITemplate<DecorItemGameObject> SrcDecorItem => _invitationDecorItem;
    public Picture? PanelSprite => _panelSprite;
    public UsableType UsableType => _usableType;
    public string Id => _id;
    public int Price => _price;
}
