namespace Leaflock.Game;

/// <summary>What a piece costs, and what happens when there are too few coins.</summary>
public enum ProductBuyMode
{
    Base = 0,

    /// <summary>Everything costs the same, and more with each few pieces.</summary>
    PriceUp = 1,

    /// <summary>Coins are offered for watching something.</summary>
    AdsMoney = 2,
    PriceUp_And_AdsMoney = 3,
}
