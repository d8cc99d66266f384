/*
 * Puts several fingers on the screen of a GameRun, each step followed by one frame, so a tap lasts
 * two.
 */
using System.Numerics;
using Leaflock.Host;

namespace Leaflock.Tests.Minigames;

/// <summary>More than one finger at a time.</summary>
internal static class Fingers
{
    public static void TapBoth(GameRun run, string one, string two)
    {
        Tap(run, run.PlaceOf(one), run.PlaceOf(two));
        run.Player.Frames(1);
    }

    /// <summary>All come down in the same moment.</summary>
    public static void Tap(GameRun run, params Vector2[] places)
    {
        Put(run, TouchPhase.Began, places);
        Put(run, TouchPhase.Ended, places);
    }

    public static void Put(GameRun run, TouchPhase phase, params Vector2[] places)
    {
        // The index is the finger's number, so Began and Ended need the places in the same order.
        for (int i = 0; i < places.Length; i++)
            run.Stage.Input.PutFinger(i, phase, places[i]);
        run.Player.Frames(1);
    }
}
