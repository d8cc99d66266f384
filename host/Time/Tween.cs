using System.Numerics;

namespace Leaflock.Host;

public enum LoopKind { Restart, BackAndForth, Add }

/// <summary>
/// A value on its way. It belongs to an object, ends with it, and can be waited for. All setters give the tween back;
/// they count until its first step, in the frame after its making.
/// </summary>
public abstract class Tween : IWaitable
{
    /// <summary>What a tween without an own ease uses.</summary>
    public const Ease DefaultEase = Ease.QuadOut;

    public bool IsGoing => throw new NotImplementedException();
    public bool IsPaused { get; set; }
    public float Duration => throw new NotImplementedException();

    /// <summary>Seconds since its start, delays left out.</summary>
    public float Elapsed => throw new NotImplementedException();

    public Tween Eased(Ease ease) => throw new NotImplementedException();

    public Tween Eased(Curve curve) => throw new NotImplementedException();

    public Tween Delay(float seconds) => throw new NotImplementedException();

    /// <summary>-1 goes on for ever.</summary>
    public Tween Loops(int count, LoopKind kind = LoopKind.Restart) => throw new NotImplementedException();

    /// <summary>Takes no notice of the time scale.</summary>
    public Tween RealTime(bool on = true) => throw new NotImplementedException();

    /// <summary>The duration counts as speed: units (or degrees) a second.</summary>
    public Tween BySpeed() => throw new NotImplementedException();

    /// <summary>The target counts from the value at the start.</summary>
    public Tween Relative() => throw new NotImplementedException();

    /// <summary>Runs from the target to the value at the start.</summary>
    public Tween From() => throw new NotImplementedException();

    public Tween OnStart(Action action) => throw new NotImplementedException();

    public Tween OnUpdate(Action action) => throw new NotImplementedException();

    public Tween OnLoop(Action action) => throw new NotImplementedException();

    /// <summary>Not called on a kill.</summary>
    public Tween OnComplete(Action action) => throw new NotImplementedException();

    /// <summary>Called at its end, however it ended.</summary>
    public Tween OnEnd(Action action) => throw new NotImplementedException();

    /// <summary>Ends with another object than the one it moves.</summary>
    public Tween BelongsTo(SceneObject owner) => throw new NotImplementedException();

    /// <summary>Jumps to the end (and completes) first, when asked.</summary>
    public void Kill(bool complete = false) => throw new NotImplementedException();

    public void Restart() => throw new NotImplementedException();
}

/// <summary>Tweens after, beside and over one another. Empty, it is complete at once.</summary>
public sealed class Sequence : Tween
{
    /// <summary>Its steps are added at once and start in the frame after.</summary>
    public Sequence(SceneObject owner) => BelongsTo(owner);

    /// <summary>After all before it.</summary>
    public Sequence Then(Tween tween) => throw new NotImplementedException();

    /// <summary>Together with the one added last.</summary>
    public Sequence With(Tween tween) => throw new NotImplementedException();

    public Sequence At(float seconds, Tween tween) => throw new NotImplementedException();

    public Sequence Wait(float seconds) => throw new NotImplementedException();

    public Sequence Call(Action action) => throw new NotImplementedException();
}

/// <summary>Ways to start tweens.</summary>
public static class TweenExtensions
{
    public static Tween MoveTo(this SceneObject x, Vector2 place, float seconds) => throw new NotImplementedException();

    /// <summary>In the parent's space.</summary>
    public static Tween MoveLocalTo(this SceneObject x, Vector2 place, float seconds) => throw new NotImplementedException();

    public static Tween MoveXTo(this SceneObject x, float place, float seconds, bool local = false) => throw new NotImplementedException();

    public static Tween MoveYTo(this SceneObject x, float place, float seconds, bool local = false) => throw new NotImplementedException();

    /// <summary>Through all points; curved ways are smooth. Tells the index of each point as it is passed.</summary>
    public static Tween MoveAlong(this SceneObject x, IReadOnlyList<Vector2> points, float seconds, bool curved = true, bool local = false, Action<int>? passed = null) => throw new NotImplementedException();

    /// <summary>One arc of a height above the straight way, or several.</summary>
    public static Tween JumpTo(this SceneObject x, Vector2 place, float height, int jumps, float seconds, bool local = false) => throw new NotImplementedException();

    /// <summary>Degrees about the axis into the picture; the shortest way unless it may go beyond a full turn.</summary>
    public static Tween TurnTo(this SceneObject x, float degrees, float seconds, bool beyondFullTurn = false) => throw new NotImplementedException();

    /// <summary>About all three axes.</summary>
    public static Tween TurnTo(this SceneObject x, Vector3 degrees, float seconds, bool beyondFullTurn = false) => throw new NotImplementedException();

    public static Tween ScaleTo(this SceneObject x, float scale, float seconds) => throw new NotImplementedException();

    public static Tween ScaleTo(this SceneObject x, Vector3 scale, float seconds) => throw new NotImplementedException();

    /// <summary>Swings out by an amount and back.</summary>
    public static Tween PunchPlace(this SceneObject x, Vector2 by, float seconds, int swings = 10, float elastic = 1) => throw new NotImplementedException();

    public static Tween PunchScale(this SceneObject x, Vector3 by, float seconds, int swings = 10, float elastic = 1) => throw new NotImplementedException();

    public static Tween PunchTurn(this SceneObject x, float degrees, float seconds, int swings = 10, float elastic = 1) => throw new NotImplementedException();

    public static Tween ShakePlace(this SceneObject x, float strength, float seconds, int swings = 10) => throw new NotImplementedException();

    public static Tween ColorTo(this Visual x, Color color, float seconds) => throw new NotImplementedException();

    public static Tween FadeTo(this Visual x, float alpha, float seconds) => throw new NotImplementedException();

    public static Tween ColorTo(this Element x, Color color, float seconds) => throw new NotImplementedException();

    public static Tween FadeTo(this Element x, float alpha, float seconds) => throw new NotImplementedException();

    public static Tween FadeTo(this ElementGroup x, float alpha, float seconds) => throw new NotImplementedException();

    public static Tween FillTo(this Image x, float amount, float seconds) => throw new NotImplementedException();

    public static Tween SpotTo(this Area x, Vector2 spot, float seconds) => throw new NotImplementedException();

    public static Tween SizeTo(this Area x, Vector2 size, float seconds) => throw new NotImplementedException();

    public static Tween SizeTo(this Camera x, float size, float seconds) => throw new NotImplementedException();

    /// <summary>Any number: read at the start, written each frame.</summary>
    public static Tween Value(this SceneObject owner, Func<float> read, Action<float> write, float target, float seconds) => throw new NotImplementedException();

    /// <summary>Calls once after a time.</summary>
    public static Tween After(this SceneObject owner, float seconds, Action action) => throw new NotImplementedException();

    /// <summary>Ends all tweens that move this object or its own components.</summary>
    public static int KillTweens(this SceneObject x, bool complete = false) => throw new NotImplementedException();
}
