using System.Numerics;

namespace Leaflock.Game;

/// <summary>How far two fingers may scale a thing. It only keeps these values.</summary>
public sealed class ObjectScaler : Component
{
    internal bool isEnabled;
    internal float _minScaleFactor = 0.5f;
    internal float _maxScaleFactor = 2;
    internal float rotationSpeed = 0.5f;
    internal float _initialFingersDistance;
    internal Vector3 _initialScale;

    public void SetEnable(bool enable) => isEnabled = enable;
}
