/*
 * Turns the Escape key into a WarningPanel question for as long as this component is enabled.
 * ShowQuitDialogue keeps the box in panel, and that field decides whether the next call opens a
 * box or closes the one still alive. HideDialogue closes it and forgets it.
 */
namespace Leaflock.Game;

/// <summary>Escape asks whether to leave the game; a second Escape takes the question back.</summary>
public class QuitMenu : Component
{
    internal string localizationKey = "quit_dialogue";
    internal string defaultMessage = "Do you want to quit ?";

    /// <summary>The question for those who can't read yet.</summary>
    internal Picture? picture;
    private WarningPanel? panel;

    public void ShowQuitDialogue()
    {
        if (panel.IsAlive())
        {
            HideDialogue();
            return;
        }

        // Null handlers still let cancel and a tap beside the box close it, as both close by
        // default.
        panel = WarningPanel.Show(LocalizationManager.GetString(localizationKey, defaultMessage))
            .OnAccept(static () => Device.State.Quit(), close_on_accept: false)
            .OnCancel(null)
            .OnFadeClick(null);
        if (picture is not null)
            panel.SetImage(picture);
    }

    public void ShowQuitDialogue(Key key)
    {
        if (key == Key.Escape)
            ShowQuitDialogue();
    }

    public void HideDialogue()
    {
        panel.Alive()?.HideMessage();
        panel = null;
    }

    protected override void OnEnabled() => KeyListener.AddKey(Key.Escape, ShowQuitDialogue);

    protected override void OnDisabled() => KeyListener.OnKeyPressed -= ShowQuitDialogue;
}
