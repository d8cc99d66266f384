namespace Leaflock.Game.CustomProducts;

/// <summary>The tube rumbles while somebody slides through it.</summary>
public sealed class ProductSlideTube : ProductInMotion
{
    public const string IDLE = "SlideTubeIdle";

    public override void ResetToIdle() => Rest(IDLE, START);
}
