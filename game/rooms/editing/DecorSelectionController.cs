namespace Leaflock.Game;

/// <summary>Which piece of furniture the player edits.</summary>
public class DecorSelectionController : Component
{
    public void Init() { }

    public virtual void DisableAllDecor() { }
}
