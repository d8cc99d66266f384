namespace Leaflock.Game;

/// <summary>A tap shows parents how the game treats what it learns, or the terms of use. Without such a page it isn't seen.</summary>
public sealed class OpenPolicyURL : PointerClickBase
{
    internal bool openTermsOfUse;

    private string Address => (EditorBridge.GetTargetPlatform() == Platforms.IPhone, openTermsOfUse) switch
    {
        (true, true) => KelmoSettings.settings.ios_terms_url,
        (true, false) => KelmoSettings.settings.ios_policy_url,
        (false, true) => KelmoSettings.settings.android_terms_url,
        (false, false) => KelmoSettings.settings.android_policy_url,
    };

    public override void Click(Pointer eventData) => WebPage.Open(Address);

    protected override void OnFirstFrame()
    {
        if (Address == "")
            Owner.Active = false;
    }
}
