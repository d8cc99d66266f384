/*
 * Plays a sound from one list when the panel starts to show and from the other when it starts to
 * hide, both through UISounds.PlayRandom. The panel is found in OnConfigure, and its events are
 * held only while this component is enabled.
 */
namespace Leaflock.Game;

/// <summary>The rush of a panel that comes or goes.</summary>
public sealed class UIPanelSound : Component
{
    internal UIPanelBase _uIPanelBase = null!;
    internal List<string> _soundsShow =
        ["SFX_side_panel_appeared_whoosh", "SFX_side_pink_panel_appeared_whoosh", "SFX_top_panel_appeared_whoosh"];

    internal List<string> _soundsHide = [];

    protected override void OnConfigure() => _uIPanelBase ??= Owner.Get<UIPanelBase>()!;

    protected override void OnEnabled()
    {
        _uIPanelBase.OnStartShowPanel += PlayShow;
        _uIPanelBase.OnStartHidePanel += PlayHide;
    }

    protected override void OnDisabled()
    {
        _uIPanelBase.OnStartShowPanel -= PlayShow;
        _uIPanelBase.OnStartHidePanel -= PlayHide;
    }

    private void PlayShow() => UISounds.PlayRandom(_soundsShow);

    private void PlayHide() => UISounds.PlayRandom(_soundsHide);
}
