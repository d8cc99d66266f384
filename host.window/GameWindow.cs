using System.Diagnostics;
using System.Numerics;
using System.Runtime;
using System.Runtime.InteropServices;
using SDL;
using Silk.NET.OpenGL;
using SkiaSharp;
using static SDL.SDL3;

namespace Leaflock.Host.Window;

/// <summary>The window in which the game is played, or one that nobody sees, for tools.</summary>
public sealed unsafe class GameWindow : IScreen, IPhotographer, IDisposable
{
    private const int LongestWait = 250;

    private readonly SDL_Window* _window;
    private readonly SDL_GLContextState* _context;
    private readonly GL _gl;
    private readonly Atlas _atlas;
    private readonly PatientAtlas _patient;
    private readonly Renderer _renderer;
    private readonly DrawList _list;
    private readonly DrawTarget _photos;
    private readonly WindowEvents _events;
    private readonly Queue<IEnumerable<ITemplate<object>>> _ahead = [];
    private readonly bool _seen;
    private readonly RasterCache? _drawn;
    private SoundCard? _sound;
    private Stage? _stage;
    private bool _hasShown, _isUntidy;

    /// <param name="title">None opens no visible window and needs no display.</param>
    /// <param name="cache">A folder for drawn pictures, so that the next start needn't draw them again.</param>
    /// <exception cref="NoWindowException">There is no display, or its graphics are too old.</exception>
    public GameWindow(string? title, int width, int height, string? cache = null)
    {
        _seen = title is not null;
        using DriverSilence silence = new();
        _drawn = cache is null ? null : new RasterCache(cache);
        NativeMemory.GiveBackLargePictures();
        Warmth.Begin();
        if (!_seen)
            SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen"u8);
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0"u8); // else each finger would be a mouse as well
        SDL_SetHint(SDL_HINT_QUIT_ON_LAST_WINDOW_CLOSE, "0"u8);
        SDL_SetHint(SDL_HINT_FORCE_RAISEWINDOW, "1"u8); // else it would only blink on the bar of some systems
        Check(SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO));
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, 1); // core
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        _window = SDL_CreateWindow(title ?? "", width, height, SDL_WindowFlags.SDL_WINDOW_OPENGL
            | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY);
        Check(_window != null);
        if (_seen)
            FitScreen();
        _context = SDL_GL_CreateContext(_window);
        Check(_context != null);
        _gl = GL.GetApi(static name => (nint)SDL_GL_GetProcAddress(name));
        Check(IsModern());
        SDL_GL_SetSwapInterval(_seen ? 1 : 0);

        _atlas = new Atlas(_gl, _drawn);
        _patient = new PatientAtlas(_atlas);
        _renderer = new Renderer(_gl, _atlas);
        _list = new DrawList { Atlas = _atlas };
        _photos = new DrawTarget(_gl);
        _events = new WindowEvents(_window);
    }

    /// <summary>Two letters, as the player's system is set.</summary>
    public static string SystemLanguage
    {
        get
        {
            using SDLPointerArray<SDL_Locale>? locales = SDL_GetPreferredLocales();
            return locales is { Count: > 0 } ? Marshal.PtrToStringUTF8((nint)locales[0].language) ?? "en" : "en";
        }
    }

    IAtlas IPhotographer.Atlas => _patient;

    /// <summary>A tool's pictures wait for the last drawing; a player would rather see the rest.</summary>
    public bool IsPatient { get; init; }

    /// <summary>Makes the window the stage's screen and tells the stage what it stands on.</summary>
    public void Connect(Stage stage)
    {
        _stage = stage;
        stage.Screen = this;
        stage.Photographer = this;
        stage.PrepareScene = scene =>
        {
            stage.Quality.FollowLevel();

            // The very first scene has to be there at once; whatever it shows is drawn then.
            return _hasShown ? Prepare(scene) : static () => 1;
        };

        stage.OnSceneOpened += _ => _isUntidy = _hasShown;
        stage.Device.OpenLink = static address =>
        {
            // Only pages: whatever else an address may name stays closed.
            if (Uri.TryCreate(address, UriKind.Absolute, out Uri? page) && page.Scheme is "https" or "http" or "mailto")
                SDL_OpenURL(page!.AbsoluteUri);
        };
        stage.Device.Copy = static text => SDL_SetClipboardText(text);
        stage.Device.Language = SystemLanguage;
        Machine.Describe(stage.Device, _gl);
        _events.Measure(stage);
    }

    /// <summary>
    /// Begins to draw what the player will see before long, while he still looks at something else. To be called when a
    /// scene has just opened: to look through the next one takes a moment, which passes behind the cover.
    /// </summary>
    public void DrawAhead(IEnumerable<ITemplate<object>> scenes)
    {
        _ahead.Enqueue(scenes);

        // The very first picture doesn't wait for it.
        if (_hasShown)
            BeginAhead();
    }

    /// <summary>Shows a picture of content/art on the window's bar and in the list of programs.</summary>
    public void SetIcon(Stage stage, string picture)
    {
        const float Side = 128;
        if (Pictures.Get(picture) is not { } icon)
            return;

        ThreadPool.QueueUserWorkItem(_ =>
        {
            Raster? drawn = new ArtPainter(_drawn).Paint(icon, Side / icon.Bounds.Width);
            if (drawn is not null)
                stage.NextFrame(() => UseIcon(drawn));
        });
    }

    /// <summary>Plays until the game is over, or asks it to close after so many frames.</summary>
    public void Run(Stage stage, int frames = int.MaxValue)
    {
        using SystemWatch system = new(stage);
        Pace pace = new(_window);
        long last = Stopwatch.GetTimestamp();
        for (int frame = 1; !stage.IsOver; frame++)
        {
            if (frame >= frames)
                stage.Quit();
            _events.Poll(stage);
            long now = Stopwatch.GetTimestamp();
            double seconds = Stopwatch.GetElapsedTime(last, now).TotalSeconds;
            last = now;
            stage.Frame(seconds);
            system.Step();

            // Some systems take their time to find the loudspeaker. The first picture doesn't wait for it.
            if (_seen && _sound is null && _events.HasNewLoudspeaker)
            {
                _events.HasNewLoudspeaker = false;
                stage.Mixer.Device = _sound = SoundCard.Open();
            }

            if (stage.IsPaused)
                Rest(stage);
            else
                pace.Keep(stage.Quality, now);
        }
    }

    public void Show(Stage stage)
    {
        Vector2 fine = stage.Device.Screen * stage.Quality.Fineness;
        _atlas.NextFrame(fine.X * fine.Y);
        if (_hasShown)
            BeginAhead();
        _list.Fill(stage);
        if (_atlas.HasMissing)
        {
            _atlas.AwaitMissing(IsPatient ? int.MaxValue : LongestWait);
            _list.Fill(stage);
        }
        else
        {
            _atlas.Collect(milliseconds: 6); // for later frames
        }

        if (IsPatient)
        {
            _list.Atlas = _patient;
            _list.Fill(stage);
            _list.Atlas = _atlas;
        }

        if (_isUntidy)
            TidyUp();

        long start = Stopwatch.GetTimestamp();
        int width, height;
        SDL_GetWindowSizeInPixels(_window, &width, &height);
        _renderer.Draw(_list, width, height);
        if (_seen)
            SDL_GL_SwapWindow(_window);

        Drawing = Stopwatch.GetElapsedTime(start);
        if (!_hasShown)
            PutOffGarbage();
        _hasShown = true;
    }

    public void Photograph(DrawList list, PixelPicture into)
    {
        _photos.Bind(into.Width, into.Height);
        _renderer.Draw(list, into.Width, into.Height, ground: 0);
        _photos.Read(into);
    }

    /// <summary>Waits until the graphics card has drawn what it was told.</summary>
    public void Finish() => _gl.Finish();

    /// <summary>How long the game had to wait for its last picture: hardly at all, unless the processor has to draw it for want of a graphics card.</summary>
    public TimeSpan Drawing { get; private set; }

    /// <summary>The memory of the graphics card that drawings take.</summary>
    public long PictureBytes => _atlas.Bytes;

    /// <summary>What was drawn last in a window that nobody sees.</summary>
    public SKBitmap Snapshot()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(_window, &width, &height);
        SKBitmap shot = new(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque);
        using SKBitmap turned = new(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque);
        _gl.ReadPixels(0, 0, (uint)width, (uint)height, PixelFormat.Rgba, PixelType.UnsignedByte, (void*)turned.GetPixels());
        using SKCanvas canvas = new(shot);
        canvas.Scale(1, -1, 0, height / 2f); // the card's rows run from the bottom
        canvas.DrawBitmap(turned, 0, 0, SKSamplingOptions.Default);
        return shot;
    }

    /// <summary>For what must reach the player when no game can show it. It waits for him: never while one is played.</summary>
    public static void Tell(string title, string text) =>
        SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, title, text, null);

    /// <summary>Shows the window to whoever looks for the game. False when it is about to go. Any thread may ask.</summary>
    public Task<bool> ComeForward() => _events.Call();

    public void Dispose()
    {
        _sound?.Hush(); // heard while the window goes
        SDL_GL_DestroyContext(_context);
        SDL_DestroyWindow(_window);
        _sound?.Dispose();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    /// <summary>In the background nothing moves and nothing is heard.</summary>
    private void Rest(Stage stage)
    {
        _sound?.Rest(true);
        while (stage is { IsPaused: true, IsQuitting: false })
        {
            long start = Stopwatch.GetTimestamp();
            _events.Rest();
            _events.Poll(stage);
            stage.Rest(Stopwatch.GetElapsedTime(start).TotalSeconds);
        }

        _sound?.Rest(false);
    }

    /// <summary>On a small screen the window would begin above its edge, where nobody can take hold of it.</summary>
    private void FitScreen()
    {
        SDL_Rect room;
        int width, height, top, left, bottom, right;
        if (!SDL_GetDisplayUsableBounds(SDL_GetDisplayForWindow(_window), &room))
            return;

        SDL_GetWindowBordersSize(_window, &top, &left, &bottom, &right);
        SDL_GetWindowSize(_window, &width, &height);
        int mostWidth = room.w - left - right, mostHeight = room.h - top - bottom;
        if (width <= mostWidth && height <= mostHeight)
            return;

        width = Math.Min(width, mostWidth);
        height = Math.Min(height, mostHeight);
        SDL_SetWindowSize(_window, width, height);
        SDL_SetWindowPosition(_window, room.x + left + ((mostWidth - width) / 2), room.y + top + ((mostHeight - height) / 2));
    }

    /// <summary>
    /// All that a scene has built, up to its first picture, must be looked through once. While the cover is still shown
    /// nobody feels it, in the middle of play everybody.
    /// </summary>
    private void TidyUp()
    {
        _isUntidy = false;
        GC.Collect(1, GCCollectionMode.Forced, blocking: true);
        PutOffGarbage();
    }

    /// <summary>
    /// At the first start coming scenes are drawn while the player plays, and leave so much garbage that the game would stand
    /// still for it. So much may lie about until the next scene is tidied up.
    /// </summary>
    private void PutOffGarbage()
    {
        const long most = 240 << 20; // the house leaves 190 MB while the player looks at the menu
        if (_seen && GCSettings.LatencyMode != GCLatencyMode.NoGCRegion)
            GC.TryStartNoGCRegion(most, disallowFullBlockingGC: true);
    }

    private void BeginAhead()
    {
        while (_ahead.TryDequeue(out IEnumerable<ITemplate<object>>? scenes))
            foreach (ITemplate<object> next in scenes)
                Prepare(next);
    }

    private Func<float> Prepare(ITemplate<object> next) =>
        _atlas.Prepare(ScenePictures.Of(next, _stage!.Device.Screen, _stage.Quality.Fineness), next is ITemplate<SceneObject> scene ? ScenePictures.FarOff(scene) : null);

    private void UseIcon(Raster drawn)
    {
        using (drawn)
        {
            // The system multiplies by the opacity itself; twice would make a dark rim.
            using SKBitmap plain = new(drawn.Width, drawn.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
            using SKPixmap from = drawn.Pixels.PeekPixels();
            from.ReadPixels(plain.Info, plain.GetPixels(), plain.RowBytes);
            SDL_Surface* surface = SDL_CreateSurfaceFrom(plain.Width, plain.Height, SDL_PIXELFORMAT_RGBA32, plain.GetPixels(), plain.RowBytes);
            SDL_SetWindowIcon(_window, surface);
            SDL_DestroySurface(surface);
        }
    }

    /// <summary>The oldest drivers give whatever they have instead of refusing.</summary>
    private bool IsModern()
    {
        int version = 0;
        _gl.GetInteger(GetPName.MajorVersion, &version);
        return version >= 3;
    }

    private static void Check(bool worked)
    {
        if (worked)
            return;

        NoWindowException error = new(SDL_GetError() ?? "");
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO); // or an empty window would stand beside the message
        throw error;
    }
}
