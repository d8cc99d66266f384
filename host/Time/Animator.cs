namespace Leaflock.Host;

/// <summary>
/// Numbers, switches and triggers that code sets, and a graph that turns them into motion. Writing to a name the graph
/// doesn't know is remembered and otherwise harmless.
/// </summary>
public sealed class Animator : Component
{
    private readonly Dictionary<int, float> _values = [];
    private readonly HashSet<int> _triggers = [];
    private IAnimatorGraph? _started;

    /// <summary>What moves: a table of states with clips, or the people's graph.</summary>
    public IAnimatorGraph? Graph { get; set; }

    public float Speed { get; set; } = 1;

    /// <summary>Goes on while the game is paused: panels and their buttons.</summary>
    public bool RealTime { get; set; }

    /// <summary>Names on a clip's or motion's time line, as they are passed.</summary>
    public event Action<string>? OnEvent;

    /// <summary>A stable number for a name, for callers who set it often.</summary>
    public static int Hash(string name)
    {
        uint hash = 2166136261;
        foreach (char letter in name)
            hash = (hash ^ letter) * 16777619;
        return (int)hash;
    }

    public bool GetBool(string name) => GetBool(Hash(name));

    public bool GetBool(int hash) => GetFloat(hash) != 0;

    public void SetBool(string name, bool value) => SetBool(Hash(name), value);

    /// <summary>Writing false to a trigger clears it.</summary>
    public void SetBool(int hash, bool value) => _values[hash] = value ? 1 : 0;

    public int GetInt(string name) => GetInt(Hash(name));

    public int GetInt(int hash) => (int)GetFloat(hash);

    public void SetInt(string name, int value) => SetInt(Hash(name), value);

    public void SetInt(int hash, int value) => _values[hash] = value;

    public float GetFloat(string name) => GetFloat(Hash(name));

    public float GetFloat(int hash) => _values.GetValueOrDefault(hash);

    public void SetFloat(string name, float value) => SetFloat(Hash(name), value);

    public void SetFloat(int hash, float value) => _values[hash] = value;

    public void SetTrigger(string name) => SetTrigger(Hash(name));

    public void SetTrigger(int hash)
    {
        _triggers.Add(hash);
        SetBool(hash, true);
    }

    public void ResetTrigger(string name) => SetBool(name, false);

    /// <summary>For graphs: whether a trigger is set; it is cleared by the asking.</summary>
    public bool TakeTrigger(int hash)
    {
        bool isSet = GetBool(hash);
        if (isSet)
            _values[hash] = 0;
        return isSet;
    }

    /// <summary>For graphs, when they have acted on a parameter: a trigger counts once, a switch stays.</summary>
    internal bool Spend(int hash) => _triggers.Contains(hash) && TakeTrigger(hash);

    /// <summary>Enters a state at once.</summary>
    public void Play(string state)
    {
        Begin();
        Graph?.Play(this, state);
    }

    /// <summary>Jumps within what it shows: 0 to 1 of its length.</summary>
    public void Seek(float share)
    {
        Begin();
        Graph?.Seek(share);
    }

    /// <summary>For graphs: passes on what a time line calls.</summary>
    public void Tell(string timeLineEvent) => OnEvent?.Invoke(timeLineEvent);

    protected internal override void OnInitialized() => Begin();

    protected internal override void OnAnimate()
    {
        Begin();
        Graph?.Step(this, (RealTime ? Clock.RealDelta : Clock.Delta) * Speed);
    }

    private void Begin()
    {
        if (_started == Graph)
            return;

        _started = Graph;
        Graph?.Start(this);
    }
}
