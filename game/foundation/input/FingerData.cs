using System.Numerics;

namespace Leaflock.Game;

/// <summary>A finger that is down. Listeners may keep it: it is kept up to date as long as the finger lives.</summary>
public sealed class FingerData(int fingerId, Vector2 screenPos, Vector2 worldPos, bool isPointerOverUIGameObject)
{
    public int fingerId = fingerId;
    public Vector2 worldPos = worldPos;
    public Vector2 screenPos = screenPos;
    public bool isPointerOverUIGameObject = isPointerOverUIGameObject;

    /// <summary>Who was pressed, and is meant by the tap also when he got up or walked on under the finger.</summary>
    internal SceneObject? Meant { get; set; }

    /// <summary>It has carried or pushed something, and taps nothing when it lets go, whoever else has come down since.</summary>
    internal bool HasMoved { get; set; }

    /// <summary>Its release was seen; it is told in the next frame.</summary>
    internal bool IsLifted { get; set; }
}
