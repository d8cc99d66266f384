namespace Leaflock.Game;

/// <summary>A mission, or something beside it, that is told what lies in the room for it.</summary>
public interface IInitMissionPreload
{
    void InitPreloads(List<SceneObject>? preloads);
}
