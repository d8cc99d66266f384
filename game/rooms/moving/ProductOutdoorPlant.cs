namespace Leaflock.Game.CustomProducts;

/// <summary>A tree shakes under the saw.</summary>
public sealed class ProductOutdoorPlant : ProductInMotion
{
    public const string IDLE = "Idle";

    public override void ResetToIdle() => Rest(IDLE, START);
}
