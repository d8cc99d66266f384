namespace Leaflock.Host;

/// <summary>
/// Numbers, switches and triggers that code sets, and a graph that turns them into motion. Writing to a name the graph
/// doesn't know is remembered and otherwise harmless.
/// </summary>
public sealed class Animator : Component
{
    /// <summary>What moves: a table of states with clips, or the people's graph.</summary>
    public IAnimatorGraph? Graph { get; set; }

    public float Speed { get; set; } = 1;

    /// <summary>Names on a clip's or motion's time line, as they are passed.</summary>
    public event Action<string>? OnEvent;

    /// <summary>A stable number for a name, for callers who set it often.</summary>
    public static int Hash(string name) => throw new NotImplementedException();

    public bool GetBool(string name) => throw new NotImplementedException();

    public void SetBool(string name, bool value) => SetBool(Hash(name), value);

    /// <summary>Writing false to a trigger clears it.</summary>
    public void SetBool(int hash, bool value) => throw new NotImplementedException();

    public int GetInt(string name) => throw new NotImplementedException();

    public void SetInt(string name, int value) => SetInt(Hash(name), value);

    public void SetInt(int hash, int value) => throw new NotImplementedException();

    public float GetFloat(string name) => throw new NotImplementedException();

    public void SetFloat(string name, float value) => SetFloat(Hash(name), value);

    public void SetFloat(int hash, float value) => throw new NotImplementedException();

    public void SetTrigger(string name) => SetTrigger(Hash(name));

    public void SetTrigger(int hash) => throw new NotImplementedException();

    public void ResetTrigger(string name) => throw new NotImplementedException();

    /// <summary>For graphs: whether a trigger is set; it is cleared by the asking.</summary>
    public bool TakeTrigger(int hash) => throw new NotImplementedException();

    /// <summary>Enters a state at once.</summary>
    public void Play(string state) => Graph?.Play(this, state);

    internal void Tell(string timeLineEvent) => OnEvent?.Invoke(timeLineEvent);
}

/// <summary>Each animator has a graph object of its own: it holds the running state.</summary>
public interface IAnimatorGraph
{
    /// <summary>The state that is shown (or entered), by name.</summary>
    string State { get; }

    /// <summary>0 to 1 within the state's motion; beyond 1 for further rounds.</summary>
    float Progress { get; }

    void Start(Animator animator);

    /// <summary>Once a frame, after routines and tweens.</summary>
    void Step(Animator animator, float seconds);

    /// <summary>Enters a state at once.</summary>
    void Play(Animator animator, string state);
}
