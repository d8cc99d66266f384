using System.Numerics;
using SDL;
using static SDL.SDL3;

namespace Leaflock.Host.Window;

/// <summary>Hands what happens to the window on to the game.</summary>
internal sealed unsafe class WindowEvents(SDL_Window* window)
{
    private readonly List<SDL_FingerID> _fingers = [];
    private readonly List<bool> _lifted = [];
    private Vector2 _mouse;
    private bool _held;
    private TaskCompletionSource<bool>? _call;

    /// <summary>One may be there that wasn't tried yet: at the start, and when the player plugs one in.</summary>
    public bool HasNewLoudspeaker { get; set; } = true;

    public void Poll(Stage stage)
    {
        // Only while somebody types: some systems then cover the game with a keyboard.
        bool types = stage.Interfaces.Typing.IsAlive();
        if (types != SDL_TextInputActive(window))
            _ = types ? SDL_StartTextInput(window) : SDL_StopTextInput(window);

        TaskCompletionSource<bool>? call = Interlocked.Exchange(ref _call, null);
        SDL_Event e;
        while (SDL_PollEvent(&e))
            Handle(stage, e);

        // Only now it is known whether the player has closed the game before he looked for it.
        if (call is null)
            return;
        if (!stage.IsQuitting)
            ComeForward();
        call.SetResult(!stage.IsQuitting);
    }

    /// <summary>Somebody looks for the window. Any thread may say so; a game that closes refuses or doesn't answer.</summary>
    public Task<bool> Call()
    {
        TaskCompletionSource<bool> call = new(TaskCreationOptions.RunContinuationsAsynchronously);
        _call = call;
        SDL_Event wake = new() { type = (uint)SDL_EventType.SDL_EVENT_USER };
        SDL_PushEvent(&wake);
        return call.Task;
    }

    /// <summary>Sleeps until something happens: a game in the background needn't warm the room.</summary>
    public void Rest() => SDL_WaitEventTimeout(null, 500);

    public void Measure(Stage stage)
    {
        int width, height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        if (width <= 0 || height <= 0)
            return; // minimised on some systems

        DeviceState device = stage.Device;
        device.Screen = new Vector2(width, height);
        device.PixelScale = SDL_GetWindowDisplayScale(window) is > 0 and float scale ? scale : 1;
        SDL_Rect safe;
        float density = SDL_GetWindowPixelDensity(window);
        device.SafeArea = SDL_GetWindowSafeArea(window, &safe)
            ? new Rect(safe.x * density, height - ((safe.y + safe.h) * density), safe.w * density, safe.h * density)
            : null;
    }

    private void ComeForward()
    {
        // Only a folded one: this would also take a window out of its full size.
        if ((SDL_GetWindowFlags(window) & SDL_WindowFlags.SDL_WINDOW_MINIMIZED) != 0)
            SDL_RestoreWindow(window);
        SDL_RaiseWindow(window);
    }

    private void Handle(Stage stage, in SDL_Event e)
    {
        switch ((SDL_EventType)e.type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
            case SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                stage.Quit();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
            case SDL_EventType.SDL_EVENT_WINDOW_DISPLAY_SCALE_CHANGED:
            case SDL_EventType.SDL_EVENT_WINDOW_SAFE_AREA_CHANGED:
                Measure(stage);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                stage.SetFocus(true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                LetGo(stage.Input);
                stage.SetFocus(false);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED:
            case SDL_EventType.SDL_EVENT_DID_ENTER_BACKGROUND:
                LetGo(stage.Input);
                stage.SetPaused(true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED:
            case SDL_EventType.SDL_EVENT_WINDOW_MAXIMIZED:
            case SDL_EventType.SDL_EVENT_DID_ENTER_FOREGROUND:
                stage.SetPaused(false);
                break;
            case SDL_EventType.SDL_EVENT_AUDIO_DEVICE_ADDED:
                HasNewLoudspeaker |= !e.adevice.recording;
                break;
            default:
                HandleInput(stage.Input, stage.Device.Screen, e);
                break;
        }
    }

    /// <summary>The system needn't tell a window behind others that a finger was lifted: it would stick to the game.</summary>
    private void LetGo(Input input)
    {
        _held = false;
        _fingers.Clear();
        _lifted.Clear();
        input.LetGo();
    }

    private void HandleInput(Input input, Vector2 screen, in SDL_Event e)
    {
        switch ((SDL_EventType)e.type)
        {
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                _mouse = Place(e.motion.x, e.motion.y, screen);
                input.PutMouse(_mouse, _held);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when e.button.button == 1:
                _held = e.button.down;
                _mouse = Place(e.button.x, e.button.y, screen);
                input.PutMouse(_mouse, _held);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                input.PutWheel(_mouse, e.wheel.y);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_DOWN:
                PutFinger(input, e.tfinger, TouchPhase.Began, screen);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_MOTION:
                PutFinger(input, e.tfinger, TouchPhase.Moved, screen);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_UP:
                PutFinger(input, e.tfinger, TouchPhase.Ended, screen);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                PutFinger(input, e.tfinger, TouchPhase.Canceled, screen);
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN when IsFullScreenKey(e.key):
                SDL_SetWindowFullscreen(window, (SDL_GetWindowFlags(window) & SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) == 0);
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN or SDL_EventType.SDL_EVENT_KEY_UP:
                if (!e.key.repeat || e.key.key == SDL_Keycode.SDLK_BACKSPACE)
                    input.PutKey(Keys.Of(e.key.key), e.key.down);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                input.PutText(e.text.GetText() ?? "");
                break;
        }
    }

    private static bool IsFullScreenKey(in SDL_KeyboardEvent key) =>
        !key.repeat && (key.key == SDL_Keycode.SDLK_F11 || (key.key == SDL_Keycode.SDLK_RETURN && (key.mod & SDL_Keymod.SDL_KMOD_ALT) != 0));

    /// <summary>The system's finger numbers are long and never come again; the game counts from 0.</summary>
    private void PutFinger(Input input, in SDL_TouchFingerEvent e, TouchPhase phase, Vector2 screen)
    {
        int finger = _fingers.IndexOf(e.fingerID);
        if (finger < 0)
        {
            if (phase != TouchPhase.Began)
                return;

            finger = _lifted.IndexOf(true);
            if (finger < 0)
            {
                finger = _fingers.Count;
                _fingers.Add(default);
                _lifted.Add(false);
            }

            (_fingers[finger], _lifted[finger]) = (e.fingerID, false);
        }

        input.PutFinger(finger, phase, new Vector2(e.x, 1 - e.y) * screen);
        if (phase is TouchPhase.Ended or TouchPhase.Canceled)
            (_fingers[finger], _lifted[finger]) = (default, true);
    }

    private Vector2 Place(float x, float y, Vector2 screen)
    {
        float density = SDL_GetWindowPixelDensity(window);
        return new Vector2(x * density, screen.Y - (y * density));
    }
}
