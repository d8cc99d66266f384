using System.Collections;

namespace Leaflock.Game;

/// <summary>
/// Waits in a routine until the network can be used, and tells the player so in a box. Whoever asked for Wi-Fi only is
/// asked again when there is none.
/// </summary>
public sealed class WaitAllowInternet(Func<bool>? IsStillWaitReachable = null, Func<bool>? isDisplayDialog = null) : IEnumerator, IDisposable
{
    private const int NotSeenYet = 255;

    public static bool isUseWiFiOnly;

    private int currentReachability = NotSeenYet;
    private bool dialogVisible;
    private WarningPanel? panel;

    public object? Current => null;

    public bool MoveNext()
    {
        Network network = Device.State.Network;
        bool isUsable = network == Network.Local || network == Network.Mobile && !isUseWiFiOnly;
        if (isUsable || IsStillWaitReachable?.Invoke() == false)
        {
            Hide();
            return false;
        }

        if ((int)network != currentReachability)
        {
            // The box for what is now comes with the next step.
            currentReachability = (int)network;
            Hide();
        }
        else if (isDisplayDialog?.Invoke() == false)
        {
            Hide();
        }
        else if (!dialogVisible)
        {
            dialogVisible = true;
            panel = network == Network.Mobile ? AskForWiFi() : ShowWaiting();
        }

        return true;
    }

    public void Reset() { }

    /// <summary>The routine was ended while it waited.</summary>
    public void Dispose() => Hide();

    private static WarningPanel ShowWaiting() =>
        WarningPanel.Show(NetworkReachabilityHandler.LangTextWaitNetworcConnection(), layer_above_fade: true).SetEndlessProgress(with_rotation: true);

    private static WarningPanel AskForWiFi()
    {
        bool isRussian = FrameworkHooks.IsRussian();
        WarningPanel box = WarningPanel.Show(isRussian ? "Рекомендуется использовать только сеть WiFi" : "Recommended to use WiFi only", layer_above_fade: true)
            .SetToggle(isRussian ? "Использовать WiFi сеть" : "Using WiFi only", def_value: true);
        return box.OnAccept(() => isUseWiFiOnly = box.TryGetToggleValue(out bool isOn) && isOn).OnCancel(static () => isUseWiFiOnly = false);
    }

    private void Hide()
    {
        if (!dialogVisible)
            return;

        panel.Alive()?.HideMessage();
        panel = null;
        dialogVisible = false;
    }
}
