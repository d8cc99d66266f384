namespace Leaflock.Host;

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

    /// <summary>0 to 1 within the state's motion; whoever always begins at the beginning stays there.</summary>
    void Seek(float share) { }
}
