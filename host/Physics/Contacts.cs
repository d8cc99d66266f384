namespace Leaflock.Host;

/// <summary>
/// Tells objects of the triggers they enter, stay in and leave. Counted here rather than by the solver, which never lets
/// two things meet that it doesn't push itself.
/// </summary>
internal sealed class Contacts(Physics physics)
{
    private readonly Dictionary<(int, int), Contact> _contacts = [];
    private readonly List<(int, int)> _ended = [];
    private readonly List<(Collider A, Collider B, Action<Component, Collider> Hook)> _news = [];
    private int _step;

    public void Step()
    {
        if (physics.Bodies.Count == 0 && _contacts.Count == 0)
            return;

        _step++;
        foreach (Collider mover in physics.Colliders)
            if (!mover.IsDestroyed && mover.MovedBy(physics.Grouping) is not null)
                Meet(mover);
        Leave();
        Tell();
    }

    /// <summary>Tells both colliders' objects, and the bodies that carry them.</summary>
    public static void Tell(Collider a, Collider b, Action<Component, Collider> hook)
    {
        Tell(a.Owner, b, hook);
        if (a.Body is { } body && body.Owner != a.Owner)
            Tell(body.Owner, b, hook);
    }

    private void Meet(Collider mover)
    {
        Body body = mover.MovedBy(physics.Grouping)!;
        Rect bounds = mover.Bounds;
        foreach (Collider other in physics.Colliders)
        {
            if (!(mover.IsTrigger || other.IsTrigger) || !bounds.Overlaps(other.Bounds) || other.IsDestroyed)
                continue;

            // Two movers meet once, not once from each side.
            Body? otherBody = other.MovedBy(physics.Grouping);
            if (otherBody == body || otherBody is not null && other.Creation < mover.Creation)
                continue;
            if (physics.Collide(mover, other) && Outlines.Touch(mover, other))
                Note(mover, other);
        }
    }

    private void Note(Collider a, Collider b)
    {
        (int, int) key = a.Creation < b.Creation ? (a.Creation, b.Creation) : (b.Creation, a.Creation);
        bool isOld = _contacts.ContainsKey(key);
        _contacts[key] = new Contact(a, b, _step);
        Announce(a, b, isOld ? static (c, other) => c.OnTriggerStay(other) : static (c, other) => c.OnTriggerEnter(other));
    }

    private void Leave()
    {
        foreach (((int, int) key, Contact contact) in _contacts)
        {
            if (contact.Step == _step)
                continue;

            _ended.Add(key);
            Announce(contact.A, contact.B, static (c, other) => c.OnTriggerExit(other));
        }

        foreach ((int, int) key in _ended)
            _contacts.Remove(key);
        _ended.Clear();
    }

    private void Announce(Collider a, Collider b, Action<Component, Collider> hook)
    {
        _news.Add((a, b, hook));
        _news.Add((b, a, hook));
    }

    private void Tell()
    {
        // Only now: whoever is told may move, switch off or destroy what was just being looked through.
        for (int i = 0; i < _news.Count; i++)
            Tell(_news[i].A, _news[i].B, _news[i].Hook);
        _news.Clear();
    }

    private static void Tell(SceneObject told, Collider other, Action<Component, Collider> hook)
    {
        for (int i = 0; i < told.Components.Count; i++)
        {
            Component component = told.Components[i];
            if (component is { IsRunning: true, IsDestroyed: false })
                Life.Call(component, other, hook);
        }
    }

    private readonly record struct Contact(Collider A, Collider B, int Step);
}
