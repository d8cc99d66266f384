namespace Leaflock.Game.TrickGestureSpace;

/// <summary>What bursts when a figure is finished.</summary>
public sealed class Particles : Component
{
    internal SceneObject finishParticle = null!;

    public void Show() => finishParticle.Active = true;

    public void Hide() => finishParticle.Active = false;
}
