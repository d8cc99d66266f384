namespace Leaflock.Game.Scripts.UI.LevelSelection;

/// <summary>How the buttons of a map look.</summary>
public sealed class ButtonSpriteSettingsSO
{
    public Picture? open, complited, complitedBonus, closed, next, starOpen, starClosed;

    /// <summary>Of the number.</summary>
    public Color completedColor, nextColor;
}
