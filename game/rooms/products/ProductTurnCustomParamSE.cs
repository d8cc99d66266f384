namespace Leaflock.Game;

/// <summary>Kept with a piece of furniture that stands the other way round than its kind does.</summary>
public sealed class ProductTurnCustomParamSE
{
    public bool isTurnedRound;
}
