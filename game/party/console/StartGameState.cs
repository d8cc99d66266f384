namespace Leaflock.Game.AB_Console.MiniGolf;

/// <summary>The console has no menu: it begins, and begins again, by asking who plays.</summary>
public sealed class StartGameState : MiniGamePreparationState;
