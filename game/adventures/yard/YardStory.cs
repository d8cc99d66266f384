/*
 * Runs the steps of a story in the order of the array. For each, IeStory shows a thought, calls
 * Begin, asks Hint once a frame until IsDone, then calls End and lets the boys cheer before the
 * next. Hint watches the step's Done count and the finger, and points out the step's way by star
 * and later by hand.
 */
using System.Collections;
using System.Numerics;
using Leaflock.Game.Oru_Tessal;

namespace Leaflock.Game.Yard;

/// <summary>
/// The boys build a raft, one piece of work after the other. A thought shows what comes next; whoever does nothing is shown
/// where by a star, and how by a hand.
/// </summary>
public sealed class YardStory : Component
{
    private const float Thinking = 0.5f, Cheering = 1.1f, StarAfter = 2.5f, HandAfter = 7, HandAfterTry = 4, StarSize = 1.1f, StarTime = 0.35f;

    /// <summary>What it points to is still to be seen.</summary>
    private static readonly Vector2 _besideIt = new(0.4f, 0.4f);

    internal YardStep[] _steps = [];
    internal CloudMessage _cloud = null!;
    internal StarTip _star = null!;
    internal PuzzleHinter _hand = null!;
    internal ReactionCharacter[] _boys = [];
    private readonly List<Vector2> _way = [];
    private readonly HintTimer _timer = new();
    /// <summary>
    /// _next counts the stars shown since the last touch and picks the next point; _done is the
    /// progress last seen, by which Hint notices more.
    /// </summary>
    private int _next, _done;
    private bool _hasTried;
    private Routine? _cheer;

    public YardStep? Current { get; private set; }

    protected override void OnInitialized() => Owner.Add(_timer);

    protected override void OnFirstFrame() => Run(IeStory());

    private IEnumerator IeStory()
    {
        yield return Wait.Seconds(Thinking);
        foreach (YardStep step in _steps)
        {
            AudioController.PlaySound("SFX_cloud_show");
            _cloud.Show(step._thought, Thinking);
            step.Begin();
            (Current, _next, _done, _hasTried) = (step, 0, 0, false);
            _timer.Restart();
            while (!step.IsDone)
            {
                Hint(step);
                yield return null;
            }

            Current = null;
            _hand.HideHint();
            _cloud.Hide(Thinking / 2);
            step.End();
            // A cheer from the step before may still be running, and two at once would both move
            // the boys.
            Stop(_cheer);
            _cheer = Run(ReactionCharacter.IeReact(_boys, true));
            yield return Wait.Seconds(Cheering);
        }
    }

    private void Hint(YardStep step)
    {
        // Any progress puts the hints off, even if the finger never rests.
        if (step.Done != _done)
        {
            _done = step.Done;
            _timer.Restart();
        }

        // Whoever touches needs no hint now; the star begins again at the first point, and from
        // here on the hand comes sooner.
        if (Stage.Current.Input.MouseHeld)
        {
            (_next, _hasTried) = (0, true);
            _hand.HideHint();
            return;
        }

        // Each star waits 0.7 seconds longer than the one before: 2.5, 3.2, 3.9 and so on, counted
        // from the timer's last restart. While the hand shows, no star comes.
        if (_hand.isHint || !_timer.IsTime(StarAfter + _next * 2 * StarTime))
            return;

        _way.Clear();
        step.ShowWay(_way);
        // A step may have nothing to show yet, as PhotoStep before its button is there. It also
        // keeps the remainder below from dividing by zero.
        if (_way.Count == 0)
            return;

        _star.PointTo(_way[_next % _way.Count] + _besideIt, StarSize, StarTime);
        _next++;
        // Checked only along with a star, so without a touch the hand comes with the eighth, at
        // about 7.4 seconds, and after a try with the fourth, at about 4.6.
        if (_timer.IsTime(_hasTried ? HandAfterTry : HandAfter))
            _hand.CallHint(_way);
    }
}
