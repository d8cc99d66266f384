/*
 * Polls a shared list of watched keys each frame and raises one static event for those pressed.
 * The agent is created by the first subscription and enabled only as needed: it is switched off
 * when the last handler or the last key goes, and on again when one returns. Keys and handlers are
 * static and independent of the agent's life.
 */
namespace Leaflock.Game;

/// <summary>Tells of watched keys that go down, above all Escape. Silent while the scene changes.</summary>
public sealed class KeyListener : AgentObject<KeyListener>
{
    private static SafeEvent<Action<Key>>? on_key_pressed;
    private static LinkedList<Key>? keys_to_check;

    public static event Action<Key> OnKeyPressed
    {
        add
        {
            CheckAgent();
            on_key_pressed += value;
            // A new agent disables itself if it starts before any handler is stored, and an old
            // one may have been switched off, so it is enabled here.
            if (Instance is { } agent)
                agent.Enabled = true;
        }
        remove
        {
            on_key_pressed -= value;
            if (!on_key_pressed && Instance is { } agent)
                agent.Enabled = false;
        }
    }

    private static LinkedList<Key> Keys => keys_to_check ??= new LinkedList<Key>([Key.Escape]);

    public static void AddKey(Key key, Action<Key>? handler = null)
    {
        if (Keys.Count == 0 && Instance is { } agent && (handler is not null || on_key_pressed))
            agent.Enabled = true;
        // A key listed twice would raise the event twice for one press.
        if (!Keys.Contains(key))
            Keys.AddLast(key);
        // The handler joins the common event and hears every watched key, not just this one, so it
        // should check its argument.
        if (handler is not null)
            OnKeyPressed += handler;
    }

    public static void RemoveKey(Key key)
    {
        Keys.Remove(key);
        if (Keys.Count == 0 && Instance is { } agent)
            agent.Enabled = false;
    }

    protected override void OnInitialized()
    {
        base.OnInitialized();
        if (!on_key_pressed)
            Enabled = false;
    }

    protected override void OnFrame()
    {
        if (SceneLoaderBase.IsLoadingLevel())
            return;

        for (LinkedListNode<Key>? node = Keys.First, next; node is not null; node = next)
        {
            // Taken before the handlers run: one of them may remove this key, and a removed node
            // no longer leads to the next.
            next = node.Next;
            if (Stage.Current.Input.Pressed(node.Value))
                on_key_pressed?.Invoke(node.Value);
        }
    }
}
