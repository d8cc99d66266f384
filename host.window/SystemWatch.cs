using System.Net.NetworkInformation;
using System.Runtime.InteropServices;
using static SDL.SDL3;

namespace Leaflock.Host.Window;

/// <summary>
/// Keeps the game's picture of the machine true, and the machine awake while the game asks for it. When the system ends
/// the program, the game still closes and saves.
/// </summary>
internal sealed class SystemWatch : IDisposable
{
    private readonly Stage _stage;
    private readonly PosixSignalRegistration[] _signals;
    private bool _maySleep = true;

    public SystemWatch(Stage stage)
    {
        _stage = stage;
        _signals = [.. new[] { PosixSignal.SIGTERM, PosixSignal.SIGINT, PosixSignal.SIGHUP }.Select(signal => PosixSignalRegistration.Create(signal, Quit))];
        NetworkChange.NetworkAvailabilityChanged += Tell;

        // The first question takes some milliseconds that the first picture needs more.
        ThreadPool.QueueUserWorkItem(_ => Tell(NetworkInterface.GetIsNetworkAvailable()));
    }

    public void Step()
    {
        if (_stage.Device.SleepAfter is not null == _maySleep)
            return;

        _maySleep = !_maySleep;
        if (_maySleep)
            SDL_EnableScreenSaver();
        else
            SDL_DisableScreenSaver();
    }

    public void Dispose()
    {
        NetworkChange.NetworkAvailabilityChanged -= Tell;
        foreach (PosixSignalRegistration signal in _signals)
            signal.Dispose();
    }

    private void Quit(PosixSignalContext signal)
    {
        signal.Cancel = true;
        _stage.Quit();
    }

    private void Tell(object? sender, NetworkAvailabilityEventArgs e) => Tell(e.IsAvailable);

    private void Tell(bool isThere) => _stage.NextFrame(() => _stage.Device.Network = isThere ? Network.Local : Network.None);
}
