namespace Leaflock.Game.CustomProducts;

/// <summary>The tube rumbles while somebody slides through it.</summary>
public sealed class ProductSlideTube : ProductAnimated
{
    public const string IDLE = "SlideTubeIdle";

    public void Play() => Set(START, true);

    public void Stop() => Set(START, false);

    public void ResetToIdle() => Rest(IDLE, START);
}
