namespace Leaflock.Game.CustomProducts;

/// <summary>The swing's seat swings, also by itself when it is tapped.</summary>
public sealed class ProductSwing : ProductAnimated
{
    public const string IDLE = "SwingIdle";

    public void Play() => Set(START, true);

    public void Stop() => Set(START, false);

    public void PlayClickableWishAnim() => Set(CLICKABLE, true);

    public void ResetToIdle() => Rest(IDLE, START, CLICKABLE);
}
