using Leaflock.Host;

namespace Leaflock.Tests;

internal static class StageExtensions
{
    /// <summary>Sixty frames a second, unless they are to be longer or shorter.</summary>
    public static void Frames(this Stage stage, int count, double seconds = 1 / 60.0)
    {
        for (; count > 0; count--)
            stage.Frame(seconds);
    }
}
