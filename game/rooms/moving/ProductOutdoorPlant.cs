namespace Leaflock.Game.CustomProducts;

/// <summary>A tree shakes under the saw.</summary>
public sealed class ProductOutdoorPlant : ProductAnimated
{
    public const string IDLE = "Idle";

    public void Play() => Set(START, true);

    public void Stop() => Set(START, false);

    public void ResetToIdle() => Rest(IDLE, START);
}
