/*
 * Starts all items in one step along the same curve, then ends after 0.1 seconds, well before the
 * default growth of 0.75 is over.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>All items at once.</summary>
public sealed class UIAnimatePlaybackTogether : UIAnimatePlayback
{
    internal Curve _animationCurve = Curve.Linear(0, 0, 1, 1);
    internal float _scaleTime = 0.75f;

    public override IEnumerator IeShow(List<SceneObject> uILocationBoxes)
    {
        foreach (SceneObject item in uILocationBoxes)
            item.ScaleTo(1, _scaleTime).Eased(_animationCurve);
        yield return Wait.Seconds(0.1);
    }
}
