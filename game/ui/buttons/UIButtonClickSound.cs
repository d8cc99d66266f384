/*
 * Plays one of its sounds by chance after the button on the same owner has done its work, as long
 * as this component is enabled.
 */
namespace Leaflock.Game;

public sealed class UIButtonClickSound : Component
{
    internal List<string> _sounds = [];
    private UIButtonBase _uIButtonBase = null!;

    protected override void OnInitialized() => _uIButtonBase = Owner.Get<UIButtonBase>()!;

    protected override void OnEnabled() => _uIButtonBase.OnButtonPressed += Play;

    protected override void OnDisabled() => _uIButtonBase.OnButtonPressed -= Play;

    private void Play(UIButtonBase button) => UISounds.PlayRandom(_sounds);
}
