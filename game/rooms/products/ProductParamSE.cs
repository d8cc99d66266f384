namespace Leaflock.Game;

public enum ProductParamState { NotCreated, Placed, NotPlaced }

/// <summary>One piece of furniture that the player owns.</summary>
public class ProductParamSE
{
    public ProductParamState productState;
}
