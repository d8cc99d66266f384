/*
 * Turns calls into animator flags, START through the inherited Play and Stop, the others here.
 */
namespace Leaflock.Game.CustomProducts;

/// <summary>The trampoline's mat gives way and springs back.</summary>
public sealed class ProductTrampoline : ProductInMotion
{
    public const string IDLE = "TrampolineIdle";

    public void PlayFullAnim() => Set(FULLANIM, true);

    public void StopFullAnim() => Set(FULLANIM, false);

    public void PlayClickableWishAnim() => Set(CLICKABLE, true);

    /// <summary>
    /// CLICKABLE must be listed: no other method here lowers it.
    /// </summary>
    public override void ResetToIdle() => Rest(IDLE, START, FULLANIM, CLICKABLE);
}
