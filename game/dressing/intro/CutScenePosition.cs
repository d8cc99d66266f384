using System.Numerics;

namespace Leaflock.Game;

/// <summary>Where a person stands when the scene begins, and the ways that it takes in it.</summary>
public sealed class CutScenePosition : Component
{
    public CharacterType RequiredCharacterType;
    public List<SceneObject> FirstPath = [];
    public List<SceneObject> SecondPath = [];
    public List<SceneObject> ThirdPath = [];
    public List<SceneObject> FourthPath = [];

    /// <summary>Higher ones stand nearer to the player.</summary>
    public int SortingOrderForPerson;

    internal bool _needToValidatePath;

    public Vector2 GetPosition() => Owner.Place;
}
