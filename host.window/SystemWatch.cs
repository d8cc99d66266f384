using System.Net.NetworkInformation;
using static SDL.SDL3;

namespace Leaflock.Host.Window;

/// <summary>Keeps the game's picture of the machine true, and the machine awake while the game asks for it.</summary>
internal sealed class SystemWatch : IDisposable
{
    private readonly Stage _stage;
    private bool _maySleep = true;

    public SystemWatch(Stage stage)
    {
        _stage = stage;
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

    public void Dispose() => NetworkChange.NetworkAvailabilityChanged -= Tell;

    private void Tell(object? sender, NetworkAvailabilityEventArgs e) => Tell(e.IsAvailable);

    private void Tell(bool isThere) => _stage.NextFrame(() => _stage.Device.Network = isThere ? Network.Local : Network.None);
}
