namespace Leaflock.Game;

/// <summary>Leads out of the game into the player's browser.</summary>
public static class WebPage
{
    /// <summary>A phone has other programs for other links; here they are only noted.</summary>
    public static void Open(string address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out Uri? page) && page.Scheme is "https" or "http")
            Device.State.OpenLink(address);
        else
            KelmoDebug.SceneLoader.Warning("Open URL: " + address);
    }
}
