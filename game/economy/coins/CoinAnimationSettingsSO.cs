namespace Leaflock.Game;

/// <summary>One way for a coin to fly.</summary>
public sealed class CoinAnimationSettingsSO
{
    /// <summary>How far along its way it is, by the share of time.</summary>
    internal Curve moveCurve = Curve.Linear(0, 0, 1, 1);

    // How far it strays from the straight way, by how far along it is.
    internal Curve xCurve = new();
    internal Curve yCurve = new();
    internal float curveSizeX = 100;
    internal float curveSizeY = 20;
}

/// <summary>All ways for coins to fly.</summary>
public sealed class CoinAnimationSettingsHolderSO
{
    internal CoinAnimationSettingsSO[] coinAnimations = [];
}
