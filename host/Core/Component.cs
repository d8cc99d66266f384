using System.Collections;

namespace Leaflock.Host;

/// <summary>A behaviour of one scene object. The hooks stand in the order in which they are called.</summary>
public abstract class Component : Living
{
    private SceneObject? _owner;
    private bool _enabled = true;

    public SceneObject Owner
    {
        get => _owner ?? throw new InvalidOperationException($"{GetType().Name} belongs to no object yet");
        internal set => _owner = value;
    }

    /// <summary>The component's own switch. Off, it is still created and its routines go on.</summary>
    public bool Enabled
    {
        get => _enabled;
        set
        {
            _enabled = value;
            if (_owner is { IsActive: true } && IsCreated)
                Life.Refresh(this);
        }
    }

    /// <summary>Created, switched on, on an active object, and not destroyed.</summary>
    public bool IsRunning { get; internal set; }

    protected static Clock Clock => Stage.Current.Clock;

    /// <summary>Sorts the created hooks of a scene or template: lower first, a room's bootstrap last.</summary>
    protected internal virtual int CreationOrder => 0;

    internal bool HasOwner => _owner is not null;
    internal bool IsCreated { get; set; }
    internal bool HadFirstFrame { get; set; }
    internal int Listed { get; set; }

    /// <summary>As soon as it belongs to an object, also in a bare tree.</summary>
    internal virtual void OnJoined() { }

    /// <summary>Fills what an author needn't type. Runs on every built tree, children first, also on models.</summary>
    protected internal virtual void OnConfigure() { }

    /// <summary>Once, inside "spawn" or at the object's first activation.</summary>
    protected internal virtual void OnInitialized() { }

    protected internal virtual void OnEnabled() { }

    /// <summary>Once, after the spawning code has returned and before anything else reaches the component.</summary>
    protected internal virtual void OnFirstFrame() { }

    protected internal virtual void OnPhysicsStep() { }

    /// <summary>For the host's own walkers, before the game's frame updates.</summary>
    internal virtual void OnWalk() { }

    protected internal virtual void OnFrame() { }

    /// <summary>After routines and tweens: figures and furniture take their pose.</summary>
    protected internal virtual void OnAnimate() { }

    protected internal virtual void OnLateFrame() { }

    /// <summary>The object or one above it got another parent.</summary>
    protected internal virtual void OnParentChanged() { }

    /// <summary>Two colliders of which one is a trigger began to touch; both objects are told.</summary>
    protected internal virtual void OnTriggerEnter(Collider other) { }

    protected internal virtual void OnTriggerStay(Collider other) { }

    protected internal virtual void OnTriggerExit(Collider other) { }

    /// <summary>Two solid colliders began to touch.</summary>
    protected internal virtual void OnCollisionEnter(Collider other) { }

    /// <summary>A visual of this very object came into a camera's picture, or left the last one.</summary>
    protected internal virtual void OnVisible(bool visible) { }

    protected internal virtual void OnApplicationPause(bool paused) { }

    protected internal virtual void OnApplicationFocus(bool focused) { }

    protected internal virtual void OnApplicationQuit() { }

    /// <summary>
    /// Just before it is destroyed, or an object, its own or one above, is switched off or destroyed: who isn't to go along
    /// can still leave. A scene that closes goes without a word.
    /// </summary>
    protected internal virtual void OnLeaving(SceneObject leaving) { }

    protected internal virtual void OnDisabled() { }

    /// <summary>Only for a component that was initialized.</summary>
    protected internal virtual void OnDestroyed() { }

    /// <summary>Starts a routine of this object; its first step runs now. Null on an inactive object.</summary>
    public Routine? Run(IEnumerator steps) => Owner.IsActive && !IsDestroyed ? Owner.Stage!.Routines.Start(this, steps) : null;

    public void Stop(Routine? routine) => routine?.Stop();

    protected void StopAll() => Owner.Stage?.Routines.StopAll(this);

    public void Destroy()
    {
        if (IsDestroyed)
            return;
        if (IsRunning)
            Life.Call(this, Owner, static (c, owner) => c.OnLeaving(owner));

        IsDestroyed = true;
        Owner.Stage?.BuryLater(this);
    }
}
