using System.Collections;

namespace Leaflock.Game.Pallumera.Doable;

/// <summary>One step of a small animation. When it is done, it begins the next one.</summary>
public abstract class DoableNode : Component
{
    internal AwakeType _awakeType = AwakeType.OnEnable;
    internal DoableNode? _next;

    /// <summary>How long it takes, in seconds.</summary>
    internal float _time;

    /// <summary>It has been done to its end.</summary>
    internal bool _wasUsed;
    private bool _isAsked;

    public abstract void Do();

    /// <summary>Stops what runs, here or further down the chain. False when nothing did.</summary>
    public abstract bool Cancel(bool recoursively);

    public virtual void OnComplete()
    {
        _wasUsed = true;
        _next.Alive()?.Do();
    }

    /// <summary>Calls after a time; there is nothing to wait for without an action.</summary>
    public static IEnumerator DelayRoutine(Action? action, float time, bool realtime)
    {
        if (action is null)
            yield break;

        yield return realtime ? Wait.RealSeconds(time) : Wait.Seconds(time);
        action();
    }

    protected override void OnConfigure()
    {
        if (_awakeType == AwakeType.None)
            return;

        // The whole chain, since its nodes are filled in in any order. It may be a ring.
        HashSet<DoableNode> seen = [this];
        for (DoableNode? node = _next; node is not null && seen.Add(node); node = node._next)
            node._awakeType = AwakeType.None;
    }

    protected override void OnEnabled()
    {
        if (_awakeType == AwakeType.OnEnable)
            Do();
    }

    protected override void OnFirstFrame()
    {
        if (_awakeType == AwakeType.Once)
            Do();
    }

    /// <summary>Asks the next ones. In a ring the question ends where it began.</summary>
    protected bool CancelNext(bool recoursively)
    {
        if (!recoursively || _isAsked || !_next.IsAlive())
            return false;

        _isAsked = true;
        bool hasStopped = _next.Cancel(true);
        _isAsked = false;
        return hasStopped;
    }
}
