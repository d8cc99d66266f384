namespace Leaflock.Game;

/// <summary>A collider that is there only while the walkable floor is measured.</summary>
public sealed class AutoBakeElement : Component
{
    internal Collider? collider;

    public void Enable() => Switch(true);

    public void Disable() => Switch(false);

    private void Switch(bool on)
    {
        if (collider.IsAlive())
            collider.Enabled = on;
    }
}
