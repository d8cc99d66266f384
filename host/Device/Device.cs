using System.Numerics;

namespace Leaflock.Host;

/// <summary>Short forms of the current stage's <see cref="DeviceState"/>.</summary>
public static class Device
{
    public static DeviceState State => Stage.Current.Device;
    public static Vector2 Screen => State.Screen;
    public static Rect SafeArea => State.SafeArea ?? new Rect(default, State.Screen);
    public static DateTime UtcNow => State.UtcNow();
    public static DateTime Now => State.UtcNow().ToLocalTime();

    /// <summary>The player's data folder: albums, logs, caches.</summary>
    public static FileFolder Files => Stage.Current.Files;
}
