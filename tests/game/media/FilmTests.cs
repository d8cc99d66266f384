/*
 * Covers films from the request to the scene that follows. VideoHandler.Play leads to the
 * VideoPlayer scene, which shows what was asked for, calls complete and goes on to nextScene.
 * Films from a server pass through LoadableVideo, which keeps them in the VideoCache folder. Many
 * tests break one step of this and check that the player still gets out, with complete called or
 * null handed to the listener. _told collects the names of the films whose complete was called.
 */
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>Films are watched in a scene of their own, and fetched once.</summary>
public sealed class FilmTests : IDisposable
{
    private const string Address = "https://server.example/films/house.avi";
    private readonly GameRun _game = new();
    private readonly List<string> _told = [];

    public FilmTests() => _game.Open("MainMenu");

    private string Scene => _game.Stage.Scene.Name;

    private static bool IsMusicMuted => AudioController.GetGroup(StreamGroup.MUSIC).IsMuted();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Two_films_in_a_row_are_seen_again_and_skipped_and_the_music_is_back()
    {
        Film(FilmGallery.House, "house").Play();
        // Asked for before the scene has changed, so both films share one visit to it.
        Film(FilmGallery.Garden, "garden").Play();
        _game.Until(() => Scene == "VideoPlayer", 3);
        Assert.True(IsMusicMuted);
        // No time to sleep is set while films run; afterwards the 60 must be back.
        Assert.Null(_game.Stage.Device.SleepAfter);

        _game.Until(() => _told.Count == 2, 8);
        _game.Run(1);
        Assert.Equal(150, _game.Find<Area>("Again").Size.X);
        _game.Tap("Again");
        // Again starts the whole row over, so the third entry is "house".
        _game.Until(() => _told.Count == 3, 8);
        _game.Run(1.5f);
        _game.Tap("Skip");
        // A second tap must not report "garden" once more: the list ends at four names.
        _game.Tap("Skip");
        _game.Until(() => Scene == "BareStage" && !SceneLoaderBase.IsLoadingLevel(), 3);

        Assert.Equal(["house", "garden", "house", "garden"], _told);
        Assert.False(IsMusicMuted);
        Assert.Equal(60, _game.Stage.Device.SleepAfter);
    }

    [Theory]
    [InlineData("BareStage", "BareStage")]
    [InlineData("", "MainMenu")] // nowhere named: not a black screen for ever
    public void A_film_that_cannot_be_shown_leads_on(string next, string expected)
    {
        _game.Expect("Video playback skipped with error");
        Film("films/none.avi", "none", next).Play();
        // complete is called for a film that failed, too, so whoever waits for it can go on.
        _game.Until(() => _told.Count == 1, 5);
        _game.Until(() => Scene == expected && !SceneLoaderBase.IsLoadingLevel() && ServiceFade.Instance is { Owner.IsActive: false }, 5);
        Assert.False(IsMusicMuted);
    }

    [Fact]
    public void Without_a_film_the_scene_leads_back()
    {
        _game.Expect("Info of Video are not found.");
        // Enters the scene directly, with no VideoHandler played before it.
        SceneLoaderBase.SwitchToScene("VideoPlayer", -1);
        _game.Until(() => Scene == "VideoPlayer", 5);
        _game.Until(() => Scene == "MainMenu", 5);
    }

    [Fact]
    public void A_film_from_a_server_is_kept_and_shown_from_the_disk()
    {
        _game.Network.Answers[Address] = File.ReadAllBytes(FilmGallery.House);
        for (int i = 0; i < 2; i++)
        {
            VideoHandler film = Film(Address, "film");
            film.videoMode = VideoMode.URLAndCache;
            film.Play();
            _game.Until(() => _told.Count == i + 1, 8);
            // Once the file is on the disk the handler itself is changed to point there. That is
            // why each round makes a new one and sets its mode again.
            Assert.Equal(VideoMode.LocalPath, film.videoMode);
            _game.Run(1);
            _game.Tap("Skip");
            _game.Until(() => Scene == "BareStage" && !SceneLoaderBase.IsLoadingLevel(), 5);
        }

        // Two showings, one request: the second came from the disk.
        Assert.Equal([Address], _game.Network.Asked);
    }

    [Theory]
    [InlineData(Network.Local, "Request aborted")]
    [InlineData(Network.None, "Cannot connect to destination host")]
    public void Without_an_answer_nobody_waits_for_ever(Network network, string error)
    {
        _game.Stage.Device.Network = network;
        _game.Network.IsSilent = true;
        // The loader reports the error first, then the player of the film names the same cause.
        _game.Expect($"VideoClip {error}|Code:0");
        _game.Expect("Video playback skipped with error: " + error);
        AwaitEndWithoutFilm(30);
    }

    [Fact]
    public void A_film_that_comes_in_drops_is_waited_for_no_longer_than_others()
    {
        // With one byte a frame something keeps arriving, so a limit on silence alone would not
        // end this. The time for the whole download has to be limited.
        Download.Transport = new HttpMessageInvoker(new SlowServer(new Dictionary<string, byte[]> { [Address] = File.ReadAllBytes(FilmGallery.House) }, bytesPerFrame: 1));
        _game.Expect("VideoClip Request aborted|Code:0");
        _game.Expect("Video playback skipped with error: ");
        AwaitEndWithoutFilm(90);
    }

