/*
 * Builds the endless turning and squashing of an icon and the single punch for a tap. The caller
 * owns the list of running tweens: Start empties it before adding two, and Stop kills and clears
 * them. Stop doesn't put back the icon's scale or turn.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>How an icon asks to be tapped: it wobbles and squashes until it is stopped, and jumps when a finger comes.</summary>
internal static class IconDance
{
    private const float TurnTime = 0.35f;
    private const float PunchSize = 0.18f;

    private static readonly Vector2[] _squashes = [new(1.05f, 0.95f), new(0.88f, 1.12f), new(1.07f, 0.92f), new(0.94f, 1.05f)];

    public static void Start(SceneObject icon, List<Tween> running, Vector3 scale, float step, Vector3 left, Vector3 right)
    {
        Stop(running);
        // Each turn takes 0.35 seconds out and as long back; with both sides and the pause a round
        // lasts 1.75 seconds.
        running.Add(new Sequence(icon).Then(ThereAndBack(icon, left)).Then(ThereAndBack(icon, right)).Wait(TurnTime).Loops(-1));

        Sequence squash = new(icon);
        // The factors apply to the given scale: for a scale of 2 the first step is 2.1 wide and
        // 1.9 high.
        foreach (Vector2 by in _squashes)
            squash.Then(icon.ScaleTo(new Vector3(scale.X * by.X, scale.Y * by.Y, scale.Z), step));
        running.Add(squash.Then(icon.ScaleTo(scale.X, step)).Loops(-1));
    }

    public static void Stop(List<Tween> running)
    {
        foreach (Tween tween in running)
            tween.KillIfValid();
        running.Clear();
    }

    public static Tween Punch(SceneObject icon, float seconds) => icon.PunchScale(new Vector3(PunchSize), seconds).Eased(Ease.Linear);

    private static Tween ThereAndBack(SceneObject icon, Vector3 turn) => icon.TurnTo(turn, TurnTime).Eased(Ease.Linear).Loops(2, LoopKind.BackAndForth);
}
