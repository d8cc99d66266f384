namespace Leaflock.Tests;

/// <summary>Started by a test that kills it; otherwise the test runner loads this assembly itself.</summary>
internal static class Program
{
    private static void Main(string[] args)
    {
        if (args is [var game, var file])
            KillTests.Play(game, file);
    }
}
