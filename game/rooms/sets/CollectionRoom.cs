using System.Diagnostics.CodeAnalysis;

namespace Leaflock.Game;

/// <summary>The rooms of the house: which are open, and which tiles they show.</summary>
public abstract class CollectionRoom : CollectionAbstract<RoomSE>
{
    /// <summary>Once, when the game starts.</summary>
    public static void Initialize() => ApplicationEventAgent.OnQuit += Save;

    /// <summary>A new one belongs to the collection only when it is handed to it.</summary>
    public static RoomSE TryGetOrCreateParam(string roomName) =>
        GetParams().savableParams.Find(room => room.roomName == roomName) ?? new RoomSE(roomName);

    public static bool TryGetParam(RoomSetSO so, [NotNullWhen(true)] out RoomSE? param) =>
        (param = GetParams().savableParams.Find(room => room.indexIdSO == so.IndexIdSO)) is not null;
}
