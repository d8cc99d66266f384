using System.Collections;
using System.Numerics;

namespace Leaflock.Host;

/// <summary>How a film's picture fits its rectangle: in its own size, by height, by width, whole, without a gap, or stretched.</summary>
public enum VideoFit { Own, Height, Width, Inside, Outside, Stretch }

/// <summary>Shows a film in the interface. Prepare it, and play it when it says that it is ready.</summary>
public sealed class VideoPlayer : Element
{
    private const float LongestFrame = 0.1f;
    private const float PixelsPerUnit = 100;

    /// <summary>Seconds without a sign of the server, and for all of a film.</summary>
    private const float Patience = 10, LongestWait = 30;

    private VideoClip? _film;
    private PixelPicture? _picture;
    private SoundSource? _sound;
    private Routine? _preparing;
    private int _shown = -1;

    /// <summary>A file, or an address that begins with https.</summary>
    public string Source { get; set; } = "";

    /// <summary>A film at hand; it goes before the source.</summary>
    public VideoClip? Clip { get; set; }

    public VideoFit Fit { get; set; } = VideoFit.Width;
    public float Volume { get; set; } = 1;
    public bool Mute { get; set; }
    public bool IsPlaying { get; private set; }

    /// <summary>Seconds into the film, in real time.</summary>
    public float Time { get; private set; }

    public float Length => _film?.Film.Seconds ?? 0;

    public event Action? OnPrepared;
    public event Action? OnStarted;
    public event Action? OnEnded;

    /// <summary>Told once for each film that can't be shown.</summary>
    public event Action<string>? OnError;

    protected internal override void OnFrame()
    {
        if (!IsPlaying)
            return;

        Time += Math.Min(Clock.RealDelta, LongestFrame);
        if (_sound is not null)
            (_sound.Volume, _sound.Mute) = (Volume, Mute);
        if (Time < Length)
        {
            ShowPicture();
            return;
        }

        IsPlaying = false;
        OnEnded?.Invoke();
    }

    protected internal override void OnDisabled() => Stop();

    /// <summary>Reads the film; <see cref="OnPrepared"/> or <see cref="OnError"/> follows.</summary>
    public void Prepare()
    {
        Stop();
        _film = null;
        _preparing = Run(IePrepare());
    }

    /// <summary>From the beginning.</summary>
    public void Play()
    {
        if (_film is null)
            return;

        (Time, IsPlaying) = (0, true);
        ShowPicture();
        if (_film.Sound is { } clip)
        {
            _sound ??= Owner.Add(new SoundSource { IgnoresPause = true });
            (_sound.Clip, _sound.Volume, _sound.Mute) = (clip, Volume, Mute);
            _sound.Play();
        }

        OnStarted?.Invoke();
    }

    public void Stop()
    {
        _preparing?.Stop();
        _sound.Alive()?.Stop();
        IsPlaying = false;
    }

    protected internal override void Draw(DrawList list)
    {
        if (_picture is null)
            return;

        Rect room = Area.Bounds;
        Vector2 own = _picture.Bounds.Size * PixelsPerUnit, scale = room.Size / own;
        Vector2 size = Fit switch
        {
            VideoFit.Own => own,
            VideoFit.Height => own * scale.Y,
            VideoFit.Width => own * scale.X,
            VideoFit.Inside => own * Math.Min(scale.X, scale.Y),
            VideoFit.Outside => own * Math.Max(scale.X, scale.Y),
            _ => room.Size,
        };
        Matrix3x2 place = Matrix3x2.CreateScale(size / _picture.Bounds.Size) * Matrix3x2.CreateTranslation(room.Center) * Owner.Flat;
        list.Picture(_picture, place, Shown(Tint));
    }

    private IEnumerator IePrepare()
    {
        Task<VideoClip> reading;
        if (Clip is { } given)
        {
            reading = Task.FromResult(given);
        }
        else if (Source.StartsWith("https://", StringComparison.OrdinalIgnoreCase))
        {
            Download download = new(Source, timeout: 0);
            StallWatch watch = new(Patience), wait = new(LongestWait);
            try
            {
                while (download.IsGoing && !watch.IsStalled(download.Received) && !wait.IsStalled(0))
                    yield return null;
            }
            finally
            {
                download.Abort(); // it stands still, or nobody waits any more
            }

            reading = Background.Run(() => new VideoClip(Source, download.Error is { } trouble ? throw new IOException(trouble) : download.Bytes!));
        }
        else
        {
            string file = Source.StartsWith("file://", StringComparison.OrdinalIgnoreCase) ? new Uri(Source).LocalPath : Source;
            reading = Background.Run(() => new VideoClip(file, File.ReadAllBytes(file)));
        }

        while (!reading.IsCompleted)
            yield return null;
        if (Open(reading) is { } fault)
            OnError?.Invoke(fault);
        else
            OnPrepared?.Invoke();
    }

    private string? Open(Task<VideoClip> reading)
    {
        try
        {
            _film = reading.GetAwaiter().GetResult();
            _picture = PictureFile.Read(_film.Film.Picture(0)) ?? throw new InvalidDataException("The film's pictures can't be read");
            _shown = 0;
            return null;
        }
        catch (Exception error) when (error is IOException or InvalidDataException or UnauthorizedAccessException or ArgumentException or NotSupportedException)
        {
            _film = null;
            return error.Message;
        }
    }

    private void ShowPicture()
    {
        int number = (int)(Time * _film!.Film.PicturesPerSecond);
        if (number == _shown)
            return;

        // A damaged picture in the middle: the last one stays for a moment.
        _shown = number;
        PictureFile.ReadInto(_film.Film.Picture(number), _picture!);
    }
}
