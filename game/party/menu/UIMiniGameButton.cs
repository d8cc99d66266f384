/*
 * Carries one game's data and, when pressed, hands itself to its listeners and then names the game
 * to the analytics; Initialize must come before the first press.
 */
namespace Leaflock.Game;

/// <summary>The picture of a game in the menu.</summary>
public sealed class UIMiniGameButton : UIButtonBase
{
    private MiniGameSO _miniGameSO = null!;

    public event Action<UIMiniGameButton>? OnMiniGameSelected;

    public MiniGameSO MiniGameSO => _miniGameSO;

    public void Initialize(MiniGameSO mgso) => _miniGameSO = mgso;

    public override void ButtonPressed()
    {
        OnMiniGameSelected?.Invoke(this);
        GameAnalyticsManager.SetMinigame(_miniGameSO.miniGameType);
    }
}
