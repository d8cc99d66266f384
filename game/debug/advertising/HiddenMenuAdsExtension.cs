/*
 * Builds the advertisement page of the hidden menu, with buttons to show each kind, choices for
 * the banner's place and texts on what happened. OnCreateMenu makes the instance and Build stacks
 * the rows from top to bottom, handing the next free height from one method to the next. Buttons
 * only send requests to AdsManager; the answers come back as events to the AdFormat objects. While
 * the page is open the interstitial interval is zero, and OnClosedMenu has Close put it back and
 * end the listening.
 */
using System.Numerics;
using System.Text;

namespace Leaflock.Game;

/// <summary>
/// The page of the hidden menu on which testers call up advertisements and see what becomes of them. While it is open,
/// one may follow another at once.
/// </summary>
public sealed partial class HiddenMenuAdsExtension : CanvasConstructor
{
    private const float RowHeight = 75, TitleHeight = 32, LineHeight = 32, LineStep = 42;
    /// <summary>
    /// A share of the height, not pixels: 0.17 leaves 0.83 for the list.
    /// </summary>
    private const float BannerRoom = 0.17f;
    /// <summary>
    /// Added to a position at the top, it gives the one in the same column at the bottom.
    /// </summary>
    private const int TopToBottom = 3;

    /// <summary>
    /// The menu calls static methods, so the open page is kept here for OnClosedMenu to find.
    /// </summary>
    private static HiddenMenuAdsExtension? _instance;

    private readonly Area contentRect;
    private readonly IMediationManager? adManager = AdsManager.current;
    private readonly IBannerView? _bannerView = AdsManager.bannerView;
    /// <summary>
    /// Indexed by AdKind, and filled by AddFormat before Listen reads it.
    /// </summary>
    private readonly AdFormat[] adFormats = new AdFormat[3];
    /// <summary>
    /// Created only with the banner's rows; MoveBanner reads the side from it.
    /// </summary>
    private Toggle bannerDownToggle = null!;
    /// <summary>
    /// The interval from before the page opened, kept for Close.
    /// </summary>
    private float interstiitalInterval;

    private HiddenMenuAdsExtension(SceneObject content) : base("Ads Manager", AddObject("ads", content, out _)) => contentRect = content.Get<Area>()!;

    private static bool IsBannerDown => AdsManager.GetAdPos() > BannerPosition.TopRight;

    [HiddenMenuExtension(HiddenMenuExtension.BuildInfo, priority: 100)]
    public static void AddAdsInfo(StringBuilder info)
    {
        // Each Append closes the bold text that the one before left open, so their order matters.
        IMediation service = Mediation.Current;
        info.Append($"{service.Name}: <b>{service.Version}</b>|Audience:<b>{(service.IsForChildren ? "Children" : "Mixed")}");
        info.Append($"</b>|Inter delay:<b>{service.Interval:0}</b>|Banner refresh:<b>{service.BannerRefresh}");
        info.Append($"</b>|Consent:<b>{(service.IsConsentDenied ? "Denied" : "Accepted")}</b>\n");
    }

    [HiddenMenuExtension(HiddenMenuExtension.Utility)]
    public static void AddDebugModeToggle(SceneObject row) => AddToggle(row, "Debug Ads", Mediation.Current.IsDebug, ToggleDebugMode);

    [HiddenMenuExtension(HiddenMenuExtension.GUIBlock, priority: -100)]
    public static float OnCreateMenu(SceneObject content, float height)
    {
        _instance = new HiddenMenuAdsExtension(content);
        return _instance.Build(height);
    }

    [HiddenMenuExtension(HiddenMenuExtension.OnClosed)]
    public static void OnClosedMenu()
    {
        _instance?.Close();
        _instance = null;
    }

    /// <summary>
    /// Switches the log and the mediation together; the toggle's first state is read from the
    /// mediation alone.
    /// </summary>
    private static void ToggleDebugMode(ChangeToggle toggle, bool on)
    {
        KelmoDebug.ADS.SetEnabled(on);
        Mediation.Current.IsDebug = on;
    }

    /// <summary>
    /// Takes the height at which the page begins and returns the one below its last row. The old
    /// interval is read before zero is written, as the right side of the assignment is evaluated
    /// first.
    /// </summary>
    private float Build(float y)
    {
        // First: in a time of peace the page would call the next interstitial not loaded.
        (interstiitalInterval, Mediation.Current.Interval) = (Mediation.Current.Interval, 0);
        SceneObject content = contentRect.Owner;
        LeaveRoom(IsBannerDown);
        AddText("- - - ADS - - -", content, TitleHeight, y).Tint = Color.White;
        y += TitleHeight;
        y = AddFormat(AdKind.Interstitial, y);
        y = AddFormat(AdKind.Rewarded, y);
        y = AddFormat(AdKind.Banner, y);

        SceneObject row = AddHorizontal(content, RowHeight, y).Owner;
        for (int i = 0; i < Mediation.Current.Managers; i++)
        {
            // Each button needs its own copy. The loop variable is shared, so with two managers
            // both buttons would otherwise ask for number 2.
            int manager = i;
            AddButton(row, $"Open Debugger {manager}", () => OpenMediationDebugger(manager));
        }

        AddButton(row, "ValidateAd", Mediation.Current.Validate);
        // Only now do all three formats exist, which Listen requires.
        Listen();
        return y + RowHeight;
    }

