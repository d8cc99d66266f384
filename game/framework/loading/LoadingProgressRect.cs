/*
 * Stretches a bar by moving its upper anchor with the load progress, beginning at 0 whenever it is
 * enabled.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A bar whose right edge follows the loading.</summary>
public sealed class LoadingProgressRect : Component
{
    private Area transform = null!;

    protected override void OnInitialized() => transform = Owner.Get<Area>()!;

    protected override void OnEnabled()
    {
        OnLoadProgressChange(0);
        SceneLoaderBase.OnLoadProgressChange += OnLoadProgressChange;
    }

    protected override void OnDisabled() => SceneLoaderBase.OnLoadProgressChange -= OnLoadProgressChange;

    /// <summary>
    /// A progress of 0.25 sets the anchor's X to 0.25; Y stays 1.
    /// </summary>
    private void OnLoadProgressChange(float percent) => transform.AnchorMax = new Vector2(percent, 1);
}
