namespace Leaflock.Game.CustomProducts;

/// <summary>A toy as large as a child hugs whoever comes to it.</summary>
public sealed class ProductBigToy : ProductInMotion
{
    public const string IDLE = "Idle";

    public override void ResetToIdle() => Rest(IDLE, START);
}
