/*
 * Connects one toggle button to the setting its ToggleType names, with the meaning reversed:
 * checked means muted, or vibration off. OnEnabled shows the current state, and OnValueChanged
 * passes later changes on.
 */
namespace Leaflock.Game;

/// <summary>Switches a kind of sound, or vibration. Switched on, the thing is off.</summary>
public sealed class AudioToggle : ToggleButton
{
    public enum Toggles { MusicDeprecated, Sounds, Vibro, FX, Music, Voice }

    internal Toggles ToggleType;

    /// <summary>Off while the state is only being shown.</summary>
    private bool active;

    /// <summary>
    /// The default to FX serves only Toggles.FX, as both callers deal with the other kinds before
    /// they ask for a group.
    /// </summary>
    private AudioStreamContainer Group => AudioController.GetGroup(ToggleType switch
    {
        Toggles.Voice => StreamGroup.VOICE,
        Toggles.Music => StreamGroup.MUSIC,
        _ => StreamGroup.FX,
    });

    public override void OnValueChanged(bool val)
    {
        if (!active)
            return;

        switch (ToggleType)
        {
            case Toggles.Sounds:
                AudioControllerBase.Mute(val, true);
                break;
            case Toggles.Vibro:
                Vibration.SetEnabled(!val, true);
                break;
            case Toggles.FX or Toggles.Voice or Toggles.Music:
                Group.Mute(val, false);
                break;
        }
    }

    protected override void OnInitialized()
    {
        // MusicDeprecated is hidden on every platform, Vibro only where vibration is not allowed.
        // Hidden toggles skip the base set-up.
        if (ToggleType == Toggles.MusicDeprecated || ToggleType == Toggles.Vibro && !Vibration.IsAllowPlatform(Device.State.Platform))
            Owner.Active = false;
        else
            base.OnInitialized();
    }

    protected override void OnEnabled()
    {
        if (toggle is null)
            return;

        // Without this, showing the state could come back through OnValueChanged and be applied as
        // if the player had chosen it.
        active = false;
        SetToggle(ToggleType switch
        {
            Toggles.Sounds => AudioControllerBase.IsMuted(),
            Toggles.Vibro => !Vibration.IsEnabled(),
            Toggles.MusicDeprecated => false,
            _ => Group.IsMuted(),
        });
        active = true;
    }
}
