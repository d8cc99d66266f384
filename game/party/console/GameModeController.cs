namespace Leaflock.Game.AB_Console.MiniGolf;

/// <summary>The tent behind the console's choice of an opponent.</summary>
public sealed class GameModeController : AdjustDifficultyService
{
    public ChoiceOfOpponent ChoiceOfOpponent => (ChoiceOfOpponent)uIChoiceOfOpponentPanel;
}
