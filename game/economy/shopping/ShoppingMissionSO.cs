namespace Leaflock.Game;

/// <summary>Asks the player to buy certain furniture in the supermarket.</summary>
public abstract class ShoppingMissionSO
{
    public abstract bool IsMissionCompleted();
}
