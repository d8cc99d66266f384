using System.Collections;

namespace Leaflock.Game;

/// <summary>How the items of a panel come in.</summary>
public abstract class UIAnimatePlayback : Component
{
    public abstract IEnumerator IeShow(List<SceneObject> uILocationBoxes);
}
