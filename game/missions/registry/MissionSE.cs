namespace Leaflock.Game;

/// <summary>How often a mission was done.</summary>
[CollectionKey("MissionCollection")]
public sealed class MissionSE : CollectionParamSE
{
    public int indexIdSO;
    public int passedCount;

    public MissionSE(int indexIdSO) => this.indexIdSO = indexIdSO;

    /// <summary>For reading.</summary>
    private MissionSE() { }
}
