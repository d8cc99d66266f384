namespace Leaflock.Game.CameraScaler;

/// <summary>Arranges a whole scene at once.</summary>
public sealed class AutoScalerCollector : Component
{
    internal SceneObject?[] items = [];
    internal List<ICanAutoScale>? autoScaledItems;

    /// <summary>Keeps how everything stands now for this shape of window.</summary>
    public void AutoScaleToCurrentRatio()
    {
        foreach (ICanAutoScale item in Collect())
            if (item.IsAlive())
                item.AddRatioStats();
    }

    /// <summary>Arranges everything for the window of now.</summary>
    public void LoadAllItems()
    {
        foreach (ICanAutoScale item in Collect())
            if (item.IsAlive())
                item.AutoScaleToCurrentRatio();
    }

    public void AddToCollector(ICanAutoScale icas)
    {
        autoScaledItems ??= [];
        if (!autoScaledItems.Contains(icas))
            autoScaledItems.Add(icas);
    }

    private List<ICanAutoScale> Collect()
    {
        if (autoScaledItems is not null)
            return autoScaledItems;

        autoScaledItems = [];
        foreach (SceneObject? item in items)
            if (item.Alive()?.Get<ICanAutoScale>() is { } scaler)
                AddToCollector(scaler);
        return autoScaledItems;
    }
}
