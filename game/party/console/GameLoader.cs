namespace Leaflock.Game.AB_Console.MiniGolf;

/// <summary>Knows one game only, whatever was chosen elsewhere.</summary>
public sealed class GameLoader : MiniGameLoader
{
    protected override MiniGameSO Choose() => _miniGameSO!;
}
