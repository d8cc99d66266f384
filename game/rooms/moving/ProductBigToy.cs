namespace Leaflock.Game.CustomProducts;

/// <summary>A toy as large as a child hugs whoever comes to it.</summary>
public sealed class ProductBigToy : ProductAnimated
{
    public const string IDLE = "Idle";

    public void Play() => Set(START, true);

    public void Stop() => Set(START, false);

    public void ResetToIdle() => Rest(IDLE, START);
}
