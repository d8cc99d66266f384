using System.Numerics;

namespace Leaflock.Game.Oru_Tessal;

/// <summary>A point of a rope, and where it was a step ago.</summary>
public struct RopeSegment(SceneObject ropeTransform)
{
    public SceneObject ropeTransform = ropeTransform;
    public Vector3 oldPos = ropeTransform.Position;
}
