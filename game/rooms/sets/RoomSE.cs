namespace Leaflock.Game;

/// <summary>What is remembered of a room.</summary>
[CollectionKey("RoomSE")]
public sealed class RoomSE(string roomName) : CollectionParamSE
{
    /// <summary>The name of the room's object, which is that of its <see cref="RoomType"/>.</summary>
    public string roomName = roomName;
    public int indexIdSO = -1;
    public bool unlocked;
    public string[] tileSOPaths = [];

    private RoomSE() : this("") { }
}

/// <summary>What is remembered of a set of furniture.</summary>
[CollectionKey("CollectionRoomSet")]
public sealed class RoomSetSE(int indexIdSO) : CollectionParamSE
{
    public int indexIdSO = indexIdSO;
    public bool meNextTarget;
    public bool unlocked;

    /// <summary>How often the player has seen it celebrated.</summary>
    public int meFullyCollected;

    private RoomSetSE() : this(-1) { }
}
