namespace Leaflock.Host;

/// <summary>All chance of the game. Tests set the seed.</summary>
public static class Dice
{
    private static Random Random => Stage.Current.Random;

    /// <summary>From <paramref name="min"/> to just below <paramref name="max"/>.</summary>
    public static int Range(int min, int max) => max <= min ? min : Random.Next(min, max);

    /// <summary>Both ends included.</summary>
    public static float Range(float min, float max) => min + (max - min) * (float)Random.NextDouble();

    /// <summary>0 to 1.</summary>
    public static float Share() => (float)Random.NextDouble();

    public static Guid Id()
    {
        Span<byte> bytes = stackalloc byte[16];
        Random.NextBytes(bytes);
        bytes[7] = (byte)(bytes[7] & 0x0f | 0x40);
        bytes[8] = (byte)(bytes[8] & 0x3f | 0x80);
        return new Guid(bytes);
    }
}
