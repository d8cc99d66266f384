namespace Leaflock.Game.TaviOsko.Pirates.IslandWay;

/// <summary>What is seen when something on the river is touched.</summary>
public abstract class Animation : Component
{
    internal SceneObject target = null!;
    internal Particles? effect;

    public event Action? onAnimationFinished;

    public abstract void Play();

    public abstract void ResetAnimation();

    protected void Finish() => onAnimationFinished?.Invoke();
}
