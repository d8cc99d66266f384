/*
 * Builds the timer ring that hangs over a working person. TimerRing supplies the parts, and Build
 * adds a badge with the booster count, the button and the timer logic. Where it hangs is left to
 * the caller, for whom PlaceOver works out the offset.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The ring over somebody who was put to work.</summary>
internal static class BusyTimer
{
    private static readonly SoundTable _sounds = new() { { "start", "SFX_timer_start" }, { "tick", "SFX_timer_tick" }, { "done", "SFX_timer_done" } };

    /// <summary>From the feet: the plate at its foot leaves the hair free.</summary>
    public static Vector2 PlaceOver(float height) => new(0, height + 1.05f);

    public static SceneObject Build(float scale)
    {
        TimerRing ring = new("Timer");
        SceneObject number = Ui.Text("Boosters", "0", Area.At(0.5f, 0.5f, 0, 2, 40, 40), 30, Ui.Milk);
        SceneObject badge = Ui.Picture("Badge", "badge-coral", Area.At(1, 1, -21, -27, 52, 56));
        badge.Children.Add(number);
        ring.Face.Children.Add(badge);
        // The button sits on the face, while the parts in the loop below go on the root; the timer
        // reaches the face through _canvasTrans.
        ring.Face.Components.Add(new UIWishTimerButton
        {
            _textBooster = number.Get<Label>()!, _badge = badge, _rocketImage = ring.Rocket, _adsImage = ring.Advertisement,
        });
        foreach (Component part in new Component[]
        {
            new UIButtonTimerCanvasCameraSetter(), new WishCharacterTimerArrowBlocker(),
            new WishCharacterTimer { _textTimer = ring.Time, _canvasTrans = ring.Face, _imageProgress = ring.Progress, _sounds = _sounds, _showCurve = TimerRing.Pop() },
        })
            ring.Root.Components.Add(part);
        // Set on the root, so that ring and badge grow together.
        ring.Root.LocalScale = new Vector3(scale);
        return ring.Root;
    }
}
