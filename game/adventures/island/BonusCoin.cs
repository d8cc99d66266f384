using System.Collections;
using System.Numerics;

namespace Leaflock.Game.TaviOsko.Pirates.IslandWay;

/// <summary>A coin jumps out of a chest, shows itself, and flies into the purse.</summary>
public sealed class BonusCoin : Component
{
    private const float Large = 2, Larger = 2.5f, Beat = 0.175f, PurseBeat = 1.3f;

    internal SceneObject holder = null!;
    internal Area balanceCounter = null!;
    internal float showTime = 0.9f;
    private Routine? _show;

    /// <summary>Only when it has left the chest's place is there room for another one.</summary>
    public void Show(Vector2 from, Action? onComplete = null)
    {
        Stop(_show);
        holder.KillTweens();
        _show = Run(IeShow(from, onComplete));
    }

    protected override void OnFirstFrame() => holder.Active = false;

    private IEnumerator IeShow(Vector2 from, Action? onComplete)
    {
        float step = showTime / 3;
        holder.Active = true;
        holder.LocalScale = Vector3.Zero;
        holder.Place = from;
        holder.MoveTo(Vector2.Zero, step).Eased(Ease.Linear);
        holder.ScaleTo(Large, step).Eased(Ease.Linear);
        yield return Wait.Seconds(step);

        Tween beat = holder.ScaleTo(Larger, Beat).Eased(Ease.Linear).Loops(2, LoopKind.BackAndForth);
        yield return Wait.Seconds(step);

        // The shorter the show, the sooner it has to go: two at once would pull at it.
        beat.Kill();
        holder.MoveTo(Purse, step).Eased(Ease.Linear);
        holder.ScaleTo(0, step).Eased(Ease.Linear);
        yield return Wait.Seconds(step);

        holder.Active = false;
        balanceCounter.Owner.ScaleTo(PurseBeat, Beat).Eased(Ease.Linear).Loops(2, LoopKind.BackAndForth);
        onComplete?.Invoke();
    }

    private Vector2 Purse => Camera.Main is { } camera ? camera.ToWorld(balanceCounter.ScreenBounds.Center) : default;
}
