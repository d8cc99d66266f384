/*
 * Translates SDL key codes into the game's keys: letters and function keys by their distance from
 * the first of their range, the others through a table.
 */
using SDL;

namespace Leaflock.Host.Window;

/// <summary>The keyboard's keys under the game's names.</summary>
internal static class Keys
{
    private static readonly Dictionary<SDL_Keycode, Key> Named = new()
    {
        [SDL_Keycode.SDLK_ESCAPE] = Key.Escape, [SDL_Keycode.SDLK_AC_BACK] = Key.Escape,
        [SDL_Keycode.SDLK_RETURN] = Key.Enter, [SDL_Keycode.SDLK_KP_ENTER] = Key.Enter,
        [SDL_Keycode.SDLK_SPACE] = Key.Space, [SDL_Keycode.SDLK_BACKSPACE] = Key.Back, [SDL_Keycode.SDLK_TAB] = Key.Tab,
        [SDL_Keycode.SDLK_LEFT] = Key.Left, [SDL_Keycode.SDLK_RIGHT] = Key.Right, [SDL_Keycode.SDLK_UP] = Key.Up, [SDL_Keycode.SDLK_DOWN] = Key.Down,
        [SDL_Keycode.SDLK_HOME] = Key.Home, [SDL_Keycode.SDLK_END] = Key.End, [SDL_Keycode.SDLK_DELETE] = Key.Delete,
    };

    /// <summary>
    /// SDLK_C lies 2 after SDLK_A and so becomes Key.A + 2, which holds only while Key lists its
    /// letters and function keys in the same unbroken order. A code found nowhere gives Key's
    /// default value and no exception.
    /// </summary>
    public static Key Of(SDL_Keycode key) => key switch
    {
        >= SDL_Keycode.SDLK_A and <= SDL_Keycode.SDLK_Z => Key.A + (int)(key - SDL_Keycode.SDLK_A),
        >= SDL_Keycode.SDLK_F1 and <= SDL_Keycode.SDLK_F12 => Key.F1 + (int)(key - SDL_Keycode.SDLK_F1),
        _ => Named.GetValueOrDefault(key),
    };
}
