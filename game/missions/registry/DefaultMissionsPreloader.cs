namespace Leaflock.Game;

/// <summary>The missions with which a scene begins. Not built yet: there are none.</summary>
public sealed class DefaultMissionsPreloader : Component
{
    public void Init() { }
}
