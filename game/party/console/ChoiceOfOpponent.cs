namespace Leaflock.Game.AB_Console.MiniGolf;

/// <summary>Asks who plays on the console's other side.</summary>
public sealed class ChoiceOfOpponent : UIChoiceOfOpponentPanel;
