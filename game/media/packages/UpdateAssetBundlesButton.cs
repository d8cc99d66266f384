/*
 * Lets one tap start the reload of all bundles; later taps do nothing until Init sets the flag
 * again.
 */
namespace Leaflock.Game;

/// <summary>A tap fetches all packages anew, once.</summary>
public sealed class UpdateAssetBundlesButton : BundleBehaviour, IPointerClick
{
    private bool valid;

    public void OnPointerClick(Pointer pointer)
    {
        if (!valid)
            return;

        valid = false;
        BundlesManager.UpdateAndReloadAllBundles();
    }

    protected override void Init() => valid = true;
}
