using System.Numerics;

namespace Leaflock.Game;

public enum CloudPosition { Back, Front }

/// <summary>Where a cloud should hang. Configurations may hold it; clouds find their place by themselves.</summary>
public sealed class WishCloudParams
{
    internal CloudPosition _cloudPosition;
    internal Vector2 _localDeltaShift;

    public CloudPosition CloudPosition => _cloudPosition;
    public Vector2 LocalDeltaShift => _localDeltaShift;
}
