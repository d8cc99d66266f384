using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>
/// Every motion of the pointing hand. The finger's tip rests on the target; a ring spreads where it presses. All tell the
/// same things, so that nothing of one motion is left over in the next.
/// </summary>
internal static class HandMotions
{
    private const string Pointing = "ui/hand-pointing";
    private const string Pressed = "ui/hand-pressed";
    private const string Open = "ui/hand-open";
    private const string Closed = "ui/hand-closed";
    private const float Lean = 24;
    private const float SwipeWay = 80;

    // Where an open hand or a fist works, its middle lies on the target and not the finger's tip.
    private const float PalmX = -32;
    private const float PalmY = 52;

    private static readonly (Curve X, Curve Y) _palm = (Keep(PalmX), Keep(PalmY));

    private static readonly (string Name, float Turn, float X, float Y)[] _directions =
        [("Up", 0, 0, 1), ("Left", 90, -1, 0), ("Down", 180, 0, -1), ("Right", -90, 1, 0)];

    public static Motion[] All =>
    [
        Press("Tap", 1.1f, 0.35f),
        Move("Tap_Down", 0.4f, hand: Away(0, 0.3f, back: false), pictures: [(0, Pointing), (0.3f, Pressed)]),
        Move("Tap_Down_Idle", 0.8f, pictures: [(0, Pressed)], ring: (Line((0, 0.5f), (0.4f, 0.6f), (0.8f, 0.5f)), Keep(0.7f))),
        Move("Tap_Up", 0.4f, hand: (Line((0, 0), (0.4f, 16)), Line((0, 0), (0.4f, -22))), pictures: [(0, Pressed), (0.1f, Pointing)]),
        Move("Idle", 1.2f, hand: (Line((0, 16), (0.6f, 20), (1.2f, 16)), Line((0, -22), (0.6f, -28), (1.2f, -22)))),
        DoubleTap(),
        Move("Tap_Scaling", 1.1f, scale: Line((0, 1.15f), (0.4f, 0.85f), (0.55f, 0.85f), (1.1f, 1.15f)), ring: Spread(0.4f)),
        .. _directions.SelectMany(static d => Directed(d.Name, d.Turn, d.X, d.Y)),
        Turned("Twist_ClockWise", 45, -45),
        Turned("Twist_AntiClockWise", -45, 45),
        Turned("Twist_CounterClockWise", -45, 45),
        Move("Shake", 0.8f, hand: (Line((0, PalmX), (0.1f, PalmX - 18), (0.3f, PalmX + 18), (0.5f, PalmX - 18), (0.7f, PalmX + 18), (0.8f, PalmX)), Keep(PalmY)), pictures: [(0, Closed)]),
        Rub("Clean", 40, 1),
        Rub("Wipe", 70, 1.4f),
        Move("Zoom_In", 1.1f, hand: _palm, scale: Line((0, 0.9f), (0.7f, 1.2f), (1.1f, 0.9f)), pictures: [(0, Closed), (0.3f, Open)],
            ring: (Line((0, 0.4f), (0.8f, 1.5f)), Line((0, 0.9f), (0.8f, 0)))),
        Move("Zoom_Out", 1.1f, hand: _palm, scale: Line((0, 1.2f), (0.7f, 0.9f), (1.1f, 1.2f)), pictures: [(0, Open), (0.5f, Closed)],
            ring: (Line((0, 1.5f), (0.7f, 0.4f)), Line((0, 0), (0.3f, 0.9f), (0.8f, 0)))),
    ];

    private static Motion Press(string name, float length, float at) =>
        Move(name, length, hand: Away(0, at, back: true), pictures: [(0, Pointing), (at, Pressed), (at + 0.22f, Pointing)], ring: Spread(at));

