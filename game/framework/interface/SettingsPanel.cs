namespace Leaflock.Game;

/// <summary>The player's choices: sounds, music, voices, language.</summary>
public sealed class SettingsPanel : DialoguePanel
{
    internal LinkerWarning lw;

    public event Action<bool> OnSettingsShown
    {
        add => OnVisibleChanged += value;
        remove => OnVisibleChanged -= value;
    }
}
