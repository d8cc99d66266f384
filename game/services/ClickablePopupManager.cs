namespace Leaflock.Game;

/// <summary>Lets small pop-ups float by in free play. Only declared: there are none.</summary>
public abstract class ClickablePopupManager : Component
{
    public abstract void Launch();
}
