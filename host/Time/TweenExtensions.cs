/*
 * Turns a property of an object or component into a tween by packing its value into a Vector4 with
 * a pair of functions, one to read it and one to write it. The ways here that only aim at a goal
 * go through Start, which builds a ValueTween, while the punches go through Swing, and paths and
 * jumps build their own tween types. Each tween is given a target object besides the subject it
 * changes, and KillTweens finds tweens by that target. The functions are static and get their
 * subject as an argument, so starting a tween captures nothing.
 */
using System.Numerics;

namespace Leaflock.Host;

/// <summary>Ways to start tweens.</summary>
public static class TweenExtensions
{
    /// <summary>
    /// Kept in fields because moves, paths, jumps and punches share them. The last two numbers are
    /// 0 at both ends, so they add nothing to a distance.
    /// </summary>
    private static readonly Func<SceneObject, Vector4> _readPlace = static x => new Vector4(x.Place, 0, 0);
    private static readonly Func<SceneObject, Vector4> _readLocalPlace = static x => new Vector4(x.LocalPlace, 0, 0);
    /// <summary>
    /// Writes both axes at once, so it overrides whatever a tween of one axis wrote earlier in the
    /// same frame.
    /// </summary>
    private static readonly Action<SceneObject, Vector4> _writePlace = static (x, v) => x.Place = new Vector2(v.X, v.Y);
    private static readonly Action<SceneObject, Vector4> _writeLocalPlace = static (x, v) => x.LocalPlace = new Vector2(v.X, v.Y);

    /// <summary>
    /// The object is both target and subject. When the tween runs by speed, ValueTween divides the
    /// distance by the seconds given here, so they act as units per second: from (0, 0) to (3, 4)
    /// at 10 is 5 / 10, or half a second.
    /// </summary>
    public static Tween MoveTo(this SceneObject x, Vector2 place, float seconds) =>
        Start(x, x, _readPlace, _writePlace, new Vector4(place, 0, 0), seconds);

    /// <summary>In the parent's space.</summary>
    public static Tween MoveLocalTo(this SceneObject x, Vector2 place, float seconds) =>
        Start(x, x, _readLocalPlace, _writeLocalPlace, new Vector4(place, 0, 0), seconds);

    /// <summary>
    /// The other axis is read afresh at each write and put back as it is, so this can run beside
    /// MoveYTo on the same object.
    /// </summary>
    public static Tween MoveXTo(this SceneObject x, float place, float seconds, bool local = false) => local
        ? Start(x, x, static x => One(x.LocalPlace.X), static (x, v) => x.LocalPlace = x.LocalPlace with { X = v.X }, One(place), seconds)
        : Start(x, x, static x => One(x.Place.X), static (x, v) => x.Place = x.Place with { X = v.X }, One(place), seconds);

    /// <summary>
    /// The height travels in the first number of the vector, hence Y = v.X on writing.
    /// </summary>
    public static Tween MoveYTo(this SceneObject x, float place, float seconds, bool local = false) => local
        ? Start(x, x, static x => One(x.LocalPlace.Y), static (x, v) => x.LocalPlace = x.LocalPlace with { Y = v.X }, One(place), seconds)
        : Start(x, x, static x => One(x.Place.Y), static (x, v) => x.Place = x.Place with { Y = v.X }, One(place), seconds);

    /// <summary>Through all points; curved ways are smooth. Tells the index of each point as it is passed.</summary>
    public static Tween MoveAlong(this SceneObject x, IReadOnlyList<Vector2> points, float seconds, bool curved = true, bool local = false, Action<int>? passed = null) =>
        new PathTween(x, local ? _readLocalPlace : _readPlace, local ? _writeLocalPlace : _writePlace, points, seconds, curved, passed).Previewing();

    /// <summary>One arc of a height above the straight way, or several. At an even pace unless told otherwise.</summary>
    public static Tween JumpTo(this SceneObject x, Vector2 place, float height, int jumps, float seconds, bool local = false) =>
        new JumpTween(x, local ? _readLocalPlace : _readPlace, local ? _writeLocalPlace : _writePlace, place, height, jumps, seconds)
            .Previewing().Eased(Ease.Linear);

    /// <summary>Degrees about the axis into the picture; the shortest way unless it may go beyond a full turn.</summary>
    public static Tween TurnTo(this SceneObject x, float degrees, float seconds, bool beyondFullTurn = false) =>
        Start(x, x, static x => One(x.Angle), static (x, v) => x.Angle = v.X, One(degrees), seconds, !beyondFullTurn);

    /// <summary>About all three axes.</summary>
    public static Tween TurnTo(this SceneObject x, Vector3 degrees, float seconds, bool beyondFullTurn = false) =>
        Start(x, x, static x => new Vector4(x.LocalTurn, 0), static (x, v) => x.LocalTurn = v.AsVector3(), new Vector4(degrees, 0), seconds, !beyondFullTurn);

    /// <summary>
    /// Spreads one number over all three axes, so an uneven scale ends up even.
    /// </summary>
    public static Tween ScaleTo(this SceneObject x, float scale, float seconds) => x.ScaleTo(new Vector3(scale), seconds);

    public static Tween ScaleTo(this SceneObject x, Vector3 scale, float seconds) =>
        Start(x, x, static x => new Vector4(x.LocalScale, 0), static (x, v) => x.LocalScale = v.AsVector3(), new Vector4(scale, 0), seconds);

    /// <summary>Swings out by an amount and back, so many times a second. Elastic 0 never swings to the other side.</summary>
    public static Tween PunchPlace(this SceneObject x, Vector2 by, float seconds, int swings = 10, float elastic = 1) =>
        Swing(x, _readLocalPlace, _writeLocalPlace, new Vector4(by, 0, 0), seconds, swings, elastic);