    /// <summary>
    /// From y = 100 an interstitial has its buttons at 100 and its network line at 175, and returns
    /// 217. A banner has one more row for its places, so its line is at 250 and it returns 292.
    /// </summary>
    private float AddFormat(AdKind type, float y)
    {
        SceneObject content = contentRect.Owner, row = AddHorizontal(content, RowHeight, y).Owner;
        // The cast gives the branches a common type, as toggles and buttons differ. The result
        // itself isn't needed.
        _ = type switch
        {
            AdKind.Banner => (Component)AddToggle(row, "Banner", AdsManager.GetBannerVisible(), OnToggledBanner),
            AdKind.Rewarded => AddButton(row, "Rewarded", OnShowRewarded),
            _ => AddButton(row, "Interstitial", OnShowInterstitial),
        };
        Label ready = AddWhiteText(row), status = AddWhiteText(row);
        y += RowHeight;
        if (type == AdKind.Banner)
            y = AddPlaces(y);

        AdFormat format = new(type, ready, status, AddLine(y));
        // Fills the texts at once, since events only tell of later changes.
        format.Begin();
        adFormats[(int)type] = format;
        return y + LineStep;
    }

    private float AddPlaces(float y)
    {
        SceneObject row = AddHorizontal(contentRect.Owner, RowHeight, y).Owner;
        bannerDownToggle = AddToggle(row, "Ad Bot|Top", IsBannerDown, (_, on) => ChangeBannerSide(on));
        AddButton(row, "Ad Left", MoveBannerLeft);
        AddButton(row, "Ad Center", MoveBannerCenter);
        AddButton(row, "Ad Right", MoveBannerRight);
        return y + RowHeight;
    }

    private static Label AddWhiteText(SceneObject row)
    {
        Label text = AddText(row, default, Vector2.One);
        text.Tint = Color.White;
        return text;
    }

    private InputField AddLine(float y)
    {
        InputField line = AddInputField(contentRect.Owner);
        // Anchored to the upper edge over the full width. Heights on this page count downwards,
        // hence the minus before y, and a width of zero adds nothing to the anchors.
        Area area = line.Owner.Get<Area>()!;
        (area.Pivot, area.AnchorMin, area.AnchorMax) = (new Vector2(0.5f, 1), new Vector2(0, 1), Vector2.One);
        (area.Spot, area.Size) = (new Vector2(0, -y), new Vector2(0, LineHeight));
        line.Owner.Get<Image>()!.Tint = ButtonColor;
        return line;
    }

    private void OnShowInterstitial()
    {
        // Only writes a warning. The request follows all the same, so the page also shows how
        // AdsManager answers it.
        TellWhenMissing(AdKind.Interstitial);
        AdsManager.ShowInterstitial();
    }

    private void OnShowRewarded()
    {
        TellWhenMissing(AdKind.Rewarded);
        AdsManager.ShowRewardedVideoAd();
    }

    private void OnToggledBanner(ChangeToggle toggle, bool on)
    {
        // Nothing to do if the banner is already as wished. This also ends a repeated call, should
        // setting IsOn below cause one.
        if (AdsManager.GetBannerVisible() == on)
            return;

        if (!on)
        {
            AdsManager.HideSmallBanner();
            return;
        }

        TellWhenMissing(AdKind.Banner);
        AdsManager.ShowSmallBanner();
        // The request may have failed, so the toggle takes the banner's real state and not the one
        // asked for.
        toggle.toggle.IsOn = AdsManager.GetBannerVisible();
    }

    private static void TellWhenMissing(AdKind type)
    {
        if (!AdsManager.IsAdReady(type))
            KelmoDebug.ADS.Warning($"There is no {type} to show");
    }

    private void ChangeBannerSide(bool toBottom)
    {
        // The step is taken only when the side changes, or a banner already at the bottom would be
        // moved three places too far. TopLeft plus 3 is the left place at the bottom, and minus 3
        // leads back.
        if (IsBannerDown != toBottom)
            AdsManager.SetBannerPosition(AdsManager.GetAdPos() + (toBottom ? TopToBottom : -TopToBottom));
        LeaveRoom(toBottom);
    }

    private void MoveBannerLeft() => MoveBanner(BannerPosition.TopLeft);

    private void MoveBannerCenter() => MoveBanner(BannerPosition.TopCenter);

    private void MoveBannerRight() => MoveBanner(BannerPosition.TopRight);

    /// <summary>
    /// Callers name only the column, by its place at the top; the toggle decides whether the three
    /// are added.
    /// </summary>
    private void MoveBanner(BannerPosition atTop) => AdsManager.SetBannerPosition(atTop + (bannerDownToggle.IsOn ? TopToBottom : 0));

    private static void OpenMediationDebugger(int manager) => Mediation.Current.OpenDebugger(manager);

    /// <summary>The list ends where the strip begins.</summary>
    private void LeaveRoom(bool below)
    {
        // The parent is the visible window of the list. With the banner below it reaches from 0.17
        // to 1 of the height, with the banner above from 0 to 0.83.
        Area view = contentRect.Owner.Parent!.Get<Area>()!;
        view.AnchorMin = view.AnchorMin with { Y = below ? BannerRoom : 0 };
        view.AnchorMax = view.AnchorMax with { Y = below ? 1 : 1 - BannerRoom };
    }

    private void Close()
    {
        // Build set this to zero; without putting it back, interstitials would keep no interval
        // after the menu is closed.
        Mediation.Current.Interval = interstiitalInterval;
        StopListening();
        AdsManager.ResetLastInterstitialTime();
        DelayedCallHandler.DelayedCallScaled(AdsManager.RefreshSmallBannerForCurrentScene, 1);
    }
}
