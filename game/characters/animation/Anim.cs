namespace Leaflock.Game;

/// <summary>Makes a person do one thing. Made for one use; it knows no person, only the animator that it is given.</summary>
public abstract class Anim
{
    protected const string Action = "Action", ActionLoop = "ActionLoop";
    protected const string ActionLoopIndex = "ActionLoopIndex", ActionTriggerIndex = "ActionTriggerIndex";

    /// <summary>Starts it, and answers how many seconds to wait for it; 0 when it doesn't know.</summary>
    public abstract float Play(Animator animator);

    /// <summary>Called before the person's next command.</summary>
    public virtual void Cancel() { }

    /// <summary>Seconds that one round of what the person does now takes.</summary>
    protected static float CurrentLength(Animator animator) => (animator.Graph as PersonGraph)?.Length ?? 0;
}
