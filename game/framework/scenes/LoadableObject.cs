using System.Collections;

namespace Leaflock.Game;

/// <summary>The usual loadable. It can start by itself, wait for the next scene change, or belong to certain scenes.</summary>
public abstract class LoadableObject(string identifier) : ILoadable, ISceneOffer
{
    public const byte modeNotLoad = 0;
    public const byte modeLoadAsync = 1;
    public const byte modeLoadForNextScene = 2;

    /// <summary>Seconds without a sign of the server; then nobody is kept behind the loading picture any longer.</summary>
    private protected const float LongestSilence = 10;

    private static readonly string[] Units = ["b", "Kb", "Mb", "Gb"];

    private protected bool loadPrepared;
    private ICollection<string>? dependent_scenes;

    /// <summary>Grows with each start, so that one that was overtaken can tell.</summary>
    private protected int starts;
    protected long content_length;

    public virtual string identifier { get; } = identifier;
    public virtual bool isDone { get; protected set; }
    public byte loadMode { get; private set; }
    public abstract float progress { get; }
    public virtual int priority => 40;
    public virtual bool type => false;

    public static IEnumerator WaitUntilDone(ILoadable loadable)
    {
        while (!loadable.isDone)
            yield return null;
    }

    /// <summary>"1.5/3.25 Mb"</summary>
    public static string BytesToString(double current, double total)
    {
        int exponent = total < 1 ? 0 : Math.Max(0, (int)Math.Floor(Math.Log(total, 1024)));
        double unit = Math.Pow(1024, exponent);
        string name = exponent < Units.Length ? Units[exponent] : Units[0];
        return $"{Math.Round(current / unit, 2)}/{Math.Round(total / unit, 2)} {name}";
    }

    public LoadableObject LoadForNextScene()
    {
        if (isDone)
            Log.Error("LoadableObject already loaded, but you try call LoadForNextScene().");
        else
            SceneLoaderBase.AddLoadable(this);
        return this;
    }

    public LoadableObject Preload() => LoadForNextScene();

    public LoadableObject SetNecessaryAll() => LoadForNextScene();

    public LoadableObject LoadAsync()
    {
        if (isDone || loadPrepared)
            return this;

        loadMode = modeLoadAsync;
        CoroutineHandler.Start(GetDefaultLoader());
        return this;
    }

    /// <summary>In the boot scene the work waits for the first scene change; elsewhere it starts now.</summary>
    public LoadableObject LoadOnZeroScene()
    {
        if (isDone)
        {
            Log.Error("LoadableObject already loaded, but you try call LoadOnZeroScene().");
            return this;
        }

        if (!loadPrepared && !SceneLoaderBase.IsSceneActive(SceneLoaderBase.zero_scene))
            LoadAsync();
        SceneLoaderBase.AddLoadable(this);
        return this;
    }

    /// <summary>Joins the scene changes that lead to these scenes; none means all.</summary>
    public LoadableObject SetNecessaryFor(ICollection<string> necessary_for_scenes)
    {
        if (isDone)
            return this;

        if (SceneLoaderBase.GetTransitionHandler() is { } running && IsNecessaryFor(necessary_for_scenes, running.target_scene))
        {
            SceneLoaderBase.AddLoadable(this);
            if (dependent_scenes is not null)
                SceneLoaderBase.RemoveOffer(this);
        }
        else if (dependent_scenes is null)
        {
            SceneLoaderBase.AddOffer(this);
        }

        dependent_scenes = necessary_for_scenes;
        return this;
    }

    public void ClearNecessaryAll()
    {
        if (isDone)
            return;

        SceneLoaderBase.RemoveOffer(this);
        SceneLoaderBase.RemoveLoadable(this);
        dependent_scenes = null;
    }

    public bool IsValidURL() => Uri.TryCreate(identifier, UriKind.Absolute, out Uri? uri)
        && uri.Scheme == Uri.UriSchemeHttps && uri.IsWellFormedOriginalString();

    public virtual string? GetProgressBytesString() =>
        content_length == 0 ? "" : BytesToString(progress * content_length, content_length);

    public virtual IEnumerator GetEnumerator()
    {
        loadMode = modeLoadForNextScene;
        return loadPrepared ? WaitUntilDone(this) : GetDefaultLoader();
    }

    public virtual bool IsEmpty() => false;

    public virtual bool IsValid() => !isDone && dependent_scenes is not null;

    public virtual OfferReply TryShow(string current_scene, string target_scene)
    {
        if (current_scene != target_scene && dependent_scenes is not null && IsNecessaryFor(dependent_scenes, target_scene))
            SceneLoaderBase.AddLoadable(this);
        return OfferReply.Skipped;
    }

    public virtual bool CanBeShown(string current_scene, string? target_scene) => false;

    public virtual ICollection<string>? ScenesList() => dependent_scenes;

    public virtual string? OfferScene() => null;

    public virtual void Dispose()
    {
        isDone = true;
        GC.SuppressFinalize(this);
    }

    /// <summary>The work itself.</summary>
    protected abstract IEnumerator GetInstruction();

    private static bool IsNecessaryFor(ICollection<string> scenes, string target) => scenes.Count == 0 || scenes.Contains(target);

    private IEnumerator GetDefaultLoader()
    {
        isDone = false;
        loadPrepared = true;
        int own = ++starts;

        // A loadable that fails is done as well: nobody may wait for it for ever.
        IEnumerator work = new Guarded(IeBegin());
        while (work.MoveNext())
            yield return work.Current;
        if (loadPrepared && own == starts)
            isDone = true;
    }

    /// <summary>Some fail before their first step.</summary>
    private IEnumerator IeBegin()
    {
        yield return GetInstruction();
    }

    /// <summary>Any routine as a loadable. It can't know how far it is, so it shows that something moves.</summary>
    public sealed class LoadableEnumerator(IEnumerator instruction, string identifier) : LoadableObject(identifier)
    {
        public override float progress => (float)(Stage.Current.Clock.Now * 0.3 % 1);

        protected override IEnumerator GetInstruction() => instruction;
    }

    /// <summary>Runs nested steps in one go and ends, with a log line, at the first throw.</summary>
    private sealed class Guarded(IEnumerator work) : IEnumerator
    {
        private readonly Stack<IEnumerator> _steps = new([work]);

        public object? Current { get; private set; }

        public bool MoveNext()
        {
            while (_steps.TryPeek(out IEnumerator? top))
            {
                try
                {
                    if (!top.MoveNext())
                    {
                        _steps.Pop();
                        continue;
                    }
                }
                catch (Exception error)
                {
                    KelmoDebug.SceneLoader.Exception("Loadable", error);
                    return false;
                }

                Current = top.Current;
                if (Current is not IEnumerator inner)
                    return true;
                _steps.Push(inner);
            }

            return false;
        }

        public void Reset() => throw new NotSupportedException();
    }
}
