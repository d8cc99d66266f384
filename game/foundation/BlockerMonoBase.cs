namespace Leaflock.Game;

/// <summary>A component that others may forbid to act. What that means it decides itself.</summary>
public class BlockerMonoBase : Component
{
    private readonly List<BlockerParam> _blockers = [];

    public bool Blocked => _blockers.Count > 0;

    public IReadOnlyList<BlockerParam> Blockers => _blockers;

    public bool IsBlocked() => Blocked;

    /// <summary>An object blocks once, however often it asks.</summary>
    public virtual void AddBlocker(SceneObject? blocker, string debugReason)
    {
        if (Find(blocker) < 0)
            _blockers.Add(new BlockerParam(blocker, debugReason));
    }

    public virtual void RemoveBlocker(SceneObject? blocker, string reason = "")
    {
        if (Find(blocker) is var at and >= 0)
            _blockers.RemoveAt(at);
    }

    private int Find(SceneObject? blocker)
    {
        // Destroyed ones count as none: whoever outlives the blocker can still unblock.
        for (int i = 0; i < _blockers.Count; i++)
            if (_blockers[i].goBlocker.Alive() == blocker.Alive())
                return i;
        return -1;
    }
}
