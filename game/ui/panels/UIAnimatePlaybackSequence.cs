/*
 * Starts an item every 0.1 seconds while each grows for 0.75, so about eight are growing at the
 * same time.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>One item after another.</summary>
public sealed class UIAnimatePlaybackSequence : UIAnimatePlayback
{
    public override IEnumerator IeShow(List<SceneObject> uILocationBoxes)
    {
        foreach (SceneObject item in uILocationBoxes)
        {
            item.ScaleTo(1, 0.75f).Eased(Ease.ElasticOut);
            yield return Wait.Seconds(0.1);
        }
    }
}