    /// <summary>
    /// The amount has the form of a scale, one number per axis, and (0.2, 0.2, 0) leaves depth
    /// alone.
    /// </summary>
    public static Tween PunchScale(this SceneObject x, Vector3 by, float seconds, int swings = 10, float elastic = 1) =>
        Swing(x, static x => new Vector4(x.LocalScale, 0), static (x, v) => x.LocalScale = v.AsVector3(), new Vector4(by, 0), seconds, swings, elastic);

    /// <summary>
    /// Works on the same Angle as TurnTo with one number of degrees, so the two would write over
    /// each other if run together.
    /// </summary>
    public static Tween PunchTurn(this SceneObject x, float degrees, float seconds, int swings = 10, float elastic = 1) =>
        Swing(x, static x => One(x.Angle), static (x, v) => x.Angle = v.X, One(degrees), seconds, swings, elastic);

    /// <summary>
    /// The component is the subject but its owner is the target, so KillTweens on the owner ends
    /// this too. Alpha is one of the four numbers, so a FadeTo running at the same time competes
    /// for it.
    /// </summary>
    public static Tween ColorTo(this Visual x, Color color, float seconds) =>
        Start(x.Owner, x, static x => x.Tint.ToVector(), static (x, v) => x.Tint = new Color(v.X, v.Y, v.Z, v.W), color.ToVector(), seconds);

    /// <summary>
    /// Only alpha is tweened. The tint is read again at each write, so a colour set meanwhile isn't
    /// put back to the one from the start.
    /// </summary>
    public static Tween FadeTo(this Visual x, float alpha, float seconds) =>
        Start(x.Owner, x, static x => One(x.Tint.A), static (x, v) => x.Tint = x.Tint.Fade(v.X), One(alpha), seconds);

    public static Tween ColorTo(this Element x, Color color, float seconds) =>
        Start(x.Owner, x, static x => x.Tint.ToVector(), static (x, v) => x.Tint = new Color(v.X, v.Y, v.Z, v.W), color.ToVector(), seconds);

    public static Tween FadeTo(this Element x, float alpha, float seconds) =>
        Start(x.Owner, x, static x => One(x.Tint.A), static (x, v) => x.Tint = x.Tint.Fade(v.X), One(alpha), seconds);

    /// <summary>
    /// Moves the group's own Alpha and leaves the tints of its elements alone.
    /// </summary>
    public static Tween FadeTo(this ElementGroup x, float alpha, float seconds) =>
        Start(x.Owner, x, static x => One(x.Alpha), static (x, v) => x.Alpha = v.X, One(alpha), seconds);

    /// <summary>
    /// The amount is passed on as given, with no limit set here.
    /// </summary>
    public static Tween FillTo(this Image x, float amount, float seconds) =>
        Start(x.Owner, x, static x => One(x.FillAmount), static (x, v) => x.FillAmount = v.X, One(amount), seconds);

    public static Tween SpotTo(this Area x, Vector2 spot, float seconds) =>
        Start(x.Owner, x, static x => new Vector4(x.Spot, 0, 0), static (x, v) => x.Spot = new Vector2(v.X, v.Y), new Vector4(spot, 0, 0), seconds);

    public static Tween SizeTo(this Area x, Vector2 size, float seconds) =>
        Start(x.Owner, x, static x => new Vector4(x.Size, 0, 0), static (x, v) => x.Size = new Vector2(v.X, v.Y), new Vector4(size, 0, 0), seconds);

    /// <summary>
    /// Takes one number, where the SizeTo of an Area takes two.
    /// </summary>
    public static Tween SizeTo(this Camera x, float size, float seconds) =>
        Start(x.Owner, x, static x => One(x.Size), static (x, v) => x.Size = v.X, One(size), seconds);

    /// <summary>Any number: read at the start, written each frame.</summary>
    public static Tween Value(this SceneObject owner, Func<float> read, Action<float> write, float target, float seconds) =>
        Start(owner, Tuple.Create(read, write), static x => One(x.Item1()), static (x, v) => x.Item2(v.X), One(target), seconds);

    /// <summary>Calls once after a time, or only lets it pass.</summary>
    public static Tween After(this SceneObject owner, float seconds, Action? action = null) => new Pause(owner, seconds).OnComplete(action);

    /// <summary>Ends all tweens that move this object or its own components. Those within a sequence end with it only.</summary>
    public static int KillTweens(this SceneObject x, bool complete = false) => (x.Stage ?? Stage.Current).Tweens.Kill(x, complete);

    // The rest stays 0, or it would count in the distance when a tween runs by speed.
    private static Vector4 One(float value) => new(value, 0, 0, 0);

    /// <summary>
    /// IsShortestTurn has to be set before Previewing, which may aim at once: with 0 seconds or
    /// less, and no delay or sequence yet, the value is written before this returns. For a shortest
    /// turn from 350 to 10 degrees, the difference of -340 becomes 20, so the tween runs on to 370
    /// instead of back through 180.
    /// </summary>
    private static Tween Start<T>(SceneObject target, T subject, Func<T, Vector4> read, Action<T, Vector4> write, Vector4 goal, float seconds, bool shortestTurn = false)
        where T : class =>
        new ValueTween<T>(target, subject, read, write, goal, seconds) { IsShortestTurn = shortestTurn }.Previewing();

    /// <summary>
    /// Previewing isn't called here, unlike in Start. The even pace is set explicitly, so the
    /// default ease doesn't bend the rhythm of the swings.
    /// </summary>
    private static Tween Swing(SceneObject x, Func<SceneObject, Vector4> read, Action<SceneObject, Vector4> write, Vector4 by, float seconds, int swings, float elastic) =>
        new SwingTween(x, read, write, by, seconds, swings, elastic).Eased(Ease.Linear);
}
