namespace Leaflock.Game.CustomProducts;

/// <summary>The trampoline's mat gives way and springs back.</summary>
public sealed class ProductTrampoline : ProductAnimated
{
    public const string IDLE = "TrampolineIdle";

    public void Play() => Set(START, true);

    public void Stop() => Set(START, false);

    public void PlayFullAnim() => Set(FULLANIM, true);

    public void StopFullAnim() => Set(FULLANIM, false);

    public void PlayClickableWishAnim() => Set(CLICKABLE, true);

    public void ResetToIdle() => Rest(IDLE, START, FULLANIM, CLICKABLE);
}
