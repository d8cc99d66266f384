/*
 * Carries the people, places, shots and effects of a scene, and turns a person's marked points
 * into paths. A scene is driven from outside in the order Initialize, Launch, CleanUp, and reports
 * its own end through OnCutSceneFinish.
 */
using System.Numerics;
using Leaflock.Game.Base;

namespace Leaflock.Game;

/// <summary>A scene that the family plays by itself, with all that it needs.</summary>
public abstract class CutSceneVariantBase : Component
{
    public List<CutSceneCameraData> CameraData = [];
    public Particles WashingDishesParticles = null!;
    public Particles RepairDustParticle = null!;
    public List<CutScenePosition> CutScenePositions = [];
    public List<LocationPerson> LocationPersons = [];
    public CutSceneSoundProvider SoundProvider = null!;
    public CameraController CameraController = null!;
    public YelvikaPerson YelvikaPerson = null!;
    public List<PersonStep> PersonSteps = [];

    public abstract event Action? OnCutSceneFinish;

    public abstract void Initialize();

    public abstract void Launch();

    /// <summary>Ends all that goes on, wherever the scene is.</summary>
    public abstract void CleanUp();

    /// <summary>
    /// The first match wins; null means that this type has no place in the scene.
    /// </summary>
    public CutScenePosition? GetScenePosition(CharacterType type) => CutScenePositions.Find(position => position.RequiredCharacterType == type);

    /// <param name="number">1 to 4.</param>
    public Vector2[]? GetPathFromScenePosition(CharacterType type, int number)
    {
        CutScenePosition? position = GetScenePosition(type);
        // A number outside 1 to 4 gives null, as does a person without a place. A known path
        // without points gives an empty array instead.
        List<SceneObject>? path = number switch
        {
            1 => position?.FirstPath,
            2 => position?.SecondPath,
            3 => position?.ThirdPath,
            4 => position?.FourthPath,
            _ => null,
        };
        // The places are read now, into a new array; points moved afterwards don't change a path
        // already handed out.
        return path is null ? null : [.. path.Select(static point => point.Place)];
    }
}
