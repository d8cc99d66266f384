using System.Diagnostics.CodeAnalysis;

namespace Leaflock.Game;

/// <summary>How far the player has come with each set of furniture.</summary>
public abstract class CollectionRoomSet : CollectionAbstract<RoomSetSE>
{
    /// <summary>Once, when the game starts.</summary>
    public static void Initialize() => ApplicationEventAgent.OnQuit += Save;

    /// <summary>A new one belongs to the collection only when it is handed to it.</summary>
    public static RoomSetSE TryGetOrCreateParam(int indexIdSO) =>
        GetParams().savableParams.Find(set => set.indexIdSO == indexIdSO) ?? new RoomSetSE(indexIdSO);

    public static bool TryGetParam(RoomSetSO so, [NotNullWhen(true)] out RoomSetSE? param) =>
        (param = GetParams().savableParams.Find(set => set.indexIdSO == so.IndexIdSO)) is not null;
}
