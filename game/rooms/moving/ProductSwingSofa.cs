namespace Leaflock.Game.CustomProducts;

/// <summary>The swing sofa rocks gently.</summary>
public sealed class ProductSwingSofa : ProductAnimated
{
    public const string IDLE = "SwingSofaIdle";

    public void Play() => Set(START, true);

    public void Stop() => Set(START, false);

    public void PlayFullAnim() => Set(FULLANIM, true);

    public void StopFullAnim() => Set(FULLANIM, false);

    public void PlayClickableWishAnim() => Set(CLICKABLE, true);

    public void ResetToIdle() => Rest(IDLE, START, FULLANIM, CLICKABLE);
}
