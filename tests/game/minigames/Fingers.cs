using System.Numerics;
using Leaflock.Host;

namespace Leaflock.Tests.Minigames;

/// <summary>More than one finger at a time.</summary>
internal static class Fingers
{
    public static void TapBoth(GameRun run, string one, string two)
    {
        (Vector2 first, Vector2 second) = (run.PlaceOf(one), run.PlaceOf(two));
        foreach (TouchPhase phase in new[] { TouchPhase.Began, TouchPhase.Ended })
        {
            run.Stage.Input.PutFinger(0, phase, first);
            run.Stage.Input.PutFinger(1, phase, second);
            run.Player.Frames(1);
        }

        run.Player.Frames(1);
    }
}
