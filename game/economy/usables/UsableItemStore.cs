namespace Leaflock.Game;

/// <summary>Remembers what has been bought for good.</summary>
public static class UsableItemStore
{
    private const string Key = "UsableItem_KEY";

    public static void Save(IUsableItem item) => Prefs.SetInt(Key + item.Id, 1);

    public static bool IsPurchased(IUsableItem item) => Prefs.GetInt(Key + item.Id) == 1;
}
