namespace Leaflock.Game;

/// <summary>All furniture that the player owns.</summary>
public static class ProductCollection
{
    public static event Action? OnCollectionChanged;

    internal static void TellChanged() => OnCollectionChanged?.Invoke();
}
