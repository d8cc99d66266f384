namespace Leaflock.Game.Scripts.UI.LevelSelection;

/// <summary>What the player has reached in a level.</summary>
public sealed class LevelData
{
    public bool Open;
    public bool Completed;
    public int Stars;
    public string Index = "";
    public int Gems;

    /// <summary>Whatever the game wants to know again.</summary>
    public string CustomJson = "";

    public LevelData(string index, int stars) => (Index, Stars) = (index, stars);

    private LevelData() { }
}
