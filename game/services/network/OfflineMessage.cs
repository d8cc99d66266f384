namespace Leaflock.Game;

/// <summary>Tells whoever waits for another scene that the network is away, as long as it is.</summary>
public sealed class OfflineMessage
{
    private WarningPanel? _panel;

    /// <summary>To be called while something is fetched.</summary>
    public void HandleNotReachableMessage()
    {
        if (!SceneLoaderBase.IsLoadingLevel() || Device.State.Network != Network.None)
            Hide();
        else if (!_panel.IsAlive())
            _panel = WarningPanel.Show(NetworkReachabilityHandler.LangTextWaitNetworcConnection(), layer_above_fade: true);
    }

    public void Hide()
    {
        _panel.Alive()?.HideMessage();
        _panel = null;
    }
}