    [Fact]
    public void A_listener_that_fails_keeps_nobody_in_the_film()
    {
        _game.Expect("no popcorn left");
        // The next scene must be reached although complete throws on the way to it.
        new VideoHandler { videoSource = FilmGallery.House, nextScene = "BareStage", complete = static () => throw new InvalidOperationException("no popcorn left") }.Play();
        _game.Until(() => Scene == "VideoPlayer" && !SceneLoaderBase.IsLoadingLevel(), 5);
        _game.Run(1);
        _game.Tap("Skip");
        _game.Until(() => Scene == "BareStage" && !SceneLoaderBase.IsLoadingLevel(), 5);
    }

    /// <summary>
    /// The first server has no such file, the second answers 200 but breaks off, and the third
    /// address is itself refused as invalid. The action runs after the common answer is set, so it
    /// can undo it.
    /// </summary>
    public static TheoryData<string, string, Action<GameRun>> Troubles => new()
    {
        { Address, "|Code:404", static game => game.Network.Answers.Clear() },
        { Address, "Not fully downloaded|Code:200", static game => game.Network.IsTorn = true },
        { "http://server.example/house.avi", "LoadableVideo Invalid URL: http://server.example/house.avi", static _ => { } },
    };

    [Theory]
    [MemberData(nameof(Troubles))]
    public void What_does_not_arrive_whole_is_not_kept(string address, string error, Action<GameRun> trouble)
    {
        _game.Network.Answers[Address] = [1, 2, 3, 4];
        trouble(_game);
        _game.Expect(error);
        List<string?> told = [];
        LoadableVideo film = new(address);

        // What a game that was killed in the middle of writing leaves behind.
        _game.Stage.Files.WriteText("VideoCache/house.avi.new", "half");
        // A file that still ends in .new doesn't count as cached.
        Assert.False(film.IsCached());
        film.OnVideoCached(told.Add).LoadAsync();
        _game.Run(1);
        // A failure is told once, with null in place of a path, so the listener isn't left
        // waiting.
        Assert.Equal([null], told);
        Assert.False(film.IsCached());
    }

    [Fact]
    public void With_a_full_disk_nobody_is_told_of_a_file()
    {
        _game.Network.Answers[Address] = [1, 2, 3, 4];
        // A folder that bears the name of the file makes storing it fail, much as a full disk
        // would.
        _game.Stage.Files.MakeFolder("VideoCache/house.avi");
        _game.Expect("VideoClip ");
        List<string?> told = [];
        new LoadableVideo(Address).OnVideoCached(told.Add).LoadAsync();
        _game.Run(1);
        Assert.Equal([null], told);
    }

    [Fact]
    public void Films_are_fetched_ahead_one_after_another()
    {
        // The empty name is passed over and b.avi is already in the cache, which leaves a.avi and
        // c.avi to be asked for, in this order.
        string[] names = ["a.avi", "", "b.avi", "c.avi"];
        _game.Stage.Files.WriteText("VideoCache/b.avi", "there");
        _game.Network.Answers["https://server.example/a.avi"] = _game.Network.Answers["https://server.example/c.avi"] = [1];
        _game.Stage.Scene.Children.Add(new SceneObject("Ahead")
        {
            Components = { new DownloadAndCacheVideos { root = "https://server.example/", urlVideo = names } },
        });
        _game.Run(1);
        Assert.Equal(["https://server.example/a.avi", "https://server.example/c.avi"], _game.Network.Asked);
    }

    [Fact]
    public void A_film_over_everything_holds_the_game_until_its_end()
    {
        double before = _game.Stage.Clock.Now;
        SplashMovie.PlayFullScreen(FilmGallery.House, Color.White);
        _game.Run(1);
        // The game's clock stands still while the film covers it, though Run goes on handing out
        // frames. By 2.2 the film is over, the clock moves again and the player has been removed.
        Assert.Equal(before, _game.Stage.Clock.Now);
        _game.Run(1.2f);
        Assert.True(_game.Stage.Clock.Now > before);
        Assert.Empty(_game.Stage.FindAll<VideoPlayer>());
    }

    /// <summary>
    /// The errors must be announced with Expect before this is called. Reaching BareStage within
    /// the limit shows that the wait for the film was given up.
    /// </summary>
    private void AwaitEndWithoutFilm(float longest)
    {
        VideoHandler film = Film(Address, "film");
        film.videoMode = VideoMode.URLAndCache;
        film.Play();
        _game.Until(() => Scene == "BareStage" && !SceneLoaderBase.IsLoadingLevel(), longest);
    }

    /// <summary>
    /// The name goes into _told when the film is over, skipped or failed, so the count of names
    /// serves the tests as a signal to go on.
    /// </summary>
    private VideoHandler Film(string file, string name, string next = "BareStage") =>
        new() { videoSource = file, nextScene = next, complete = () => _told.Add(name) };
}
