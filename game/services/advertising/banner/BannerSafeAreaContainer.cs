/*
 * Moves one edge of its object's area inward by a fixed amount while the strip is visible there,
 * and puts it back once the strip is gone. OnFirstFrame records the offsets the area starts with,
 * and Follow then applies the present state and subscribes to AdsManager.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Keeps its interface clear of notches and of the strip.</summary>
public sealed class BannerSafeAreaContainer : SafeAreaContainer
{
    private const float Room = 75;

    internal bool _ignoreBaner;
    private Area? localContainer;
    private Vector2 defaultOffsetMax;
    private Vector2 defaultOffsetMin;

    /// <summary>
    /// On the first enabling localContainer is still null and OnFirstFrame does the following;
    /// later enablings subscribe again here.
    /// </summary>
    protected override void OnEnabled()
    {
        // Away for a while, it has missed where the strip is.
        if (localContainer is not null)
            Follow();
    }

    protected override void OnFirstFrame()
    {
        localContainer = Owner.Get<Area>()!;
        (defaultOffsetMax, defaultOffsetMin) = (localContainer.UpperOffset(), localContainer.LowerOffset());
        Follow();
    }

    protected override void OnDisabled()
    {
        AdsManager.OnBannerShown -= CalculateContainer;
        AdsManager.OnBannerHidden -= CalculateContainer;
    }

    public void CalculateContainer()
    {
        if (_ignoreBaner || localContainer is null)
            return;

        // Each run starts from the recorded offsets, so repeated events don't add up: a lower Y of
        // 10 becomes 85 with a strip below, however often this runs.
        localContainer.SetOffsets(defaultOffsetMin, defaultOffsetMax);
        if (!AdsManager.GetBannerVisible())
            return;

        switch (AdsManager.GetAdPos())
        {
            case BannerPosition.BottomCenter or BannerPosition.BottomLeft or BannerPosition.BottomRight:
                localContainer.SetOffsets(defaultOffsetMin + new Vector2(0, Room), defaultOffsetMax);
                break;
            case BannerPosition.TopCenter or BannerPosition.TopLeft or BannerPosition.TopRight:
                localContainer.SetOffsets(defaultOffsetMin, defaultOffsetMax - new Vector2(0, Room));
                break;
        }
    }

    private void Follow()
    {
        CalculateContainer();
        AdsManager.OnBannerShown += CalculateContainer;
        AdsManager.OnBannerHidden += CalculateContainer;
    }
}
