namespace Leaflock.Game.Scripts.UI.LevelSelection;

public enum BonusLevel { none, openForUsable }

/// <summary>One level of a map.</summary>
public sealed class LevelBaseSO : UsableParams
{
    /// <summary>Can be played from the beginning.</summary>
    public bool OpenOnStart;

    /// <summary>Under this name its record is saved.</summary>
    public string Index = "";

    /// <summary>The number on its button.</summary>
    public int IndexInPanel;
    public BonusLevel IsBonusLevel;
}
