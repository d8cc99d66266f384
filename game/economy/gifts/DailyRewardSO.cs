namespace Leaflock.Game;

public enum DailyRewardType { None, gold, item }

/// <summary>The gift of one day, and how it looks on its card.</summary>
public sealed class DailyRewardSO
{
    internal int id;

    /// <summary>1 to 7.</summary>
    internal int day;
    internal Picture? rewardSprite;
    internal float fixedXPosition;
    internal float fixedYPosition;
    internal float fixedSize = 1;
    internal Picture? todaySprite;
    internal Picture? yesterdaySprite;
    internal Picture? bigSprite;
    internal DailyRewardType type;
    internal int goldCount = 10;
    internal string itemId = "?";
    internal ProductSO[] products = [];
}
