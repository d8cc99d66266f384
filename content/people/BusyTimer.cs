using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The ring over somebody who was put to work. Its middle is a button.</summary>
internal static class BusyTimer
{
    /// <summary>Pixels of the canvas, 100 to a unit of the world.</summary>
    private const float Ring = 150, Tall = 159;

    private static readonly SoundTable _sounds = new() { { "start", "SFX_timer_start" }, { "tick", "SFX_timer_tick" }, { "done", "SFX_timer_done" } };

    /// <summary>From the feet: the plate at its foot leaves the hair free.</summary>
    public static Vector2 PlaceOver(float height) => new(0, height + 1.05f);

    public static SceneObject Build(float scale)
    {
        SceneObject time = Ui.Text("Time", "", Area.Filling(), 32), sign = Ui.Picture("Fast", "sign-fast", Middle(72));
        SceneObject watch = Ui.Picture("Watch", "sign-watch", Middle(72)), count = Count(out Label boosters);
        SceneObject fill = Ui.Picture("Left", "timer-ring-fill", Middle(Ring, Tall));
        Image left = fill.Get<Image>()!;
        left.Fill = FillKind.Round;

        // Turned over, so that the gap grows clockwise.
        fill.LocalScale = new Vector3(-1, 1, 1);
        UIWishTimerButton button = new() { _textBooster = boosters, _badge = count, _rocketImage = sign.Get<Image>()!, _adsImage = watch.Get<Image>()! };
        SceneObject ring = new("Ring") { Components = { Middle(Ring, Tall), new Image("ui/timer-ring"), new Button(), new ButtonClickSound(), button } };
        SceneObject plate = Ui.Picture("Plate", "plate", Area.At(0.5f, 0.5f, 0, -74, 118, 60));
        plate.Children.Add(time);
        foreach (SceneObject part in new[] { fill, sign, watch, plate, count })
            ring.Children.Add(part);
        return new SceneObject("Timer")
        {
            LocalScale = new Vector3(scale),
            Components =
            {
                new Canvas { InWorld = true, Reference = new Vector2(Ring, 230), SortingLayer = "Effects", Order = 6 }, new UIButtonTimerCanvasCameraSetter(),
                new WishCharacterTimer
                {
                    _textTimer = time.Get<Label>()!, _canvasTrans = ring, _imageProgress = left, _sounds = _sounds,
                    _progressPicture = left.Picture, _progressPictureLow = Pictures.Get("ui/timer-ring-fill-honey"),
                    _showCurve = new Curve(new CurveKey(0, 0), new CurveKey(0.7f, 1.12f), new CurveKey(1, 1)),
                },
                new WishCharacterTimerArrowBlocker(),
            },
            Children = { ring },
        };
    }

    private static Area Middle(float wide, float? tall = null) => Area.At(0.5f, 0.5f, 0, 0, wide, tall ?? wide);

    private static SceneObject Count(out Label boosters)
    {
        SceneObject number = Ui.Text("Boosters", "0", Area.At(0.5f, 0.5f, 0, 2, 40, 40), 30, Ui.Milk);
        boosters = number.Get<Label>()!;
        SceneObject badge = Ui.Picture("Badge", "badge-coral", Area.At(0.5f, 0.5f, 54, 52, 52, 56));
        badge.Children.Add(number);
        return badge;
    }
}
