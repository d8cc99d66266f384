namespace Leaflock.Game;

/// <summary>Takes all buttons of a scene out of the player's hands for a while.</summary>
public sealed class ButtonBlocker : Component
{
    internal List<Button> _buttons = [];
    private static ButtonBlocker? _instance;

    public static ButtonBlocker? Instance => _instance.Alive();

    protected override void OnInitialized()
    {
        if (Instance is null)
            _instance = this;
        else
            Log.Error("Another button blocker exist in the scene!", this);
    }

    public void BlockButtons(bool block)
    {
        foreach (Button button in _buttons)
            button.Interactable = !block;
    }
}
