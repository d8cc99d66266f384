namespace Leaflock.Game;

/// <summary>Keeps events in a file and in a list. Nothing leaves the machine.</summary>
public sealed class EventLog(string service) : IEventService
{
    // The log is there to be read, not to fill a disk.
    private const int MostLines = 5000;

    private readonly string _file = $"events-{service}.log";
    private readonly List<string> _lines = [];

    public IReadOnlyList<string> Lines => _lines;

    public void Report(string name, IReadOnlyDictionary<string, object?>? parameters = null) =>
        Add(parameters is null ? name : $"{name} {Json.Write(parameters, indented: false)}");

    public void ReportJson(string name, string json) => Add($"{name} {json}");

    public void ReportRevenue(AdRevenue revenue) =>
        Add($"revenue {revenue.Kind} {revenue.Network} {revenue.UnitId} {revenue.Revenue:0.######} {revenue.Currency}");

    public void SetUserProperty(string name, string value) => Add($"property {name}={value}");

    private void Add(string line)
    {
        if (_lines.Count == 0)
            Device.Files.Delete(_file);
        if (_lines.Count >= MostLines)
            return;

        _lines.Add(line);
        Device.Files.Append(_file, line);
    }
}
