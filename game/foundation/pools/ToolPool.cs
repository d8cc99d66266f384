/*
 * Makes copies of a component from templates and hands out those that its condition calls free or
 * busy. The constructor and both InstantiateObjects end in Instantiate, which adds to the copies
 * already there. Nothing is marked when a copy is handed out: GetObject gives the same one again
 * until the condition calls it busy, so the user must change its state first.
 */
namespace Leaflock.Game.ToolIC;

public enum ObjectState { Active = 0, NotActive = 1, All = 2 }

/// <summary>A fixed number of components. Whoever uses it says which of them count as busy.</summary>
public sealed class Pool<T> where T : Component
{
    private readonly List<T> m_Objects = [];
    private ITemplate<T>? _template;
    /// <summary>
    /// Until another condition is set, a copy is busy while its owner and what is above it are
    /// switched on.
    /// </summary>
    private Predicate<T> m_ActiveObjectCondition = static x => x.Owner.IsActive;

    public Pool() { }

    public Pool(ITemplate<T> template, int number = 1, Action<T>? action = null, bool active = false, SceneObject? parent = null) =>
        InstantiateObjects(template, number, action, active, parent);

    /// <summary>Without a template it takes the last one.</summary>
    public Pool<T> InstantiateObjects(ITemplate<T>? template = null, int number = 1, Action<T>? action = null, bool active = true, SceneObject? parent = null)
    {
        // Remembered for later calls without a template. With none so far, the call does nothing.
        _template = template ?? _template;
        return _template is null ? this : Instantiate(_template, number, action, active, parent);
    }

    /// <summary>
    /// These templates aren't remembered, so a later call without one doesn't repeat them.
    /// </summary>
    public Pool<T> InstantiateObjects(IEnumerable<ITemplate<T>> templates, int number = 1, Action<T>? action = null)
    {
        foreach (ITemplate<T> template in templates)
            Instantiate(template, number, action);
        return this;
    }

    public Pool<T> Instantiate(ITemplate<T> template, int number = 1, Action<T>? action = null, bool active = true, SceneObject? parent = null)
    {
        for (int i = 0; i < number; i++)
        {
            T clone = template.Spawn(parent);
            clone.Owner.Active = active;
            // Runs after the copy is switched on or off, so the action has the last word on that.
            action?.Invoke(clone);
            m_Objects.Add(clone);
        }

        return this;
    }

    public Pool<T> SetActiveObjectCondition(Predicate<T> condition)
    {
        m_ActiveObjectCondition = condition;
        return this;
    }

    public T? GetObject(ObjectState state = ObjectState.NotActive) => GetObjects(state)?.FirstOrDefault();

    /// <summary>
    /// Active and NotActive are worked out while the caller walks through them, so adding copies
    /// during the walk throws. All is the list itself, destroyed ones included.
    /// </summary>
    public IEnumerable<T>? GetObjects(ObjectState state = ObjectState.NotActive) => state switch
    {
        ObjectState.All => m_Objects,
        ObjectState.Active => m_Objects.Where(x => x.IsAlive() && m_ActiveObjectCondition(x)),
        ObjectState.NotActive => m_Objects.Where(x => x.IsAlive() && !m_ActiveObjectCondition(x)),
        _ => null,
    };
}
