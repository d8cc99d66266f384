namespace Leaflock.Game;

/// <summary>Asks the player to buy certain furniture in the shop.</summary>
public abstract class ShoppingMissionSO
{
    /// <summary>Saved: never used again for another mission, never changed.</summary>
    internal int _indexIdSO = -1;
    internal Scenes _scene;

    public event Action<ShoppingMissionSO>? OnMissionCompleted;

    /// <summary>It was completed, and no longer is.</summary>
    public event Action<ShoppingMissionSO>? OnMissionReopened;

    public int IndexIdSO => _indexIdSO;
    public Scenes Scene => _scene;

    public virtual void OnValidate()
    {
        if (_indexIdSO == -1)
            Log.Write("<color=red>Индекс ==-1. Нужно вызвать _VALIDATOR_ShoppingMission присвоение индекса</color>");
    }

    /// <summary>One of several has been bought.</summary>
    public abstract void DeleteWantedProduct(ProductSO productSO);

    /// <summary>What is still to be bought.</summary>
    public abstract List<ProductSO> GetWantedProductSO();

    public abstract void StartMissionLogic();

    public abstract void EndMissionLogic();

    public abstract bool IsMissionCanBeStarted(out string reason);

    public abstract void RestartMissionLogic();

    public virtual void RefreshMissionLogic() { }

    public void StartMission() => StartMissionLogic();

    public void EndMission() => EndMissionLogic();

    public void RestartMission() => RestartMissionLogic();

    public void RefreshMission(Action? ifCompleted)
    {
        if (IsMissionCompleted())
            ifCompleted?.Invoke();
        RefreshMissionLogic();
    }

    public bool IsMissionCompleted() => ShoppingMissionCollection.TryGetParam(this, out ShoppingMissionSE? record) && record.isCompleted;

    public bool IsCompleted() => IsMissionCompleted();

    public void MarkMissionAsCompleted()
    {
        Note(isCompleted: true);
        OnMissionCompleted?.Invoke(this);
    }

    /// <summary>The player has taken it out of the cart again: whoever goes home without it must find the mission as it was.</summary>
    internal virtual void WantAgain(ProductSO productSO)
    {
        if (!IsMissionCompleted())
            return;

        Note(isCompleted: false);
        OnMissionReopened?.Invoke(this);
    }

    private void Note(bool isCompleted)
    {
        if (!ShoppingMissionCollection.TryGetParam(this, out ShoppingMissionSE? record))
            record = new ShoppingMissionSE(_indexIdSO);
        record.isCompleted = isCompleted;
        ShoppingMissionCollection.AddOrUpdate(record);
    }
}

/// <summary>For whoever numbers the shopping missions. The game never reads it.</summary>
public sealed class ShoppingMissionValidator
{
    internal List<ShoppingMissionSO> _missionsSo = [];
}
