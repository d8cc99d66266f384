namespace Leaflock.Game;

/// <summary>What a circle shows of somebody who is on the way to it.</summary>
public sealed class FamilyFaces
{
    internal CharacterType characterType;
    internal ITemplate<SceneObject> faceSprite = null!;
}
