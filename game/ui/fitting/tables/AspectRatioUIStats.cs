namespace Leaflock.Game.CameraScaler;

/// <summary>How an interface element lies in a window of one shape.</summary>
public sealed class AspectRatioUIStats
{
    public float aspectRatio;
    public UIParameterValue[] parametersToSave = [];

    /// <summary>Reads the values again. Without an element or a list of what to read, the old ones stay.</summary>
    public void SetStats(Area? rect, SavedUIParameter[] parameters)
    {
        if (rect.IsAlive() && parameters.Length > 0)
            parametersToSave = [.. parameters.Select(x => new UIParameterValue { parameter = x, value = UIParameterValue.Read(rect, x), aspect = aspectRatio })];
    }

    /// <summary>Old tables kept the shape once for all values.</summary>
    public void Init()
    {
        foreach (UIParameterValue value in parametersToSave)
            if (value.GetAspect() == 0)
                value.SetAsprct(aspectRatio);
    }
}
