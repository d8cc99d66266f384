/*
 * Plays one state's motion at a time and picks the next state by the list of changes. Start must
 * come first, as it builds the players that Enter and Show index by state. Each Step moves the
 * time on, shows the pose, tells the events passed and then takes at most one change.
 */
namespace Leaflock.Host;

/// <summary>Furniture's graph: states with a motion each, and the changes between them. The first state is the start.</summary>
public sealed class StateTable(Motion[] states, params Change[] changes) : IAnimatorGraph
{
    private readonly int[] _parameters = [.. changes.Select(static c => c.Parameter is { } name ? Animator.Hash(name) : 0)];
    private TrackPlayer[][] _players = [];
    private int _state;
    private float _time;
    private bool _isAtRest;

    public Motion[] States { get; } = states;
    public Change[] Changes { get; } = changes;
    public string State => States[_state].Name;
    public float Progress => States[_state].Length > 0 ? _time / States[_state].Length : 1;

    public void Start(Animator animator)
    {
        // Players for all states are made before the first is entered, so they remember the same
        // untouched pose.
        _players = [.. States.Select(motion => motion.Tracks.Select(track => new TrackPlayer(track, animator.Owner)).ToArray())];
        Enter(0);
    }

    public void Step(Animator animator, float seconds)
    {
        Move(animator, seconds);
        // The order of the list decides: the first change that is due wins. Only that one spends
        // its trigger; others stay set for later steps.
        for (int i = 0; i < Changes.Length; i++)
        {
            if (!IsDue(animator, i))
                continue;

            animator.Spend(_parameters[i]);
            Enter(IndexOf(Changes[i].To));
            return;
        }
    }

    public void Play(Animator animator, string state)
    {
        int at = IndexOf(state);
        if (at < 0)
            Log.Error($"Animator of {animator.Owner.Name} has no state {state}", animator);
        else
            Enter(at);
    }

    /// <summary>
    /// Wakes a motion that was at rest. Events before the new time aren't told, as Move looks only
    /// from there on.
    /// </summary>
    public void Seek(float share)
    {
        (_time, _isAtRest) = (share * States[_state].Length, false);
        Show(_time);
    }

    private int IndexOf(string state) => Array.FindIndex(States, s => s.Name == state);

    private void Enter(int state)
    {
        // An unknown name comes as -1 and leads to the first state.
        _state = Math.Max(0, state);
        _time = 0;
        _isAtRest = false;
        Show(0);
    }

    private void Move(Animator animator, float seconds)
    {
        // At its end a motion lets go: the game may move the thing on by itself.
        if (_isAtRest)
            return;

        Motion motion = States[_state];
        float before = _time;
        _time += seconds;
        // The step that reaches the end still shows the last pose, since Place caps the time at
        // Length; only later steps leave the thing alone.
        _isAtRest = !motion.Loop && _time >= motion.Length;
        Show(Place(_time));

        // A listener may enter another state, whose events are to come in their own time.
        int state = _state;
        for (int i = 0; i < motion.Events.Length && state == _state; i++)
            if (IsPassed(motion, motion.Events[i].Time, before))
                animator.Tell(motion.Events[i].Event);
    }

    private void Show(float time)
    {
        foreach (TrackPlayer player in _players[_state])
            player.Show(time);
    }

    private float Place(float time)
    {
        Motion motion = States[_state];
        return motion.Loop && motion.Length > 0 ? time % motion.Length : Math.Min(time, motion.Length);
    }

    private bool IsPassed(Motion motion, float at, float before)
    {
        // Shifts the event to its first round not before the last step: with length 2, an event at
        // 0.5 and before at 2.3, it becomes 2.5.
        if (motion.Loop && motion.Length > 0)
            at += MathF.Ceiling((before - at) / motion.Length) * motion.Length;
        // The time just reached is left to the next step, so no event comes twice. At rest there
        // is no next step, so an event right at the end is told now.
        return at >= before && at < _time || _isAtRest && at >= before;
    }

    private bool IsDue(Animator animator, int index)
    {
        Change change = Changes[index];
        // Any skips the state it leads to, or it would enter that one anew in every step.
        if (change.From != State && (change.From != Change.Any || change.To == State))
            return false;
        if (change.Parameter is null)
            return Progress >= 1;

        float value = animator.GetFloat(_parameters[index]);
        return change.Above ? value > change.Value : value == change.Value;
    }
}
