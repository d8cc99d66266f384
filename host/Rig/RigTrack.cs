/*
 * Plays animations on one layer and blends them while they fade. Start appends an entry, Update
 * moves all entries on and reports events of the newest, and Apply mixes them from oldest to
 * newest over the pose it is given. Once the newest has faded in fully it hides the others, and
 * DropReplaced removes them. An entry without animation fades the layer back to the pose below.
 */
namespace Leaflock.Host;

/// <summary>One layer of motion: the newest animation fades in over those it replaces.</summary>
internal sealed class RigTrack
{
    private const int MostAtOnce = 4;

    private readonly Entry[] _entries = new Entry[MostAtOnce];
    private int _count;

    public RigAnimation? Current => _count == 0 ? null : _entries[_count - 1].Animation;

    public float Time
    {
        get => _count == 0 ? 0 : _entries[_count - 1].Place;
        set
        {
            if (_count > 0)
                _entries[_count - 1].Time = value;
        }
    }

    public float Speed
    {
        set
        {
            if (_count > 0)
                _entries[_count - 1].Speed = value;
        }
    }

    /// <summary>
    /// Uses the raw time, which runs on past the end when not looping; Place is clamped. A track
    /// fading out to nothing counts as ended too.
    /// </summary>
    public bool Ended => Current is not { } animation || (!_entries[_count - 1].Loop && _entries[_count - 1].Time >= animation.Length);

    /// <param name="animation">None lets the track run empty.</param>
    public void Start(RigAnimation? animation, bool loop, float fade, float speed)
    {
        if (animation == null && _count == 0)
            return;

        // When full, the oldest entry is pushed out to make room, even if it is still visible in
        // the mix.
        if (_count == MostAtOnce)
            Array.Copy(_entries, 1, _entries, 0, --_count);

        _entries[_count++] = new Entry { Animation = animation, Loop = loop, FadeLength = fade, Speed = speed };
        if (fade <= 0)
            DropReplaced();
    }

    public void Update(float seconds, Action<string>? heard)
    {
        if (_count == 0)
            return;

        for (int i = 0; i < _count - 1; i++)
            _entries[i].Step(seconds);

        ref Entry newest = ref _entries[_count - 1];
        RigAnimation? animation = newest.Animation;
        // Kept in locals because Step may wrap the time and DropReplaced moves the entry to
        // another slot.
        float before = newest.Time;
        bool loop = newest.Loop;
        newest.Step(seconds);
        // Not wrapped, so that Tell can see how far a step went past the loop's end.
        float after = before + (seconds * newest.Speed);
        if (newest.Share >= 1)
            DropReplaced();

        // Last of all: a listener may start another animation on this very track.
        if (animation != null && heard != null && after > before)
            Tell(animation, before, after, loop, heard);
    }

    /// <summary>Lays this track over the pose made by those below it.</summary>
    public void Apply(RigPose[] pose, RigPose[] below, RigPose[] next, bool away)
    {
        if (_count == 0)
            return;

        pose.CopyTo(below, 0);
        for (int i = 0; i < _count; i++)
        {
            ref Entry entry = ref _entries[i];
            // Each entry starts from the pose below, so bones that its animation has no channel
            // for return there instead of keeping an older entry's turn.
            below.CopyTo(next, 0);
            if (entry.Animation is { } animation)
            {
                foreach (RigChannel channel in away ? animation.Away : animation.Channels)
                    next[channel.Bone] = RigPose.At(channel, entry.Place);
            }

            float share = entry.Share;
            // With shares of 1 and 0.25, the older entry keeps three quarters. The two spare
            // arrays must be at least as long as the pose.
            for (int bone = 0; bone < pose.Length; bone++)
                pose[bone] = share >= 1 ? next[bone] : RigPose.Mix(pose[bone], next[bone], share);
        }
    }

    private static void Tell(RigAnimation animation, float before, float after, bool loop, Action<string> heard)
    {
        for (float lap = 0; lap < after; lap += animation.Length)
        {
            foreach (RigEvent call in animation.Events)
            {
                // The start counts and the end doesn't, so an event on the border of two updates
                // is told once. With length 2, going from 1.8 to 2.3, an event at 0.1 is found in
                // the second lap as 2.1.
                if (before <= call.Time + lap && call.Time + lap < after)
                    heard(call.Name);
            }

            if (!loop)
                return;
        }
    }

    private void DropReplaced()
    {
        // Loses nothing visible, as it is called only when the newest has its full share.
        _entries[0] = _entries[_count - 1];
        _count = _entries[0].Animation == null ? 0 : 1;
    }

    private struct Entry
    {
        public RigAnimation? Animation;
        public bool Loop;
        public float Time, Fade, FadeLength, Speed;

        public readonly float Share => FadeLength <= 0 ? 1 : Math.Min(1, Fade / FadeLength);

        public readonly float Place => Animation == null ? 0 : Math.Clamp(Time, 0, Animation.Length);

        public void Step(float seconds)
        {
            // Fading runs in plain seconds, whatever the animation's speed.
            Fade += seconds;
            Time += seconds * Speed;
            // Floor also brings back negative times when playing backwards: with length 2, 2.3
            // becomes 0.3 and -0.5 becomes 1.5.
            if (Loop && Animation != null && (Time >= Animation.Length || Time < 0))
                Time -= MathF.Floor(Time / Animation.Length) * Animation.Length;
        }
    }
}
