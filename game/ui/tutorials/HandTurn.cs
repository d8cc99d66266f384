using System.Numerics;

namespace Leaflock.Game.Kelmo_Tutorials;

/// <summary>
/// Lets the hand come from the inside of the screen: upright it reaches to the right and down from its finger's tip, and
/// near those edges little more than the finger would be seen.
/// </summary>
internal static class HandTurn
{
    /// <summary>Pixels of the canvas from the tip to the end of the sleeve, with room for the motion.</summary>
    private const float Reach = 150;

    /// <summary>The way on which it turns, so that a hand that moves doesn't jump.</summary>
    private const float Way = 90;

    /// <summary>Degrees for a tip at a place of the screen.</summary>
    public static float At(Vector2 tip, Rect screen, float scale)
    {
        float low = Nearness(tip.Y - screen.Min.Y, scale), right = Nearness(screen.Max.X - tip.X, scale);

        // Below it comes from above, and then reaches to the left, for which there must be room.
        return tip.X - screen.Min.X < Reach * scale ? 90 * low : -Math.Max(180 * low, 90 * right);
    }

    private static float Nearness(float distance, float scale) => 1 - Math.Clamp((distance - Reach * scale) / Way, 0, 1);
}
