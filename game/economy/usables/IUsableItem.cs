namespace Leaflock.Game;

/// <summary>What has to be done before an item may be used.</summary>
public enum UsableType { UnlockedByDefault = 0, ForVirtualCoins = 1, ForRewarded = 2, ForStars = 4, ForVirualCoinsMultiple = 6 }

/// <summary>An item that may have to be paid for.</summary>
public interface IUsableItem
{
    UsableType UsableType { get; }

    string Id { get; }
}

/// <summary>Knows the item in whose name a thing is used.</summary>
public interface IUsableParamsHandler
{
    IUsableItem GetParams();
}
