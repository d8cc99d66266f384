namespace Leaflock.Game;

/// <summary>Something on which the finger can rest to pick it up.</summary>
public interface IHoldSelectable
{
    SceneObject transform { get; }
}
