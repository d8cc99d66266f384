using Leaflock.Game;

namespace Leaflock.Content;

/// <summary>Adults and the little girl sweep; the boys would rather have the hoover.</summary>
internal static class Sweeping
{
    public static WishClearDirt Sweep(this JobSite site) => new() { _wishVariations = [site.Root.Add(new WishVariantClearDirt_Broom())] };
}
