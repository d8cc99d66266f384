/*
 * Shows drags from one thing, or from several in turn, to a goal. Both forms of Play go through
 * Prepare, which frees the hand of the last hint before the new tutorial takes one.
 */
using Leaflock.Game.Kelmo_Tutorials;

namespace Leaflock.Game;

/// <summary>Shows how something is dragged somewhere.</summary>
public class FingerDragNDrop : FingerHint
{
    private const int OnlyOnDemand = 2;

    /// <summary>Seconds from one thing to the other.</summary>
    internal float _dragTime = 0.5f;

    private SceneObject[] _fromVariants = [];
    private SceneObject? _from;
    private SceneObject? _to;

    private protected override bool CanReplay => _from.IsAlive() && _to.IsAlive();

    private protected override SceneObject? Start => _from;

    private protected override SceneObject? Goal => _to;

    public void Play(SceneObject from, SceneObject to, Action? onComplete = null)
    {
        (_from, _to) = (from, to);
        // The callback belongs to this showing: Replay passes none, so a repeated drag doesn't
        // call it.
        FingerTutorial hint = Prepare(new DragNDrop(from, to, _dragTime)).SetLoops(1);
        if (onComplete is not null)
            hint.OnComplete(onComplete);
        hint.Play();
    }

    /// <summary>From each of them in turn.</summary>
    public void Play(SceneObject[] from, SceneObject to, int loopsCount)
    {
        (_fromVariants, _to) = (from, to);
        // Two sources and a loopsCount of 3 give six drags; the array must not be empty.
        Prepare([.. _fromVariants.Select(source => new DragNDrop(source, to, _dragTime))]).SetLoops(loopsCount).Play();
    }

    public void ChangeSortingOrder(int order) => _finger?.ChangeFingerSortingGroup(order);

    private protected override void Replay()
    {
        // With the value 2 nothing repeats by itself.
        if (DragZonesShowABTest.Remote_AB_targets_click != OnlyOnDemand)
            Play(_from!, _to!);
    }
}
