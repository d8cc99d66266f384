/*
 * Shows taps on one thing and remembers the thing and the offset, so that FingerHint can repeat
 * the hint after a quiet time. Subclasses choose the kind of tap through MakeTap.
 */
using System.Numerics;
using Leaflock.Game.Kelmo_Tutorials;

namespace Leaflock.Game;

/// <summary>Shows where to tap.</summary>
public abstract class FingerClickHint : FingerHint
{
    private SceneObject? _pos;
    private Vector3 _delta;
    private int _targetSorting;
    private bool _overrideSorting;

    private protected override bool CanReplay => _pos.IsAlive();

    private protected override SceneObject? Start => _pos;

    private protected override SceneObject? Goal => _pos;

    public void SetOverrideSorting(int sorting)
    {
        _targetSorting = sorting;
        // Reaches the hand at the next Play, once Prepare has made a tutorial.
        _overrideSorting = true;
    }

    public void Play(SceneObject pos) => Play(pos, Vector2.Zero);

    public void Play(SceneObject pos, Vector2 delta, int times = 1)
    {
        _pos = pos;
        _delta = new Vector3(delta, 0);
        // Must be at least one tap, as the tutorial needs a first step.
        FingerTutorial hint = Prepare([.. Enumerable.Range(0, times).Select(_ => MakeTap(pos, delta))]).SetLoops(1);
        if (_overrideSorting)
            hint.ChangeFingerSortingGroup(_targetSorting);
        hint.Play();
    }

    private protected abstract TutorialPrimitiveBase MakeTap(SceneObject target, Vector2 delta);

    /// <summary>
    /// The default for times applies, so a repeat shows one tap.
    /// </summary>
    private protected override void Replay() => Play(_pos!, new Vector2(_delta.X, _delta.Y));
}
