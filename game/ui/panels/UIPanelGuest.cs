/*
 * Each time the panel starts to show, the figure found below, even an inactive one, waves once;
 * without a figure or rig nothing happens.
 */
namespace Leaflock.Game;

/// <summary>Somebody who comes along with a panel and waves.</summary>
public sealed class UIPanelGuest : Component
{
    private const int OverIdle = 1;
    private const string Wave = "hello";

    internal UIPanelBase _panel = null!;

    protected override void OnEnabled() => _panel.OnStartShowPanel += Greet;

    protected override void OnDisabled() => _panel.OnStartShowPanel -= Greet;

    private void Greet() => Owner.GetBelow<FigureElement>(alsoInactive: true)?.Rig?.Play(OverIdle, Wave, loop: false);
}
