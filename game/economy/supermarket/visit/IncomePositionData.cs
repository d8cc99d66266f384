namespace Leaflock.Game;

/// <summary>A person's way into the shop.</summary>
public sealed class IncomePositionData
{
    public CharacterType CharacterType;

    /// <summary>Before the doors.</summary>
    public SceneObject StartPos = null!;
    public SceneObject EndPos = null!;
}
