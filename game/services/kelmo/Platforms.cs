namespace Leaflock.Game;

/// <summary>What the settable identity of the platform means.</summary>
public static class Platforms
{
    public const string IPhone = "IPhonePlayer";

    public static bool IsAndroid => Device.State.Platform == "Android";
    public static bool IsPhone => IsAndroid || Device.State.Platform == IPhone;
}
