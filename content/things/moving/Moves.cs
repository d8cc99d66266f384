using Leaflock.Host;
using static Leaflock.Game.CustomProducts.ProductAnimated;
using Change = Leaflock.Host.Change;

namespace Leaflock.Content;

/// <summary>Courses of motion that several pieces of furniture share.</summary>
internal static class Moves
{
    private const string Over = "Over", Rider = "Rider";

    public static Curve Still(float value) => new(new CurveKey(0, value));

    /// <summary>The whole thing on its foot.</summary>
    public static Track Body(Curve? turn = null, Curve? wide = null, Curve? high = null) =>
        new("MainImg") { Turn = turn ?? Still(0), ScaleX = wide ?? Still(1), ScaleY = high ?? Still(1) };

    /// <summary>Each motion lasts as long as its switch is on.</summary>
    public static StateTable While(Motion idle, params (string Switch, Motion Motion)[] played) => new(
        [idle, .. played.Select(static play => play.Motion)],
        [.. played.SelectMany(play => new Change[] { new(idle.Name, play.Motion.Name, play.Switch), new(play.Motion.Name, idle.Name, play.Switch, 0) })]);

    /// <summary>It stays where the first motion leads until the second one brings it back.</summary>
    public static StateTable ThereAndBack(Motion idle, string @switch, Motion there, Motion back) => new(
        [idle, there, back],
        new Change(idle.Name, there.Name, @switch), new Change(there.Name, back.Name, @switch, 0),
        new Change(back.Name, there.Name, @switch), new Change(back.Name, idle.Name));

    /// <summary>
    /// A seat that swings as long as it is asked to and then comes to rest by itself. Each round ends at a side, where it
    /// stands still for a moment anyway.
    /// </summary>
    /// <param name="degrees">To each side, clockwise first.</param>
    /// <param name="push">What a tap does; it comes to rest before the thing answers the next one.</param>
    public static StateTable Swing(string idle, Split looks, float degrees, float period, Motion push, params string[] switches)
    {
        float quarter = period / 4;
        Curve begin = new(new CurveKey(0, 0, 0, -degrees * MathF.PI / 2 / quarter), new CurveKey(quarter, -degrees, 0, 0));
        Curve round = Curve.Resting((0, -degrees), (2 * quarter, degrees), (period, -degrees));
        Curve settle = Curve.Resting(
            (0, -degrees), (2 * quarter, degrees * 0.6f), (4 * quarter, -degrees * 0.35f), (6 * quarter, degrees * 0.15f), (7 * quarter, 0));
        Track hanging = new(Rider) { Turn = Still(0) };
        return new StateTable(
            [
                new Motion(idle, 0, [.. looks.AtRest, hanging]), new Motion(Over, 0, [.. looks.AtRest, hanging]),
                Seat("Begin", quarter, begin), Seat("Round", period, round), Seat("Side", 0, Still(-degrees)), Seat("Settle", 7 * quarter, settle), push,
            ],
            [
                .. switches.SelectMany(name => new Change[] { new(idle, "Begin", name), new(Over, "Begin", name), new("Settle", "Begin", name), new("Side", "Round", name) }),
                new Change(idle, push.Name, CLICKABLE), new Change("Begin", "Round"), new Change("Round", "Side"), new Change("Side", "Settle"),
                new Change("Settle", Over), new Change(Over, idle, CLICKABLE, 0), new Change(push.Name, Over),

                // Also while it still swings out after somebody has left.
                new Change("Round", push.Name, CLICKABLE), new Change("Settle", push.Name, CLICKABLE),
            ]);

        Motion Seat(string name, float length, Curve turn) => new(name, length, Hanging(looks, turn));
    }

    /// <summary>By a tap: a few degrees, less and less.</summary>
    public static Motion Push(Split looks, params (float Time, float Degrees)[] swings) =>
        new("Pushed", swings[^1].Time, Hanging(looks, Curve.Resting(swings))) { Events = [(0, "play")] };

    /// <summary>The seat and whoever hangs on it.</summary>
    public static Track[] Hanging(Split looks, Curve turn) => [.. looks.Moving(new Track("seat") { Turn = turn }), new Track(Rider) { Turn = turn }];
}
