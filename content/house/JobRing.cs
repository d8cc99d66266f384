/*
 * Builds the view of a job's timer from a TimerRing, handing the ring's own parts to an
 * AutoWishView on its root, so that both work on the same objects.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The ring over a job that goes on by itself.</summary>
internal static class JobRing
{
    public static readonly Template<AutoWishView> Template = new("AutoWishView", static () =>
    {
        TimerRing ring = new("Job");
        ring.Root.Components.Add(new AutoWishView
        {
            _textTimer = ring.Time, _panelButton = ring.Button, _imageProgress = ring.Progress, _canvasRoot = ring.Face,
            _rocketImage = ring.Rocket, _adsImage = ring.Advertisement, _showCurve = TimerRing.Pop(),
        });
        return ring.Root;
    });
}
