namespace Leaflock.Game;

/// <summary>Lets several things of the scene answer a finger, or none of them.</summary>
public sealed class ButtonColliderDeactivator : Component
{
    internal ButtonCollider[] _buttons = [];

    public void Activate(bool isActive)
    {
        foreach (ButtonCollider button in _buttons)
            button.isActive = isActive;
    }
}
