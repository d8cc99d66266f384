namespace Leaflock.Game;

/// <summary>Keeps music playing for the whole life of the game, and never the same track twice in a row.</summary>
public sealed class MusicController : Component
{
    /// <summary>The tracks are written twice as loud as they are meant to be heard.</summary>
    internal const float TrackVolume = 0.5f;

    private readonly List<string> list_Music = ["Scout_music_2", "Q&X Cafe Music 1", "Q&X Cafe Music 2", "Q&X Cafe Music 3"];
    private List<MusicListSO> _musicListSO = [];
    private AudioHandler? last;
    private string _lastMusic = "";

    public static MusicController? Instance { get; private set; }

    public static void Preload() =>
        Stage.Current.Kept.Children.Add(new SceneObject("__MusicController__") { Components = { new MusicController() } });

    public string GetRandomMusic()
    {
        List<string> others = [.. list_Music.Where(name => name != _lastMusic)];
        return _lastMusic = Utils.GetRandomElement(others);
    }

    protected override void OnInitialized()
    {
        Instance = this;
        _musicListSO = [.. Resources.All
            .Where(static asset => asset.Path.StartsWith(nameof(MusicListSO), StringComparison.Ordinal))
            .OrderBy(static asset => asset.Path, StringComparer.Ordinal)
            .Select(static asset => asset.Built).OfType<MusicListSO>()];
    }

    protected override void OnFirstFrame()
    {
        Play(GetRandomMusic());
        Stage.Current.OnSceneChanged += HandleSceneChanged;
    }

    protected override void OnFrame()
    {
        // A request made while the screen is covered would be lost.
        if (AudioControllerBase.IsValidPlay() && !AudioController.GetGroup(StreamGroup.MUSIC).IsSoundPlayingAny())
            Play(GetRandomMusic());
    }

    protected override void OnDestroyed()
    {
        Stage.Current.OnSceneChanged -= HandleSceneChanged;
        if (Instance == this)
            Instance = null;
    }

    private void HandleSceneChanged(string from, string to)
    {
        if (_musicListSO.FindLast(list => list.Scenes.Any(scene => scene.ToString() == to)) is { } list)
            Play(list.GetRandomMusic());
    }

    private void Play(string name)
    {
        last = AudioControllerBase.Play([name]).Group(StreamGroup.MUSIC).Volume(TrackVolume);
        last.Start();
    }
}

/// <summary>The tracks that belong to certain scenes.</summary>
public sealed class MusicListSO
{
    internal List<Scenes> _scenes = [];
    internal List<string> _music = [];

    public IReadOnlyList<Scenes> Scenes => _scenes;
    public IReadOnlyList<string> Music => _music;

    public string GetRandomMusic() => Utils.GetRandomElement(_music);
}
