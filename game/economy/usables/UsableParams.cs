namespace Leaflock.Game;

/// <summary>How the player gets to use an item.</summary>
public class UsableParams : IUsableItem, IPrice
{
    internal string name = "";
    internal UsableType _usableType;
    internal string _id = "";
    internal int _price;

    /// <summary>Its name is its id.</summary>
    internal bool _useAsIdName;

    public UsableType UsableType => _usableType;

    public string Id => _useAsIdName ? name : _id;

    public int Price => _price;

    public void SetId(string id) => _id = id;
}
