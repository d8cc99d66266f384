namespace Leaflock.Game;

/// <summary>Whoever seems to travel: scenery can stand still with him.</summary>
public interface ITraveller
{
    bool Active { get; }
}

/// <summary>A cloud or an island that drifts to the left and comes in again at the right.</summary>
public sealed class MoveableObject : Component
{
    internal SceneObject rightPoint = null!, leftPoint = null!;
    internal float speed = 2;
    internal ITraveller? character;
    internal bool isStopable;

    public void Respawn() => Owner.Position = Owner.Position with { X = rightPoint.Place.X, Z = 0 };

    protected override void OnFrame()
    {
        if (character is null || !isStopable || character.Active)
            Owner.Place -= new System.Numerics.Vector2(speed * Clock.Delta, 0);
        if (Owner.Place.X <= leftPoint.Place.X)
            Respawn();
    }
}
