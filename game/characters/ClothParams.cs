namespace Leaflock.Game;

/// <summary>A piece of clothing that somebody wears, as it is saved.</summary>
public sealed class ClothParams
{
    public string itemSkin = "";
}
