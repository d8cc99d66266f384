namespace Leaflock.Game;

/// <summary>A service that counts what happens in the game.</summary>
public interface IEventService
{
    void Report(string name, IReadOnlyDictionary<string, object?>? parameters = null);

    /// <summary>The parameters as one JSON text.</summary>
    void ReportJson(string name, string json);

    void ReportRevenue(AdRevenue revenue);

    void SetUserProperty(string name, string value);
}

/// <summary>What one shown advertisement earned.</summary>
public sealed record AdRevenue(double Revenue, string Currency, string Network, string UnitId, string UnitName, AdKind Kind, string Precision);

public enum AdKind { Banner, Interstitial, Rewarded }

/// <summary>The two services that the game reports to. On a desktop both write into a log of the player's own folder.</summary>
public static class EventServices
{
    private static IEventService? _first;
    private static IEventService? _second;

    /// <summary>Takes named events with one JSON text.</summary>
    public static IEventService First { get => _first ??= new EventLog("first"); set => _first = value; }

    /// <summary>Takes named events with typed parameters, screen views and user properties.</summary>
    public static IEventService Second { get => _second ??= new EventLog("second"); set => _second = value; }
}
