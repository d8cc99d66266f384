namespace Leaflock.Game;

/// <summary>A tap leads to a page, that of the makers unless another is named.</summary>
public sealed class OpenURL : PointerClickBase
{
    internal string URL = "";
    internal string overrideForIOS = "";

    public override void Click(Pointer eventData) => WebPage.Open(Choose());

    private string Choose()
    {
        if (overrideForIOS != "" && EditorBridge.GetTargetPlatform() == Platforms.IPhone)
            return overrideForIOS;
        return URL == "" ? KelmoSettings.settings.web_site_url : URL;
    }
}
