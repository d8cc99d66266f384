using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>Films from a file: shown to their end, or refused with a word.</summary>
public sealed class VideoTests : IDisposable
{
    private readonly Stage _stage = new(seed: 1);
    private readonly string _file = Path.GetTempFileName();
    private readonly List<string> _told = [];

    [Fact]
    public void A_film_is_prepared_starts_and_ends_in_its_own_time()
    {
        File.WriteAllBytes(_file, Film(pictures: 10));
        VideoPlayer player = Prepare();
        player.Play();
        Run(0.9f);
        _told.Add("0.9 s");
        Run(0.2f);

        Assert.Equal(["prepared", "started", "0.9 s", "ended"], _told);
    }

    [Fact]
    public void One_that_breaks_off_is_shown_as_far_as_it_goes()
    {
        byte[] film = Film(pictures: 10);
        File.WriteAllBytes(_file, film[..(film.Length / 2)]);
        Prepare().Play();
        Run(0.7f);

        Assert.Equal(["prepared", "started", "ended"], _told);
    }

    public static TheoryData<string, Func<byte[], byte[]>> Damages => new()
    {
        { "nothing", static _ => [] },
        { "a word", static film => film[..4] },
        { "broken off before the first picture", static film => film[..40] },
        { "a list in a list in a list", static film => [.. film[..12], .. Enumerable.Repeat<byte[]>([.. "LIST"u8, 0xFF, 0xFF, 0xFF, 0x7F, .. "movi"u8], 200_000).SelectMany(static list => list)] },
    };

    [Theory]
    [MemberData(nameof(Damages))]
    public void What_is_no_film_is_told_as_an_error(string what, Func<byte[], byte[]> damage)
    {
        File.WriteAllBytes(_file, damage(Film(pictures: 10)));
        Prepare();

        Assert.True(_told is ["error"], what);
    }

    public void Dispose() => File.Delete(_file);

    private VideoPlayer Prepare()
    {
        VideoPlayer player = new() { Source = _file };
        player.OnPrepared += () => _told.Add("prepared");
        player.OnStarted += () => _told.Add("started");
        player.OnEnded += () => _told.Add("ended");
        player.OnError += _ => _told.Add("error");
        _stage.Scene.Children.Add(new SceneObject("Film") { Components = { player } });
        player.Prepare();

        // The file is read on another thread.
        SpinWait.SpinUntil(() =>
        {
            _stage.Frame(0);
            return _told.Count > 0;
        }, TimeSpan.FromSeconds(10));
        return player;
    }

    private void Run(float seconds) => _stage.Frames((int)MathF.Ceiling(seconds * 100), 0.01);

    private static byte[] Film(int pictures)
    {
        FilmWriter film = new(8, 6, picturesPerSecond: 10);
        for (int i = 0; i < pictures; i++)
            film.Add(PictureFile.WriteJpeg(new PixelPicture(8, 6)));
        return film.Finish();
    }
}
