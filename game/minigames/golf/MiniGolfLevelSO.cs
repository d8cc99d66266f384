namespace Leaflock.Game.MiniGolf;

/// <summary>A course as the game finds it.</summary>
public sealed class MiniGolfLevelSO
{
    public string loadPath = "none";
}
