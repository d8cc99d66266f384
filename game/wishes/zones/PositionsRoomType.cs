namespace Leaflock.Game;

/// <summary>The middle of a room, for whoever wants to know which one the player looks at.</summary>
public sealed class PositionsRoomType
{
    internal RoomType roomType;
    internal SceneObject transform = null!;

    /// <summary>From the camera, kept by whoever asks.</summary>
    internal float distance;

    /// <summary>The room that is shown now.</summary>
    internal bool isEnable;
}
