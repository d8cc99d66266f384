using System.Diagnostics;
using SDL;
using static SDL.SDL3;

namespace Leaflock.Host.Window;

/// <summary>Lets a weak machine rest between two pictures.</summary>
internal sealed unsafe class Pace(SDL_Window* window)
{
    private int _most = int.MaxValue;

    /// <summary>To be called when a picture is on the screen.</summary>
    /// <param name="start">When its frame began.</param>
    public void Keep(Quality quality, long start)
    {
        if (quality.PicturesPerSecond != _most)
            Follow(quality.PicturesPerSecond);
        if (Stopwatch.GetElapsedTime(start).TotalMilliseconds < 3)
            SDL_Delay(5); // the card didn't wait for the screen: hidden windows, odd drivers

        // The card has waited already, unless it only knows every picture of the screen.
        double left = (1000.0 / _most) - Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        if (left > 5)
            SDL_Delay((uint)left - 2);
    }

    /// <summary>Every second, third ... picture of the screen: else some would stand longer than others.</summary>
    private void Follow(int most)
    {
        _most = most;
        SDL_DisplayMode* screen = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(window));
        float rate = screen != null && screen->refresh_rate > 0 ? screen->refresh_rate : 60;
        SDL_GL_SetSwapInterval(Math.Max(1, (int)MathF.Round(rate / most)));
    }
}
