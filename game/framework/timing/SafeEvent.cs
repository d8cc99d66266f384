/*
 * Keeps listeners in a doubly linked list whose nodes carry a removed flag, so that the list can
 * change while Invoke walks it. Operators + and - change the event in place and return it; + makes
 * one when the field is still null, so an event may be null before its first listener and merely
 * empty after its last. The bool conversion covers both. Listeners are told through Call, which
 * logs a failure and answers false.
 */
using System.Reflection;

namespace Leaflock.Game;

/// <summary>
/// An event that one faulty listener can't stop: it is logged and dropped. Nobody is listed twice. A listener may remove
/// itself or others while they are told.
/// </summary>
public sealed class SafeEvent<T> where T : class
{
    private Node? _first;
    private Node? _last;

    public SafeEvent()
    {
        // The class constraint lets other types through, so the kind is checked when the event is
        // made.
        if (!typeof(Delegate).IsAssignableFrom(typeof(T)))
            throw new ArgumentException("Supported Delegate types only.");
    }

    public SafeEvent(T? handler) : this()
    {
        if (handler is not null)
            Add(handler);
    }

    public int Count { get; private set; }

    public static implicit operator SafeEvent<T>(T? handler) => new(handler);

    public static implicit operator bool(SafeEvent<T>? e) => e is { Count: > 0 };

    public static SafeEvent<T>? operator +(SafeEvent<T>? e, T? handler)
    {
        if (handler is null)
            return e;

        e ??= new SafeEvent<T>();
        if (e.Find(handler) is null)
            e.Add(handler);
        return e;
    }

    public static SafeEvent<T>? operator -(SafeEvent<T>? e, T? handler)
    {
        if (e is not null && handler is not null && e.Find(handler) is { } node)
            e.Remove(node);
        return e;
    }

    /// <summary>Tells every listener in order.</summary>
    public void Invoke(Action<T> call)
    {
        for (Node? node = _first, next; node is not null; node = next)
        {
            // Read before the call: who joins while the last one is being told waits for the next
            // round.
            next = node.Next;
            // A listener may have removed itself before it failed. Removing it twice would lower
            // Count twice.
            if (!Call(call, node.Handler, "SafeEvent remove with TargetInvocationException: ") && !node.IsRemoved)
                Remove(node);

            // What was removed meanwhile still knows who came after it.
            while (next is { IsRemoved: true })
                next = next.Next;
        }
    }

    /// <summary>Tells every listener once and forgets them. Who joins meanwhile stays for the next time.</summary>
    public void InvokeAndClear(Action<T> call)
    {
        if (Count == 0)
            return;

        Node? node = _first;
        // Detached before the first call, so that joiners start a new list and a nested raise
        // doesn't tell these again.
        _first = _last = null;
        Count = 0;
        for (; node is not null; node = node.Next)
            if (!node.IsRemoved)
                Call(call, node.Handler, "SafeEvent TargetInvocationException: ");
    }

    public void Clear()
    {
        // Marks them for an Invoke that is still going: it skips marked nodes and so comes to its
        // end.
        for (Node? node = _first; node is not null; node = node.Next)
            node.IsRemoved = true;
        _first = _last = null;
        Count = 0;
    }

    public LinkedList<T> CopyToList() => new(GetInvocationList());

    public T[] GetInvocationList()
    {
        // Count must match the chain exactly, or this array would overrun or keep empty places.
        T[] all = new T[Count];
        int at = 0;
        for (Node? node = _first; node is not null; node = node.Next)
            all[at++] = node.Handler;
        return all;
    }

    private static bool Call(Action<T> call, T handler, string plain)
    {
        try
        {
            call(handler);
            return true;
        }
        catch (TargetInvocationException error) when (error.InnerException is null)
        {
            Log.Write(plain + error.Message);
        }
        catch (Exception error)
        {
            // Reflection wraps what the target threw, so the inner exception is the one worth
            // logging.
            Utils.LogException((error as TargetInvocationException)?.InnerException ?? error, "SafeEvent");
        }

        return false;
    }

    private Node? Find(T handler)
    {
        // Delegates are equal by target and method, so a newly made one finds its older twin.
        for (Node? node = _first; node is not null; node = node.Next)
            if (node.Handler.Equals(handler))
                return node;
        return null;
    }

    /// <summary>
    /// Doesn't look for a twin; operator + does that first.
    /// </summary>
    private void Add(T handler)
    {
        Node node = new(handler) { Before = _last };
        if (_last is null)
            _first = node;
        else
            _last.Next = node;
        _last = node;
        Count++;
    }

    private void Remove(Node node)
    {
        if (node.Before is null)
            _first = node.Next;
        else
            node.Before.Next = node.Next;
        if (node.Next is null)
            _last = node.Before;
        else
            node.Next.Before = node.Before;
        // Its own links stay, since Invoke may still follow them.
        node.IsRemoved = true;
        Count--;
    }

    private sealed class Node(T handler)
    {
        public T Handler { get; } = handler;
        public Node? Before { get; set; }
        public Node? Next { get; set; }
        public bool IsRemoved { get; set; }
    }
}

/// <summary>Raising the usual kinds by their arguments.</summary>
public static class SafeEventExtensions
{
    /// <summary>
    /// The event must not be null here, though a field that nobody joined may be.
    /// </summary>
    public static void Invoke(this SafeEvent<Action> e) => e.Invoke(static h => h());

    public static void Invoke<A>(this SafeEvent<Action<A>> e, A a) => e.Invoke(h => h(a));

    public static void Invoke<A, B>(this SafeEvent<Action<A, B>> e, A a, B b) => e.Invoke(h => h(a, b));

    public static void InvokeAndClear(this SafeEvent<Action> e) => e.InvokeAndClear(static h => h());

    public static void InvokeAndClear<A>(this SafeEvent<Action<A>> e, A a) => e.InvokeAndClear(h => h(a));
}
