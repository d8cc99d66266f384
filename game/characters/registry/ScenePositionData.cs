using System.Numerics;

namespace Leaflock.Game;

/// <summary>Who stood where in each scene, and what the camera saw.</summary>
public sealed class ScenePositionDataContainer
{
    public List<ScenePositionData> PositionData = [];

    public bool IsEmpty() => PositionData.Count == 0;

    public ScenePositionData GetScenePositionData(Scenes scene) =>
        PositionData.Find(data => data.Scene == scene) ?? CreateNewScenePositionData(scene);

    public ScenePositionData CreateNewScenePositionData(Scenes scene)
    {
        ScenePositionData data = new() { Scene = scene };
        PositionData.Add(data);
        return data;
    }
}

public sealed class ScenePositionData
{
    public Scenes Scene;
    public CameraData CameraData = new();
    public CharacterPositionData CharacterPositionData = new();

    public bool IsEmpty() => CharacterPositionData.Dictionary.Count == 0;

    public void SaveCharacterPosition(CharacterType type, Vector3 position) => CharacterPositionData.Dictionary[(int)type] = position;
}

public sealed class CameraData
{
    public Vector3 SavedPosition;
    public float SavedOrthographicSize;

    /// <summary>A camera in the middle of the world counts as never saved.</summary>
    public bool IsEmpty() => SavedPosition.LengthSquared() < 1e-10f;
}

/// <summary>Places by person.</summary>
public sealed class CharacterPositionData : SerializableDictionary<int, Vector3>;
