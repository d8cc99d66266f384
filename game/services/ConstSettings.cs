namespace Leaflock.Game;

/// <summary>What the stores need to know of this application.</summary>
public static partial class ConstSettings
{
    /// <summary>"1.2.3" gives 123; 1 when there is no number in it.</summary>
    public static uint GetVersionNumber(string version_str) =>
        uint.TryParse(string.Concat(version_str.Where(char.IsAsciiDigit)), out uint number) ? number : 1;
}
