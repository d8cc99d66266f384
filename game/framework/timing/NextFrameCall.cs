namespace Leaflock.Game;

/// <summary>
/// Actions for the game thread, run once a frame in the order in which they came. Any thread may add one. What they add
/// themselves waits for the next frame.
/// </summary>
public class NextFrameCall : AgentObject<NextFrameCall>
{
    private const string debugModePref = "Editor.Nextframe.debugmode";
    private const int Capacity = 8;
    private static readonly Lock _lock = new(); // re-entrant: Contains is asked under it too
    private static readonly Action _flush = Prefs.Flush;
    private static List<Action>? queue;
    private static List<Action>? buffer;
    private static volatile bool pending;
    private static bool debugMode;

    public static void Add(Action? action)
    {
        if (!IsValid(action))
            return;

        lock (_lock)
            Append(action!);
        EnsureAgent();
    }

    public static void AddOneTimeCall(Action? action)
    {
        if (!IsValid(action))
            return;

        lock (_lock)
        {
            if (Contains(action!))
                return;
            Append(action!);
            EnsureAgent();
        }
    }

    public static bool Contains(Action action)
    {
        lock (_lock)
            return queue?.Contains(action) ?? false;
    }

    /// <summary>However much is written in a frame, the store is flushed once.</summary>
    public static void SavePrefs() => AddOneTimeCall(_flush);

    protected override void OnInitialized()
    {
        base.OnInitialized();
        debugMode = EditorBridge.GetBoolEditorPrefs(debugModePref, false);
    }

    protected override void OnFrame()
    {
        if (!pending)
            return;

        buffer ??= new List<Action>(Capacity);
        lock (_lock)
        {
            if (queue is null or { Count: 0 })
                return;

            buffer.AddRange(queue);
            queue.Clear();
            pending = false;
        }

        for (int i = 0; i < buffer.Count; i++)
        {
            try
            {
                buffer[i]();
            }
            catch (Exception error)
            {
                Utils.LogException(error, "NextFrameCall");
            }
        }

        buffer.Clear();
    }

    private static bool IsValid(Action? action)
    {
        if (action is null)
            Log.Error("NextFrameCall Please remove call to empty Action");
        else if (debugMode)
            Log.Write($"{action.Method.DeclaringType?.Name}.{action.Method.Name}");
        return action is not null;
    }

    private static void Append(Action action)
    {
        (queue ??= new List<Action>(Capacity)).Add(action);
        pending = true;
    }

    private static void EnsureAgent()
    {
        if (Instance is not null)
            return;

        try
        {
            if (!Stage.Current.IsGameThread)
                throw new InvalidOperationException("The queue's agent can only be made on the game thread");
            CheckAgent();
        }
        catch (Exception error)
        {
            Utils.LogException(error, "NextFrameCall");
        }
    }
}

/// <summary>The same queue under the name that some callers know.</summary>
public sealed class ToolMainThreadDispatcher : NextFrameCall
{
    public static void Enqueue(Action action) => Add(action);
}
