/*
 * Drives three separate animator flags: START through the inherited Play and Stop, FULLANIM and
 * CLICKABLE here, where only ResetToIdle lowers CLICKABLE.
 */
namespace Leaflock.Game.CustomProducts;

/// <summary>The swing sofa rocks gently.</summary>
public sealed class ProductSwingSofa : ProductInMotion
{
    public const string IDLE = "SwingSofaIdle";

    public void PlayFullAnim() => Set(FULLANIM, true);

    public void StopFullAnim() => Set(FULLANIM, false);

    public void PlayClickableWishAnim() => Set(CLICKABLE, true);

    public override void ResetToIdle() => Rest(IDLE, START, FULLANIM, CLICKABLE);
}
