using System.Diagnostics.CodeAnalysis;

namespace Leaflock.Game;

/// <summary>What the family has done so far, in every scene.</summary>
public abstract class MissionCollection : CollectionAbstract<MissionSE>
{
    /// <summary>Once, when the game starts.</summary>
    public static void Initialize() => ApplicationEventAgent.OnQuit += Save;

    /// <summary>A new record isn't in the collection yet.</summary>
    public static MissionSE TryGetOrCreateParam(int indexIdSO) => Find(indexIdSO) ?? new MissionSE(indexIdSO);

    public static bool TryGetParam(MissionSO so, [NotNullWhen(true)] out MissionSE? record) => (record = Find(so.IndexIdSO)) is not null;

    private static MissionSE? Find(int indexIdSO)
    {
        // Start tests ask again and again.
        foreach (MissionSE record in GetParams().savableParams)
            if (record.indexIdSO == indexIdSO)
                return record;
        return null;
    }
}
