using System.Numerics;

namespace Leaflock.Host;

public enum Network { None, Mobile, Local }

public enum Orientation { Unknown, Portrait, PortraitUpsideDown, LandscapeLeft, LandscapeRight }

/// <summary>What the machine is and where it stands. The window fills it; tests set it.</summary>
public sealed class DeviceState
{
    /// <summary>In pixels. Never without any: a window that is folded away may say so, and cameras divide by it.</summary>
    public Vector2 Screen { get; set => field = Vector2.Max(value, Vector2.One); } = new(1280, 800);

    /// <summary>Free of notches and bars, in pixels from the lower left corner; none means the whole screen.</summary>
    public Rect? SafeArea { get; set; }

    /// <summary>1 on ordinary screens, 2 on fine ones.</summary>
    public float PixelScale { get; set; } = 1;

    /// <summary>Two letters, as the system has it: "en", "ru".</summary>
    public string Language { get; set; } = "en";

    public string Version { get; set; } = "1.0";
    public string Identifier { get; set; } = "house.leaflock";

    /// <summary>The stand-in identity of the platform: what only a phone has is asked of it.</summary>
    public string Platform { get; set; } = "Android";

    /// <summary>What the machine really is, whatever the platform calls itself.</summary>
    public bool IsDesktop { get; set; } = !OperatingSystem.IsAndroid() && !OperatingSystem.IsIOS();

    public bool IsDebugBuild { get; set; }

    /// <summary>Facts for testers; 0 where the system doesn't tell.</summary>
    public int Processors { get; set; }

    /// <summary>In MHz.</summary>
    public int ProcessorSpeed { get; set; }

    /// <summary>In MB.</summary>
    public int Memory { get; set; }

    /// <summary>In MB.</summary>
    public int GraphicsMemory { get; set; }

    public string SystemName { get; set; } = "";

    public Network Network { get; set; } = Network.Local;
    public Orientation Orientation { get; set; } = Orientation.LandscapeLeft;

    /// <summary>Whether the screen may turn to portrait and back.</summary>
    public bool MayTurn { get; set; }

    /// <summary>Seconds until the screen goes dark by itself; none keeps it on.</summary>
    public int? SleepAfter { get; set; } = 60;

    /// <summary>The date; a test sets a fixed one.</summary>
    public Func<DateTime> UtcNow { get; set; } = static () => DateTime.UtcNow;

    /// <summary>Opens a page in the player's browser. None in tests.</summary>
    public Action<string> OpenLink { get; set; } = static _ => { };

    /// <summary>Puts a text on the clipboard. Nowhere in tests.</summary>
    public Action<string> Copy { get; set; } = static _ => { };

    /// <summary>Asks the window to close; the quit callbacks follow.</summary>
    public Action Quit { get; set; } = static () => Stage.Current.Quit();
}
