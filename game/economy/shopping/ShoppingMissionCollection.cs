using System.Diagnostics.CodeAnalysis;

namespace Leaflock.Game;

/// <summary>Whether the family has bought what it set out for.</summary>
[CollectionKey("ShoppingMissionCollection")]
public sealed class ShoppingMissionSE(int indexIdSO) : CollectionParamSE
{
    public int indexIdSO = indexIdSO;
    public bool isCompleted;

    /// <summary>For reading.</summary>
    private ShoppingMissionSE() : this(-1) { }
}

/// <summary>The shopping missions of the whole game. One without a record isn't done.</summary>
public abstract class ShoppingMissionCollection : CollectionAbstract<ShoppingMissionSE>
{
    /// <summary>Once, when the game starts.</summary>
    public static void Initialize() => ApplicationEventAgent.OnQuit += Save;

    public static bool TryGetParam(ShoppingMissionSO so, [NotNullWhen(true)] out ShoppingMissionSE? record) =>
        (record = GetParams().savableParams.Find(x => x.indexIdSO == so.IndexIdSO)) is not null;
}
