namespace Leaflock.Game;

/// <summary>Makes a scene's floor walkable before anybody takes a step.</summary>
public sealed class RuntimeBakeMesh : Component
{
    internal FloorArea? Surface2D;

    protected override void OnFirstFrame() => Stage.Current.Floor.Bake();
}
