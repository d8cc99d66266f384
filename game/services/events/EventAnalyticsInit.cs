namespace Leaflock.Game;

/// <summary>Wakes the first event service.</summary>
public sealed class EventAnalyticsInit : Component
{
    /// <summary>The service's key: a setting of whoever runs one. The log on a desktop needs none.</summary>
    internal string _apiKey = "";

    public void Init()
    {
        Log.Write("Start the first event service");
        _ = EventServices.First;
    }
}
