using System.Text.Json;

namespace Leaflock.Game;

/// <summary>Where remote switches come from. Its calls end on worker threads.</summary>
public interface IRemoteConfigService
{
    /// <summary>What the last activation brought.</summary>
    IReadOnlyDictionary<string, string> Active { get; }

    /// <summary>Whether the service can run here.</summary>
    Task<bool> CheckAsync();

    /// <summary>Gives the status of the fetch, <see cref="RemoteConfigService.Success"/> when all went well.</summary>
    Task<string> FetchAsync(TimeSpan cache);

    Task ActivateAsync();
}

/// <summary>On a desktop the file "remote-config.json" in the player's data folder plays the service: names and values.</summary>
public sealed class RemoteConfigService : IRemoteConfigService
{
    public const string Success = "Success";
    public const string FileName = "remote-config.json";

    private static IRemoteConfigService? _current;
    private readonly FileFolder _files = Device.Files;
    private Dictionary<string, string> _fetched = [];

    public static IRemoteConfigService Current
    {
        get => _current ??= new RemoteConfigService();
        set => _current = value;
    }

    public IReadOnlyDictionary<string, string> Active { get; private set; } = new Dictionary<string, string>();

    public Task<bool> CheckAsync() => Task.FromResult(true);

    public Task<string> FetchAsync(TimeSpan cache) => _files.Exists(FileName) ? Task.Run(Read) : Task.FromResult(Success);

    public Task ActivateAsync()
    {
        Active = _fetched;
        return Task.CompletedTask;
    }

    private string Read()
    {
        try
        {
            // Somebody who writes it by hand may leave out the quotes around a number.
            using JsonDocument file = JsonDocument.Parse(_files.ReadText(FileName) ?? "");
            _fetched = file.RootElement.EnumerateObject().ToDictionary(static entry => entry.Name, static entry => entry.Value.ToString());
            return Success;
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException or ArgumentException)
        {
            return error.Message;
        }
    }
}