    private static Motion DoubleTap()
    {
        Curve x = Line((0, 16), (0.25f, 0), (0.4f, 10), (0.55f, 0), (0.7f, 0), (1.3f, 16));
        Curve y = Line((0, -22), (0.25f, 0), (0.4f, -14), (0.55f, 0), (0.7f, 0), (1.3f, -22));
        return Move("Double_Tap", 1.3f, hand: (x, y), ring: Spread(0.55f),
            pictures: [(0, Pointing), (0.25f, Pressed), (0.35f, Pointing), (0.55f, Pressed), (0.75f, Pointing)]);
    }

    /// <summary>The three motions of each direction.</summary>
    private static IEnumerable<Motion> Directed(string name, float turn, float x, float y)
    {
        yield return Move("Point_" + name, 0.9f, turn: turn - Lean,
            hand: (Line((0, -12 * x), (0.45f, 12 * x), (0.9f, -12 * x)), Line((0, -12 * y), (0.45f, 12 * y), (0.9f, -12 * y))));
        yield return Move("Swipe_" + name, 1.2f, pictures: [(0, Pointing), (0.15f, Pressed), (0.85f, Pointing)],
            hand: (Line((0, -SwipeWay * x), (0.2f, -SwipeWay * x), (0.8f, SwipeWay * x)), Line((0, -SwipeWay * y), (0.2f, -SwipeWay * y), (0.8f, SwipeWay * y))),
            alpha: Line((0, 0), (0.15f, 1), (0.85f, 1), (1.2f, 0)));
        yield return Move($"Swipe_{name}_Stationary", 1.2f, pictures: [(0, Pressed)], alpha: Line((0, 0), (0.15f, 1), (1, 1), (1.2f, 0)));
    }

    private static Motion Turned(string name, float from, float to)
    {
        Motion motion = Move(name, 1.2f, pictures: [(0, Open)], alpha: Line((0, 0), (0.15f, 1), (0.95f, 1), (1.2f, 0)));
        motion.Tracks[0] = motion.Tracks[0] with { Turn = Line((0, from), (0.2f, from), (0.9f, to)) };
        return motion;
    }

    /// <summary>To and fro, bowing like a cloth on glass.</summary>
    private static Motion Rub(string name, float way, float length) => Move(name, length, pictures: [(0, Open)], hand: (
        Line((0, PalmX - way), (length / 2, PalmX + way), (length, PalmX - way)),
        Line((0, PalmY), (length / 4, PalmY + 14), (length / 2, PalmY), (length * 3 / 4, PalmY - 14), (length, PalmY))));

    private static (Curve X, Curve Y) Away(float from, float at, bool back) => back
        ? (Line((from, 16), (at, 0), (at + 0.15f, 0), (at + 0.6f, 16)), Line((from, -22), (at, 0), (at + 0.15f, 0), (at + 0.6f, -22)))
        : (Line((from, 16), (at, 0)), Line((from, -22), (at, 0)));

    private static (Curve Size, Curve Alpha) Spread(float at) =>
        (Line((at, 0.2f), (at + 0.45f, 1)), Line((at - 0.01f, 0), (at, 0.9f), (at + 0.45f, 0)));

    private static Motion Move(string name, float length, (Curve X, Curve Y)? hand = null, float turn = 0, Curve? scale = null,
        (float, string)[]? pictures = null, (Curve Size, Curve Alpha)? ring = null, Curve? alpha = null) => new(name, length,
    [
        new Track("Hand")
        {
            X = hand?.X ?? Keep(0), Y = hand?.Y ?? Keep(0), Turn = Keep(turn), ScaleX = scale ?? Keep(1), ScaleY = scale ?? Keep(1),
            Pictures = pictures ?? [(0, Pointing)], Alpha = alpha ?? Keep(1),
        },
        new Track("Ring") { ScaleX = ring?.Size ?? Keep(1), ScaleY = ring?.Size ?? Keep(1), Alpha = ring?.Alpha ?? Keep(0) },
    ]);

    private static Curve Keep(float value) => new(new CurveKey(0, value));

    private static Curve Line(params (float Time, float Value)[] points) => Curve.Resting(points);
}
