namespace Leaflock.Game.AB_Console.MiniGolf;

/// <summary>What happens when a game on the console is over: the same as at the garden party.</summary>
public sealed class GameOverService : MiniGameOverService;
