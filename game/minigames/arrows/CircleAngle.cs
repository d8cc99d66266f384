namespace Leaflock.Game.ArrowWheel;

/// <summary>Degrees round the wheel, counted from player 1's side.</summary>
internal static class CircleAngle
{
    private const float Whole = 360, Opposite = 180;

    /// <summary>The shorter way between two places of the rim.</summary>
    public static float Distance(float a, float b)
    {
        float distance = Math.Abs(a - b);
        return distance > Opposite ? Whole - distance : distance;
    }

    /// <summary>Where an arrow from a player's side arrives on a wheel that has turned so far.</summary>
    public static float Landing(float turned, bool isFirstPlayer)
    {
        float landing = isFirstPlayer ? turned : turned + Opposite;
        return landing >= Whole ? landing - Whole : landing;
    }
}
