namespace Leaflock.Game;

/// <summary>Asks the player to buy certain furniture in the supermarket. Not built yet: there are none.</summary>
public abstract class ShoppingMissionSO
{
    public abstract bool IsMissionCompleted();
}
