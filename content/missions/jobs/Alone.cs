using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Jobs that somebody only begins: they go on under a ring.</summary>
internal static class Alone
{
    private const float OverBoxes = 3;
    private const float OverSheets = 4.4f;

    /// <param name="x">The middle of the furniture.</param>
    public static WishCoverClear PullSheets(this JobSite site, float x, float y) => new()
    {
        WishExecutionType = WishExecutionType.Auto, Config = site.GoesOnAt(x, y, OverSheets),
        _wishUsePosition = site.Circle, _lookAtPosition = site.Mark("Furniture", x, y),
    };

    /// <param name="x">The middle of the pile.</param>
    public static WishClearBox Unpack(this JobSite site, float x, float y) =>
        new() { WishExecutionType = WishExecutionType.Auto, Config = site.GoesOnAt(x, y, OverBoxes) };
}
