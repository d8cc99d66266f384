namespace Leaflock.Game.CustomProducts;

/// <summary>The swing's seat swings, also by itself when it is tapped.</summary>
public sealed class ProductSwing : ProductInMotion
{
    public const string IDLE = "SwingIdle";

    public void PlayClickableWishAnim() => Set(CLICKABLE, true);

    public override void ResetToIdle() => Rest(IDLE, START, CLICKABLE);
}
