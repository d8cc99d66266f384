/*
 * Loops the idle animation from the start and plays the wave once whenever the player's panel
 * raises OnStartShowPanel. The panel must sit on the same owner, as it is used without a null
 * check.
 */
namespace Leaflock.Game;

/// <summary>The boy on a player's card waves when his turn begins.</summary>
public sealed class PlayerGreeting : Component
{
    private const string Rest = "idle", Wave = "hello";

    internal Rig _rig = null!;
    private UIMiniGamePlayerPanel _panel = null!;

    protected override void OnInitialized()
    {
        _panel = Owner.Get<UIMiniGamePlayerPanel>()!;
        _rig.Play(0, Rest, loop: true);
    }

    protected override void OnEnabled() => _panel.OnStartShowPanel += Greet;

    protected override void OnDisabled() => _panel.OnStartShowPanel -= Greet;

    private void Greet() => _rig.Play(1, Wave, loop: false);
}
