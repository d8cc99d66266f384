/*
 * Lets a randomly picked object beat for a while, rests, and picks again, in an endless routine
 * started by Puls. Calling Puls again replaces the routine, and destroying the component ends both
 * routine and tween.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Draws the eye to one of several things now and then.</summary>
public sealed class PulsItem : Component
{
    internal List<SceneObject> _items = [];
    internal float _scalePuls = 1.1f;
    internal float _pausedPulsTime = 3;
    internal float _pausedOfterPuls = 3;
    internal float _pulsDurationTime = 0.4f;
    private Tween? _pulsTween;
    private Routine? _routine;

    public void SetItems(IEnumerable<SceneObject> items) => _items.AddRange(items);

    public void Puls()
    {
        Stop(_routine);
        _routine = Run(IePuls());
    }

    protected override void OnDestroyed()
    {
        Stop(_routine);
        _pulsTween.KillIfValid();
    }

    private IEnumerator IePuls()
    {
        while (true)
        {
            _pulsTween.KillIfValid();
            yield return Wait.Seconds(_pausedPulsTime);

            SceneObject item = _items.PickRandom();
            Vector3 scale = item.LocalScale;
            // The tween has no end of its own; the wait below decides how long it beats. By
            // default 3 seconds hold 7.5 half beats of 0.4, so it is cut off in mid-swing and the
            // saved scale must be written back.
            _pulsTween = item.ScaleTo(_scalePuls, _pulsDurationTime).Eased(Ease.Linear).Loops(-1, LoopKind.BackAndForth);
            yield return Wait.Seconds(_pausedOfterPuls);

            // First, or the tween would write once more.
            _pulsTween.KillIfValid();
            item.LocalScale = scale;
        }
    }
}
