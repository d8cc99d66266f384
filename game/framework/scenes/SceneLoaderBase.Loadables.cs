/*
 * Keeps a shared list of unfinished work and runs it off during a change of scene. AddLoadable
 * fills the list, LoadResourcesAction gives a LoadResources enumerator if something in it is still
 * undone, and whoever runs that enumerator gets, step by step, an inner coroutine for the first
 * undone entry. The list is static and may change between steps, so each step searches it from the
 * start. Progress goes out through ChangeLoadProgress, the download text through FrameworkHooks.
 */
using System.Collections;

namespace Leaflock.Game;

// The work that the next change of scene waits for.
public abstract partial class SceneLoaderBase
{
    private static LinkedList<ILoadable>? loaddable_list;

    private static LinkedList<ILoadable> Loadables => loaddable_list ??= [];

    public static void AddLoadable(ILoadable? loadable)
    {
        if (loadable is { isDone: false })
            Loadables.AddLast(loadable);
    }

    public static void RemoveLoadable(ILoadable? loadable)
    {
        // Removal goes by identifier, so all entries that share it leave, not just this object.
        if (loadable is { isDone: false })
            RemoveLoadable(loadable.identifier);
    }

    public static void RemoveLoadable(string? identifier)
    {
        if (string.IsNullOrEmpty(identifier))
            return;

        foreach (ILoadable loadable in Loadables.Where(l => l.identifier == identifier).ToList())
        {
            try
            {
                loadable.Dispose();
            }
            catch (Exception error)
            {
                KelmoDebug.SceneLoader.Exception("Loadable", error);
            }

            Loadables.Remove(loadable);
        }
    }

    public static bool IsResourcesAreWaiting()
    {
        foreach (ILoadable loadable in Loadables)
            if (!loadable.isDone)
                return true;

        // Asking has a side effect: once all entries are done, they are dropped from the list
        // here.
        Loadables.Clear();
        return false;
    }

    public static IEnumerator? LoadResourcesAction()
    {
        if (IsResourcesAreWaiting())
            return new LoadResources();

        KelmoDebug.SceneLoader.Log("Not found waiting respurces for target scene");
        return null;
    }

    public static T? FindLoadable<T>() => Loadables.OfType<T>().FirstOrDefault();

    /// <summary>Does the waiting work one after another and tells how far it is.</summary>
    public sealed class LoadResources : IEnumerator
    {
        private readonly string loading_message;
        private float load_percent;
        private bool service_mes;
        private bool continueLoad = true;
        private float done_percent;

        public LoadResources()
        {
            loading_message = FrameworkHooks.IsRussian()
                ? " Пожалуйста, подождите, скачивается обновление."
                : " Please wait, the update is downloading.";
            KelmoDebug.SceneLoader.Log($"Load resources for scene count: {Loadables.Count}");
        }

        public object? Current { get; private set; }

        public bool MoveNext()
        {
            Current = null;
            // The step before found all entries done. The end therefore takes two calls: one
            // returns true with Current null, the next cleans up and returns false.
            if (!continueLoad)
            {
                HandleMessage("");
                Loadables.Clear();
                KelmoDebug.SceneLoader.Log("Load resources for scene done!");
                return false;
            }

            int position = 0;
            foreach (ILoadable loadable in Loadables)
            {
                continueLoad = false;
                if (!loadable.isDone)
                {
                    continueLoad = true;
                    // The share of finished entries ahead of this one: with four entries and the
                    // first two done it is 2 / 4 = 0.5.
                    done_percent = position / (float)Loadables.Count;
                    Current = IeLoad(loadable);
                    return true;
                }

                position++;
            }

            if (Loadables.Count > 0)
                return true;

            // The last one was taken back while its message was on the screen.
            HandleMessage("");
            return false;
        }

        public void Reset() { }

        private IEnumerator IeLoad(ILoadable loadable)
        {
            KelmoDebug.SceneLoader.Log("Load resources for scene: " + loadable.identifier);
            // Nested enumerators run on this stack instead of being yielded, so an exception in an
            // inner one is caught here too.
            Stack<IEnumerator> steps = new(5);
            if (loadable.GetEnumerator() is { } work)
                steps.Push(work);

            while (steps.TryPeek(out IEnumerator? top))
            {
                bool goesOn = false;
                // The result is kept in goesOn because C# allows no yield return inside a try with
                // a catch. After a throw it stays false, so the failing step is popped and its
                // parent, if any, goes on.
                try
                {
                    goesOn = top.MoveNext();
                }
                catch (Exception error)
                {
                    KelmoDebug.SceneLoader.Exception("Loadable", error);

                    // Else the list would ask the same failing work again and again.
                    if (steps.Count == 1 && !loadable.isDone)
                        loadable.Dispose();
                }

                if (!goesOn)
                {
                    steps.Pop();
                    continue;
                }

                UpdateLoadPercent(loadable.progress);
                if (top.Current is IEnumerator inner)
                {
                    steps.Push(inner);
                    continue;
                }

                yield return top.Current;
                HandleMessage(loadable.GetProgressBytesString());
            }

            yield return Wait.EndOfFrame;
        }

        private void UpdateLoadPercent(float progress)
        {
            // Each entry owns an equal part: the third of four at half its progress gives 0.5 +
            // 0.5 / 4 = 0.625. Max guards the division, as RemoveLoadable can empty the list while
            // this runs.
            float goal = done_percent + progress / Math.Max(1, Loadables.Count);
            load_percent = Utils.MoveTowards(load_percent, goal, Stage.Current.Clock.Delta);
            ChangeLoadProgress(load_percent);
        }

        private void HandleMessage(string? progressBytes)
        {
            bool shows = !string.IsNullOrEmpty(progressBytes);
            // After a shown message a single null is sent to take it away; if none was shown,
            // empty texts send nothing.
            if (shows || service_mes)
                FrameworkHooks.ShowServiceMessage(shows ? progressBytes + loading_message : null);
            service_mes = shows;
        }
    }
}
