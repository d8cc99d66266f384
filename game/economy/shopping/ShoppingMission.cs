namespace Leaflock.Game;

/// <summary>Tells the player in a room what the family wants to buy.</summary>
public abstract class ShoppingMission : Component
{
    internal LocationPerson? _character;

    public event Action? OnMissionStart;
    public event Action? OnMissionStop;

    public void StartMission(ProductSO? product, List<ProductSO> products)
    {
        OnMissionStart?.Invoke();
        StartMissionLogic(product, products);
    }

    public void EndMission()
    {
        OnMissionStop?.Invoke();
        EndMissionLogic();
    }

    public abstract void StartMissionLogic(ProductSO? product, List<ProductSO> products);

    public abstract void EndMissionLogic();

    public abstract void AbortMission();
}

/// <summary>The ghost of the one piece says it already.</summary>
public sealed class ShoppingMissionOneItem : ShoppingMission
{
    public override void StartMissionLogic(ProductSO? product, List<ProductSO> products) { }

    public override void EndMissionLogic() { }

    public override void AbortMission() { }
}
